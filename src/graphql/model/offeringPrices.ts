import type { PriceAlteration, ProductOfferingPrice } from '../generated/schema';
import { PriceType } from './productTypes';

/** A price as the cards of a purchase list take it. */
export interface PurchaseListPrice {
  priceType: string;
  unit: string;
  value: number;
  priceAlteration?: (Pick<PriceAlteration, 'applicationDuration' | 'name'> & {
    percentage?: number | null;
  })[];
}

/** Prices are shown in whole crowns and never below what is paid. */
export const roundedNumber = Math.ceil;

export const getPriceValueFromTypeWithTax = <Price extends { priceType?: string | null }>(
  prices: readonly Price[] | null | undefined,
  wanted: PriceType,
) => prices?.find(({ priceType }) => priceType === wanted);

const findPriceNow = <Price extends { priceType?: string | null }>(
  prices?: readonly Price[] | null,
) =>
  getPriceValueFromTypeWithTax(prices, PriceType.DISCOUNTED) ??
  getPriceValueFromTypeWithTax(prices, PriceType.RECURRING);

/** The price with its discount, if there is one, in whole crowns. */
export function findTariffPrice(prices?: readonly ProductOfferingPrice[] | null) {
  const value = findPriceNow(prices)?.price?.taxIncludedAmount?.value;
  return typeof value === 'number' ? roundedNumber(value) : undefined;
}

/** The same, for what is known to have a price. */
export const getTariffPriceWithTax = (prices?: readonly ProductOfferingPrice[] | null) =>
  findTariffPrice(prices) ?? 0;

export const calculatePrice = (price?: Partial<PurchaseListPrice>) =>
  roundedNumber(price?.value ?? 0);

/** `getTariffPriceWithTax` for the prices of a purchase list. */
export const getTariffPriceWithAlternation = (prices?: readonly PurchaseListPrice[] | null) =>
  calculatePrice(findPriceNow(prices));

/** How long the first discount of a price lasts, and how much it takes off. */
export function getTariffPriceAlteration(
  price?: Pick<ProductOfferingPrice, 'priceAlteration'> | null,
) {
  const alteration = price?.priceAlteration?.[0];
  return (
    alteration && {
      applicationDuration: alteration.applicationDuration,
      percentage: alteration.price?.percentage,
    }
  );
}
