/*
 * Draws a pressable row with service icons, optional extra content and a chevron at the far end.
 * The flags pick icons from the theme's image set, and the icons keep a fixed order whatever the
 * order of the props. The row decides nothing about the press itself: it hands `onPress` on to
 * Touchable.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import { useThemeImages } from '@/core/theme/images';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';

export interface CardFooterProps {
  /** The services whose icons are shown. */
  showPhone?: boolean;
  showTv?: boolean;
  showRouter?: boolean;
  showBastionix?: boolean;
  /**
   * Leaving it out draws the line; it takes an explicit `false` to remove it.
   */
  showDivider?: boolean;
  /** Drawn after the icons. */
  customFooter?: ReactNode;
  /**
   * Without it the row is still drawn, but disabled.
   */
  onPress?: () => void;
}

/** The last row of a card, which leads to more. */
export function CardFooter({
  showPhone,
  showTv,
  showRouter,
  showBastionix,
  showDivider = true,
  customFooter,
  onPress,
}: CardFooterProps) {
  const images = useThemeImages();
  const { separatorLine } = useTheme().colors;
  // A flag that is off leaves a falsy value in its slot, which the render below skips. The slots
  // keep their places, so the index is a stable key: with only `showTv` and `showRouter` on, the
  // icons have keys 1 and 2, and switching `showPhone` on later adds key 0 without remounting
  // them.
  const icons = [
    showPhone && images.icLandlineOrCallMinutes,
    showTv && images.icTvTv,
    showRouter && images.icRouter,
    showBastionix && images.icBastionix,
  ];
  return (
    <Touchable
      onPress={onPress}
      disabled={!onPress}
      accessibilityRole="button"
      accessibilityLabel={Translator.translate('spoken_details')}
      style={[styles.row, showDivider && { borderTopWidth: 1, borderTopColor: separatorLine }]}
      testID="Billing_Card_Footer_Container"
    >
      <View style={styles.icons} testID="Billing_Card_Footer_Icons_Container">
        {icons.map(
          (icon, index) =>
            icon && (
              <Icon key={index} name={icon} size={Metrics.icons.medium} style={styles.icon} />
            ),
        )}
        {customFooter}
      </View>
      <Icon
        name={images.ic_chevron_right}
        size={Metrics.icons.medium}
        testID="Billing_Card_Footer_Chevron_Right_Icon"
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 63,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  icons: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 10 },
});
