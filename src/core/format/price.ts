/*
 * Writes a number with its thousands apart, or as a crown price.
 */
import { crowns } from './crowns';
import { formatValueWithSpaces } from './money';

export const formatPrice = formatValueWithSpaces;

/** To the nearest crown. */
export const formatCurrencyWithPrice = (price?: number) => crowns(price, Math.round);
