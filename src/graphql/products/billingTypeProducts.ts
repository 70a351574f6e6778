import { useMemo } from 'react';

import { Roles } from '@/core/session/userModel';
import { useBillingAccounts } from '../billing/billingAccounts';
import { mergeQueriesParams } from '../client/mergeQueriesParams';
import { findBillingAccountById, getProductTypeByBillingAccount } from '../model/billingAccount';
import { getProductGroup } from '../model/product';
import type { ProductTypes, SubscriptionType } from '../model/productTypes';
import { findRelatedPartyId } from '../model/relatedParties';
import { useCaOrBaProducts } from './caBaProducts';

interface Wanted {
  productType?: readonly ProductTypes[];
  productGroup?: readonly SubscriptionType[];
}

const passes = <Value>(filter: readonly Value[] | undefined, value: Value | undefined) =>
  !filter?.length || (value !== undefined && filter.includes(value));

/** The products of the current account, by how they are paid for and what they are. */
export function useBillingTypeProducts({ productType, productGroup }: Wanted) {
  const products = useCaOrBaProducts();
  const accounts = useBillingAccounts();
  const billingAccounts = accounts.data?.billingAccounts;

  const filtered = useMemo(
    () =>
      (products.data?.products ?? []).filter((product) => {
        const accountId = findRelatedPartyId(product.relatedParty, Roles.BILLING_ACCOUNT);
        const account = findBillingAccountById(billingAccounts, accountId);
        return (
          account &&
          passes(productType, getProductTypeByBillingAccount(account)) &&
          passes(productGroup, getProductGroup(product))
        );
      }),
    [products.data, billingAccounts, productType, productGroup],
  );

  return {
    ...mergeQueriesParams([products, accounts]),
    products: filtered,
    billingAccounts: useMemo(() => billingAccounts ?? [], [billingAccounts]),
    refetch: () => Promise.all([products.refetch(), accounts.refetch()]),
  };
}
