/*
 * Formats a plain number as money in the default unit.
 */
import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { simpleFormat } from '@/core/format/money';

export const formatCrowns = (value?: number) => simpleFormat({ value, unit: DEFAULT_MONEY_UNIT });
