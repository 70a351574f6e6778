import type { TMF677Bucket, TMF677BucketCounter } from '../../generated/schema';
import type { UsageType } from './usageTypes';

/** One allowance or balance of a line. */
export type Bucket = TMF677Bucket;
export type Buckets = readonly Bucket[] | null | undefined;

export enum CounterType {
  TOTAL = 'total',
  USED = 'used',
  RENTAL_CHARGES = 'rentalCharges',
  INSTALLMENT_CHARGES = 'installmentCharges',
}

export enum UsageBucketName {
  PAYGO_BENEFIT_ACTIVE = 'PayGoBenefit.BenefitActive',
  PAYGO_BENEFIT_NOT_ACTIVE = 'PayGoBenefit.BenefitNotActive',
  /** Only a part of the name. */
  SPEED_BOOST_ACTIVE = 'MteServices.Bundle.Active',
}

export const getBucketByType = (buckets: Buckets, code: string) =>
  buckets?.find(({ usageType }) => usageType?.includes(code));

export const getBucketByUsageTypes = (buckets: Buckets, codes: readonly UsageType[]) =>
  buckets?.find(({ usageType }) => codes.some((code) => usageType?.includes(code)));

export const getBucketByName = (buckets: Buckets, wanted: string) =>
  buckets?.find(({ name }) => name === wanted);

export const getBucketCounterByType = (
  counters: readonly TMF677BucketCounter[] | null | undefined,
  wanted: CounterType,
) => counters?.find(({ counterType }) => counterType === wanted);

export const getCounterValue = (bucket: Bucket | null | undefined, wanted: CounterType) =>
  getBucketCounterByType(bucket?.bucketCounter, wanted)?.value ?? undefined;
