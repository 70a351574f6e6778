/*
 * Holds the state of a select: whether it is open, the chosen item, the search text and the
 * focused row. The field toggles the list, and a press on a row stores its item, closes the list
 * and reports the value. Typing either narrows the rows here or goes to the owner, who answers
 * with new `items`. Rows are addressed by their place among those shown, so the focused index is
 * dropped when the list closes or the search text changes. The choice lives in this component, and
 * no prop sets it from outside.
 */
import { Fragment, useRef, useState } from 'react';
import {
  Platform,
  ScrollView,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useFocusList } from '@/packages/foundation/hooks/useFocusList';
import { onKeys } from '@/packages/foundation/services/onKeys';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { withoutDiacritics } from '@/packages/foundation/services/withoutDiacritics';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { KRInput, type KRInputProps } from '../KRInput/KRInput';
import { DropdownOption, type DropdownOptionLook, type SelectItem } from './DropdownOption';
import { SelectField, type SelectFieldLook } from './SelectField';
import { selectStyles } from './styles';

export type { SelectItem };

/**
 * Looks that are handed on to the search box as they are.
 */
type SearchLook = Pick<
  KRInputProps,
  | 'tintColor'
  | 'baseColor'
  | 'selectionColor'
  | 'textColor'
  | 'helperText'
  | 'helperTextColor'
  | 'showHelperText'
>;

export interface SearchableSelectProps<Item extends SelectItem>
  extends SelectFieldLook, DropdownOptionLook<Item>, SearchLook {
  items: readonly Item[];
  placeholder?: { label: string };
  showArrow?: boolean;
  isSearchable?: boolean;
  /** With it the owner searches and hands in what it found; without it `items` are filtered here. */
  onSearchInputChange?: (text: string) => void;
  onValueChange?: (value: string) => void;
  /** Opens the list at the chosen option. */
  autoScrollToDefaultValue?: boolean;
  /**
   * Spread last onto the list's ScrollView, so a prop given here replaces the one set there,
   * `style` included.
   */
  flatListProps?: ScrollViewProps;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Colours the field and the panel alike; `activeBorderColor` takes over while the list is open.
   */
  borderColor?: string;
  activeBorderColor?: string;
}

/**
 * Applied to both sides of a comparison, so that 'plzen' finds 'Plzeň'.
 */
const plain = (text: string) => withoutDiacritics(text).toLowerCase();

