/*
 * Formats an amount, number or string, as money in DEFAULT_MONEY_UNIT.
 */
import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { amountFormatter } from '@/core/format/money';

export const formatCrowns = (amount?: number | string) =>
  amountFormatter({ amount, units: DEFAULT_MONEY_UNIT });
