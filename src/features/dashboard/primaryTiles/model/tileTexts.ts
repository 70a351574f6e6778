/*
 * Words the amounts, credit, days and dates that tiles show. The functions return finished strings
 * instead of keys, so what holds them has to be built again when the language changes. Amounts go
 * through rounding and formatting before they are joined with translated words, and missing input
 * leads to an empty or reduced text instead of an exception.
 */
import { simpleFormat } from '@/core/format/money';
import type { FormattedValue } from '@/core/format/quantity';
import { translateUnit, UsageTypeUnits } from '@/core/format/units';
import { getShortDateWithFullYearUnified } from '@/core/language/dates';
import { getTotalCredit } from '@/graphql/model/productStatus/credit';
import { describeIncomplete } from '@/graphql/model/usage/allowance';
import { Translator } from '@/packages/foundation/services/translator';
import type { PrimaryTileInputConfig } from './tileInput';

export const translate = (key: string, values?: Record<string, number | string>) =>
  Translator.translate(key, [], values);

/** Spares a tile the four digits just below one gigabyte. */
export const roundUpData = (data?: FormattedValue): FormattedValue | undefined =>
  data?.units === UsageTypeUnits.MB && data.numberValue >= 1000 && data.numberValue <= 1024
    ? { value: '1', units: UsageTypeUnits.GB, numberValue: 1 }
    : data;

/**
 * Rounds before formatting, so 1010 MB is written as 1 GB while 999 MB and 1025 MB keep their
 * unit. A missing amount stays undefined, which tells the caller which half is lacking.
 */
function formatAmount(amount?: FormattedValue, decimals?: number) {
  const rounded = roundUpData(amount);
  return rounded && simpleFormat({ value: rounded.numberValue, unit: rounded.units }, decimals);
}

/**
 * A negative total stands for no limit. Zero and a missing total both count as limited.
 */
export const isUnlimited = (total?: FormattedValue) => (total?.numberValue ?? 0) < 0;

/** Such as "2.5 GB of 10 GB". */
export function getLimitedDataBody(left?: FormattedValue, all?: FormattedValue, decimals = 2) {
  // `decimals` applies to what is left only; the total is formatted with the default of
  // `simpleFormat`.
  const [remaining, total] = [formatAmount(left, decimals), formatAmount(all)];
  return remaining && total
    ? `${remaining} ${translate('limited_data_primary_tile_body')} ${total}`
    : describeIncomplete({ remaining, total });
}

/**
 * An `extra` of 0, NaN or undefined takes the second form, which names the total alone and adds
 * the currency itself.
 */
export const getLimitedDataFooterFormatter = (total: number, extra?: number) =>
  extra
    ? translate('primary_tile_payg_limited_data_with_extra_credit_footer', { total, extra })
    : `${translate('primary_tile_payg_limited_data_footer')} ${total} ${translateUnit(UsageTypeUnits.Czk, total)}`;

/** Empty where the credit is not known. */
export function getCreditText({ moneyCredit, extraMoneyCredit }: PrimaryTileInputConfig) {
  // NaN is the sign for an unknown credit, so a credit of 0 still gets its text. Without extra
  // credit, `Number(undefined)` is NaN as well, which leads to the footer without it.
  const total = getTotalCredit(moneyCredit, extraMoneyCredit);
  return Number.isNaN(total)
    ? ''
    : getLimitedDataFooterFormatter(total, Number(extraMoneyCredit?.value));
}

/**
 * The default covers undefined only; `|| 0` catches NaN too, and `Math.max` lifts a day already
 * past, so -3 is told as 0 and 5 stays 5.
 */
export const getDaysText = (count = 0) =>
  translate('day_to_end_of_period', { count: Math.max(count || 0, 0) });

/**
 * The days are worded first, with their own `count`, and then put into the sentence as one piece.
 */
export const getCreditExpirationText = ({ moneyCreditRemainingDays }: PrimaryTileInputConfig) =>
  translate('primary_tile_payg_credit_expiration_footer', {
    remainingDays: getDaysText(moneyCreditRemainingDays),
  });

/** A label with its value; nothing where the value is missing. */
export const withLabel = (key: string, value: string) => value && `${translate(key)} ${value}`;

/** A text about the end of a subscription; nothing where its day is missing. */
export const getUntilText = (key: string, date?: string) =>
  date ? translate(key, { suspendedDate: getShortDateWithFullYearUnified(date) }) : '';
