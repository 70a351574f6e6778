/*
 * Flattens a cart into the values that a summary of it shows. The cart is first split into its
 * root item and the parts that stay, and prices are then read from the tariff among those parts.
 * Delivery, promotion and error code come from the cart itself, as they do not hang on the tariff.
 * The hook at the end recomputes the result only when it is handed another data object.
 */
import { useMemo } from 'react';

import { bindNumbers } from '@/core/format/address';
import { getProductCharacteristicByName } from '../model/characteristics';
import { DeliveryMethodName } from '../model/deliveryMethods';
import {
  findTariffPrice,
  getPriceValueFromTypeWithTax,
  getTariffPriceAlteration,
  getTariffPriceWithTax,
  roundedNumber,
} from '../model/offeringPrices';
import { PriceType } from '../model/productTypes';
import type { Cart } from './cart';
import { selectCartErrorCode } from './cartError';

const SIM_OFFERING = 'SIM128N1ON2V2LTE';

/** Items are told by what they are: in a migration the first is the tariff that goes. */
export function selectCartItems(cart?: Cart | null) {
  // A promotion code is an item beside it, without any parts.
  const root = cart?.cartItem?.find(({ cartItem }) => cartItem?.length);
  // A migration cart holds the old tariff as "delete" and the new one as "add", so only the new
  // one is left here. A part without an action is kept too.
  const added = root?.cartItem?.filter(({ action }) => action !== 'delete');
  return {
    root,
    tariff: added?.find(({ productOffering }) => productOffering?.id !== SIM_OFFERING),
    sim: added?.find(({ productOffering }) => productOffering?.id === SIM_OFFERING),
  };
}

type Items = ReturnType<typeof selectCartItems>;

const regularPriceOf = (tariff: Items['tariff']) =>
  getPriceValueFromTypeWithTax(tariff?.itemTotalPrice, PriceType.RECURRING);

const selectChosenProductPrice = (tariff: Items['tariff']) =>
  getTariffPriceWithTax(tariff?.itemTotalPrice);

/**
 * A missing regular price counts as 0, so a 0 from here does not prove that the tariff is free.
 */
const selectChosenProductOriginalPrice = (tariff: Items['tariff']) =>
  roundedNumber(regularPriceOf(tariff)?.price?.taxIncludedAmount?.value ?? 0);

const selectChosenProductAlternation = (tariff: Items['tariff']) =>
  getTariffPriceAlteration(regularPriceOf(tariff));

/**
 * The date is read from the root item, not from the tariff inside it.
 */
const selectSimCardPortIn = (root: Items['root']) =>
  getProductCharacteristicByName(root?.characteristic, 'portInDate');

export function selectCartRecap(cart?: Cart | null) {
  const { root, tariff } = selectCartItems(cart);
  // This item's own id becomes promotionRemoveId, while promotionId is the id of the promotion
  // within it; the two are not interchangeable.
  const promotionItem = cart?.cartItem?.find(({ product }) => product?.promotion?.length);
  const { type, geographicSite } = cart?.selectedDeliveryInstruction ?? {};
  // Only promotion code errors reach the recap: E117 is passed on as promotionErrorCode, while a
  // code outside that list leaves it undefined.
  const { errorCode, isPromoCodeError } = selectCartErrorCode(cart);
  const { streetName, streetNr, streetNrLast, city } = geographicSite?.place?.[0] ?? {};
  // Numbers 12 and 5 give "12/5"; with either one missing, the other stands without a slash.
  const house = [streetNr, streetNrLast].filter(Boolean).join('/');
  return {
    offeringId: tariff?.productOffering?.id ?? undefined,
    chosenProductName: tariff?.productOffering?.name ?? '',
    isPriced: findTariffPrice(tariff?.itemTotalPrice) !== undefined,
    chosenProductPrice: selectChosenProductPrice(tariff),
    chosenProductOriginalPrice: selectChosenProductOriginalPrice(tariff),
    chosenDeliveryMethod: type ?? undefined,
    /** Only an eSIM needs no address. */
    isDeliverySet: Boolean(type && (geographicSite || type === DeliveryMethodName.TAKEAWAY)),
    /** Where the SIM card goes, or where a TV is. */
    address:
      streetName && [`${streetName} ${house}`, bindNumbers(city ?? '')].filter(Boolean).join(', '),
    numberTransferDate: selectSimCardPortIn(root)?.value ?? undefined,
    promotionId: promotionItem?.product?.promotion?.find(({ id }) => id)?.id ?? undefined,
    promotionRemoveId: promotionItem?.id ?? undefined,
    promotionErrorCode: isPromoCodeError ? errorCode : undefined,
    promotionAlternation: selectChosenProductAlternation(tariff),
  };
}

/** What a cart holds; prices are whole crowns a month. */
export const useSelectCardRecapData = (data?: { cart?: Cart | null }) =>
  useMemo(() => selectCartRecap(data?.cart), [data]);

export type CartRecap = ReturnType<typeof selectCartRecap>;
