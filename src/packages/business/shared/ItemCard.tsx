/*
 * Draws a pressable card as a row: a leading picture, a title over a body, and a trailing chevron.
 * The body is the description text unless the caller passes a function that draws its own. Caller
 * styles come last in each style array, so they override both the shared and the local ones.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages as getKitImages } from '@/packages/foundation/images';
import { toPicture, type PictureOrKey } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import { getThemeImages } from '../images';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';

interface ItemCardProps {
  /**
   * Also the test id of the touchable and the start of the inner view's test id, so cards with
   * equal titles can't be told apart by id.
   */
  title?: string;
  description?: string;
  /**
   * Used only by the built-in description; a custom body is given the description alone and has to
   * fill in the values itself.
   */
  descriptionPlaceHolder?: KRTextProps['placeHolders'];
  /** Drawn in place of the description. */
  renderCardBody?: (description?: string) => ReactNode;
  /** A picture, or its key in `images`. */
  icon?: PictureOrKey;
  images?: object;
  leftIconSize?: number;
  rightIconSize?: number;
  leftIconStyle?: StyleProp<ImageStyle>;
  rightIconStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /**
   * Called without arguments; the press event is not passed on.
   */
  onPress?: () => void;
}

/** A card of a list that leads to its item. */
export function ItemCard({
  title = '',
  description,
  renderCardBody,
  leftIconSize = 34,
  rightIconSize = 33,
  ...props
}: ItemCardProps) {
  const theme = useTheme();
  const shared = sharedStyles(theme);
  // When no picture results from the icon and its table, the business picture of the current theme
  // takes its place, so the leading column is not left empty.
  const icon = toPicture(props.icon, props.images) ?? getThemeImages(theme.name).ic_business;
  // A custom body is drawn even when there is no description, and then receives undefined. The
  // built-in text is left out for a missing or empty description, so the title stands alone.
  return (
    <Touchable role="button" onPress={() => props.onPress?.()} testID={title}>
      <View
        style={[shared.card, shared.row, styles.card, props.style]}
        testID={title + SohoTestKeys.ItemCardName}
      >
        <Icon name={icon} size={leftIconSize} style={props.leftIconStyle} />
        <View style={shared.fill}>
          <KRText i18nKey={title} style={[shared.boldText, props.titleStyle]} />
          {renderCardBody
            ? renderCardBody(description)
            : !!description && (
                <KRText
                  i18nKey={description}
                  placeHolders={props.descriptionPlaceHolder}
                  style={[shared.text, props.descriptionStyle]}
                />
              )}
        </View>
        <Icon
          name={getKitImages(theme.name).ic_chevron_right_red}
          size={rightIconSize}
          style={props.rightIconStyle}
        />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({ card: { gap: 16, marginBottom: 16 } });
