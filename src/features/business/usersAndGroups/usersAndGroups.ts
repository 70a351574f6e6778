/*
 * Turns products and billing accounts into the users and groups that the two tabs show, and
 * filters the users by group and text. Both lists build their users with the same mapping, which
 * ties a user to an account through groupId. The functions are pure and leave their input arrays
 * unchanged.
 */
import type { PlanProduct } from '@/graphql/model/businessPlans';
import { getProductGroup } from '@/graphql/model/product';
import { SubscriptionType } from '@/graphql/model/productTypes';
import {
  getBillingAccountIdFromTmf637RelatedParties,
  getSubscriberNumber,
} from '@/graphql/model/relatedParties';

/**
 * Also sets how many placeholder cards are drawn while loading.
 */
export const INITIAL_LIST_LENGTH_MAX = 5;

export interface UserItem {
  /** The service number. */
  id: string;
  /**
   * Equals id where the product has no name.
   */
  name: string;
  groupId: string;
}

/** A billing account with all that it pays for. */
export interface UserGroup {
  id: string;
  name: string;
  users: UserItem[];
}

/**
 * The position in this array is the sorting rank. A kind that is not listed gets -1 from indexOf
 * and so lands ahead of rank 0. Undefined is in the type so that a product without a kind can be
 * looked up.
 */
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
  return {
    id,
    name: name || id,
    groupId: getBillingAccountIdFromTmf637RelatedParties(relatedParty),
  };
}

const filterOutBastionixProducts = (products: readonly PlanProduct[]) =>
  products.filter((product) => getProductGroup(product) !== SubscriptionType.SecSubscription);

/** Those of no known kind come first. */
const sortProductsBySubscriptionType = (products: readonly PlanProduct[]) =>
  products
    .map((product) => ({
      product,
      place: OrderOfServiceBasedOnSubscriptionType.indexOf(getProductGroup(product)),
    }))
    .sort((a, b) => a.place - b.place)
    .map(({ product }) => product);

/** The services that have a profile to open, by their kind. */
export const filterAndSortUsers = (products: readonly PlanProduct[]) =>
  sortProductsBySubscriptionType(filterOutBastionixProducts(products))
    .map(mapTmf637ProductToUserItem)
    .filter(({ id }) => id);

/** Those of the chosen groups, or of all, whose name or number holds the text. */
export function filterUsers(users: readonly UserItem[], groupIds: readonly string[], text: string) {
  // An empty or blank text becomes an empty string, which every name includes, so the groups alone
  // decide.
  const name = text.trim().toLowerCase();
  // Drops spaces and plus signs so that a number typed as +12 345 is sought as 12345, anywhere in
  // the id.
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
  // Taken from the unfiltered products: a group also counts services that filterAndSortUsers
  // leaves out, and keeps them in the order given.
  const users = products.map(mapTmf637ProductToUserItem);
  // Users are matched against the raw id, before it falls back to an empty string, so an account
  // without an id gets none of them.
  return billingAccounts.map(({ id, name }) => ({
    id: id ?? '',
    name: name || id || '',
    users: users.filter(({ groupId }) => groupId === id),
  }));
}
