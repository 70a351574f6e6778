/*
 * Draws one item as a card: icon, name and chevron in a row, with two optional slots that the
 * owner fills from the same item. The body slot sits under the name inside the row, the footer
 * slot below the row at the full width of the card. One prop, `onPress`, settles both whether the
 * chevron is drawn and whether the card is wrapped in a Touchable, so the two can't disagree.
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
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages } from '@/packages/foundation/images';
import { toPicture, type PictureOrKey } from '@/packages/foundation/images/toPicture';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { FrameworkTestKeys } from '../testKeys';

export interface AddonsCardItem {
  id?: string;
  name?: string;
  /** A picture, or its key in `images`. */
  icon?: PictureOrKey;
}

export interface AddonsCardProps<Item> {
  item: Item;
  images?: object;
  renderCardBody?: (item: Item) => ReactNode;
  renderAddOnsCardFooter?: (item: Item) => ReactNode;
  /** With it the card can be pressed, and shows a chevron. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  topTextStyle?: StyleProp<TextStyle>;
  leftIconSize?: number;
  leftIconStyle?: StyleProp<ImageStyle>;
  rightIconSize?: number;
  rightIconStyle?: StyleProp<ImageStyle>;
}

/** The card of one add-on or application: its icon and name, over what the owner draws. */
export function AddonsCard<Item extends AddonsCardItem>({
  item,
  onPress,
  leftIconSize = 36,
  rightIconSize = 24,
  ...props
}: AddonsCardProps<Item>) {
  const { name, colors } = useTheme();
  // A falsy picture leaves the icon out, and the texts then begin at the card's left padding.
  const icon = toPicture(item.icon, props.images);
  const card = (
    <View
      style={[styles.card, { backgroundColor: colors.cardBackgroundColor }, props.style]}
      testID={FrameworkTestKeys.AddonsCard}
    >
      <View style={styles.row}>
        {icon && <Icon name={icon} size={leftIconSize} aria-hidden style={props.leftIconStyle} />}
        <View style={styles.texts}>
          <KRText i18nKey={item.name} style={[styles.name, props.topTextStyle]} />
          {props.renderCardBody?.(item)}
        </View>
        {onPress && (
          <Icon
            name={getThemeImages(name).ic_chevron_right_red}
            size={rightIconSize}
            style={props.rightIconStyle}
          />
        )}
      </View>
      {props.renderAddOnsCardFooter?.(item)}
    </View>
  );
  // The handler is called without arguments, so the press event doesn't reach the owner.
  return onPress ? (
    <Touchable role="button" onPress={() => onPress()}>
      {card}
    </Touchable>
  ) : (
    card
  );
}

/**
 * `flex: 1` gives the texts the width that the icons leave over, which keeps the chevron at the
 * right edge even beside a short name.
 */
const styles = StyleSheet.create({
  card: { padding: 16, marginBottom: 16, borderRadius: 6.2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
  name: { ...Fonts.type.bold, fontSize: 18, lineHeight: 25 },
});
