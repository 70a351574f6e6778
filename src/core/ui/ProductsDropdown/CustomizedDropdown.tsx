/*
 * Shows a card that opens and closes a second card with a list in it. Whether it is open is known
 * only here, while the caller supplies the items, the way a row is drawn and what the closed card
 * shows. Presses on rows are not handled here: `renderDropdownItem` receives `toggleDropdown` and
 * has to call it if a choice should close the list. The two cards are siblings in a fragment, so
 * the parent lays them out.
 */
import { useState, type ComponentType, type ReactElement, type ReactNode } from 'react';
import {
  FlatList,
  ScrollView,
  StyleSheet,
  View,
  type ListRenderItemInfo,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useThemeImages, type PictureName } from '@/core/theme';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { ThemedSection } from '../CardSections/ThemedSection';
import { KRGText } from '../KRGText/KRGText';

interface CustomizedDropdownProps<Item> {
  dropdownItems: Item[];
  /**
   * `toggleDropdown` flips the state instead of closing, so it should be called once for a choice:
   * two calls in a row leave the list open.
   */
  renderDropdownItem: (entry: ListRenderItemInfo<Item>, toggleDropdown: () => void) => ReactElement;
  renderItemSeparatorComponent?: ComponentType;
  keyExtractor: (item: Item) => string;
  /** What the closed card shows, or else the placeholder, a catalogue key. */
  selectedItemComponent?: ReactNode;
  /**
   * Used when `selectedItemComponent` is null or undefined.
   */
  placeholder?: string;
  /**
   * Stops presses on the card; it does not close a list that is already open.
   */
  isDisabled?: boolean;
  /**
   * A name of the theme's images. The picture is turned by 180 degrees while the list is open, so
   * choose one that points down.
   */
  rightIcon?: PictureName;
  isRightIconShown?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  touchableAreaStyle?: StyleProp<ViewStyle>;
  rightIconContainerStyle?: StyleProp<ViewStyle>;
  testID: string;
}

/** A card that opens a list below itself. */
export function CustomizedDropdown<Item>({
  placeholder = 'dropdown_placeholder',
  rightIcon = 'icChevronDownRed',
  isRightIconShown = true,
  testID,
  ...props
}: CustomizedDropdownProps<Item>) {
  const images = useThemeImages();
  // Closing removes the list from the tree, so it starts from the top again the next time it
  // opens.
  const [isOpen, setIsOpen] = useState(false);
  // Works from the previous state, so a row that still holds the function of an earlier render
  // toggles correctly too.
  const toggleDropdown = () => setIsOpen((wasOpen) => !wasOpen);

  return (
    <>
      <ThemedSection style={[styles.card, props.containerStyle]} testID={testID}>
        <Touchable
          role="button"
          aria-expanded={isOpen}
          dims={false}
          disabled={props.isDisabled}
          onPress={toggleDropdown}
          style={[styles.field, props.touchableAreaStyle]}
          testID={`${testID}-touchable`}
        >
          <View style={styles.fill}>
            {props.selectedItemComponent ?? <KRGText i18nKey={placeholder} />}
          </View>
          {isRightIconShown && (
            <View style={[isOpen && styles.turned, props.rightIconContainerStyle]}>
              <Icon name={images[rightIcon]} size={32} testID="dropdownIcon" />
            </View>
          )}
        </Touchable>
      </ThemedSection>
      {isOpen && (
        <ThemedSection style={[styles.card, styles.list]}>
          {/* Only behind a sideways scroll view may a list scroll by itself inside a page that scrolls. */}
          <ScrollView horizontal scrollEnabled={false} contentContainerStyle={styles.fill}>
            <FlatList
              data={props.dropdownItems}
              renderItem={(entry) => props.renderDropdownItem(entry, toggleDropdown)}
              keyExtractor={props.keyExtractor}
              ItemSeparatorComponent={props.renderItemSeparatorComponent}
              nestedScrollEnabled
              windowSize={5}
              style={styles.window}
              testID={`${testID}-items-container`}
            />
          </ScrollView>
        </ThemedSection>
      )}
    </>
  );
}

/**
 * `fill` has two uses: it lets the chosen content push the icon to the right edge, and it
 * stretches the content of the sideways scroll view to the full width, which would otherwise
 * follow the width of the rows.
 */
const styles = StyleSheet.create({
  card: { marginTop: 0, marginBottom: 0, paddingVertical: 0, paddingHorizontal: 0 },
  field: { flexDirection: 'row', alignItems: 'center', minHeight: 89, paddingHorizontal: 20 },
  fill: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  list: { marginTop: 8 },
  // Cuts a row in half, which shows that there are more.
  window: { maxHeight: 328 },
});
