/*
 * Chooses between the cards of business plans and those of single products, and gives both the
 * same shape. The two hooks run on each render, as React requires, and the choice is made on their
 * results.
 */
import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { selectIsBusinessCaOrBa } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { retryFailedQueries } from '@/graphql/client/retryFailedQueries';
import type { ProductSelectorItem } from '@/kestrel/libs/homepage/productSelector/productSelectorItem';
import { failure } from './cards/OutlinedCard';
import { useCaBaProductSelectorConfig } from './useCaBaProductSelectorConfig';
import { useEuProductSelectorConfig } from './useEuProductSelectorConfig';

/**
 * Made once at load, so renders share the same object.
 */
const failureCard: ProductSelectorItem = {
  header: { title: '' },
  ...failure('dashboard_product_selector_error_message', retryFailedQueries),
};

/**
 * The cards of the current account. With `isError` some are missing, so a count of none then does not
 * mean that the account has no products.
 */
export function useProductSelectorConfig() {
  const isBusiness = useAppSelector(selectIsBusinessCaOrBa);
  const hasPlans = useFeatureFlag(FeatureFlagEnum.KBU_QMA12_AGGREGATION_IN_PRIMARY_TILE);
  const products = useEuProductSelectorConfig();
  // Gets the flag alone; the kind of account is checked in the choice below.
  const plans = useCaBaProductSelectorConfig(hasPlans);
  const { productList, ...config } = isBusiness && hasPlans ? plans : products;
  // The failure card is added only behind other cards; an empty list stays empty and leaves the
  // report to `isError`. It is not counted: two products and a failure give three items and a
  // `productCount` of 2.
  return {
    ...config,
    data: config.isError && productList.length > 0 ? [...productList, failureCard] : productList,
    refetch: retryFailedQueries,
  };
}
