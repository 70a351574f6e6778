/*
 * Gives card forms their scrolling page and the raised blocks that stand on it. Both components
 * take their spacing from one style sheet, while colours and shadow come from the theme at render.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/packages/foundation/themes';
import { sideMargin } from '../../styles';

/** The scrolling page of a card form, clear of the tray. */
export function CardPage({
  withTray,
  isLoading,
  children,
}: PropsWithChildren<{ withTray?: boolean; isLoading?: boolean }>) {
  // While loading, the page lets no touch through to its children. The bottom padding replaces
  // that side of `sideMargin`: 120 leaves room for a tray, 30 does without one.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={{ pointerEvents: isLoading ? 'none' : 'auto' }}
      contentContainerStyle={[styles.page, { paddingBottom: withTray ? 120 : 30 }]}
    >
      {children}
    </ScrollView>
  );
}

/** A raised block of that page. */
export function CardFrame({
  style,
  children,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const { cardBackgroundColor, shadowColorTwo } = useTheme().colors;
  const look = { backgroundColor: cardBackgroundColor, boxShadow: `0 2px 8px ${shadowColorTwo}` };
  return <View style={[styles.frame, look, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  page: { padding: sideMargin, gap: 16 },
  frame: { padding: 16, borderRadius: 6 },
});
