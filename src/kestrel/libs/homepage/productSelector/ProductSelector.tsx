/*
 * Shows a titled block of product cards and picks its body from the props: a shimmer, an error
 * card, a note that nothing was found, or the list. The filter is held here as state and handed to
 * the controls at once, while a deferred copy of it selects the entries. The list receives that
 * same deferred copy, so its entries and its filter belong together. Whether the controls appear
 * depends on `productCount`, not on the length of `data`.
 */
import { useDeferredValue, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ErrorCard } from '@/packages/homepage/ErrorCard/ErrorCard';
import { SectionTitle } from '@/packages/homepage/SectionTitle/SectionTitle';
import { testIDs } from '../testIDs';
import { CARD_GAP, CARD_HEIGHT } from './cardSize';
import {
  filterBySearchText,
  filterBySubscriptionType,
  SHOW_FILTERS_LIMIT,
  type FilterCategory,
} from './filters';
import { ProductList } from './ProductList';
import { ProductSelectorFilters, type ProductFilter } from './ProductSelectorFilters';
import type { ProductSelectorItem } from './productSelectorItem';
import { ProductSelectorShimmer } from './ProductSelectorShimmer';

export interface ProductSelectorProps {
  data: readonly ProductSelectorItem[];
  filterCategories: readonly FilterCategory[];
  /** May be more than there are cards, where products share one. */
  productCount: number;
  isLoading?: boolean;
  hasError?: boolean;
  onTryAgain?: () => void;
  isHorizontal?: boolean;
  isFullWidthCard?: boolean;
}

/**
 * One shared object, because the reset during render compares by identity and a fresh literal
 * would never be equal.
 */
const NO_FILTER: ProductFilter = { searchText: '', categoryIds: [] };

/** The products of an account as a row or a column of cards; many can be searched and filtered. */
export function ProductSelector({
  data,
  filterCategories,
  productCount,
  isLoading,
  hasError,
  onTryAgain,
  isHorizontal,
  isFullWidthCard,
}: ProductSelectorProps) {
  // The limit itself is excluded: 11 products get no filters, 12 do.
  const hasFilters = productCount > SHOW_FILTERS_LIMIT;
  const [filter, setFilter] = useState(NO_FILTER);
  // Setting state during render makes React render again at once. The identity check stops this
  // after one pass; without it the component would loop. The reset keeps a filter from hiding
  // cards after its controls have gone.
  if (!hasFilters && filter !== NO_FILTER) setFilter(NO_FILTER);

  // The field shows each letter at once, and the cards follow.
  const applied = useDeferredValue(filter);
  const entries = useMemo(() => {
    const selected = filterCategories.filter(({ id }) => applied.categoryIds.includes(id));
    // Ids without a category in `filterCategories` have already dropped out, so a choice made up
    // of such ids alone filters nothing.
    if (selected.length === 0 && !applied.searchText) return data;
    return data.filter(
      (entry) =>
        filterBySubscriptionType(entry, selected) && filterBySearchText(entry, applied.searchText),
    );
  }, [data, filterCategories, applied]);

  // Stretched cards are four gaps narrower than the window, so two gaps on each side, 20, line the
  // title up with them.
  const margin = isFullWidthCard ? 2 * CARD_GAP : Metrics.QMA12.horizontalMargin;
  const inset = { marginHorizontal: margin };

  function renderCards() {
    // Loading is tested before the error, so a retry shows the shimmer even while `hasError` is
    // still set.
    if (isLoading) return <ProductSelectorShimmer shouldStretch={isFullWidthCard} />;
    if (hasError) {
      return (
        <ErrorCard
          message="dashboard_product_selector_error_message"
          onPress={onTryAgain}
          withCardShadow
          errorCardContainerStyle={[styles.error, inset]}
          testID="productSelectorErrorCard"
        />
      );
    }
    // True only when the filter has removed every entry. Data that is empty from the start goes on
    // to the list instead.
    if (entries.length === 0 && data.length > 0) {
      return (
        <View style={[styles.nothing, inset]}>
          <KRGText regular i18nKey="product_selector_nothing_found" textAlign="center" />
        </View>
      );
    }
    return (
      <ProductList
        entries={entries}
        filter={applied}
        isHorizontal={isHorizontal}
        shouldStretch={isFullWidthCard}
        margin={margin}
      />
    );
  }

  return (
    <View style={!isHorizontal && styles.filling}>
      <SectionTitle
        i18nKey="product_selector_section_title"
        style={inset}
        testID={testIDs.productSelectorSectionTitle}
      />
      {hasFilters && (
        <ProductSelectorFilters
          filterCategories={filterCategories}
          filter={filter}
          onFilterChange={setFilter}
          margin={margin}
        />
      )}
      {renderCards()}
    </View>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1, marginTop: Metrics.QMA12.verticalMargin },
  error: { height: CARD_HEIGHT },
  nothing: { height: CARD_HEIGHT, justifyContent: 'center' },
});
