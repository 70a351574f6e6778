import { formatValueWithSpaces } from './money';
import { translateUnit, UsageTypeUnits } from './units';

export const formatPrice = formatValueWithSpaces;

/** To the nearest crown. */
export const formatCurrencyWithPrice = (price: number) =>
  `${formatPrice(Math.round(price))} ${translateUnit(UsageTypeUnits.Czk, 1)}`;
