import type { GetMarketplaceProductOfferingsQuery } from '@/graphql/generated/operations';
import {
  APPLICATION_BADGE_TYPES,
  type MarketplaceApplication,
} from '@/packages/business/marketplace/applicationCards';
import { Translator } from '@/packages/foundation/services/translator';

export type Offering = NonNullable<
  GetMarketplaceProductOfferingsQuery['getMarketplaceProductOfferings']
>[number];

/**
 * A number already rounded to whole units; formatOfferingPrice turns it into text.
 */
interface OfferingPrice {
  value: number;
  unit: string;
  unitOfMeasure: string;
}

export interface MarketplaceLicence extends MarketplaceApplication {
  /** None where it is hidden or not in crowns. */
  price?: OfferingPrice;
}

export type MarketplaceLicenceDetails = Omit<MarketplaceLicence, 'icon' | 'badgeInfo'>;

/**
 * Asks only for the characteristics, so the same readers work on an offering and on one of its
 * price entries.
 */
type WithCharacteristics = Pick<Offering, 'prodSpecCharValueUse'>;

/**
 * The order here ranks nothing: the first of these that the offering itself lists with a value
 * becomes the logo.
 */
const iconCharacteristics = [
  'listingImageUrl',
  'listingmyAppLogoIconUrl',
  'listingoverview',
  'listingprofileImageUrl',
];

/** The values of the characteristics whose name fits, in their order; empty ones are left out. */
const valuesOf = (holder: WithCharacteristics | undefined, fits: (name: string) => boolean) =>
  (holder?.prodSpecCharValueUse ?? [])
    .filter(({ name }) => fits(name ?? ''))
    .flatMap(
      ({ productSpecCharacteristicValue }) => productSpecCharacteristicValue?.[0]?.value || [],
    );

/**
 * With the same name listed twice, the first value that is not empty counts. Undefined when there
 * is none.
 */
const valueOf = (holder: WithCharacteristics | undefined, wanted: string) =>
  valuesOf(holder, (name) => name === wanted)[0];

/**
 * Takes the first attachment of the type, even if its url is empty; toPicture then makes that
 * undefined.
 */
const attachmentOf = ({ attachment }: Offering, type: string) =>
  attachment?.find(({ attachmentType }) => attachmentType === type)?.url;

const toPicture = (uri?: string | null) => (uri ? { uri } : undefined);

/**
 * Undefined stands for a price that must not or cannot be shown, and zero for one that is free.
 * Callers have to keep the two apart.
 */
function getPrice(offering: Offering): OfferingPrice | undefined {
  const entry = offering.productOfferingPrice?.[0];
  // Looks only in the first price entry, and there for the amount in crowns, wherever it stands
  // among other currencies.
  const value = entry?.price?.find(({ unit }) => unit === 'CZK')?.value;
  // Number(null) is 0, so without the NaN a missing amount would pass for a free offering. The
  // finite check also rejects text that is no number.
  if (valueOf(offering, 'hidePricings') === 'true' || !Number.isFinite(Number(value ?? NaN)))
    return undefined;
  // The billing frequency is a characteristic of the price entry, not of the offering. With any
  // other frequency the unit of measure stays empty.
  const isMonthly = valueOf(entry, 'billingFrequency') === 'MONTHLY';
  return {
    value: Math.round(Number(value)),
    unit: 'CZK',
    unitOfMeasure: isMonthly ? Translator.translate('user_per_month') : '',
  };
}

/** The shelves of the marketplace are the channels of an offering, all but the e-shop. */
function getCategories({ channel }: Offering) {
  // The e-shop is removed before the length is checked, so an offering sold only there counts as
  // having no category.
  const categories = (channel ?? [])
    .filter(({ name }) => name !== 'ESHOP')
    .map(({ id, name }) => ({ id: id ?? '', name: name ?? '' }));
  return categories.length > 0
    ? categories
    : [{ id: '0', name: Translator.translate('no_category_assigned') }];
}

export const mapProductOfferingToLicenceDetails = (
  offering: Offering,
): MarketplaceLicenceDetails => ({
  id: offering.id ?? '',
  name: offering.name ?? '',
  price: getPrice(offering),
  image: toPicture(attachmentOf(offering, 'overviewImageUrl')),
  category: getCategories(offering),
});

export function mapProductOfferingToLicence(offering: Offering): MarketplaceLicence {
  // A missing discount gives NaN, which survives the rounding and fails the test for being above
  // zero below, so the badge title stays empty. So does 0.4, which rounds to 0.
  const discount = Math.round(Number(valueOf(offering, 'highestPercentageDiscount')));
  // The default applies only to undefined. That is enough because valuesOf has already dropped
  // empty values, so the attached picture steps in whenever no listed logo is left.
  const [icon = attachmentOf(offering, 'imageUrl')] = valuesOf(offering, (name) =>
    iconCharacteristics.includes(name),
  );
  return {
    ...mapProductOfferingToLicenceDetails(offering),
    icon: toPicture(icon),
    badgeInfo: { title: discount > 0 ? `-${discount}%` : '', type: APPLICATION_BADGE_TYPES.OFFERS },
  };
}

/** The applications among the offerings; the others are their editions and add-ons. */
export const mapProductOfferingsToLicences = (offerings: readonly Offering[]) =>
  offerings
    .filter(({ category }) => category?.some(({ name }) => name === 'Product'))
    .map(mapProductOfferingToLicence);

/** The benefits of an application. */
export const mapProdSpecCharValuesToExtraInfoFrom = (offering: Offering) =>
  valuesOf(offering, (name) => name === 'title');

/**
 * The relationships of the application decide which editions appear and in what order; the list of
 * offerings only supplies their points. An edition not found there keeps its title and gets an
 * empty list. Points are characteristics whose name contains EditionBullet, such as
 * EditionBullet1, in the order they are listed and not by number.
 */
export const mapEditionsToFeatures = (
  offerings: readonly Offering[],
  { productOfferingRelationship }: Offering,
) =>
  (productOfferingRelationship ?? [])
    .filter(({ relationshipType }) => relationshipType === 'Edition')
    .map((edition) => ({
      title: edition.name ?? '',
      features: valuesOf(
        offerings.find(({ id }) => id === edition.id),
        (name) => name.includes('EditionBullet'),
      ),
    }));

/**
 * A price of zero is an object like any other and is written as "0.00CZK"; only a missing price
 * reads as on request.
 */
export function formatOfferingPrice(price?: OfferingPrice, isCurrencyFirst = false) {
  if (!price) return Translator.translate('marketplace_price_on_request');
  const value = price.value.toFixed(2);
  return isCurrencyFirst ? price.unit + value : value + price.unit;
}
