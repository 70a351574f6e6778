import { getProductCharacteristicByName } from '../model/characteristics';
import { DeliveryMethodName } from '../model/deliveryMethods';
import {
  getPriceValueFromTypeWithTax,
  getTariffPriceAlteration,
  getTariffPriceWithTax,
  roundedNumber,
} from '../model/offeringPrices';
import { PriceType } from '../model/productTypes';
import type { Cart } from './cart';

const SIM_OFFERING = 'SIM128N1ON2V2LTE';

/** Items are told by what they are: in a migration the first is the tariff that goes. */
export function selectCartItems(cart?: Cart | null) {
  const root = cart?.cartItem?.[0];
  const added = root?.cartItem?.filter(({ action }) => action !== 'delete');
  return {
    root,
    tariff: added?.find(({ productOffering }) => productOffering?.id !== SIM_OFFERING),
    sim: added?.find(({ productOffering }) => productOffering?.id === SIM_OFFERING),
  };
}

/** What a cart holds; prices are whole crowns a month. */
export function selectCartRecap(cart?: Cart | null) {
  const { root, tariff } = selectCartItems(cart);
  const regular = getPriceValueFromTypeWithTax(tariff?.itemTotalPrice, PriceType.RECURRING);
  const promotionItem = cart?.cartItem?.find(({ product }) => product?.promotion?.length);
  const { type, geographicSite } = cart?.selectedDeliveryInstruction ?? {};
  return {
    offeringId: tariff?.productOffering?.id ?? undefined,
    name: tariff?.productOffering?.name ?? '',
    price: getTariffPriceWithTax(tariff?.itemTotalPrice),
    originalPrice: roundedNumber(regular?.price?.taxIncludedAmount?.value ?? 0),
    percentage: getTariffPriceAlteration(regular)?.percentage ?? 0,
    deliveryMethod: type ?? undefined,
    hasAddress: Boolean(geographicSite),
    /** Only an eSIM needs no address. */
    isDeliverySet: Boolean(type && (geographicSite || type === DeliveryMethodName.TAKEAWAY)),
    portInDate:
      getProductCharacteristicByName(root?.characteristic, 'portInDate')?.value ?? undefined,
    promotionId: promotionItem?.product?.promotion?.find(({ id }) => id)?.id ?? undefined,
    promotionItemId: promotionItem?.id ?? undefined,
  };
}

export type CartRecap = ReturnType<typeof selectCartRecap>;
