/*
 * Names the parts of a usage answer and looks up single buckets and counters in it. Each lookup
 * returns the first match or undefined, and accepts a missing list.
 */
import type { GetSubscriberUsageConsumptionQuery } from '../../generated/operations';
import type { Maybe, Quantity } from '../../generated/schema';
import type { UsageType } from './usageTypes';

type Answers = NonNullable<GetSubscriberUsageConsumptionQuery['subscriberUsageConsumption']>;
/** What a line has, as it stood at one moment. */
export type Consumption = NonNullable<Answers[number]['usageConsumption']>[number];
/** One allowance or balance of a line. */
export type Bucket = NonNullable<Consumption['bucketRefOrValue']>[number];
/**
 * The list may be null but its entries may not: the lookups read fields of each entry directly, so
 * null entries have to be filtered out beforehand.
 */
export type Buckets = readonly Bucket[] | null | undefined;

interface Counter {
  counterType: Maybe<string>;
  value: Maybe<Quantity>;
}

/** What every query of usage asks for. */
export interface BucketAmounts {
  bucketCounter: Maybe<readonly Counter[]>;
  remainingValue: Maybe<Quantity>;
}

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

/**
 * Matches a part of the usage type, so a short code also finds longer ones: "data:" is found in
 * "rdata:zone1".
 */
export const getBucketByType = (buckets: Buckets, code: string) =>
  buckets?.find(({ usageType }) => usageType?.includes(code));

/**
 * The order of the buckets decides, not that of the codes: the first bucket that fits any code is
 * returned.
 */
export const getBucketByUsageTypes = (buckets: Buckets, codes: readonly UsageType[]) =>
  buckets?.find(({ usageType }) => codes.some((code) => usageType?.includes(code)));

/**
 * Compares the whole name, unlike the lookups by usage type.
 */
export const getBucketByName = (buckets: Buckets, wanted: string) =>
  buckets?.find(({ name }) => name === wanted);

export const getBucketCounterByType = (
  counters: BucketAmounts['bucketCounter'],
  wanted: CounterType,
) => counters?.find(({ counterType }) => counterType === wanted);

/**
 * A missing bucket, counter or value all give undefined, never null.
 */
export const getCounterValue = (bucket: Maybe<BucketAmounts>, wanted: CounterType) =>
  getBucketCounterByType(bucket?.bucketCounter, wanted)?.value ?? undefined;
