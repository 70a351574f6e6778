/*
 * Adds a share in percent and the flags for missing limits to the amounts of a bucket.
 * getBucketValues takes the amounts from readAllowance, which may have worked out a missing one,
 * and passes them to getValueRemainingPercentage.
 */
import { UNBOUNDED, UNLIMITED } from '@/core/config/domainConstants';
import { convertDataToMB } from '@/core/format/dataVolume';
import type { ServerQuantity } from '@/core/format/quantity';
import type { Quantity } from '../../generated/schema';
import { readAllowance } from './allowance';
import type { BucketAmounts } from './buckets';

export const FULL_UNITS_PERCENTAGE = 100;

/**
 * Amounts sent as text fail this test, as does NaN.
 */
const isNumber = (value: unknown): value is number =>
  typeof value === 'number' && !Number.isNaN(value);

/** Whole percent, rounded down. What has no limit, or no total to compare with, is full. */
export function getValueRemainingPercentage(
  remaining?: ServerQuantity | null,
  total?: ServerQuantity | null,
) {
  if (!remaining || !isNumber(remaining.amount) || !total || remaining.amount <= UNLIMITED) {
    return FULL_UNITS_PERCENTAGE;
  }
  if (!isNumber(total.amount)) return Math.floor(remaining.amount);
  if (total.amount === 0) return FULL_UNITS_PERCENTAGE;
  // Both amounts are brought to MB before they are compared: 500 MB of 2 GB is 500 * 100 / 2048 =
  // 24.4, so 24.
  const all = Number(convertDataToMB(total).amount);
  return all && Math.floor((Number(convertDataToMB(remaining).amount) * 100) / all);
}

interface BucketValues {
  totalValue?: Quantity;
  usedValue?: Quantity;
  remainingValue?: Quantity;
  percentValue?: number;
  isUnlimited?: boolean;
  /** Such a bucket allows nothing and has no other values. */
  isUnbounded?: boolean;
}

export function getBucketValues(bucket?: BucketAmounts | null): BucketValues {
  if (!bucket) return {};
  const { total: totalValue, used: usedValue, remaining: remainingValue } = readAllowance(bucket);
  // Returns before the test for no limit, so an UNBOUNDED total never gets amounts or a
  // percentage.
  if (totalValue?.amount === UNBOUNDED) return { isUnbounded: true };
  // The percentage needs both amounts and is undefined without either. A total of 0 counts as
  // unlimited, just like a negative one.
  return {
    totalValue,
    usedValue,
    remainingValue,
    percentValue:
      totalValue && remainingValue && getValueRemainingPercentage(remainingValue, totalValue),
    isUnlimited: totalValue !== undefined && totalValue.amount <= 0,
    isUnbounded: false,
  };
}
