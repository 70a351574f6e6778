/*
 * Draws a search field for a list that stays with the owner: the field keeps the text, and each
 * change sends the matching items back through `onFilterData`. Typing and the clear button take
 * the same path, `handleChange`. The ref gives the owner a handle on the text, and the focus state
 * decides on the frame and the clear button.
 */
import { useState, type Ref } from 'react';
import {
  Platform,
  StyleSheet,
  TextInput,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useThemeColors } from '@/core/theme';
import { useThemeImages } from '@/core/theme/images';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import {
  searchIn,
  useSearchField,
  type SearchBarHandle,
} from '@/packages/foundation/hooks/useSearchField';
import { Translator } from '@/packages/foundation/services/translator';
import { Colors, Fonts } from '@/packages/foundation/themes';
import { ClearSearchBarInput } from './ClearSearchBarInput';

interface SearchBarProps<Item extends object> {
  ref?: Ref<SearchBarHandle>;
  /**
   * Searched only when the text changes: `startText` or a new list under an unchanged text leads
   * to no report, so the owner has to filter in those cases.
   */
  data: Item[];
  /** What the field holds at first. */
  startText?: string;
  /** The field of the items to search. */
  filterKeyword?: string;
  /** Told the text and the matching items after every change. */
  onFilterData: (text: string, matching: Item[]) => void;
  /** Told of the first change only. */
  onStartTyping?: () => void;
  /** Catalogue key. */
  placeholder?: string;
  /**
   * Comes last, so it wins over the frame's own styles, the focused border included.
   */
  style?: StyleProp<ViewStyle>;
}

/** Filters a list by what is typed. */
export function SearchBar<Item extends object>({
  ref,
  data,
  startText,
  filterKeyword = '',
  onFilterData,
  onStartTyping,
  placeholder = 'soho_search_bar_placeholder',
  style,
}: SearchBarProps<Item>) {
  const colors = useThemeColors();
  const { icSearch } = useThemeImages();
  const { field, text, changeText } = useSearchField(ref, onStartTyping, startText);
  const [isFocused, setFocused] = useState(false);
  const isNarrow = useWindowDimensions().width < 360;

  function handleChange(next: string) {
    changeText(next);
    // Searches with `next`, since `text` keeps the value of the current render.
    onFilterData(next, searchIn(data, filterKeyword, next));
  }

  // Also the spoken name of the field, which stays when typed text replaces the placeholder.
  const hint = Translator.translate(placeholder);
  // At a width of 320, a hint of 30 characters is drawn at size 15 instead of 18, and typed text
  // is back at 18. A width of 360 or a hint of 24 characters keeps the normal size.
  const isHintTight = isNarrow && !text && hint.length > 24;
  return (
    <View
      style={[
        styles.frame,
        {
          backgroundColor: colors.QMA12.headerBackgroundColor,
          borderColor: colors.borderColorSix,
        },
        isFocused && styles.focused,
        style,
      ]}
    >
      <Icon name={icSearch} size={18} style={styles.icon} testID="search_bar_search_button" />
      <TextInput
        ref={field}
        value={text}
        onChangeText={handleChange}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        placeholder={hint}
        placeholderTextColor={Colors.brownGrey}
        accessibilityLabel={hint}
        cursorColor={Colors.blue_two}
        selectionColor={Colors.blue_two}
        returnKeyType="search"
        autoCorrect={false}
        autoComplete="off"
        testID="searchbar_text_field"
        style={[styles.input, isHintTight && styles.narrowHint, { color: colors.textColor }]}
      />
      <ClearSearchBarInput isTextFieldActive={isFocused} onChangeText={handleChange} />
    </View>
  );
}

/**
 * Border and padding add up to 17 in both states, 1 + 16 and 2 + 15, so a change to one state
 * needs a change to the other.
 */
const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: 48,
    borderRadius: 6,
    borderWidth: 1,
    paddingHorizontal: 16,
  },
  // The wider frame must not move the text.
  focused: { borderWidth: 2, borderColor: Colors.blue_four, paddingHorizontal: 15 },
  icon: { marginLeft: -5, marginRight: 10 },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontFamily: Fonts.type.KorimoLt,
    fontSize: 18,
    // The frame shows the focus.
    ...(Platform.OS === 'web' && { outlineStyle: 'none' as 'solid' }),
  },
  narrowHint: { fontSize: 15 },
});
