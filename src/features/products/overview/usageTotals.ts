/*
 * Adds up the allowances of each usage group and puts the sums into words for a row.
 * getUsageTypeCategoryAll sorts the buckets into groups and folds each group with
 * addBucketValueToTotal; describeTotal then turns one total into props for ConsumptionRow. An
 * unknown amount travels through the sum as NaN and becomes undefined again in describeTotal.
 */
import { convertDataToMB } from '@/core/format/dataVolume';
import { localizeValue } from '@/core/format/localizeValue';
import { unlimitedAmountColorGetter } from '@/core/theme/usageColors';
import type { Bucket, Buckets } from '@/graphql/model/usage/buckets';
import { FULL_UNITS_PERCENTAGE, getBucketValues } from '@/graphql/model/usage/bucketValues';
import { getIncompleteValues } from '@/graphql/model/usage/progressBar';
import { getDataGroup, USAGE_GROUP } from '@/graphql/model/usage/usageGroups';
import { Translator } from '@/packages/foundation/services/translator';
import type { ConsumptionRowProps } from '../usage/ConsumptionRow';

const groups = [USAGE_GROUP.DATA, USAGE_GROUP.CALLS, USAGE_GROUP.SMS_MMS] as const;

/** All allowances of one kind together, data in megabytes. */
export interface UsageTotal {
  type: (typeof groups)[number];
  /** Not numbers where that of one allowance is not known. */
  totalValue: number;
  remaining: number;
  unit: string;
  isUnlimited: boolean;
}

function addBucketValueToTotal(running: UsageTotal, bucket: Bucket): UsageTotal {
  const { remainingValue, totalValue, isUnlimited, isUnbounded } = getBucketValues(bucket);
  // The order of these two checks counts. Once a group is unlimited, later buckets can't change
  // it, and an unbounded bucket is passed over without touching the sums.
  if (running.isUnlimited || isUnbounded) return running;
  if (isUnlimited) return { ...running, isUnlimited };
  // Amounts must share a unit before they are added: 0.5 GB and 1024 MB become 512 + 1024 = 1536.
  // If one is unknown, NaN spoils the whole sum on purpose, since counting it as 0 would pass a
  // partial sum off as the full one.
  const total = convertDataToMB(totalValue);
  const remaining = convertDataToMB(remainingValue);
  return {
    ...running,
    totalValue: running.totalValue + (total?.amount ?? NaN),
    remaining: running.remaining + (remaining?.amount ?? NaN),
    unit: (total ?? remaining)?.units ?? running.unit,
  };
}

export const getUsageTypeCategoryAll = (buckets: Buckets): UsageTotal[] =>
  groups.flatMap((type) => {
    // A group without buckets yields no entry at all, and missing buckets count as an empty list,
    // so callers get at most one total per group, in the order of groups.
    const own = buckets?.filter(({ usageType }) => getDataGroup(usageType) === type) ?? [];
    const nothing = { type, totalValue: 0, remaining: 0, unit: '', isUnlimited: false };
    return own.length > 0 ? [own.reduce(addBucketValueToTotal, nothing)] : [];
  });

/** What the row of a total shows on its right side and in its bar. */
export function describeTotal(total: UsageTotal): ConsumptionRowProps {
  // Must come first: the sums of an unlimited total cover only the buckets met before the
  // unlimited one.
  if (total.isUnlimited) {
    return {
      rightSecondaryText: Translator.translate('dashboard_unlimited_all'),
      value: FULL_UNITS_PERCENTAGE,
      colorGetter: unlimitedAmountColorGetter,
      rightTextColorGetter: unlimitedAmountColorGetter,
    };
  }
  const [remaining, whole] = [total.remaining, total.totalValue].map((amount) =>
    Number.isNaN(amount) ? undefined : { units: total.unit, amount },
  );
  if (!remaining || !whole) return getIncompleteValues(remaining, whole);
  const left = localizeValue(remaining);
  const all = localizeValue(whole);
  // The unit is written once when both sides share it or nothing is left: "1.5 / 3 GB" and "0 / 5
  // GB", but "900 MB / 5 GB".
  const isUnitClear = left.unit === all.unit || Number(left.value) === 0;
  // A total of 0 short-circuits to a value of 0, which avoids dividing by zero, and the bar is
  // hidden as well.
  return {
    rightPrimaryText: isUnitClear ? left.value : `${left.value} ${left.unit}`,
    rightSecondaryText: ` / ${all.value} ${all.unit}`,
    showPercentage: true,
    value: total.totalValue && (total.remaining * FULL_UNITS_PERCENTAGE) / total.totalValue,
    hideBar: total.totalValue <= 0,
  };
}
