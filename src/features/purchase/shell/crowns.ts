/*
 * Formats an amount of money in the app's default unit.
 */
import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { amountFormatter } from '@/core/format/money';

export const crowns = (amount: number) => amountFormatter({ amount, units: DEFAULT_MONEY_UNIT });
