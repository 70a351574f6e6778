/*
 * Draws one row of an open select as a radio button and hands the whole item back when it is
 * pressed. The row keeps no state: its caller says whether it is the chosen one and receives the
 * press, layout and focus events. Its content is the owner's own drawing if there is one,
 * otherwise an optional icon followed by the text. Later styles win, so the owner's styles
 * override the base and disabled looks, and the held look comes over them all.
 */
import type { ReactNode, Ref } from 'react';
import { View, type StyleProp, type TextStyle, type ViewProps, type ViewStyle } from 'react-native';

import { toPicture, type PictureOrKey } from '@/packages/foundation/images/toPicture';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';
import { selectStyles } from './styles';

export interface SelectItem {
  /**
   * Passed to the text as its translation key; the search compares the translation, not the key.
   */
  label: string;
  /** Tells the options apart. */
  value: string;
  /**
   * Such a row takes no press, and the arrow keys pass over it.
   */
  disabled?: boolean;
  icon?: PictureOrKey;
  testID?: string;
  iconTestID?: string;
}

/** What the owner of a select may set of its rows. */
export interface DropdownOptionLook<Item> {
  /**
   * Changes the text of the row alone: the search and the closed field go on using `label`.
   */
  getLabel?: (item: Item) => string;
  /** Drawn in place of a row's icon and text. */
  renderItem?: (item: Item) => ReactNode;
  /**
   * Without it no icon is drawn, even for an item that has one.
   */
  isItemWithImage?: boolean;
  /** The registry of the items' icons. */
  images?: object;
  itemImageSize?: number;
  itemImageStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  activeItemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  activeItemTextStyle?: StyleProp<TextStyle>;
  /**
   * A select passes all its props to its field as well, so these reach the text there too.
   */
  labelProps?: Omit<KRTextProps, 'theme'>;
}

interface DropdownOptionProps<Item> extends DropdownOptionLook<Item> {
  ref?: Ref<View>;
  item: Item;
  isChosen: boolean;
  onSelectItem: (item: Item) => void;
  onLayout?: ViewProps['onLayout'];
  onFocus?: () => void;
}

/**
 * `renderItem` may return null or undefined for an item to get the standard icon and text; any
 * other result, `false` included, stands in their place.
 */
export function DropdownOption<Item extends SelectItem>({
  ref,
  item,
  isChosen,
  ...props
}: DropdownOptionProps<Item>) {
  const styles = selectStyles(useTheme());
  return (
    <Touchable
      ref={ref}
      role="radio"
      aria-checked={isChosen}
      dims={false}
      disabled={item.disabled}
      onPress={() => props.onSelectItem(item)}
      onLayout={props.onLayout}
      onFocus={props.onFocus}
      style={({ pressed }) => [
        styles.option,
        item.disabled && styles.disabledOption,
        props.itemStyle,
        isChosen && props.activeItemStyle,
        pressed && styles.heldOption,
      ]}
      testID={item.testID ?? testIds.dropdownOption}
    >
      {props.renderItem?.(item) ?? (
        <>
          {props.isItemWithImage && (
            <View style={props.itemImageStyle}>
              <Icon
                name={toPicture(item.icon, props.images)}
                size={props.itemImageSize}
                testID={item.iconTestID}
              />
            </View>
          )}
          <KRText
            i18nKey={props.getLabel?.(item) ?? item.label}
            style={[
              styles.optionText,
              props.itemTextStyle,
              isChosen && [styles.chosenText, props.activeItemTextStyle],
            ]}
            {...props.labelProps}
          />
        </>
      )}
    </Touchable>
  );
}
