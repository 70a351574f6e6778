/*
 * Reduces the usage records of one or more lines to a single row for data, voice or sms. For each
 * record the matching bucket is found and read as a total and a remainder; these are summed in a
 * common unit and formatted as texts. The kind of the resulting row tells the cards whether there
 * is a limit, no limit, only a remainder, or nothing to show.
 */
import { UNBOUNDED, UNLIMITED } from '@/core/config/domainConstants';
import { convertDataToMB, dataFormatter } from '@/core/format/dataVolume';
import { formatPrice } from '@/core/format/price';
import { findUnit, translateUnit, UsageTypeUnits } from '@/core/format/units';
import type { Maybe, Quantity } from '@/graphql/generated/schema';
import { describeIncomplete, readAllowance } from '@/graphql/model/usage/allowance';
import { getValueRemainingPercentage } from '@/graphql/model/usage/bucketValues';
import type { BucketAmounts } from '@/graphql/model/usage/buckets';
import {
  USAGE_TYPES_FOR_DATA,
  USAGE_TYPES_FOR_SMS,
  USAGE_TYPES_FOR_VOICE,
} from '@/graphql/model/usage/usageTypes';

/**
 * The order is that of the rows on the card, and the length sets how many rows the loading state
 * reserves. A new entry also needs its counterpart in rowTypes.
 */
export const BusinessOverviewUsageDataRows = ['data', 'voice', 'sms'] as const;
export type RowType = (typeof BusinessOverviewUsageDataRows)[number];

type TypedBucket = BucketAmounts & { usageType: Maybe<string> };

/**
 * The type parameter lets a search return the caller's own bucket type, which is how a card can
 * read validFor from the bucket it finds.
 */
export interface UsageRecord<Bucket extends TypedBucket = TypedBucket> {
  bucketRefOrValue: Maybe<readonly Bucket[]>;
}

export const rowTypes = {
  data: {
    icon: 'icNetworkCoverage',
    name: 'usage_mobile_data',
    label: 'soho_usage_categories_filter_data',
    usageTypes: USAGE_TYPES_FOR_DATA,
  },
  voice: {
    icon: 'icCallLogSystem',
    name: 'usage_calls',
    label: 'soho_usage_categories_filter_calls',
    usageTypes: USAGE_TYPES_FOR_VOICE,
  },
  sms: {
    icon: 'icCommunicationMessaging',
    name: 'usage_sms',
    label: 'soho_usage_categories_filter_sms',
    usageTypes: USAGE_TYPES_FOR_SMS,
  },
} as const;

/** One allowance of a line, or the sum of that of several. Amounts are texts with their units. */
export type UsageDataRow =
  | { kind: 'none' | 'unlimited' }
  /** The operator says only what is left, not of how much. */
  | { kind: 'remainder'; remaining: string }
  | { kind: 'limited'; total: string; remaining: string; used: string; percentageLeft: number };

/** By the beginning of its code: that of roaming data, "rdata:", contains that of data. */
export const findBucketRefOrValueByUsageType = <Bucket extends TypedBucket>(
  record: UsageRecord<Bucket> | undefined,
  usageTypes: readonly string[],
) =>
  record?.bucketRefOrValue?.find(({ usageType }) =>
    usageTypes.some((code) => usageType?.startsWith(code)),
  );

/**
 * A missing record or bucket is passed on as undefined, so each record still yields one reading.
 */
const getUsageRowTotalAndRemainingValues = (record: UsageRecord | undefined, rowType: RowType) =>
  readAllowance(findBucketRefOrValueByUsageType(record, rowTypes[rowType].usageTypes));

/**
 * These amounts are markers and not quantities; the tests use -1 and -2. They have to be sorted
 * out before anything is summed.
 */
const isValueUnlimited = (amount?: number | null) => amount === UNLIMITED || amount === UNBOUNDED;

/**
 * Brings data to megabytes first, so 1 GB and 1024 MB add up to 2048. A missing quantity counts as
 * 0, and so does a negative one, which would otherwise lower the sum.
 */
const sumOf = (quantities: (Quantity | null | undefined)[]) =>
  quantities.reduce(
    (sum, quantity) => sum + Math.max(0, Number(convertDataToMB(quantity)?.amount ?? 0)),
    0,
  );

/**
 * Data picks its unit by size: 512 stays 512 MB, while 10240 becomes 10 GB. Messages have a fixed
 * unit, and calls fall back to minutes when theirs is not recognised. The no-break space keeps
 * number and unit on one line.
 */
function formatAmount(rowType: RowType, amount: number, units?: string | null) {
  const [value, unit] =
    rowType === 'data'
      ? [dataFormatter(amount).numberValue, dataFormatter(amount).units]
      : [
          amount,
          rowType === 'sms' ? UsageTypeUnits.Messages : findUnit(units) || UsageTypeUnits.Minutes,
        ];
  return `${formatPrice(value)}\u00a0${translateUnit(unit, value)}`;
}

/** Adds up what the lines have of one kind. It is unlimited only when all that have it say so. */
export function summarizeConsumptionData(
  records: readonly (UsageRecord | undefined)[],
  rowType: RowType,
): UsageDataRow {
  const known = records.map((record) => getUsageRowTotalAndRemainingValues(record, rowType));
  // Once one line tells its total, lines without a total no longer count. With 512 of 1024 MB on
  // one line and a bare 2560 MB on another, the row says 512 MB of 1 GB.
  const allowances = known.filter(({ total }) => total);
  const remainders = known.flatMap(({ remaining }) => remaining ?? []);
  // The first units found speak for all lines. This matters only for calls, since data and
  // messages choose their unit without it.
  const units = allowances[0]?.total?.units ?? remainders[0]?.units;
  const format = (amount: number) => formatAmount(rowType, amount, units);
  if (allowances.length === 0)
    return remainders.length > 0
      ? { kind: 'remainder', remaining: format(sumOf(remainders)) }
      : { kind: 'none' };

  const limited = allowances.filter(({ total }) => !isValueUnlimited(total?.amount));
  if (limited.length === 0) return { kind: 'unlimited' };

  // Both sums run over the same limited lines, or the percentage would mix different sets. With
  // 5120 of 20480 beside an unlimited line, the result is 25 %.
  const total = sumOf(limited.map((allowance) => allowance.total));
  const remaining = sumOf(limited.map((allowance) => allowance.remaining));
  // More can be left than the total, for instance 2048 of 1024. The percentage is then 200, while
  // used is held at 0 so that it does not turn negative.
  return {
    kind: 'limited',
    total: format(total),
    remaining: format(remaining),
    used: format(Math.max(0, total - remaining)),
    percentageLeft: getValueRemainingPercentage({ amount: remaining }, { amount: total }),
  };
}

/** What stands in the place of an allowance that a plan does not have, or whose size is unknown. */
export const describeUnsized = (row: UsageDataRow, rowType: RowType) =>
  row.kind === 'remainder' ? describeIncomplete(row) : `plans.row_text.mobile.${rowType}.no_data`;
