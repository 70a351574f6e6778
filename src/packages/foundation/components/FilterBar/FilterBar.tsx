/*
 * Draws a scrolling row of chips, one for each filter and by default a see-all chip before them.
 * The selection stays with the owner: a press only calls back with the chip's id, and the marks
 * change when a new `selectedCategories` comes in. While loading, a shimmer stands in for the row.
 */
import {
  FlatList,
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { useTheme, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';
import { KRText } from '../KRText/KRText';
import { Shimmer } from '../Shimmer/Shimmer';
import { Touchable } from '../Touchable/Touchable';
import { filterLoadingConfig } from './loadingConfig';

interface FilterBarProps<Id extends string | number> {
  filterData?: readonly { id: Id; name: string }[];
  selectedCategories?: readonly Id[];
  /** Told the id of the pressed chip, and none for the see-all chip. */
  setSelectedCategories?: (id?: Id) => void;
  isLoading?: boolean;
  /**
   * Without this chip, an empty selection leaves the row with no mark.
   */
  withSeeAll?: boolean;
  seeAllKey?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
}

interface FilterBarItemProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
  /**
   * Comes last, so a colour given here also replaces that of a selected chip.
   */
  itemTextStyle?: StyleProp<TextStyle>;
}

function FilterBarItem({ name, isSelected, onPress, itemTextStyle }: FilterBarItemProps) {
  const styles = filterStyles(useTheme());
  return (
    <Touchable
      role="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.target}
      testID={`${testIds.filterBarItemText}Btn`}
    >
      <View
        style={[styles.chip, isSelected && styles.selectedChip]}
        testID={testIds.filterBarItemTOView}
      >
        <KRText
          i18nKey={name}
          style={[styles.text, isSelected && styles.selectedText, itemTextStyle]}
          testKey={testIds.filterBarItemText}
        />
      </View>
    </Touchable>
  );
}

/** A row of filter chips. Its owner holds the selection and decides what a press does. */
export function FilterBar<Id extends string | number>({
  filterData = [],
  selectedCategories = [],
  setSelectedCategories,
  isLoading = false,
  withSeeAll = true,
  seeAllKey = 'shop_addons_see_all_categories',
  style,
  containerStyle,
  itemTextStyle,
}: FilterBarProps<Id>) {
  // The theme hook has to run before the return for loading, or the number of hooks would change
  // between renders.
  const styles = filterStyles(useTheme());
  if (isLoading) return <Shimmer config={filterLoadingConfig} />;

  // The see-all chip is an entry without an id, which is how a press on it comes to tell the owner
  // undefined.
  const chips: readonly { id?: Id; name: string }[] = withSeeAll
    ? [{ id: undefined, name: seeAllKey }, ...filterData]
    : filterData;
  // Keys are positions, since the see-all chip has no id. The inline `renderItem` is new on each
  // render, so the list redraws its chips when the selection changes; if it and the data were both
  // made stable, FlatList would need `extraData`.
  return (
    <FlatList
      data={chips}
      keyExtractor={(_, index) => String(index)}
      initialNumToRender={12}
      windowSize={5}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={[styles.list, style]}
      contentContainerStyle={[styles.row, containerStyle]}
      testID={testIds.filterBarFlatList}
      renderItem={({ item: { id, name } }) => (
        <FilterBarItem
          name={name}
          isSelected={id ? selectedCategories.includes(id) : selectedCategories.length === 0}
          onPress={() => setSelectedCategories?.(id)}
          itemTextStyle={itemTextStyle}
        />
      )}
    />
  );
}

/**
 * Padding of 4 above and below a chip of 36 makes a touch target 44 high. The row ends with the
 * last chip's margin of 8 and its own padding of 8, which matches the 16 at its start. Names are
 * capitalised for display only: 'data' shows as 'Data', and the id stays as it was.
 */
const filterStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    list: { flexGrow: 0, flexShrink: 0 },
    row: { paddingLeft: 16, paddingRight: 8 },
    target: { marginRight: 8, marginBottom: 2, paddingVertical: 4, borderRadius: 22 },
    chip: {
      height: 36,
      paddingHorizontal: 15,
      justifyContent: 'center',
      borderRadius: 20,
      borderWidth: 1,
      borderColor: colors.optionBorderColor,
      backgroundColor: colors.backgroundColorFour,
    },
    selectedChip: { borderColor: colors.activeColor, backgroundColor: colors.activeColor },
    text: { fontSize: 16, textTransform: 'capitalize', marginTop: Platform.OS === 'ios' ? 4 : 0 },
    selectedText: { color: colors.activeColorTwo },
  }),
);
