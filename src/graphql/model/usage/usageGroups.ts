/*
 * Sorts the usage buckets of a product into the sections that are shown for it. A usage type is
 * first matched to a group by the codes it contains; the kind of subscription then decides which
 * groups have a place, and the values of the bucket decide which list it joins. Matches are kept
 * in a map shared by the whole module, while the lists are made anew for each call, because they
 * are filled in place. The offer of more data is judged separately, from the buckets that its
 * caller passes in.
 */
import { isBelowThreshold } from '@/core/theme/usageColors';
import { SubscriptionType } from '../productTypes';
import type { Bucket, Buckets } from './buckets';
import { FULL_UNITS_PERCENTAGE, getBucketValues } from './bucketValues';
import { UsageType } from './usageTypes';

/** The sections of a product's usage; "usage_type_" and the value is the key of the title. */
export enum USAGE_GROUP {
  DATA = 'data',
  CALLS = 'calls',
  SMS_MMS = 'sms_mms',
  ROAMING = 'roaming',
  LIMITS = 'limits',
}

/** All codes of use abroad, also for lists of add-ons. */
export const roamingList = [
  UsageType.RVOICE_ZONE1,
  UsageType.RVOICE_ZONE2,
  UsageType.RVOICE_ZONE3,
  UsageType.RDATA_,
  UsageType.RDATA_ZONE1,
  UsageType.RDATA_ZONE1_,
  UsageType.RDATA_ZONE2,
  UsageType.RDATA_ZONE3,
  UsageType.RDATA_ZONE1_DAS,
  UsageType.RDATA_ZONE2_DAS,
  UsageType.RDATA_ZONE3_DAS,
  UsageType.RDATA_BUSZONE1_ROAMBUS,
  UsageType.RDATA_ZONE1_PRP,
  UsageType.RDATA_ZONE1_WROAM,
  UsageType.RDATA_ZONE1_WROAM_STEP1,
  UsageType.RDATA_ZONE1_WROAM_STEP2,
  UsageType.RDATA_ZONE2_WROAM,
  UsageType.RDATA_ZONE2_WROAM_STEP1,
  UsageType.RDATA_ZONE2_WROAM_STEP2,
  UsageType.RDATA_ZONE3_WROAM,
  UsageType.RDATA_ZONE3_WROAM_STEP1,
  UsageType.RDATA_ZONE3_WROAM_STEP2,
  UsageType.RDATA_COST_CONTROL,
  UsageType.RMMS_ZONE1_DAS,
  UsageType.RMMS_ZONE1_PRP,
  UsageType.RMMS_ZONE2_DAS,
  UsageType.RMMS_ZONE2_WROAM,
  UsageType.RMMS_ZONE3_WROAM,
  UsageType.RSMS_ZONE1_DAS,
  UsageType.RSMS_ZONE1_PRP,
  UsageType.RSMS_ZONE2_DAS,
  UsageType.RSMS_ZONE2_WROAM,
  UsageType.RSMS_ZONE3_WROAM,
  UsageType.RVOICE_BUSZONE1_ROAMBUS,
  UsageType.RVOICE_ZONE1_DAS,
  UsageType.RVOICE_ZONE1_PRP,
  UsageType.RVOICE_ZONE1_WROAM,
  UsageType.RVOICE_ZONE2_DAS,
  UsageType.RVOICE_ZONE2_WROAM,
  UsageType.RVOICE_ZONE3_WROAM,
  UsageType.USAGEPERIOD_DAS001_ZONE1,
  UsageType.USAGEPERIOD_DAS001_ZONE2,
];

/** The first group that fits counts: the codes of roaming contain those of data and messages. */
const codesOfGroups: [USAGE_GROUP, UsageType[]][] = [
  [USAGE_GROUP.ROAMING, roamingList],
  [USAGE_GROUP.DATA, [UsageType.DATA_]],
  [
    USAGE_GROUP.CALLS,
    [
      UsageType.VOICE_ALLNET,
      UsageType.VOICE_FIXNET,
      UsageType.VOICE_OFFNET,
      UsageType.VOICE_ONNET,
      UsageType.VOICE_INTERNATIONAL,
    ],
  ],
  [
    USAGE_GROUP.SMS_MMS,
    [
      UsageType.SMS_ALLNET,
      UsageType.SMS_OFFNET,
      UsageType.SMS_ONNET,
      UsageType.SMS_INTERNATIONAL_EU,
      UsageType.MMS,
    ],
  ],
  [USAGE_GROUP.LIMITS, [UsageType.THIRD_PARTY_LIMIT]],
];

/**
 * This order is the one in which sections appear, since the keys are filtered from it. It differs
 * on purpose from the order of matching above, where roaming has to come first.
 */
const allGroups = [
  USAGE_GROUP.DATA,
  USAGE_GROUP.CALLS,
  USAGE_GROUP.SMS_MMS,
  USAGE_GROUP.ROAMING,
  USAGE_GROUP.LIMITS,
];

/**
 * A kind of subscription that is missing here gets no sections. Where a group is missing from its
 * list, buckets of that group are dropped.
 */
