import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { amountFormatter, simpleFormat } from './money';

/** A price in whole crowns, rounded up. */
export const crowns = (amount?: number | string) =>
  amountFormatter({ amount, units: DEFAULT_MONEY_UNIT });

/** An amount as it is, with its hellers if it has any. */
export const formatCrowns = (value?: number | null, fractionDigits?: number) =>
  simpleFormat({ value, unit: DEFAULT_MONEY_UNIT }, fractionDigits);

/** To the hundredth, since prices are rounded up and the least excess would make a crown. */
export const sumMoney = (values: readonly number[]) =>
  Number(values.reduce((total, value) => total + value, 0).toFixed(2));