/** A field that opens a list of options under itself, with a search box where one is wanted. */
export function SearchableSelect<Item extends SelectItem>(props: SearchableSelectProps<Item>) {
  useCatalogueVersion();
  const { items, placeholder, showArrow = true, onSearchInputChange } = props;
  const styles = selectStyles(useTheme());
  const [isOpen, setOpen] = useState(false);
  // The whole item is kept, not its value alone, so the field can still show the label when a
  // search has taken the item out of `items`.
  const [chosen, setChosen] = useState<Item>();
  // Closing does not clear the text, so the list opens again with the same search.
  const [search, setSearch] = useState('');
  const [field, setField] = useState<View | null>(null);
  const list = useRef<ScrollView>(null);
  const rows = useFocusList();
  // An index into `shown`. With -1 for no row, the first ArrowDown aims at -1 + 1 = 0.
  const [focusedRow, setFocusedRow] = useState(-1);

  // An owner that searches gets its items shown as they are. Otherwise the translated label must
  // contain the trimmed search text; an empty search keeps every item, as any string includes the
  // empty one.
  const shown = onSearchInputChange
    ? items
    : items.filter(({ label }) =>
        plain(Translator.translate(label)).includes(plain(search.trim())),
      );
  const borderColor = (isOpen && props.activeBorderColor) || props.borderColor;
  // With no colour set this is `false`, which a style list ignores, and the border from the
  // theme's styles stays.
  const border = !!borderColor && { borderColor };

  function close() {
    setOpen(false);
    setFocusedRow(-1);
    // On web the focus may be on a row or the search box, which go away with the panel; the field
    // takes it back so that the keyboard keeps its place.
    if (Platform.OS === 'web') field?.focus();
  }

  // The owner is told the `value` alone, and is told again when the option already chosen is
  // pressed once more.
  function choose(item: Item) {
    setChosen(item);
    close();
    props.onValueChange?.(item.value);
  }

  // Makes the key handler that moves the focus one row down or up and on past disabled rows. With
  // only row 1 disabled, ArrowDown at row 0 tries 1, skips it and focuses 2.
  const focusNext = (step: 1 | -1) => () => {
    let index = focusedRow + step;
    // Beyond either end `shown[index]` is undefined, which stops the loop, so the index passed to
    // `rows.focus` can lie outside the list.
    while (shown[index]?.disabled) index += step;
    rows.focus(index);
  };

  // The key handlers are there only while the list is open; spreading `false` adds no props.
  return (
    <View
      style={props.containerStyle}
      {...(isOpen && onKeys({ ArrowDown: focusNext(1), ArrowUp: focusNext(-1), Escape: close }))}
    >
      <SelectField
        {...props}
        ref={setField}
        label={placeholder?.label}
        selectedItem={chosen}
        isOpen={isOpen}
        isArrowShown={showArrow}
        toggle={isOpen ? close : () => setOpen(true)}
        style={[border, props.style]}
      />
      {isOpen && !props.isDisabled && (
        <View style={[styles.panel, border]}>
          {props.isSearchable && (
            <KRInput
              autoFocus
              autoCorrect={false}
              label="select_search_label"
              value={search}
              onChangeText={(text) => {
                setSearch(text);
                // The new text can change which item stands at an index, so the old position no
                // longer counts.
                setFocusedRow(-1);
                onSearchInputChange?.(text);
              }}
              // A text field keeps its keys to itself.
              onKeyPress={({ nativeEvent: { key } }) => {
                // Enters the list at its first enabled row; `findIndex` gives -1 when there is
                // none.
                if (key === 'ArrowDown') rows.focus(shown.findIndex((item) => !item.disabled));
                if (key === 'Escape') close();
              }}
              tintColor={props.tintColor}
              baseColor={props.baseColor}
              selectionColor={props.selectionColor}
              textColor={props.textColor}
              helperText={props.helperText}
              helperTextColor={props.helperTextColor}
              showHelperText={props.showHelperText}
              containerStyle={styles.search}
              testID={testIds.dropdownSearch}
            />
          )}
          <ScrollView
            ref={list}
            role="radiogroup"
            accessibilityLabel={placeholder && Translator.translate(placeholder.label)}
            nestedScrollEnabled
            keyboardShouldPersistTaps="handled"
            style={styles.list}
            {...props.flatListProps}
          >
            {shown.map((item, index) => {
              // Compared by value and not by identity, so the choice survives new item objects
              // from the owner. The values must therefore be unique, as the keys must.
              const isChosen = item.value === chosen?.value;
              return (
                <Fragment key={item.value}>
                  {index > 0 && <View style={styles.separator} />}
                  <DropdownOption
                    {...props}
                    ref={rows.refOf(index)}
                    item={item}
                    isChosen={isChosen}
                    onSelectItem={choose}
                    onFocus={() => setFocusedRow(index)}
                    onLayout={({ nativeEvent: { layout } }) => {
                      // A row's offset is known only once it is laid out, so the scrolling waits
                      // for this event. The Fragment adds no view, so `y` counts from the top of
                      // the scrolled content. The jump is not animated.
                      if (isChosen && props.autoScrollToDefaultValue)
                        list.current?.scrollTo({ y: layout.y, animated: false });
                    }}
                  />
                </Fragment>
              );
            })}
          </ScrollView>
        </View>
      )}
    </View>
  );
}
