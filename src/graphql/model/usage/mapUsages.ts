/*
 * Reduces the buckets of a line to the summary its tiles read. mapUsages drops empty entries,
 * picks one bucket for each kind of usage and has describeConsumption turn its amounts into
 * formatted values. Roaming takes an extra path: buckets with some usage are kept, sorted by zone,
 * and the first is used. Picking relies on parts of usage types and names, so the order of the
 * buckets matters where several fit.
 */
import { convertDataToMB, dataFormatter } from '@/core/format/dataVolume';
import { quantityFormatter, type FormattedValue } from '@/core/format/quantity';
import { now } from '@/core/language/clock';
import { notEmpty } from '@/core/session/predicates';
import type { Quantity } from '../../generated/schema';
import { readAllowance } from './allowance';
import {
  CounterType,
  getBucketByName,
  getBucketByType,
  getBucketByUsageTypes,
  getCounterValue,
  UsageBucketName,
  type Bucket,
  type Buckets,
} from './buckets';
import { getValueRemainingPercentage } from './bucketValues';
import { UsageType, USAGE_TYPES_FOR_VOICE } from './usageTypes';

/** What the operator has not told is absent. */
export interface ConsumptionValues {
  total?: FormattedValue;
  used?: FormattedValue;
  remaining?: FormattedValue;
  remainingInPercentage?: number;
}

/** What the tiles and their states read of a line's buckets; what it doesn't have is absent. */
export interface UsageSummary {
  buckets: Bucket[];
  endDateTime: string;
  data?: ConsumptionValues;
  voice?: ConsumptionValues;
  moneyCredit?: { remaining?: FormattedValue; endDate: string };
  extraMoneyCredit?: { remaining: FormattedValue };
  speedBooster?: { endDate: string };
  payGoBenefitNotActive?: object;
  payGoBenefitActive?: object;
  roamingData?: ConsumptionValues;
  roamingCountryCode?: string;
}

/**
 * The amount is converted to MB before it is formatted, and the formatter picks the unit to show:
 * 2560 MB comes out as 2.5 GB.
 */
const formatData = (quantity?: Quantity | null) => dataFormatter(convertDataToMB(quantity)?.amount);

/**
 * The amounts go through readAllowance, so one that is missing may be derived from the other two.
 * The formatter is passed in because voice isn't a data volume.
 */
function describeConsumption(
  bucket: Bucket | undefined,
  format: (quantity?: Quantity | null) => FormattedValue,
): ConsumptionValues | undefined {
  if (!bucket) return undefined;
  const { total, used, remaining } = readAllowance(bucket);
  return {
    total: total && format(total),
    used: used && format(used),
    remaining: remaining && format(remaining),
    remainingInPercentage: total && remaining && getValueRemainingPercentage(remaining, total),
  };
}

export const getDataByUsageType = (buckets: Buckets, code: string) =>
  describeConsumption(getBucketByType(buckets, code), formatData);

/**
 * An unknown used amount becomes NaN, which is not above 0, so such a bucket is left out like an
 * unused one.
 */
export const getRoamingBucketsWithUsedAmount = (buckets: readonly Bucket[]) =>
  buckets.filter(
    (bucket) =>
      bucket.usageType?.includes(UsageType.RDATA_) &&
      Number(getCounterValue(bucket, CounterType.USED)?.amount) > 0,
  );

const isFarZone = ({ usageType }: Bucket) =>
  [UsageType.RDATA_ZONE2, UsageType.RDATA_ZONE3].some((zone) => usageType?.includes(zone));

/** Zones 2 and 3 first. */
export function sortRoamingBucketsByZone(buckets: readonly (Bucket | null | undefined)[]) {
  // Two filters instead of a comparison keep the given order within each group.
  const present = buckets.filter(notEmpty);
  return [...present.filter(isFarZone), ...present.filter((bucket) => !isFarZone(bucket))];
}

/** The parts of a code, such as "location", the zone and the country. */
export const getRoamingDetails = (code?: string | null) => code?.split(':');

const getEndDate = (bucket?: Bucket) => bucket?.validFor?.endDateTime ?? '';

/**
 * A bucket without an end date is never over. One that ends at this very moment already is, since
 * now is then not before the end.
 */
const isOver = ({ validFor }: Bucket) =>
  Boolean(validFor?.endDateTime) && !now().isBefore(validFor?.endDateTime);

/**
 * All three conditions are needed, as boosters with the same usage type can have another name or
 * have run out. The name is matched in part, because the constant holds just a piece of it.
 */
const isActiveSpeedBooster = (bucket: Bucket) =>
  bucket.usageType?.includes(UsageType.USAGE_PERIOD_SPEEDBOOST01) &&
  bucket.name?.includes(UsageBucketName.SPEED_BOOST_ACTIVE) &&
  !isOver(bucket);

export function mapUsages(usages: {
  buckets: readonly (Bucket | null | undefined)[];
}): UsageSummary {
  const buckets = usages.buckets.filter(notEmpty);
  // The code of roaming data contains that of the line's own.
  const ownData = buckets.find(
    ({ usageType }) =>
      usageType?.includes(UsageType.DATA_) && !usageType.includes(UsageType.RDATA_),
  );
  const data = describeConsumption(ownData, formatData);
  const voice = describeConsumption(
    getBucketByUsageTypes(buckets, USAGE_TYPES_FOR_VOICE),
    quantityFormatter,
  );
  const credit = getBucketByType(buckets, UsageType.MONEY_CREDIT);
  // The balance comes from readAllowance, which can borrow the units of a counter if its own are
  // missing.
  const balance = credit && readAllowance(credit).remaining;
  const extraCredit = getBucketByType(buckets, UsageType.MONEY_EXTRACREDIT);
  const speedBooster = buckets.find(isActiveSpeedBooster);
  // At most one bucket is left, so the lookup on the next line can find no other. Used zones 2 and
  // 3 come before the rest.
  const roaming = sortRoamingBucketsByZone(getRoamingBucketsWithUsedAmount(buckets)).slice(0, 1);
  const roamingData = getDataByUsageType(roaming, UsageType.RDATA_);
  // The country is the third part of the usage type of the bucket named Generic, at index 2 after
  // the split by colons.
  const roamingCountryCode = getRoamingDetails(getBucketByName(buckets, 'Generic')?.usageType)?.[2];

  // Each optional part is spread only if it was found, so its key is missing otherwise; spreading
  // undefined adds nothing. The end date of the line is that of its first bucket, or '' without
  // one.
  return {
    buckets,
    endDateTime: getEndDate(buckets[0]),
    ...(data && { data }),
    ...(voice && { voice }),
    ...(credit && {
      moneyCredit: {
        remaining: balance && quantityFormatter(balance),
        endDate: getEndDate(credit),
      },
    }),
    ...(extraCredit && {
      extraMoneyCredit: { remaining: quantityFormatter(extraCredit.remainingValue) },
    }),
    ...(speedBooster && { speedBooster: { endDate: getEndDate(speedBooster) } }),
    ...(getBucketByName(buckets, UsageBucketName.PAYGO_BENEFIT_NOT_ACTIVE) && {
      payGoBenefitNotActive: {},
    }),
    ...(getBucketByName(buckets, UsageBucketName.PAYGO_BENEFIT_ACTIVE) && {
      payGoBenefitActive: {},
    }),
    ...(roamingData && { roamingData }),
    ...(roamingCountryCode && { roamingCountryCode }),
  };
}
