/*
 * Turns usage buckets into the credits, validity dates and total of a credit table. The small
 * selectors accept an absent bucket, so their callers needn't check for one. An unknown amount
 * becomes NaN, which survives rounding and addition and so can't be mistaken for a balance of
 * zero.
 */
import { getDateWithFormat } from '@/core/language/dates';
import { getBucketByType, type Bucket, type Buckets } from '@/graphql/model/usage/buckets';
import { UsageType } from '@/graphql/model/usage/usageTypes';
import { ProductPaymentType } from './productAssetInfo';

/** In whole crowns, rounded down; not a number where the operator has not told it. */
export interface CreditTableConfig {
  creditValidUntil: string;
  creditValid: number;
  extraCreditValidUntil?: string;
  extraCreditValid: number;
  /** Both credits of a prepaid card; of any other product what it has been charged. */
  totalRemaining: number;
}

export const selectCreditValidUntil = (bucket?: Bucket) => bucket?.validFor?.endDateTime ?? '';

export const selectCreditValid = (bucket?: Bucket) => bucket?.remainingValue?.amount ?? NaN;

export const bucketHasAmount = (bucket: Bucket | undefined, amount: number) =>
  bucket?.remainingValue?.amount === amount;

/**
 * An amount of -1 marks a bucket without a limit, not a debt.
 */
export const isUnlimited = (bucket?: Bucket) => bucketHasAmount(bucket, -1);

/**
 * Without an end date the formatter isn't called and the result is undefined.
 */
function formatValidity(bucket?: Bucket) {
  const end = selectCreditValidUntil(bucket);
  return end ? getDateWithFormat(end, 'long_date_unified_with_spaces') : undefined;
}

export function getCreditTableConfig(
  paymentType: string | undefined,
  buckets: Buckets,
): CreditTableConfig {
  const credit = getBucketByType(buckets, UsageType.MONEY_CREDIT);
  const extraCredit = getBucketByType(buckets, UsageType.MONEY_EXTRACREDIT);
  // Only the counter at product level is used; a charge of 900 at owner level is passed over and
  // the total becomes NaN.
  const charge = getBucketByType(buckets, UsageType.MONEY_CHARGE)?.bucketCounter?.find(
    ({ level }) => level === 'product',
  );
  // Each credit is rounded down before the two are added, so 10.6 and 20.6 make 30, not 31.
  const creditValid = Math.floor(selectCreditValid(credit));
  // A card without extra credit counts it as 0, since NaN would spoil the sum. A bucket that
  // exists but has no amount still gives NaN.
  const extraCreditValid = extraCredit ? Math.floor(selectCreditValid(extraCredit)) : 0;
  return {
    creditValidUntil: formatValidity(credit) ?? '',
    creditValid,
    extraCreditValidUntil: formatValidity(extraCredit),
    extraCreditValid,
    totalRemaining:
      paymentType === ProductPaymentType.PREPAID
        ? creditValid + extraCreditValid
        : Math.floor(charge?.value?.amount ?? NaN),
  };
}
