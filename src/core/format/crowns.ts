import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { amountFormatter, simpleFormat, type Amount } from './money';
import { type Rounding } from './quantity';

/** Stands for an amount that the operator has not told, which is not the same as none. */
const NOT_KNOWN = '–';

const isKnown = (amount?: number | string | null) => !Number.isNaN(Number(amount ?? NaN));

/** A price in whole crowns, by default rounded up. */
export const crowns = (amount?: number | string | null, round?: Rounding) =>
  isKnown(amount) ? amountFormatter({ amount, units: DEFAULT_MONEY_UNIT }, round) : NOT_KNOWN;

/** An amount as it is, with its hellers if it has any. */
export const formatCrowns = (value?: number | null, fractionDigits?: number) =>
  isKnown(value) ? simpleFormat({ value, unit: DEFAULT_MONEY_UNIT }, fractionDigits) : NOT_KNOWN;

/** The same for an amount as the operator sends it; one that names no currency is in crowns. */
export const formatMoney = (money?: Amount | null) =>
  isKnown(money?.value)
    ? simpleFormat({ value: money?.value, unit: money?.unit || DEFAULT_MONEY_UNIT })
    : NOT_KNOWN;

/** To the hundredth, since prices are rounded up and the least excess would make a crown. */
export const sumMoney = (values: readonly number[]) =>
  Number(values.reduce((total, value) => total + value, 0).toFixed(2));
