/*
 * Turns the list of products into the items of the two usage lists. Both ways keep only the mobile
 * products and reduce them to distinct service numbers, by which the cards later ask for usage.
 * The functions hold no state and leave their input as it is.
 */
import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import {
  filterTmf637ProductsByBillingAccountId,
  type PlanProduct,
} from '@/graphql/model/businessPlans';
import { getProductGroup } from '@/graphql/model/product';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { getServiceNumbersFromProducts } from '@/graphql/model/relatedParties';

export interface UsageUserItem {
  id: string;
  name: string;
}

export interface UsageOverviewCard {
  billingAccountId: string;
  serviceNumbers: string[];
  startDate?: string;
}

interface Bill {
  billingAccount?: { id?: string | null } | null;
  billingPeriod?: { startDateTime?: string | null } | null;
}

const mobileTypes = [SubscriptionType.GsmSubscription, SubscriptionType.FmsSubscription];

const isMobile = (product: PlanProduct) =>
  mobileTypes.some((type) => type === getProductGroup(product));

/**
 * Drops missing and empty numbers, then repeated ones, keeping the order of first appearance: 1,
 * '', 2, 1 becomes 1, 2. The numbers serve as list keys, so a duplicate would clash.
 */
export const mapTmf637ProductsToSubscriberIds = (products: readonly PlanProduct[] = []) => [
  ...new Set(getServiceNumbersFromProducts(products).filter(Boolean)),
];

export const getUsageUsers = (products: readonly PlanProduct[]): UsageUserItem[] =>
  mapTmf637ProductsToSubscriberIds(products.filter(isMobile)).map((id) => ({
    id,
    name: krPhoneNumberFormatter(id),
  }));

/** One for each billing account, in the order of their numbers, dated by its latest bill. */
export function getUsageOverviewCards(
  products: readonly PlanProduct[],
  billingAccountIds: readonly string[],
  bills: readonly Bill[] = [],
): UsageOverviewCard[] {
  const lines = products.filter(isMobile);
  // The copy is needed because sort works in place. Comparing as numbers puts '9' before '10',
  // which a comparison of texts would reverse. For the date, the first bill of the account that
  // has a start is taken, so it is the latest only if bills come newest first.
  return [...billingAccountIds]
    .sort((a, b) => Number(a) - Number(b))
    .map((billingAccountId) => ({
      billingAccountId,
      serviceNumbers: mapTmf637ProductsToSubscriberIds(
        filterTmf637ProductsByBillingAccountId(lines, billingAccountId),
      ),
      startDate:
        bills.find(
          ({ billingAccount, billingPeriod }) =>
            billingAccount?.id === billingAccountId && billingPeriod?.startDateTime,
        )?.billingPeriod?.startDateTime ?? undefined,
    }));
}
