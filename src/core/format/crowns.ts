import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { amountFormatter } from './money';

export const crowns = (amount?: number | string) =>
  amountFormatter({ amount, units: DEFAULT_MONEY_UNIT });
