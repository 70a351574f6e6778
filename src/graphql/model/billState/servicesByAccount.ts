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
): Services =>
  Object.fromEntries(
    billingAccountIds.map((id) => {
      const paid = products?.filter(
        ({ relatedParty }) => findRelatedPartyId(relatedParty, Roles.BILLING_ACCOUNT) === id,
      );
      return [id, [...new Set(paid?.map(getSubscriptionName))]];
    }),
  );

export const isCustomerServiceActive = (
  services: Services | undefined,
  billingAccountId: string,
  subscriptionType: string,
) => Boolean(services?.[billingAccountId]?.includes(subscriptionType));
