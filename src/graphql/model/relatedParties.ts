import { Roles } from '@/core/session/userModel';
import type { Maybe } from '../generated/schema';

interface RelatedParty {
  id: Maybe<string>;
  role: Maybe<string>;
}

export interface WithRelatedParties {
  relatedParty: Maybe<readonly RelatedParty[]>;
}

/** The id under which a record names the account or number that stands in a role to it. */
export const findRelatedPartyId = (
  relatedParties: readonly RelatedParty[] | null | undefined,
  wanted: string,
) => relatedParties?.find(({ role }) => role === wanted)?.id ?? '';

export const getSubscriberNumber = (relatedParties?: readonly RelatedParty[] | null) =>
  findRelatedPartyId(relatedParties, Roles.SUBSCRIBER);

export const getBillingAccountIdFromTmf637RelatedParties = (
  relatedParties?: readonly RelatedParty[] | null,
) => findRelatedPartyId(relatedParties, Roles.BILLING_ACCOUNT);

export const getServiceNumbersFromProducts = (products: readonly WithRelatedParties[]) =>
  products.map(({ relatedParty }) => getSubscriberNumber(relatedParty));

/** The number of the product that an item of the tray stands for. */
export const getProductIdFromTrayItem = (item: { itemExtraData?: WithRelatedParties | null }) =>
  getSubscriberNumber(item.itemExtraData?.relatedParty);
