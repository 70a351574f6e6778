import { useMemo } from 'react';

import { useBillingAccounts } from '../billing/billingAccounts';
import { mergeQueriesParams } from '../client/mergeQueriesParams';
import { selectProductsByBilling, type WantedProducts } from '../model/productsByBilling';
import { useCaOrBaProducts } from './caBaProducts';

/** The products of the current account, by how they are paid for and what they are. */
export function useBillingTypeProducts({ productType, productGroup }: WantedProducts) {
  const products = useCaOrBaProducts();
  const accounts = useBillingAccounts();
  const found = products.data?.products;
  const billingAccounts = useMemo(() => accounts.data?.billingAccounts ?? [], [accounts.data]);

  return {
    ...mergeQueriesParams([products, accounts]),
    products: useMemo(
      () => selectProductsByBilling(found ?? [], billingAccounts, { productType, productGroup }),
      [found, billingAccounts, productType, productGroup],
    ),
    billingAccounts,
    refetch: () => Promise.all([products.refetch(), accounts.refetch()]),
  };
}
