/*
 * Picks the add-ons for roaming and calls abroad out of a subscription's products and turns them
 * into what the list and the detail show. Both paths begin with the held parts of the first
 * subscription. The list then filters by usage type and maps each part to a row, while the detail
 * looks up one part by its offering id. The day counter is recognised by its id and treated apart
 * in both.
 */
import { formatCurrencyWithPrice } from '@/core/format/price';
import type { GetCaBaProductsQuery } from '@/graphql/generated/operations';
import type { Product } from '@/graphql/products/products';
import { CharacteristicsNames, readCharacteristic } from '@/graphql/model/characteristics';
import { getCurrentTariffPrice, isHeld } from '@/graphql/model/product';
import { roamingList, USAGE_GROUP } from '@/graphql/model/usage/usageGroups';
import { UsageType } from '@/graphql/model/usage/usageTypes';
import { Translator } from '@/packages/foundation/services/translator';
import { AddonFacts } from './addonFacts';

/**
 * Subscriptions come from two queries with different types; the code below needs only the parts
 * that both have.
 */
type Subscription = NonNullable<GetCaBaProductsQuery['products']>[number] | Product;
export type AddonProduct = NonNullable<Subscription['product']>[number];
type Subscriptions = readonly { product: readonly AddonProduct[] | null }[];

export enum AddonsType {
  /** Counts the days of roaming that are left. */
  DASCOUNTTARVO01 = 'DASCOUNTTARVO01',
  INTVOICEP01 = 'INTVOICEP01',
  INTVOICEP02 = 'INTVOICEP02',
  INTVOICEP03 = 'INTVOICEP03',
  INTVOICEP04 = 'INTVOICEP04',
  INTVOICEP06 = 'INTVOICEP06',
  INTVOICEP07 = 'INTVOICEP07',
  /** Comes with the tariff. */
  INTVOICEP08 = 'INTVOICEP08',
}

/** The add-ons that have a detail. */
export const ACTIVE_ADDONS: string[] = Object.values(AddonsType);

/**
 * Typed as unknown so that includes accepts any id, a missing one too, without a cast.
 */
const ROAMING_DASCOUNT_ADDONS: unknown[] = [AddonsType.DASCOUNTTARVO01];

/**
 * Usages abroad that are not in roamingList but still make a part an add-on.
 */
const internationalList = [
  UsageType.VOICE_INTERNATIONAL,
  UsageType.VOICE_INTERNATIONAL_EU,
  UsageType.VOICE_INTERNATIONAL_WORLD,
  UsageType.VOICE_INTERNATIONAL_REGION1,
  UsageType.VOICE_INTERNATIONAL_BUSZONE,
  UsageType.VOICE_INTERNATIONAL_PACIFIC,
  UsageType.VOICE_INTERNATIONAL_EURASIA,
  UsageType.SMS_INTERNATIONAL_EU,
  UsageType.SMS_INTERNATIONAL_EURASIA,
];

/**
 * Kept apart from the eligible set, since only these types get the roaming picture by usage.
 */
const roamingUsages = new Set<string>(roamingList);
const allRoamingList = [...roamingList, ...internationalList];
/**
 * The cost control type is a limit and not a pack, so it is taken out. Undefined is allowed as a
 * question but is not a member, so a part without any usage type does not match.
 */
const eligibleUsagesList = new Set<string | undefined>(
  allRoamingList.filter((type) => type !== UsageType.RDATA_COST_CONTROL),
);

export interface RoamingAddon {
  /** Of the offering. */
  id?: string;
  /** Name of a picture in the theme's registry. */
  icon: string;
  /**
   * The product's name, or an empty string if it has none.
   */
  title: string;
  /**
   * Either a catalogue key or finished text with a price, see getAddonDescription.
   */
  description: string;
  isDasPackage: boolean;
  roamingZone?: string;
}

/**
 * Matches the whole id, and turns a null value into undefined so that callers have one kind of
 * absence to handle.
 */
const readFact = (addon: AddonProduct | undefined, wanted: AddonFacts) =>
  addon?.productCharacteristic?.find(({ id }) => id === wanted)?.value ?? undefined;

/**
 * Matches by pieces of the id, since the bucket's name is only a part of it:
 * 'technicalParameters|Buckets:limited.value' answers to 'value'. If several fit, the first one
 * counts.
 */
const readBucket = (addon: AddonProduct | undefined, part: 'usage' | 'value') =>
  addon?.productCharacteristic?.find(
    ({ id }) => id?.includes('technicalParameters|Buckets:limited') && id.includes(part),
  )?.value ?? undefined;

const getUsageType = (addon: AddonProduct) =>
  readCharacteristic(addon, CharacteristicsNames.BucketUsageTypes);

