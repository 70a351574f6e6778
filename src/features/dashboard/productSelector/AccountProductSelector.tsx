/*
 * Binds the product selector to the current account and decides when loading or an error may take
 * the place of its cards.
 */
import { useSettled } from '@/core/hooks/useSettled';
import { selectCurrentAccountId } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import {
  ProductSelector,
  type ProductSelectorProps,
} from '@/kestrel/libs/homepage/productSelector/ProductSelector';
import { useProductSelectorConfig } from './useProductSelectorConfig';

/** The product selector with the products of the current account. */
export function AccountProductSelector(
  layout: Pick<ProductSelectorProps, 'isFullWidthCard' | 'isHorizontal'>,
) {
  const { isError, isLoading, refetch, ...config } = useProductSelectorConfig();
  const accountId = useAppSelector(selectCurrentAccountId);
  // Once the account has settled, a reload keeps the present cards in view and shows loading only
  // if there are none.
  const isSettled = useSettled(!isLoading, accountId);
  // The `key` gives each account a fresh selector, without the state of the one before.
  return (
    <ProductSelector
      key={accountId}
      {...config}
      {...layout}
      isLoading={isLoading && (!isSettled || config.data.length === 0)}
      hasError={isError && config.data.length === 0}
      onTryAgain={refetch}
    />
  );
}
