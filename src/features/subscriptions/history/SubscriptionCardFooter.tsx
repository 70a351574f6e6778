/*
 * Draws the pressable bottom row of a payment card: a picture, a text that takes the remaining
 * width, and a second picture at the right edge. Picture names are looked up in the current
 * theme's images at render.
 */
import { StyleSheet } from 'react-native';

import { findPicture, useThemeColors, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { ContentImportance } from '@/packages/framework/contentImportance';

interface SubscriptionCardFooterProps {
  /**
   * A catalogue key, translated by the text component.
   */
  footerText: string;
  /** Names of pictures in the theme's registry. */
  leftIcon: string;
  rightIcon?: string;
  /**
   * Affects the text colour alone: Critical takes the alert colour, and the other levels share
   * one.
   */
  importance: ContentImportance;
  /**
   * The row is drawn even without a handler.
   */
  onPress?: () => void;
  /**
   * A prefix: 'A' gives 'A_Container', 'A_Left_Icon' and so on.
   */
  testID?: string;
}

export function SubscriptionCardFooter({
  footerText,
  leftIcon,
  rightIcon = 'ic_chevron_right',
  importance,
  onPress,
  testID = 'Subscription_Card_Footer',
}: SubscriptionCardFooterProps) {
  const images = useThemeImages();
  const { alert, textColorThree } = useThemeColors();
  return (
    <Touchable role="button" onPress={onPress} style={styles.row} testID={`${testID}_Container`}>
      <Icon name={findPicture(images, leftIcon)} size={28} testID={`${testID}_Left_Icon`} />
      <KRGText
        i18nKey={footerText}
        regular
        color={importance === ContentImportance.Critical ? alert.critical : textColorThree}
        style={styles.text}
        testID={`${testID}_Text`}
      />
      <Icon name={findPicture(images, rightIcon)} size={24} testID={`${testID}_Right_Icon`} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 60, paddingVertical: 8 },
  text: { flex: 1 },
});