const groupsOfSubscriptions: Partial<Record<string, USAGE_GROUP[]>> = {
  [SubscriptionType.GsmSubscription]: allGroups,
  [SubscriptionType.ZeltoSubscription]: allGroups,
  [SubscriptionType.FmsSubscription]: [USAGE_GROUP.DATA],
  [SubscriptionType.FixSubscription]: [USAGE_GROUP.CALLS, USAGE_GROUP.LIMITS],
};

/** Shown even when they are empty. */
const primaryGroups = [USAGE_GROUP.DATA, USAGE_GROUP.SMS_MMS, USAGE_GROUP.CALLS];

/**
 * A missing group means that the subscription has no such section, which is different from a
 * section with two empty lists.
 */
type UsageMap = Partial<Record<USAGE_GROUP, { usedUp: Bucket[]; hasData: Bucket[] }>>;

/**
 * A code counts wherever it stands in the usage type, so "voice:onnet:weekend" still belongs to
 * calls. "rdata:zone2:das" would fit data as well, but the search stops at roaming, which is
 * listed earlier.
 */
const findGroup = (usageType: string) =>
  codesOfGroups.find(([, codes]) => codes.some((code) => usageType.includes(code)))?.[0];

/** A large account has thousands of buckets, but the operator has few codes. */
const knownGroups = new Map<string, USAGE_GROUP | undefined>();

export function getDataGroup(usageType?: string | null) {
  if (!usageType) return undefined;
  // Asks with has rather than get because undefined is a result too: "money:credit" fits no group,
  // and that is remembered instead of being searched for again.
  if (!knownGroups.has(usageType)) knownGroups.set(usageType, findGroup(usageType));
  return knownGroups.get(usageType);
}

/**
 * Each group needs lists of its own on every call, as addToUsageMap pushes into them; shared ones
 * would carry buckets from one product to the next.
 */
export const generateSubscriptionTypeBuckets = (subscriptionType: string): UsageMap =>
  Object.fromEntries(
    (groupsOfSubscriptions[subscriptionType] ?? []).map((group) => [
      group,
      { usedUp: [], hasData: [] },
    ]),
  );

/** Puts the bucket into the map that it is given. */
export function addToUsageMap(usageMap: UsageMap, group: USAGE_GROUP, bucket?: Bucket | null) {
  const lists = usageMap[group];
  const { isUnbounded, isUnlimited, remainingValue } = getBucketValues(bucket);
  if (!bucket || !lists || isUnbounded) return usageMap;

  // An unlimited bucket can also report 0 remaining, as one with 0 of 0 does, so the amount alone
  // does not tell. Without a remaining value the comparison fails and the bucket counts as having
  // data.
  const isUsedUp = !isUnlimited && remainingValue?.amount === 0;
  if (!isUsedUp || group === USAGE_GROUP.ROAMING) {
    // Used-up roaming stays among the buckets with data, because that list is what keeps the
    // roaming section visible.
    lists.hasData.push(bucket);
  } else if (primaryGroups.includes(group)) {
    // What is left is a used-up bucket outside roaming. Only primary groups keep it, so a used-up
    // limit disappears.
    lists.usedUp.push(bucket);
  }
  return usageMap;
}

/** The sections that the usage of a product has, in their order, with their buckets. */
export function getUsageTypeCategory(
  subscriptionType?: string | null,
  buckets?: Buckets,
): { keys: USAGE_GROUP[]; info: UsageMap } {
  // Missing buckets give no sections at all, whereas an empty list still gives the primary ones of
  // the subscription.
  if (!subscriptionType || !buckets) return { keys: [], info: {} };
  const usageMap = generateSubscriptionTypeBuckets(subscriptionType);
  for (const bucket of buckets) {
    const group = getDataGroup(bucket.usageType);
    if (group) addToUsageMap(usageMap, group, bucket);
  }
  const keys = (groupsOfSubscriptions[subscriptionType] ?? []).filter(
    (group) => primaryGroups.includes(group) || usageMap[group]?.hasData.length,
  );
  // Limited to the keys, so that a section left out above does not linger in the info with empty
  // lists.
  const info: UsageMap = Object.fromEntries(keys.map((group) => [group, usageMap[group]]));
  return { keys, info };
}

/** Whether more data is offered: when every allowance of data is low. */
export const showAddOnCtaFlag = (
  group: USAGE_GROUP,
  buckets: Buckets,
  usageThreshold?: number | null,
) =>
  group === USAGE_GROUP.DATA &&
  Boolean(
    buckets?.every((bucket) => {
      // The default makes a bucket without a percentage count as full, so it is not taken for a
      // low one.
      const { isUnlimited, percentValue = FULL_UNITS_PERCENTAGE } = getBucketValues(bucket);
      // One bucket that is unlimited or not low is enough to withhold the offer. An empty list
      // passes, since there is nothing to fail the test, but missing buckets turn into false.
      return !isUnlimited && isBelowThreshold(percentValue, usageThreshold);
    }),
  );