const isDayCounter = ({ productOffering }: AddonProduct) =>
  ROAMING_DASCOUNT_ADDONS.includes(productOffering?.id);

/**
 * Reads the first subscription only, so callers must put the wanted one there. No subscription, or
 * one without products, gives an empty list.
 */
const partsOf = (products: Subscriptions) => products[0]?.product?.filter(isHeld) ?? [];

/**
 * The usage type can stand in either of two characteristics, and one match is enough.
 */
const isAddon = (part: AddonProduct) =>
  eligibleUsagesList.has(getUsageType(part)) || eligibleUsagesList.has(readBucket(part, 'usage'));

const addonsIconsMap: Partial<Record<USAGE_GROUP, string>> = {
  [USAGE_GROUP.CALLS]: 'icOutgoingCallMid',
  [USAGE_GROUP.DATA]: 'icDataMid',
  [USAGE_GROUP.SMS_MMS]: 'icSmsTextMid',
  [USAGE_GROUP.ROAMING]: 'icRoamingMid',
};

/**
 * The order matters: roaming is asked first because a roaming type may also contain 'data' or
 * 'voice' and would otherwise land in those groups. For example, 'voice:international:eu' becomes
 * CALLS and 'sms:international:' becomes SMS_MMS. An unknown or missing type has no group.
 */
function getDataGroup(type = '') {
  if (roamingUsages.has(type)) return USAGE_GROUP.ROAMING;
  if (type.includes('voice')) return USAGE_GROUP.CALLS;
  if (/[ms]ms/.test(type)) return USAGE_GROUP.SMS_MMS;
  return type.includes('data') ? USAGE_GROUP.DATA : undefined;
}

/**
 * The day counter gets the roaming picture whatever its usage type says. A part without a group,
 * or with a group that has no picture, gets an empty name.
 */
function getAddonIcon(addon: AddonProduct) {
  const group = isDayCounter(addon) ? USAGE_GROUP.ROAMING : getDataGroup(getUsageType(addon));
  return (group && addonsIconsMap[group]) ?? '';
}

/**
 * A price of zero, or none, yields a bare catalogue key. Otherwise the amount and the period are
 * joined here, which is why the period is translated at once: the result is text and no longer a
 * key. A usage that contains ':das' is priced by the day, all others by the month.
 */
function getAddonDescription(addon: AddonProduct) {
  const price = getCurrentTariffPrice(addon);
  if (!price) return 'roaming_addons_included_in_the_tariff';
  const period = readCharacteristic(addon, CharacteristicsNames.Usage)?.includes(':das')
    ? 'roaming_addons_time_period_day'
    : 'roaming_addons_time_period_month';
  return `${formatCurrencyWithPrice(price)} ${Translator.translate(period)}`;
}

/**
 * The flag affects only the day counter; other add-ons are listed either way.
 */
const filterAddons = (products: Subscriptions, showsDayCounter: boolean) =>
  partsOf(products).filter((part) => isAddon(part) && (showsDayCounter || !isDayCounter(part)));

const mapAddons = (addons: AddonProduct[]) =>
  addons.map((addon): RoamingAddon => ({
    id: addon.productOffering?.id ?? undefined,
    icon: getAddonIcon(addon),
    title: addon.name ?? '',
    description: getAddonDescription(addon),
    isDasPackage: isDayCounter(addon),
    roamingZone: readFact(addon, AddonFacts.ZONE),
  }));

/** The add-ons for roaming and calls abroad that the first of the subscriptions has. */
export const mapRoamingAddons = (products: Subscriptions, showsDayCounter: boolean) =>
  mapAddons(filterAddons(products, showsDayCounter));

/**
 * Does not check that the part is an add-on, only that it is held and has the id. If it is not
 * found, the texts are empty and the status is undefined, but the fields that follow from the id
 * are still set. For the day counter with a bucket value of '3', countOfDas is '3' and the active
 * label is hidden.
 */
export function getAddonData(products: Subscriptions, offeringId: string) {
  const addon = partsOf(products).find(({ productOffering }) => productOffering?.id === offeringId);
  const isCounter = ROAMING_DASCOUNT_ADDONS.includes(offeringId);
  return {
    title: readFact(addon, AddonFacts.TITLE) ?? '',
    description: readFact(addon, AddonFacts.DESCRIPTION) ?? '',
    status: addon?.status,
    price: getCurrentTariffPrice(addon),
    isFree: offeringId === AddonsType.INTVOICEP08,
    boldTitle: isCounter,
    hideActive: isCounter,
    countOfDas: isCounter ? readBucket(addon, 'value') : undefined,
  };
}
