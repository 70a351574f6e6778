/*
 * Turns offerings into the cards of a purchase list. Small readers pull the name, price, icon and
 * features out of an offering's characteristics, a shared mapper joins them, and the tariff and TV
 * mappers add their own icon, texts and flags. The readers accept a missing offering and fall back
 * to empty values, so an item without one still yields a card.
 */
import type { ThemeImages } from '@/core/theme';
import { FeaturesIdsForMigration, TariffIds } from './offeringCharacteristics';
import type { PurchaseListPrice } from './offeringPrices';
import { readOfferingValues, type OfferedItem, type Offering as Offered } from './offerings';
import { mapProductPurchaseListName, pickTariffName } from './tariffName';

type Offering = Offered | null | undefined;
type Items = readonly Pick<OfferedItem, 'productOffering'>[] | null;

export interface OfferingFeature {
  name: string;
  icon: { uri: string };
  darkIcon: { uri: string };
}

/**
 * A price without an amount becomes 0 with an empty unit. The priceAlteration key is left out
 * altogether when the offering has none, and the percentage is lifted out of its nested price.
 */
export const mapProductPurchaseListPrice = (offering: Offering): PurchaseListPrice[] =>
  (offering?.productOfferingPrice ?? []).map(({ priceType, price, priceAlteration }) => ({
    priceType: priceType ?? '',
    unit: price?.taxIncludedAmount?.unit ?? '',
    value: price?.taxIncludedAmount?.value ?? 0,
    ...(priceAlteration && {
      priceAlteration: priceAlteration.map((alteration) => ({
        applicationDuration: alteration.applicationDuration,
        name: alteration.name,
        percentage: alteration.price?.percentage,
      })),
    }),
  }));

export const mapProductPurchaseLisFeature = (offering: Offering) =>
  readOfferingValues(offering, TariffIds.DESCRIPTION).map((value) => ({ value }));

/**
 * Gives undefined when the offering has no icon, which lets the TV cards fall back to a theme
 * image.
 */
export const mapProductPurchaseListIcon = (offering: Offering) =>
  readOfferingValues(offering, TariffIds.ICON)[0];

/**
 * The value is text such as 'true', not a boolean; the shared mapper puts false in its place when
 * it is missing.
 */
export const mapProductPurchaseListRecommended = (offering: Offering) =>
  readOfferingValues(offering, TariffIds.RECOMMENDED)[0];

/** One feature of the characteristics that describe it, told apart by the ends of their ids. */
export function mapFeatureToArrayWithLabelWithIcon(
  characteristics?: NonNullable<Offered['prodSpecCharValueUse']>,
): OfferingFeature | null {
  // The null lets the feature list skip a feature that the offering does not describe, so no blank
  // row appears.
  if (!characteristics?.length) return null;
  const feature = { name: '', icon: { uri: '' }, darkIcon: { uri: '' } };
  for (const { id, productSpecCharacteristicValue } of characteristics) {
    // Just the first value counts. If two characteristics end in the same part, the later one
    // overwrites the earlier.
    const value = productSpecCharacteristicValue?.[0]?.value ?? '';
    // An id ending in '.label' gives 'label' and sets the name; endings other than the three known
    // ones are ignored.
    const part = id?.split('.').at(-1);
    if (part === 'label') feature.name = value;
    if (part === 'icon' || part === 'darkIcon') feature[part] = { uri: value };
  }
  return feature;
}

/**
 * This order is the order on the card, and a feature whose prefix is not listed here is not shown.
 */
const featuresInOrder = [
  FeaturesIdsForMigration.VOICE,
  FeaturesIdsForMigration.SPEED,
  FeaturesIdsForMigration.DATA,
  FeaturesIdsForMigration.ARCHIVE,
  FeaturesIdsForMigration.PREMIUM,
  FeaturesIdsForMigration.PROGRAMS,
];

/**
 * The prefix may stand anywhere in an id. Matching characteristics are gathered into one feature,
 * and the empty array makes flatMap drop a feature with no match.
 */
export const mapProductPurchaseListFeatures = (offering: Offering) =>
  featuresInOrder.flatMap(
    (prefix) =>
      mapFeatureToArrayWithLabelWithIcon(
        offering?.prodSpecCharValueUse?.filter(({ id }) => id?.includes(prefix)),
      ) ?? [],
  );

/** What the cards of tariffs and of the TV have in common. */
const mapOffering = (offering: Offering, activeOfferingId?: string) => ({
  id: offering?.id,
  name: pickTariffName(mapProductPurchaseListName(offering)),
  price: mapProductPurchaseListPrice(offering),
  isRecommended: mapProductPurchaseListRecommended(offering) ?? false,
  features: mapProductPurchaseListFeatures(offering),
  subscriptions: [],
  withChoosePlan: false,
  collapsable: false,
  isActive: offering?.id === activeOfferingId,
});

/**
 * Missing items, null or undefined, give undefined, while an empty list gives an empty list.
 * Without images the card has no leftIcon.
 */
export const mapProductPurchaseListForTariff = (
  items: Items | undefined,
  activeOfferingId?: string,
  images?: ThemeImages,
) =>
  items?.map(({ productOffering }) => ({
    ...mapOffering(productOffering, activeOfferingId),
    leftIcon: images?.icAccelerationMid,
    icon: mapProductPurchaseListIcon(productOffering),
    withWhyThisPlan: true,
    whyThisPlanKey: 'device_upgrade_plan_step_cta_button_title',
    choosePlanKey: 'device_upgrade_plan_step_cta_button_title',
  }));

/**
 * The offering's own icon comes first, and an empty one also gives way to the theme image. The
 * card carries the raw offering along.
 */
export const mapProductPurchaseListForKRTV = (
  items: Items | undefined,
  activeOfferingId?: string,
  images?: ThemeImages,
) =>
  items?.map(({ productOffering }) => ({
    ...mapOffering(productOffering, activeOfferingId),
    leftIcon: mapProductPurchaseListIcon(productOffering) || images?.icTvVtSystem,
    withWhyThisPlan: false,
    choosePlanKey: 'krtv_plan_button',
    productOffering,
  }));
