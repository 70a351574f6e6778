/*
 * Picks the products paid for by the given accounts and narrows them by payment type and product
 * group. Account ids are first mapped to product types, then each product finds its type through
 * the billing account among its related parties.
 */
import { Roles } from '@/core/session/userModel';
import { getProductTypeByBillingAccount, type BillingAccountRecord } from './billingAccount';
import type { WithCharacteristics } from './characteristics';
import { getProductGroup } from './product';
import type { ProductTypes, SubscriptionType } from './productTypes';
import { findRelatedPartyId, type WithRelatedParties } from './relatedParties';

export interface WantedProducts {
  productType?: readonly ProductTypes[];
  productGroup?: readonly SubscriptionType[];
}

/**
 * A missing or empty list lets everything pass, while an unknown value fails any list that has
 * entries.
 */
const passes = <Value>(wanted: readonly Value[] | undefined, value: Value | undefined) =>
  !wanted?.length || (value !== undefined && wanted.includes(value));

export type BilledProduct = WithCharacteristics & WithRelatedParties;

/** The products that one of the accounts pays for, by how it pays and what they are. */
export function selectProductsByBilling<Product extends BilledProduct>(
  products: readonly Product[],
  accounts: readonly BillingAccountRecord[],
  { productType, productGroup }: WantedProducts = {},
) {
  const types = new Map(
    accounts.map((account) => [account.id, getProductTypeByBillingAccount(account)]),
  );
  return products.filter((product) => {
    const type = types.get(findRelatedPartyId(product.relatedParty, Roles.BILLING_ACCOUNT));
    // A payer that is not among the accounts yields no type, which drops the product even without
    // filters.
    return type && passes(productType, type) && passes(productGroup, getProductGroup(product));
  });
}
