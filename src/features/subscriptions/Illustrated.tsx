/*
 * Stacks a centred picture over its children with an even gap, and offers centred body and heading
 * text to put beneath it. Both text components spread the caller's props last, so a caller can
 * override a preset such as the alignment.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

interface IllustratedProps {
  image: PictureSource;
  size?: number;
  imageTestID?: string;
  testID?: string;
  children: ReactNode;
}

/** A picture above paragraphs. */
export const Illustrated = ({
  image,
  size = Metrics.icons.doubleLarge,
  imageTestID,
  testID,
  children,
}: IllustratedProps) => (
  <View style={styles.column} testID={testID}>
    <Icon name={image} size={size} style={styles.image} testID={imageTestID} />
    {children}
  </View>
);

/** Also serves for the pieces of one. */
export const Paragraph = (props: KRGTextProps) => (
  <KRGText biggerText textAlign="center" {...props} />
);

/**
 * The role makes a screen reader announce this as a heading, which large bold type alone does not
 * do.
 */
export const Heading = (props: KRGTextProps) => (
  <KRGText h4 bold textAlign="center" role="heading" {...props} />
);

const styles = StyleSheet.create({
  column: { gap: Metrics.QMA12.verticalMargin },
  image: { alignSelf: 'center', marginTop: Metrics.section, marginBottom: Metrics.baseMargin },
});
