/*
 * Draws the search field and the category chips, each behind its own feature flag, and nothing at
 * all when both flags are off. The component keeps no filter of its own: each change builds a new
 * `ProductFilter` from the `filter` prop and hands it to `onFilterChange`. The owner must pass
 * that value back, or the next change starts from the old one.
 */
import { StyleSheet, View } from 'react-native';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useLocale } from '@/core/language/useLocale';
import { Metrics } from '@/core/theme';
import { SearchBar } from '@/core/ui/SearchBar/SearchBar';
import { FilterBar } from '@/packages/foundation/components/FilterBar/FilterBar';
import { transformCategoryToLabel, type FilterCategory } from './filters';

export interface ProductFilter {
  searchText: string;
  categoryIds: number[];
}

interface ProductSelectorFiltersProps {
  filterCategories: readonly FilterCategory[];
  filter: ProductFilter;
  onFilterChange: (filter: ProductFilter) => void;
  margin: number;
}

/**
 * The search bar gets no data to search and serves as a plain text field; the matching is done by
 * the owner of the filter.
 */
export const SearchBarInput = ({
  searchTextChanged,
}: {
  searchTextChanged: (text: string) => void;
}) => (
  <SearchBar
    data={[]}
    onFilterData={(text) => searchTextChanged(text)}
    placeholder="soho_my_users_and_groups_users_search_placeholder"
  />
);

export function ProductSelectorFilters({
  filterCategories,
  filter,
  onFilterChange,
  margin,
}: ProductSelectorFiltersProps) {
  // The hooks stand above the early return, since React needs them called in the same order on
  // each render.
  useLocale();
  const hasSearch = useFeatureFlag(FeatureFlagEnum.DASHBOARD_PRODUCT_SELECTOR_SEARCH_BAR);
  const hasChips = useFeatureFlag(FeatureFlagEnum.DASHBOARD_PRODUCT_SELECTOR_FILTER);
  if (!hasSearch && !hasChips) return null;

  // Categories without products get no chip. If none is left, the bar below is put into its
  // loading state.
  const chips = filterCategories
    .filter(({ count }) => count > 0)
    .map((category) => ({ id: category.id, name: transformCategoryToLabel(category) }));

  // Adds or removes one id by comparing lengths. With [1, 4] chosen, pressing 4 leaves [1], and
  // pressing 2 gives [1, 4, 2]. A press without an id clears the choice, but the search text
  // stays.
  function toggle(pressed?: number | string) {
    const others = filter.categoryIds.filter((id) => id !== pressed);
    const wasSelected = others.length < filter.categoryIds.length;
    const toggled = wasSelected ? others : [...others, Number(pressed)];
    onFilterChange({ ...filter, categoryIds: pressed ? toggled : [] });
  }

  return (
    <View style={styles.area} testID="product_selector_filters">
      {hasSearch && (
        <View style={{ marginHorizontal: margin }}>
          <SearchBarInput
            searchTextChanged={(searchText) => onFilterChange({ ...filter, searchText })}
          />
        </View>
      )}
      {hasChips && (
        <FilterBar
          filterData={chips}
          selectedCategories={filter.categoryIds}
          setSelectedCategories={toggle}
          isLoading={chips.length === 0}
          containerStyle={{ paddingHorizontal: margin }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: Metrics.QMA12.separator, marginBottom: Metrics.QMA12.separator },
});
