import { Roles } from '@/core/session/userModel';
import type { Maybe } from '../generated/schema';
import { TMF637ProductStatusType } from '../schema/enumerations';
import {
  CharacteristicsNames,
  ProductCharacteristicsEnum,
  ProductCharacteristicsValues,
  readCharacteristic,
  type WithCharacteristics,
} from './characteristics';
import type { TypedPrice, WithTax } from './offeringPrices';
import { PriceType, SubscriptionType } from './productTypes';
import type { WithRelatedParties } from './relatedParties';

interface WithOffering {
  productOffering: Maybe<{ id: Maybe<string> }>;
}

interface WithStatus {
  status: Maybe<string>;
}

/** What these functions read of a product, whichever query it comes from. */
export interface ProductRecord<
  SubProduct extends WithOffering = WithOffering,
> extends WithCharacteristics {
  product: Maybe<readonly SubProduct[]>;
}

export interface PricedProduct<Price extends WithTax = WithTax> {
  productPrice: Maybe<readonly Price[]>;
}

/** The operator goes on listing a pack that has ended or was cancelled. */
export const isHeld = ({ status }: WithStatus) =>
  status !== TMF637ProductStatusType.terminated && status !== TMF637ProductStatusType.cancelled;

/** The sub-product that is the tariff in force. */
export function getCurrentTariff<SubProduct extends WithOffering>(
  product?: ProductRecord<SubProduct> | null,
) {
  const offeringId = readCharacteristic(product, CharacteristicsNames.TariffProductOfferingId);
  return offeringId
    ? product?.product?.find(({ productOffering }) => productOffering?.id === offeringId)
    : undefined;
}

export const selectTariffProduct = getCurrentTariff;
export const getProductRefByID = getCurrentTariff;

/** The offering of the tariff that the first product has. */
export const getProductId = (products?: readonly WithCharacteristics[] | null) =>
  readCharacteristic(products?.[0], CharacteristicsNames.TariffProductOfferingId);

export const findCurrentTariffPrice = (product?: PricedProduct | null) =>
  product?.productPrice?.[0]?.price?.taxIncludedAmount?.value ?? undefined;

/** For sums and comparisons, in which a price that is not known counts as none. */
export const getCurrentTariffPrice = (product?: PricedProduct | null) =>
  Number(findCurrentTariffPrice(product) ?? 0);

export const getProductPrice = (product?: PricedProduct<TypedPrice> | null) =>
  product?.productPrice?.find(({ priceType }) => priceType === PriceType.RECURRING)?.price
    ?.taxIncludedAmount?.value ?? undefined;

export const isSubscriber = (product?: WithRelatedParties | null) =>
  Boolean(product?.relatedParty?.some(({ role }) => role === Roles.SUBSCRIBER));

export const getSubscriptionName = (product?: WithCharacteristics | null) =>
  readCharacteristic(product, CharacteristicsNames.SubscriptionType);

const isSubscriptionType = (name: string): name is SubscriptionType =>
  Object.hasOwn(SubscriptionType, name);

export function getProductGroup(product?: WithCharacteristics | null) {
  const name = getSubscriptionName(product);
  return name && isSubscriptionType(name) ? name : undefined;
}

export const mapProductGroup = ({ product }: { product?: WithCharacteristics | null }) => ({
  groupType: getProductGroup(product),
});

/** What the product is in a group that shares its data, as the first sub-product with a role says. */
export function getGroupCharacteristics<
  Product extends { product: Maybe<readonly WithCharacteristics[]> },
>(productDetail: Product) {
  for (const part of productDetail.product ?? []) {
    const role = readCharacteristic(part, ProductCharacteristicsEnum.SHARED_DATA_ROLE);
    if (role) {
      return {
        productDetail,
        isAdmin: role === ProductCharacteristicsValues.SHARED_DATA_ADMINISTRATOR,
        isMember: role === ProductCharacteristicsValues.SHARED_DATA_MEMBER,
        membersCount: readCharacteristic(part, ProductCharacteristicsEnum.NUMBER_OF_MEMBERS),
      };
    }
  }
  return { productDetail };
}

/** The suspended sub-product that can be renewed, since it is among the offerings. */
export function selectLastSuspendedSubscription<SubProduct extends WithOffering & WithStatus>(
  offered: readonly WithOffering[] | null | undefined,
  productDetail?: ProductRecord<SubProduct> | null,
) {
  const offeringIds = new Set(offered?.map(({ productOffering }) => productOffering?.id));
  return productDetail?.product?.find(
    ({ status, productOffering }) =>
      status === TMF637ProductStatusType.suspended &&
      productOffering?.id &&
      offeringIds.has(productOffering.id),
  );
}
