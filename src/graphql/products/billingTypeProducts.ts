import { weakMapMemoize } from '@reduxjs/toolkit';

import { useBillingAccounts } from '../billing/billingAccounts';
import { mergeQueriesParams } from '../client/mergeQueriesParams';
import type { ServerQuery } from '../client/useServerQuery';
import type { BillingAccountRecord } from '../model/billingAccount';
import {
  selectProductsByBilling,
  type BilledProduct,
  type WantedProducts,
} from '../model/productsByBilling';
import { useCaOrBaProducts } from './caBaProducts';
import { useProductList } from './productList';

const NONE: never[] = [];

/** Many readers ask for the same products, and a company has thousands. */
const selectOnce = weakMapMemoize(
  <Product extends BilledProduct>(
    products: readonly Product[],
    accounts: readonly BillingAccountRecord[],
    productType: WantedProducts['productType'],
    productGroup: WantedProducts['productGroup'],
  ) => selectProductsByBilling(products, accounts, { productType, productGroup }),
);

function useWantedProducts<Product extends BilledProduct>(
  products: ServerQuery<{ products: readonly Product[] | null }>,
  { productType, productGroup }: WantedProducts,
) {
  const accounts = useBillingAccounts();
  const found: readonly Product[] = products.data?.products ?? NONE;
  const billingAccounts = accounts.data?.billingAccounts ?? NONE;
  return {
    ...mergeQueriesParams([products, accounts]),
    // Memoized functions forget what kind of product they were given.
    products: selectOnce(found, billingAccounts, productType, productGroup) as Product[],
    billingAccounts,
    refetch: () => Promise.all([products.refetch(), accounts.refetch()]),
  };
}

/** The products of the current account, by how they are paid for and what they are. */
export const useBillingTypeProducts = (wanted: WantedProducts) =>
  useWantedProducts(useCaOrBaProducts(), wanted);

/** The same from the short list, for those who need no sub-products. */
export const useListedProducts = (wanted: WantedProducts) =>
  useWantedProducts(useProductList(), wanted);
