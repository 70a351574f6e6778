/*
 * Draws one row and decides which part of it takes the press. The same content goes into a plain
 * view or into a touchable, depending on isClickable, and both the row and its button end in the
 * same onPress. Icons are looked up by name, first among the pictures passed in and then among the
 * kit's own.
 */
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon, type IconType } from '@/packages/foundation/components/Icon/Icon';
import { KRButton, type ButtonType } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { findPicture, Images } from '@/packages/foundation/images';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';

export interface DashboardListItemProps {
  /** Catalogue keys; without its text there is no button. */
  title: string;
  buttonText?: string;
  /**
   * Called without arguments, so the press event does not reach the handler.
   */
  onPress: () => void;
  /** false leaves the press to the button. */
  isClickable?: boolean;
  /** The pictures that the icons name; the kit's own serve where it has none. */
  images?: object;
  leftIconName: string;
  leftIconType?: IconType;
  leftIconSize?: number;
  leftIconStyle?: StyleProp<ImageStyle>;
  /**
   * Does not depend on the button: with buttonText set as well, the icon stands before the button.
   */
  showRightIcon?: boolean;
  /**
   * Has an effect only with showRightIcon, as do the other fields of the right icon.
   */
  rightIconName?: string;
  rightIconType?: IconType;
  rightIconSize?: number;
  rightIconStyle?: StyleProp<ImageStyle>;
  buttonType?: ButtonType;
  /**
   * Concerns the button alone; a clickable row around it still takes presses.
   */
  buttonDisabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonDisabledStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  buttonDisabledTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Test ids. */
  itemAccessibilityLabel?: string;
  itemIconAccessibilityLabel?: string;
  itemTitleAccessibilityLabel?: string;
  itemRightIconAccessibilityLabel?: string;
  itemButtonAccessibilityLabel?: string;
}

/** A row of a list: an icon and a title, then another icon or a button. */
export function DashboardListItem({
  title,
  onPress,
  isClickable = true,
  images = {},
  leftIconSize = 30,
  rightIconSize = 30,
  ...props
}: DashboardListItemProps) {
  const { headerTitleColor } = useTheme().colors;
  // The second look-up runs only when the first gives null or undefined, so a picture passed in
  // wins over the kit's picture of the same name.
  const picture = (name?: string) => findPicture(images, name) ?? findPicture(Images, name);
  // Shared by both kinds of row, so style and test id stay the same whether or not the row is
  // clickable.
  const row = { style: [styles.row, props.containerStyle], testID: props.itemAccessibilityLabel };
  // The left part stretches and pushes the icon or the button to the far edge. The double negation
  // before the button keeps an empty text from being drawn as a bare string.
  const content = (
    <>
      <View style={styles.left} testID="dashboardListItemView">
        <Icon
          type={props.leftIconType}
          name={picture(props.leftIconName)}
          size={leftIconSize}
          style={props.leftIconStyle}
          testID={props.itemIconAccessibilityLabel}
        />
        <KRText
          i18nKey={title}
          style={[styles.title, { color: headerTitleColor }, props.textStyle]}
          testID={props.itemTitleAccessibilityLabel}
        />
      </View>
      {props.showRightIcon && (
        <Icon
          type={props.rightIconType}
          name={picture(props.rightIconName)}
          size={rightIconSize}
          style={props.rightIconStyle}
          testID={props.itemRightIconAccessibilityLabel}
        />
      )}
      {!!props.buttonText && (
        <KRButton
          title={props.buttonText}
          type={props.buttonType}
          onPress={() => onPress()}
          slop={6}
          disabled={props.buttonDisabled}
          style={props.buttonStyle}
          disabledStyle={props.buttonDisabledStyle}
          textStyle={props.buttonTextStyle}
          disabledTextStyle={props.buttonDisabledTextStyle}
          testID={props.itemButtonAccessibilityLabel}
        />
      )}
    </>
  );

  // Without a button such a row has nothing to press. In a clickable row, the button decides the
  // accessibility: with one, the row gives up its role and is not a single accessible element,
  // because grouping would hide the button from screen readers; without one, the whole row is
  // announced as a button.
  if (!isClickable) return <View {...row}>{content}</View>;
  return (
    <Touchable
      {...row}
      role={props.buttonText ? undefined : 'button'}
      accessible={!props.buttonText}
      onPress={() => onPress()}
    >
      {content}
    </Touchable>
  );
}

/**
 * The title takes the width left beside the icon, so a long one wraps instead of pushing the
 * button out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 18,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: Colors.border,
  },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginHorizontal: 15, fontSize: Fonts.size.regularSmall },
});
