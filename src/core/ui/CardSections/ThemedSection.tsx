/*
 * Draws the panel that BasicCard builds on, with the theme's background and the shared card shape.
 * The caller's style comes last, which is how BasicCard removes the side padding and swaps in a
 * stronger shadow.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import { cardShape } from './cardShape';

interface ThemedSectionProps extends ViewProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A rounded panel with a soft shadow. */
export function ThemedSection({ style, ...rest }: ThemedSectionProps) {
  const { cardBackgroundColor } = useTheme().colors;
  // The children arrive through rest.
  return <View {...rest} style={[styles.panel, { backgroundColor: cardBackgroundColor }, style]} />;
}

const styles = StyleSheet.create({
  panel: {
    marginTop: Metrics.baseMargin,
    marginBottom: 12.3,
    paddingHorizontal: Metrics.mainContentPadding,
    ...cardShape,
  },
});
