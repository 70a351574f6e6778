import type { Maybe, Quantity } from '../generated/schema';
import { PriceType } from './productTypes';

export interface WithTax {
  price: Maybe<{ taxIncludedAmount: Maybe<{ value: Maybe<number> }> }>;
}

export interface TypedPrice extends WithTax {
  priceType: Maybe<string>;
}

/** A price as the cards of a purchase list take it. */
export interface PurchaseListPrice {
  priceType: string;
  unit: string;
  value: number;
  priceAlteration?: {
    name: Maybe<string>;
    applicationDuration: Maybe<Quantity>;
    percentage: Maybe<number>;
  }[];
}

/** Prices are shown in whole crowns and never below what is paid. */
export const roundedNumber = Math.ceil;

export const getPriceValueFromTypeWithTax = <Price extends Pick<TypedPrice, 'priceType'>>(
  prices: readonly Price[] | null | undefined,
  wanted: PriceType,
) => prices?.find(({ priceType }) => priceType === wanted);

const findPriceNow = <Price extends Pick<TypedPrice, 'priceType'>>(
  prices?: readonly Price[] | null,
) =>
  getPriceValueFromTypeWithTax(prices, PriceType.DISCOUNTED) ??
  getPriceValueFromTypeWithTax(prices, PriceType.RECURRING);

/** The price with its discount, if there is one, in whole crowns. */
export function findTariffPrice(prices?: readonly TypedPrice[] | null) {
  const value = findPriceNow(prices)?.price?.taxIncludedAmount?.value;
  return typeof value === 'number' ? roundedNumber(value) : undefined;
}

/** The same, for what is known to have a price. */
export const getTariffPriceWithTax = (prices?: readonly TypedPrice[] | null) =>
  findTariffPrice(prices) ?? 0;

export const calculatePrice = (price?: Partial<PurchaseListPrice>) =>
  roundedNumber(price?.value ?? 0);

/** `getTariffPriceWithTax` for the prices of a purchase list. */
export const getTariffPriceWithAlternation = (prices?: readonly PurchaseListPrice[] | null) =>
  calculatePrice(findPriceNow(prices));

interface Alteration {
  price: Maybe<{ percentage: Maybe<number> }>;
  /** The catalogue tells it, a cart doesn't. */
  applicationDuration?: Quantity | null;
}

/** How long the first discount of a price lasts, and how much it takes off. */
export function getTariffPriceAlteration(
  price?: { priceAlteration: Maybe<readonly Alteration[]> } | null,
) {
  const alteration = price?.priceAlteration?.[0];
  return (
    alteration && {
      applicationDuration: alteration.applicationDuration,
      percentage: alteration.price?.percentage,
    }
  );
}
