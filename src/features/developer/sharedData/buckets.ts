/*
 * Picks the shared data buckets out of a usage list and turns them into localized figures. The
 * list is filtered first; administrator, members and group totals are then all read from that
 * result.
 */
import { localizeValue } from '@/core/format/localizeValue';
import {
  CounterType,
  getBucketCounterByType,
  type Bucket as FullBucket,
} from '@/graphql/model/usage/buckets';
import { getBucketValues } from '@/graphql/model/usage/bucketValues';
import { UsageType } from '@/graphql/model/usage/usageTypes';

type Counter = Omit<NonNullable<FullBucket['bucketCounter']>[number], 'id'>;
/** Of the mock, which leaves out what a pack doesn't have. */
type Bucket = Partial<Pick<FullBucket, 'isShared' | 'name' | 'remainingValue' | 'usageType'>> & {
  bucketCounter: Counter[] | null;
};

/**
 * Without a list the result is undefined, not empty. A bucket lacking a usage type is left out.
 */
export const getSharedDataBuckets = (buckets?: readonly Bucket[]) =>
  buckets?.filter(
    ({ isShared, usageType }) => isShared && usageType?.toLowerCase().includes(UsageType.DATA_),
  );

/**
 * The user is taken from the first counter. A missing bucket gives an empty userId, so callers
 * need no check of their own.
 */
export function getMappedBucket(bucket?: Bucket) {
  const { totalValue, remainingValue, usedValue } = getBucketValues(
    bucket && { remainingValue: null, ...bucket },
  );
  return {
    userId: bucket?.bucketCounter?.[0]?.user?.id ?? '',
    total: localizeValue(totalValue),
    remaining: localizeValue(remainingValue),
    used: localizeValue(usedValue),
  };
}

export const getMaster = (buckets: readonly Bucket[]) =>
  getMappedBucket(buckets.find(({ name }) => name?.includes('Administrator')));

export const getMembers = (buckets: readonly Bucket[]) =>
  buckets.filter(({ name }) => name?.includes('Member'));

/** The figures of the whole group, which one of its buckets counts beside its own. */
export function getGroupSharedData(buckets: readonly Bucket[]) {
  // Takes the first bucket that has any group counters, skipping those with null or none, so a
  // group total repeated in several buckets is not added up.
  const counters = buckets
    .map(({ bucketCounter }) => bucketCounter?.filter(({ level }) => level === 'group'))
    .find((ofGroup) => ofGroup?.length);
  const total = getBucketCounterByType(counters, CounterType.TOTAL)?.value;
  const used = getBucketCounterByType(counters, CounterType.USED)?.value;
  // Group counters of 4096 and 1024 MB leave 3072 MB, shown as 3. A missing counter counts as 0.
  const amount = (total?.amount ?? 0) - (used?.amount ?? 0);
  return {
    total: localizeValue(total),
    remaining: localizeValue({ amount, units: total?.units ?? '' }),
  };
}
