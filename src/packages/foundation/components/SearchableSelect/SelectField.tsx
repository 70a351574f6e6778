/*
 * Draws the closed field of a select as a button with the shown text and, where wanted, an arrow.
 * It keeps no state: the caller passes the chosen item and whether the list is open, and a press
 * only calls `toggle`. Once something is chosen, the label moves from the text to a small title on
 * the frame, provided that it is not empty.
 */
import type { Ref } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';
import { selectStyles } from './styles';

/** What the owner of a select may set of its closed field. */
export interface SelectFieldLook {
  isDisabled?: boolean;
  /** Of the shown text and the arrow. */
  opacity?: number;
  /**
   * Takes the place of the theme's chevron and is turned in the same way while the list is open.
   */
  arrowIcon?: PictureSource;
  /**
   * Applied after the half turn of an open field, so a `transform` given here replaces that turn.
   */
  arrowStyle?: StyleProp<ViewStyle>;
  /**
   * Applied whether or not something is chosen; `selectedLabelStyle` or `placeholderStyle` then
   * goes over it.
   */
  labelStyle?: StyleProp<TextStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
  selectedLabelStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Spread last onto the shown text, so it overrides the props set there. The floating title does
   * not get it.
   */
  labelProps?: Omit<KRTextProps, 'theme'>;
  style?: StyleProp<ViewStyle>;
  /**
   * Falls back to an id shared by all selects, so two on one screen need ids of their own to be
   * told apart.
   */
  inputTestID?: string;
}

interface SelectFieldProps extends SelectFieldLook {
  ref?: Ref<View>;
  /** Stands in the empty field, and on its frame once something is chosen. */
  label?: string;
  selectedItem?: { label: string; value: string };
  isOpen: boolean;
  isArrowShown: boolean;
  toggle: () => void;
}

/**
 * Defaults are worked out in order, so `opacity` can depend on `isDisabled`: 0.38 for a disabled
 * field, 1 otherwise. An opacity from the owner replaces both.
 */
export function SelectField({
  ref,
  label,
  selectedItem,
  isOpen,
  isArrowShown,
  toggle,
  isDisabled = false,
  opacity = isDisabled ? 0.38 : 1,
  inputTestID = testIds.selectInput,
  ...props
}: SelectFieldProps) {
  const theme = useTheme();
  const styles = selectStyles(theme);
  return (
    <Touchable
      ref={ref}
      role="button"
      aria-expanded={isOpen}
      dims={false}
      disabled={isDisabled}
      onPress={toggle}
      style={[styles.field, props.style]}
      testID={inputTestID}
    >
      {selectedItem && !!label && (
        <KRText
          i18nKey={label}
          numberOfLines={1}
          style={[styles.floatingTitle, props.titleStyle]}
        />
      )}
      <KRText
        i18nKey={selectedItem?.label ?? label}
        numberOfLines={1}
        style={[
          styles.shown,
          { opacity },
          props.labelStyle,
          selectedItem ? props.selectedLabelStyle : props.placeholderStyle,
        ]}
        testKey={testIds.dropdownLabel}
        {...props.labelProps}
      />
      {isArrowShown && (
        <View style={[styles.arrow, { opacity }, isOpen && styles.turned, props.arrowStyle]}>
          <Icon
            name={props.arrowIcon ?? getThemeImages(theme.name).TImages.ic_chevron_down.primary}
            testID={testIds.dropdownIcon}
          />
        </View>
      )}
    </Touchable>
  );
}
