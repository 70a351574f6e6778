/*
 * Two sources feed one result shape: the account-wide list, and a subscriber query for when the
 * current account is itself a line. Both hooks run on every render, and the entity type decides
 * which result is returned. For a line, the billing records are built from the products
 * themselves.
 */
import { useMemo } from 'react';

import { selectCurrentAccount } from '@/core/session/currentAccountSelectors';
import { EntityTypes, Roles, UserRoles } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import type { BillingAccountRecord } from '../model/billingAccount';
import { MARKETPLACE_PRODUCT_ID } from '../model/businessPlans';
import { readCharacteristic } from '../model/characteristics';
import type { SubscriberProduct } from '../model/productStatus/extendedProduct';
import { BillingAccountType, ProductTypes } from '../model/productTypes';
import { findRelatedPartyId } from '../model/relatedParties';
import { useListedProducts } from './billingTypeProducts';
import { useProductsQuery } from './products';

/**
 * Kept outside the hook so that every render passes the same array.
 */
const billedByUse = [ProductTypes.PREPAID, ProductTypes.POSTPAID];

/**
 * Only the exact text "Prepaid" gives a prepaid account; any other value counts as postpaid.
 */
const describePayer = (product: SubscriberProduct): BillingAccountRecord => ({
  id: findRelatedPartyId(product.relatedParty, Roles.BILLING_ACCOUNT),
  accountType:
    readCharacteristic(product, 'billingProfilePaymentType') === 'Prepaid'
      ? BillingAccountType.PRE
      : BillingAccountType.POST,
  accountCharacteristics: null,
});

interface ProductsBilledByUse {
  products: readonly SubscriberProduct[];
  billingAccounts: readonly BillingAccountRecord[];
  isLoading: boolean;
  isError: boolean;
}

/**
 * The prepaid and postpaid products of the current account. The user of a single line may not read
 * who pays for it, so there the line itself tells how it is paid for.
 */
export function useProductsBilledByUse(): ProductsBilledByUse {
  const { id, entityType } = useAppSelector(selectCurrentAccount) ?? {};
  const isLine = entityType === EntityTypes.PRODUCT;
  const ofAccount = useListedProducts({ productType: billedByUse });
  const { data, isLoading, isError } = useProductsQuery({
    role: UserRoles.SUBSCRIBER,
    id: isLine ? id : undefined,
  });
  // Memoized because useProductsExtendedQuery rebuilds its queries whenever either array changes
  // identity.
  const ofLine = useMemo(() => {
    // A product without an offering stays in the list, since its undefined id differs from the
    // marketplace one.
    const products = (data?.products ?? []).filter(
      ({ productOffering }) => productOffering?.id !== MARKETPLACE_PRODUCT_ID,
    );
    return { products, billingAccounts: products.map(describePayer) };
  }, [data]);

  return isLine ? { ...ofLine, isLoading, isError } : ofAccount;
}
