import type {
  ProductOffering,
  TMF679ProductOfferingQualification,
  TMF679ProductOfferingQualificationItem,
} from '../generated/schema';
import { MOCK_DELIVERY_METHODS_DATA } from './deliveryMethods';
import { ProductSpecificationCharacteristicValueUseIdsEnum as CharacteristicIds } from './offeringCharacteristics';
import { getPriceValueFromTypeWithTax } from './offeringPrices';
import { PriceType } from './productTypes';

interface Item {
  productOffering?: TMF679ProductOfferingQualificationItem['productOffering'];
}

interface RootItem<Offered extends Item> {
  id?: string | null;
  productOfferingQualificationItem?: readonly Offered[] | null;
}

interface Qualification<Offered extends Item> {
  productOfferingQualificationItem?: readonly RootItem<Offered>[] | null;
}

type Offering = ProductOffering | null;

export const selectProductOfferingCharValueUseItem = (
  offering: Offering | undefined,
  wanted: string,
) => offering?.prodSpecCharValueUse?.find(({ id }) => id === wanted);

/** All values of a characteristic; screens mostly read the first. */
export const readOfferingValues = (offering: Offering | undefined, wanted: string) =>
  selectProductOfferingCharValueUseItem(offering, wanted)?.productSpecCharacteristicValue?.map(
    ({ value }) => value ?? '',
  ) ?? [];

/** What can be bought, of the answer to a product offering qualification. */
export const selectProductOfferingList = <Offered extends Item>(
  qualification?: Qualification<Offered> | null,
) =>
  qualification?.productOfferingQualificationItem?.[0]?.productOfferingQualificationItem ??
  undefined;

export const isFlexiBundleTariff = ({ productOffering }: Item) =>
  readOfferingValues(productOffering, CharacteristicIds.ITEM_TYPE)[0] ===
  'TYPE_FLEXI_BUNDLE_TARIFF';

export const selectProductOfferingForMigrationList = <Offered extends Item>(
  items: readonly RootItem<Offered>[],
) => items[0]?.productOfferingQualificationItem?.filter(isFlexiBundleTariff);

export const selectProductOfferingForPurchaseList = <Offered extends Item>(
  qualification?: Qualification<Offered> | null,
) =>
  qualification?.productOfferingQualificationItem
    ?.find(({ id }) => id === 'PRFB0186_0')
    ?.productOfferingQualificationItem?.filter(isFlexiBundleTariff);

export const selectProductOfferingItem = <Offered extends Item>(
  items: readonly Offered[] | null | undefined,
  offeringId: string,
): Offered['productOffering'] =>
  items?.find(({ productOffering }) => productOffering?.id === offeringId)?.productOffering;

/** What the offering costs now, to the heller. */
export function selectProductOfferingPrice(offering?: Offering) {
  const prices = offering?.productOfferingPrice;
  const price =
    getPriceValueFromTypeWithTax(prices, PriceType.DISCOUNTED) ??
    getPriceValueFromTypeWithTax(prices, PriceType.RECURRING);
  return price?.price?.taxIncludedAmount ?? undefined;
}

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

export function selectProductDeliveryOptions(offering?: Offering) {
  const allowed = readOfferingValues(
    offering,
    CharacteristicIds.DT_ORDER_LEVEL_PARAMS__DELIVERY_METHODS,
  );
  return MOCK_DELIVERY_METHODS_DATA.filter(({ name }) => allowed.includes(name));
}

/** Why the customer may not buy anything. */
export const selectUserEligibilityReasons = (
  qualification?: TMF679ProductOfferingQualification | null,
) => qualification?.productOfferingQualificationItem?.[0]?.eligibilityUnavailabilityReason;
