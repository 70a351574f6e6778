import { Roles } from '@/core/session/userModel';
import type { PlanProduct } from '@/graphql/model/businessPlans';
import { getProductGroup } from '@/graphql/model/product';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { findRelatedPartyId, getSubscriberNumber } from '@/graphql/model/relatedParties';

export const INITIAL_LIST_LENGTH_MAX = 5;

export interface UserItem {
  /** The service number. */
  id: string;
  name: string;
  groupId: string;
}

/** A billing account with all that it pays for. */
export interface UserGroup {
  id: string;
  name: string;
  users: UserItem[];
}

const OrderOfServiceBasedOnSubscriptionType: (SubscriptionType | undefined)[] = [
  SubscriptionType.GsmSubscription,
  SubscriptionType.FmsSubscription,
  SubscriptionType.KrtvSubscription,
  SubscriptionType.FixSubscription,
  SubscriptionType.SecSubscription,
  SubscriptionType.FbbSubscription,
  SubscriptionType.CashRegisterSubscription,
  SubscriptionType.SasSubscription,
  SubscriptionType.FemtoSubscription,
  SubscriptionType.MosSubscription,
  SubscriptionType.SohoSubscription,
];

export function mapTmf637ProductToUserItem({ name, relatedParty }: PlanProduct): UserItem {
  const id = getSubscriberNumber(relatedParty);
  return { id, name: name || id, groupId: findRelatedPartyId(relatedParty, Roles.BILLING_ACCOUNT) };
}

/** The services that have a profile to open, by their kind; those of no known kind come first. */
export const getSortedUsers = (products: readonly PlanProduct[]) =>
  products
    .map((product) => ({ product, type: getProductGroup(product) }))
    .filter(({ type }) => type !== SubscriptionType.SecSubscription)
    .sort(
      (a, b) =>
        OrderOfServiceBasedOnSubscriptionType.indexOf(a.type) -
        OrderOfServiceBasedOnSubscriptionType.indexOf(b.type),
    )
    .map(({ product }) => mapTmf637ProductToUserItem(product))
    .filter(({ id }) => id);

/** Those of the chosen groups, or of all, whose name or number holds the text. */
export function filterUsers(users: readonly UserItem[], groupIds: readonly string[], text: string) {
  const name = text.trim().toLowerCase();
  const number = text.replace(/[\s+]/g, '');
  return users.filter(
    (user) =>
      (groupIds.length === 0 || groupIds.includes(user.groupId)) &&
      (user.name.toLowerCase().includes(name) || user.id.includes(number)),
  );
}

export function mapBillingAccountsToGroup(
  billingAccounts: readonly { id?: string | null; name?: string | null }[],
  products: readonly PlanProduct[],
): UserGroup[] {
  const users = products.map(mapTmf637ProductToUserItem);
  return billingAccounts.map(({ id, name }) => ({
    id: id ?? '',
    name: name || id || '',
    users: users.filter(({ groupId }) => groupId === id),
  }));
}
