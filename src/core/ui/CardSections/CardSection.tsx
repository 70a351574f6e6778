/*
 * Stacks an optional heading above the children and can close the block with a line in the theme's
 * divider colour. CardSectionTouchable puts its pressable row inside this component and passes the
 * remaining props on to it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import { H3Bold } from '@/core/ui/KRGText/typography';

export interface CardSectionProps {
  children?: ReactNode;
  /** A heading, shown as it stands. */
  title?: ReactNode;
  /** Draws a line below the block. */
  bottomBorder?: boolean;
  containerProps?: ViewProps;
}

/** A block inside a card. */
export function CardSection({
  children,
  title,
  bottomBorder = false,
  containerProps,
}: CardSectionProps) {
  const { divider } = useTheme().colors;
  // Without a border this is false, which React Native skips in a style array. The caller's style
  // follows it and can override the line or the 15 points on either side of it.
  const border = bottomBorder && [styles.divided, { borderBottomColor: divider }];
  return (
    <View {...containerProps} style={[border, containerProps?.style]}>
      {!!title && <H3Bold style={styles.title}>{title}</H3Bold>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  divided: {
    borderBottomWidth: 1,
    paddingBottom: 15,
    marginBottom: 15,
  },
  title: { marginBottom: Metrics.smallMargin },
});
