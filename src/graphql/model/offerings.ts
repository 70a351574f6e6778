import type { GetProductOfferingQualificationQuery } from '../generated/operations';
import type { Maybe } from '../generated/schema';
import { MOCK_DELIVERY_METHODS_DATA } from './deliveryMethods';
import { ProductSpecificationCharacteristicValueUseIdsEnum as CharacteristicIds } from './offeringCharacteristics';
import { getPriceValueFromTypeWithTax } from './offeringPrices';
import { PriceType } from './productTypes';

type Answer = NonNullable<
  GetProductOfferingQualificationQuery['productOfferingQualificationItems']
>;
type Root = NonNullable<Answer['productOfferingQualificationItem']>[number];

/** What can be bought, as the catalogue has it. */
export type OfferedItem = NonNullable<Root['productOfferingQualificationItem']>[number];
export type Offering = NonNullable<OfferedItem['productOffering']>;
type Item = Pick<OfferedItem, 'productOffering'>;

/** An offering as far as its characteristics go; orders have them too. */
export interface DescribedOffering {
  prodSpecCharValueUse: Maybe<
    readonly {
      id: Maybe<string>;
      productSpecCharacteristicValue: Maybe<readonly { value: Maybe<string> }[]>;
    }[]
  >;
}

interface DescribedItem {
  productOffering: Maybe<DescribedOffering>;
}

interface RootItem<Offered> {
  productOfferingQualificationItem: Maybe<readonly Offered[]>;
}

interface Qualification<Offered> {
  productOfferingQualificationItem: Maybe<readonly (RootItem<Offered> & { id: Maybe<string> })[]>;
}

export const selectProductOfferingCharValueUseItem = (
  offering: Maybe<DescribedOffering>,
  wanted: string,
) => offering?.prodSpecCharValueUse?.find(({ id }) => id === wanted);

/** All values of a characteristic; screens mostly read the first. */
export const readOfferingValues = (offering: Maybe<DescribedOffering>, wanted: string) =>
  selectProductOfferingCharValueUseItem(offering, wanted)?.productSpecCharacteristicValue?.map(
    ({ value }) => value ?? '',
  ) ?? [];

/** What can be bought, of the answer to a product offering qualification. */
export const selectProductOfferingList = <Offered>(qualification?: Qualification<Offered> | null) =>
  qualification?.productOfferingQualificationItem?.[0]?.productOfferingQualificationItem ??
  undefined;

export const isFlexiBundleTariff = ({ productOffering }: DescribedItem) =>
  readOfferingValues(productOffering, CharacteristicIds.ITEM_TYPE)[0] ===
  'TYPE_FLEXI_BUNDLE_TARIFF';

export const selectProductOfferingForMigrationList = <Offered extends DescribedItem>(
  items: readonly RootItem<Offered>[],
) => items[0]?.productOfferingQualificationItem?.filter(isFlexiBundleTariff);

export const selectProductOfferingForPurchaseList = <Offered extends DescribedItem>(
  qualification?: Qualification<Offered> | null,
) =>
  qualification?.productOfferingQualificationItem
    ?.find(({ id }) => id === 'PRFB0186_0')
    ?.productOfferingQualificationItem?.filter(isFlexiBundleTariff);

export const selectProductOfferingItem = (items: Maybe<readonly Item[]>, offeringId: string) =>
  items?.find(({ productOffering }) => productOffering?.id === offeringId)?.productOffering;

/** What the offering costs now, to the heller. */
export function selectProductOfferingPrice(
  offering?: Pick<Offering, 'productOfferingPrice'> | null,
) {
  const prices = offering?.productOfferingPrice;
  const price =
    getPriceValueFromTypeWithTax(prices, PriceType.DISCOUNTED) ??
    getPriceValueFromTypeWithTax(prices, PriceType.RECURRING);
  return price?.price?.taxIncludedAmount ?? undefined;
}

/** The full price, where a discount lowers it for a time. */
export function selectPriceAfterDiscount(offering?: Pick<Offering, 'productOfferingPrice'> | null) {
  const regular = getPriceValueFromTypeWithTax(offering?.productOfferingPrice, PriceType.RECURRING)
    ?.price?.taxIncludedAmount?.value;
  const now = selectProductOfferingPrice(offering)?.value;
  return regular && now && now < regular ? regular : undefined;
}

/** A pack has a single price, whatever its type is called. */
export const selectPackPrice = (pack?: Pick<Offering, 'productOfferingPrice'> | null) =>
  pack?.productOfferingPrice?.[0]?.price?.taxIncludedAmount ?? undefined;

/** What has no id or no price cannot be bought, nor what has a discount that names none. */
export const canBeBought = ({ productOffering }: Item) =>
  Boolean(productOffering?.id && selectProductOfferingPrice(productOffering)) &&
  Boolean(
    productOffering?.productOfferingPrice?.every(
      ({ price }) => typeof price?.taxIncludedAmount?.value === 'number',
    ),
  );

/** An empty list is an answer, too: only without one is there nothing to choose from. */
export const hasUnavailabilityPlan = (plans?: readonly unknown[] | null) => !plans;

export function selectProductDeliveryOptions(offering?: DescribedOffering | null) {
  const allowed = readOfferingValues(
    offering,
    CharacteristicIds.DT_ORDER_LEVEL_PARAMS__DELIVERY_METHODS,
  );
  return MOCK_DELIVERY_METHODS_DATA.filter(({ name }) => allowed.includes(name));
}

/** Why the customer may not buy anything. */
export const selectUserEligibilityReasons = (qualification?: Answer | null) =>
  qualification?.productOfferingQualificationItem?.[0]?.eligibilityUnavailabilityReason;
