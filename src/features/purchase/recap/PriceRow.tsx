/*
 * Draws one line of a price block, with a label at the left, a bold value at the right and room
 * for more content after it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { layout } from '../shell/layout';

interface PriceRowProps extends Pick<KRGTextProps, 'lineThrough' | 'color' | 'testID'> {
  /** Ready texts. */
  label: string;
  /**
   * Takes the colour and the strike-through; the label keeps its plain look, and testID marks the
   * whole row.
   */
  value: string;
  children?: ReactNode;
}

export const PriceRow = ({ label, value, children, testID, ...look }: PriceRowProps) => (
  <View style={layout.row} testID={testID}>
    <KRGText regular lineHeight={22} style={styles.label}>
      {label}
    </KRGText>
    <KRGText regular bold lineHeight={22} textAlign="right" style={styles.value} {...look}>
      {value}
    </KRGText>
    {children}
  </View>
);

/**
 * The label fills what is left, and a long value wraps at 55% of the row instead of squeezing the
 * label out.
 */
const styles = StyleSheet.create({ label: { flex: 1 }, value: { maxWidth: '55%' } });
