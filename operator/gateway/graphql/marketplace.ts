/*
 * The marketplace is shown here in two ways: as offerings that can be browsed without a login, and
 * as a product of the accounts that have access to it. An application unfolds into a flat list,
 * its own offering followed by its editions, and the two are tied together by ids made from the
 * application's id. Filtering and limiting happen on that flat list.
 */
import type {
  QuerygetMarketplaceProductOfferingsArgs,
  TMF620MPProductOffering,
  TMF637Product,
} from '../../../src/graphql/generated/schema';
import type { Product } from '../../state/customer';
import { type Application, applications, channels } from '../../state/marketplace';
import { speaking } from '../../web/markup';
import { pictureAddress } from '../../web/pictures';
import type { Caller } from '../caller';
import type { Context } from './context';

/**
 * Values of any type become text, so a flag arrives as "true" or "false".
 */
const characteristic = (name: string, value: string | number | boolean) => ({
  name,
  productSpecCharacteristicValue: [{ value: String(value) }],
});

/** The offering of the application, then one for each of its editions. */
function describeApplication(
  { id, name, description, channel, price, discount, benefits, editions = [] }: Application,
  { language, origin }: Context,
): TMF620MPProductOffering[] {
  const say = speaking(language);
  // Editions have no ids of their own and are numbered by position from 1: the second edition of
  // "abc" becomes "abc-2". Their features are numbered the same way, as EditionBullet1 and
  // onwards. Reordering the editions therefore changes what an id means.
  const editionOfferings = editions.map((edition, index) => ({
    id: `${id}-${index + 1}`,
    name: edition.name,
    category: [{ name: 'Edition' }],
    prodSpecCharValueUse: edition.features.map((feature, line) =>
      characteristic(`EditionBullet${line + 1}`, say(...feature)),
    ),
  }));
  // An application without a price still carries a monthly price of 0, and hidePricings set to
  // "true" tells it apart from one that really costs nothing. The relationships at the end repeat
  // the edition ids, so a client can find the matching entries in the list.
  const offering = {
    id,
    name,
    description: say(...description),
    isBundle: false,
    attachment: [
      { attachmentType: 'overviewImageUrl', url: pictureAddress(origin, `app-${id}`) },
      { attachmentType: 'imageUrl', url: pictureAddress(origin, `app-${id}-logo`) },
    ],
    category: [{ name: 'Product' }],
    channel: [
      { id: 'eshop', name: 'ESHOP' },
      ...(channel ? [{ id: channel, name: say(...channels[channel]) }] : []),
    ],
    prodSpecCharValueUse: [
      characteristic('hidePricings', price === undefined),
      ...(discount ? [characteristic('highestPercentageDiscount', discount)] : []),
      ...benefits.map((benefit) => characteristic('title', say(...benefit))),
    ],
    productOfferingPrice: [
      {
        id: `${id}-monthly`,
        price: [{ priceType: 'recurring', unit: 'CZK', value: price ?? 0 }],
        prodSpecCharValueUse: [characteristic('billingFrequency', 'MONTHLY')],
        recurringChargePeriodType: 'month',
      },
    ],
    productOfferingRelationship: editionOfferings.map((edition) => ({
      id: edition.id,
      name: edition.name,
      relationshipType: 'Edition',
    })),
  };
  return [offering, ...editionOfferings];
}

/** The product by which the owner of these lines has the marketplace. It has no number and no payer. */
export function describeMarketplaceAccess(
  { customer }: Caller,
  [line]: Product[],
): TMF637Product[] {
  // Only the first line is looked at, and it leads through its billing account to the owning
  // account. With no lines there is no payer, no account matches and the list is empty.
  const payer = customer.billingAccounts.find(({ id }) => id === line?.billingAccountId);
  return customer.accounts
    .filter(({ id, hasMarketplace }) => hasMarketplace && id === payer?.accountId)
    .map(({ id }) => ({
      id: `${id}-PRMP`,
      name: 'Korimo Marketplace',
      status: 'active',
      productOffering: { id: 'PRMP', name: 'Korimo Marketplace' },
      productCharacteristic: [],
      relatedParty: [{ id, role: 'owningAccount' }],
    }));
}

export const marketplaceQueries = {
  // The filter comes after the unfolding, so the id of an edition finds that edition alone. The
  // limit counts editions as well as applications; a missing limit returns everything, and 0
  // returns nothing.
  getMarketplaceProductOfferings: (
    _: unknown,
    { query, options }: QuerygetMarketplaceProductOfferingsArgs,
    context: Context,
  ) =>
    applications
      .flatMap((application) => describeApplication(application, context))
      .filter(({ id }) => !query.id || id === query.id)
      .slice(0, options?.limit ?? undefined),
};
