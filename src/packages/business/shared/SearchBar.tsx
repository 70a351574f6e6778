/*
 * Filters one or more lists by the typed text and hands the results to the owner, keeping none of
 * them itself. Typing and the clearing cross share one path: the text is stored, each list is
 * searched, and the owner is told. Focus is tracked separately; it sets the border, decides on
 * native platforms whether the cross shows, and gates the keyboard report.
 */
import { useEffect, useEffectEvent, useState, type Ref } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useKeyboardHeight } from '@/packages/foundation/hooks/useKeyboardHeight';
import {
  searchIn,
  useSearchField,
  type SearchBarHandle,
} from '@/packages/foundation/hooks/useSearchField';
import { getThemeImages as getKitImages } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { Fonts, useTheme, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';
import { getThemeImages } from '../images';
import { SohoTestKeys } from '../testKeys';

interface SearchBarProps<Item> {
  ref?: Ref<SearchBarHandle>;
  /** The field of an item that is searched. */
  filterKeyword: string;
  /**
   * Each list is searched on its own, and the results come back in the same order, an empty list
   * included. Searching happens when the text changes, so replacing this data does not by itself
   * call onFilterData.
   */
  data: Item[][];
  /** Told the text, and what it leaves of each list. */
  onFilterData: (text: string, lists: Item[][]) => void;
  /** Catalogue key. */
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
  onStartTyping?: () => void;
  /**
   * Called each time the field gains focus.
   */
  onActive?: () => void;
  /**
   * Called after onFilterData and without the text, so the owner already has the new results by
   * then.
   */
  onChangeText?: () => void;
  /**
   * Called only while the field has focus and the keyboard height is above 0.
   */
  onShowKeyboard?: (keyboardHeight: number) => void;
}

/** A search field that filters its owner's lists; the owner decides what to show. */
export function SearchBar<Item extends object>({
  ref,
  filterKeyword,
  data,
  onFilterData,
  placeholder,
  style,
  onStartTyping,
  onActive,
  onChangeText,
  onShowKeyboard,
}: SearchBarProps<Item>) {
  useCatalogueVersion();
  const theme = useTheme();
  const styles = searchStyles(theme);
  const { field, text, changeText } = useSearchField(ref, onStartTyping);
  const [isActive, setActive] = useState(false);
  const keyboardHeight = useKeyboardHeight();

  // An effect event reads the newest callback without being a dependency, so an owner that passes
  // a new function on each render does not cause repeated reports.
  const reportKeyboard = useEffectEvent((height: number) => onShowKeyboard?.(height));
  // Focus and keyboard height can change in either order. If focus comes first with a height of 0,
  // nothing is reported; when the height becomes 300, the effect runs again and reports 300.
  useEffect(() => {
    if (isActive && keyboardHeight > 0) reportKeyboard(keyboardHeight);
  }, [isActive, keyboardHeight]);

  // The new text is passed on directly, because state set here can't be read back until the next
  // render.
  function change(next: string) {
    changeText(next);
    onFilterData(
      next,
      data.map((list) => searchIn(list, filterKeyword, next)),
    );
    onChangeText?.();
  }

  // An empty placeholder falls back to the default key as well. The hint also serves as the spoken
  // label, since the field has no visible one.
  const hint = Translator.translate(placeholder || 'soho_search_bar_placeholder');
  // In a browser the field loses its focus before a press on the cross has ended.
  const canClear = Platform.OS === 'web' ? text !== '' : isActive;
  // On native platforms the cross follows focus alone, so it shows in a focused field even when
  // there is no text.
  return (
    <View style={[styles.box, isActive && styles.active, style]}>
      <Icon
        name={getThemeImages(theme.name).ic_search}
        size={18}
        testID={SohoTestKeys.SearchBarSearchBtn}
      />
      <TextInput
        ref={field}
        value={text}
        onChangeText={change}
        onFocus={() => {
          setActive(true);
          onActive?.();
        }}
        onBlur={() => setActive(false)}
        placeholder={hint}
        aria-label={hint}
        placeholderTextColor={theme.colors.subErrorMessageColor}
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="search"
        style={styles.field}
      />
      {canClear && (
        <Touchable
          role="button"
          aria-label={Translator.translate('spoken_clear')}
          slop={12}
          onPress={() => change('')}
          testID={SohoTestKeys.SearchBarClearBtn}
        >
          <Icon name={getKitImages(theme.name).ic_close} size={21} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The active border is one unit thicker and the padding one unit smaller: 1 + 16 and 2 + 15 both
 * make 17, so the text does not shift when the field gains focus.
 */
const searchStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      height: 48,
      paddingHorizontal: 16,
      borderRadius: 6,
      borderWidth: 1,
      borderColor: colors.borderColorSix,
      backgroundColor: colors.cardBackgroundColor,
    },
    active: { borderWidth: 2, paddingHorizontal: 15, borderColor: colors.activeColorThree },
    field: {
      flex: 1,
      minWidth: 0,
      alignSelf: 'stretch',
      fontFamily: Fonts.type.KorimoLt,
      fontSize: 18,
      color: colors.textColor,
      ...(Platform.OS === 'web' && { outlineStyle: 'none' as 'solid' }),
    },
  }),
);
