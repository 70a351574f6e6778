/*
 * Groups the subscription names of products by the billing account that pays for them, and answers
 * from that result whether an account has a given kind.
 */
import { Roles } from '@/core/session/userModel';
import { type WithCharacteristics } from '../characteristics';
import { getSubscriptionName } from '../product';
import { findRelatedPartyId, type WithRelatedParties } from '../relatedParties';

type Product = WithCharacteristics & WithRelatedParties;
type Services = Record<string, (string | undefined)[]>;

/** The kinds of service that each billing account pays for. */
export const collectServicesByBillingAccounts = (
  billingAccountIds: readonly string[],
  products?: readonly Product[] | null,
): Services => {
  // Every wanted account gets its set beforehand, so one without products ends with an empty list,
  // and products of other payers find no set and are skipped. The sets drop repeated names.
  const services = new Map(billingAccountIds.map((id) => [id, new Set<string | undefined>()]));
  for (const product of products ?? []) {
    const payerId = findRelatedPartyId(product.relatedParty, Roles.BILLING_ACCOUNT);
    services.get(payerId)?.add(getSubscriptionName(product));
  }
  return Object.fromEntries([...services].map(([id, names]) => [id, [...names]]));
};

export const isCustomerServiceActive = (
  services: Services | undefined,
  billingAccountId: string,
  subscriptionType: string,
) => Boolean(services?.[billingAccountId]?.includes(subscriptionType));
