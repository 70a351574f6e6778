/*
 * Sets its children side by side, pushed apart and centred, and draws the lines around them in the
 * theme's divider colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '@/packages/foundation/themes';
import { FrameworkTestKeys } from '../testKeys';

/**
 * Exported without the borders, and spread into the row's own style below, so a change here alters
 * Row as well.
 */
export const rowStyle: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 48,
};

/** A row between two lines; the first row leaves its lower line to the next. */
export function Row({ children, isFirstRow }: { children?: ReactNode; isFirstRow?: boolean }) {
  const borderColor = useTheme().colors.KRDivider.primary;
  return (
    <View
      style={[styles.row, { borderColor }, !isFirstRow && styles.closed]}
      testID={FrameworkTestKeys.Row}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...rowStyle, borderTopWidth: 1 },
  closed: { borderBottomWidth: 1 },
});
