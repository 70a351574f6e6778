/*
 * Provides the white text and the icon-with-text row that the roaming banners share. The row takes
 * any children, and they wrap, so a text can be followed by a link.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Metrics } from '@/core/theme';
import { KRGText, type KRGTextProps } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

/**
 * The caller's props are spread last, so a `color` given there wins over white. `regular` can be
 * overridden likewise.
 */
export const WhiteText = (props: KRGTextProps) => (
  <KRGText regular color={Colors.white} {...props} />
);

interface FeatureLineProps {
  icon?: PictureSource;
  testID: string;
  children: ReactNode;
}

/** A line of a red banner that says what is included. */
export const FeatureLine = ({ icon, testID, children }: FeatureLineProps) => (
  <View style={styles.line}>
    <Icon name={icon} size={Metrics.icons.semiSmall} testID={`${testID}_icon`} />
    <View style={styles.text}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  text: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
});
