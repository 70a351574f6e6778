/*
 * Picks the counter of spent money for a role: the buckets of all consumptions go into one list,
 * one bucket is taken by its usage type, and a counter is chosen within it.
 */
import { getBucketByType, type Consumption } from '../usage/buckets';
import { UsageType } from '../usage/usageTypes';

type Consumptions = readonly Pick<Consumption, 'bucketRefOrValue'>[] | null;

export const getUsageConsumptionBucketByUsageType = (
  consumptions: Consumptions | undefined,
  usageType: string,
) =>
  getBucketByType(
    consumptions?.flatMap(({ bucketRefOrValue }) => bucketRefOrValue ?? []),
    usageType,
  );

/** What has been spent since the last bill, as far as the role sees it. */
export function getUserMoneyChargeBucketCounter(
  consumptions: Consumptions | undefined,
  isEndUser: boolean,
  role: string,
) {
  const bucket = getUsageConsumptionBucketByUsageType(consumptions, UsageType.MONEY_CHARGE);
  const level = isEndUser ? 'product' : role;
  // A counter that matches by user wins over one that matches by level, wherever they stand in the
  // list.
  return (
    bucket?.bucketCounter?.find(({ user }) => user?.role === role) ??
    bucket?.bucketCounter?.find((counter) => counter.level === level)
  );
}
