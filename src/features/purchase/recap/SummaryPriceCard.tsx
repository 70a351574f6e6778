/*
 * Draws one line of a recap from two ready texts, the title taking the free width and the second
 * text standing bold at the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { layout } from '../shell/layout';

interface SummaryPriceCardProps extends Pick<KRGTextProps, 'lineThrough' | 'color' | 'testID'> {
  /** Ready texts. */
  title: string;
  /**
   * The remaining look props, such as lineThrough, affect this text alone.
   */
  sub_title: string;
  /**
   * First the key of the title, then that of the amount. By default the amount is priceTitle,
   * which the recap tests search for.
   */
  testKeys?: readonly [title: string, subTitle: string];
  children?: ReactNode;
}

/**
 * A ready pair for testKeys. Without "as const" it would be a plain array of strings, which does
 * not fit the tuple type.
 */
export const monthlyTestKeys = ['monthlyPayment', 'monthlyPaymentAmount'] as const;

/** One line of a recap: what it is at the left, how much or when at the right. */
export const SummaryPriceCard = ({
  title,
  sub_title,
  testKeys = ['priceDesc', 'priceTitle'],
  children,
  testID,
  ...look
}: SummaryPriceCardProps) => (
  <View style={layout.row} testID={testID}>
    <KRGText regular lineHeight={22} style={layout.fill} testKey={testKeys[0]}>
      {title}
    </KRGText>
    <KRGText
      regular
      bold
      lineHeight={22}
      textAlign="right"
      style={styles.value}
      testKey={testKeys[1]}
      {...look}
    >
      {sub_title}
    </KRGText>
    {children}
  </View>
);

/**
 * Longer texts wrap at 65% of the row, so the title keeps at least some width.
 */
const styles = StyleSheet.create({ value: { maxWidth: '65%' } });
