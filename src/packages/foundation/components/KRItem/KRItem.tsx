/*
 * Draws a list row with two separate press areas: the left icon with the name, and the right icon.
 * The props the row does not know are collected and handed back with the name and icons on a
 * press, so a list can use one stable handler for all its rows instead of a closure for each. The
 * exported component is memoised, which pays off only if the props, the collected ones included,
 * keep their identity.
 */
import { memo } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { testIds } from '@/packages/foundation/testIds';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

interface Shown {
  /** Catalogue key of the row's text. */
  name: string;
  leftIcon?: PictureSource;
  rightIcon?: PictureSource;
}

/**
 * A field of `Extra` that shares a name with one of these props is used by the row and, unless it
 * is in `Shown`, is missing from the item handed back.
 */
interface ItemProps<Extra> extends Shown {
  onPress?: (item: Shown & Extra) => void;
  /**
   * Concerns the left icon and the name; the right icon still answers to `onRightIconPress`.
   */
  disabled?: boolean;
  leftIconSize?: number;
  rightIconSize?: number;
  leftIconStyle?: StyleProp<ViewStyle>;
  rightIconStyle?: StyleProp<ViewStyle>;
  /**
   * Without it the right icon is drawn but disabled and has no button role.
   */
  onRightIconPress?: () => void;
  /**
   * Spread last over the right icon's press area, so these win over the handler, role and test ID
   * set by the row.
   */
  rightIconTouchableProps?: TouchableProps;
  rightIconTestID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  nameTextStyle?: StyleProp<TextStyle>;
  /**
   * May replace the key and test ID of the name, but not its style, which is set afterwards;
   * `nameTextStyle` is the way to change that.
   */
  krTextProps?: Partial<KRTextProps>;
  itemTestID?: string;
}

/** `Extra` is what a list spreads into its rows and wants back on a press. */
type KRItemProps<Extra extends object = object> = ItemProps<Extra> & Extra;

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingVertical: 12,
  borderBottomWidth: 1,
};
/**
 * Takes the width the right icon leaves, so a press beside a short name still counts.
 */
const pressable: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center' };
const nameStyle: TextStyle = { ...Fonts.type.bold, flex: 1, fontSize: 16, marginHorizontal: 18 };

function Item<Extra extends object = object>({
  name,
  onPress,
  disabled,
  leftIcon,
  rightIcon,
  leftIconSize = 25,
  rightIconSize = 25,
  leftIconStyle,
  rightIconStyle,
  onRightIconPress,
  rightIconTouchableProps,
  rightIconTestID,
  containerStyle,
  nameTextStyle,
  krTextProps,
  itemTestID,
  ...extra
}: KRItemProps<Extra>) {
  const { divider, headerTitleColor } = useTheme().colors;
  // The row's own fields come last and so win over the extras. The cast is needed because
  // TypeScript cannot prove that what remains after the destructuring is `Extra`. With
  // `accountId="7"` and the name "Jana", the handler gets both, plus the two icons.
  const item = { ...(extra as unknown as Extra), name, leftIcon, rightIcon };
  return (
    <View style={[row, { borderColor: divider }, containerStyle]} testID={testIds.itemMainView}>
      <Touchable
        onPress={() => onPress?.(item)}
        disabled={disabled}
        accessibilityRole="button"
        testID={itemTestID}
        style={pressable}
      >
        {leftIcon && (
          <Icon
            name={leftIcon}
            size={leftIconSize}
            style={[{ marginLeft: 5 }, leftIconStyle]}
            testID={testIds.leftIcon}
          />
        )}
        <KRText
          i18nKey={name}
          testID={testIds.itemName}
          {...krTextProps}
          style={[nameStyle, { color: headerTitleColor }, nameTextStyle]}
        />
      </Touchable>
      {rightIcon && (
        <Touchable
          slop={10}
          onPress={onRightIconPress}
          disabled={!onRightIconPress}
          accessibilityRole={onRightIconPress && 'button'}
          testID={rightIconTestID ?? testIds.itemRightIconTWF}
          {...rightIconTouchableProps}
        >
          <Icon
            name={rightIcon}
            size={rightIconSize}
            style={rightIconStyle}
            testID={testIds.itemRightIcon}
          />
        </Touchable>
      )}
    </View>
  );
}

/**
 * A row of a list: an icon, a bold name and perhaps an icon with an action of its own. Callbacks
 * that stay the same spare a long list from drawing all its rows whenever it scrolls.
 */
export const KRItem = memo(Item) as typeof Item;
