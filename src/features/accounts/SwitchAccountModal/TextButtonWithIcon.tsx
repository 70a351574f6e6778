/*
 * Draws a text button with an optional icon on either side; a side without an icon takes no room.
 */
import { StyleSheet } from 'react-native';

import { Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

interface TextButtonWithIconProps {
  /**
   * A catalogue key, not a finished text.
   */
  title: string;
  /**
   * The stem of two test ids: "x" gives "x-button" for the button and "x-text" for its text. A key
   * that ends in "-button" therefore gives an id with that word twice.
   */
  testKey: string;
  leftIcon?: PictureSource;
  rightIcon?: PictureSource;
  onPress: () => void;
}

const ICON_SIZE = 16;

export const TextButtonWithIcon = ({
  title,
  testKey,
  leftIcon,
  rightIcon,
  onPress,
}: TextButtonWithIconProps) => (
  <Touchable role="button" onPress={onPress} style={styles.row} testID={`${testKey}-button`}>
    {leftIcon && <Icon name={leftIcon} size={ICON_SIZE} />}
    <KRGText smaller i18nKey={title} testKey={`${testKey}-text`} />
    {rightIcon && <Icon name={rightIcon} size={ICON_SIZE} />}
  </Touchable>
);

/**
 * alignSelf keeps the button as wide as its content, so the empty rest of the line does not react
 * to presses.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Metrics.baseMargin,
    minHeight: 44,
  },
});
