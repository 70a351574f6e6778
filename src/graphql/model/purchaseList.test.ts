/*
 * Covers the path from offerings to purchase cards, along with the selectors that find offerings,
 * their delivery options and the tariff name used in reports. The fixtures build characteristics
 * from an id-to-value record, so the ids written here must match those the mappers look for. One
 * rich offering and one bare offering together show the mapped values and the fallbacks.
 */
import type { ThemeImages } from '@/core/theme';
import { answer } from '../testing/answer';
import {
  hasUnavailabilityPlan,
  selectProductDeliveryOptions,
  selectProductOfferingForMigrationList,
  selectProductOfferingForPurchaseList,
  selectProductOfferingList,
} from './offerings';
import { mapProductPurchaseListForKRTV, mapProductPurchaseListForTariff } from './purchaseList';
import { formateTariffName } from './tariffName';

/**
 * Wrapping and flattening lets a single string and a list of strings be written the same way.
 */
const withValues = (characteristics: Record<string, string | string[]>) => ({
  prodSpecCharValueUse: Object.entries(characteristics).map(([id, values]) => ({
    id,
    productSpecCharacteristicValue: [values].flat().map((value) => ({ value })),
  })),
});

const content = 'contentData:contentData:DT_CONTENT_DATA';
/**
 * The characteristics of one feature share this prefix and differ in the ending, such as '.label'
 * or '.icon'.
 */
const feature = (name: string) => `contentFeatures:${name}:DT_CONTENT_FEATURES_DATA`;
/**
 * Holds just the two icons the mappers read, hence the cast through unknown.
 */
const images = { icAccelerationMid: 'speed', icTvVtSystem: 'tv' } as unknown as ThemeImages;

/**
 * DATA is written before VOICE, yet the card must list 'Calls' before '20 GB', which shows that
 * the order is not taken from the offering. The SMS feature must not appear, and the price of null
 * must turn into an entry with zero and empty texts.
 */
const tariff = {
  productOffering: {
    id: 'SUPER',
    ...withValues({
      [`${content}.title.main`]: 'Tarvo',
      [`${content}.title.mainBold`]: 'Super',
      [`${content}.title.recommended`]: 'true',
      [`${feature('DATA')}.label`]: '20 GB',
      [`${feature('VOICE')}.label`]: 'Calls',
      [`${feature('VOICE')}.icon`]: 'https://example.com/calls.png',
      [`${feature('SMS')}.label`]: 'Texts',
    }),
    productOfferingPrice: [
      {
        priceType: 'Recurring',
        price: { taxIncludedAmount: { value: 449, unit: 'CZK' } },
        priceAlteration: [{ name: 'Sleva', price: { percentage: 20 } }],
      },
      { price: null },
    ],
  },
};
const empty = { productOffering: { id: 'EMPTY' } };

it('makes the cards of tariffs', () => {
  const cards = mapProductPurchaseListForTariff(answer([tariff, empty]), 'SUPER', images);
  // toEqual ignores keys that are undefined, so the missing applicationDuration need not be
  // listed. In the bare card the name is a single space, left from joining two missing parts.
  expect(cards).toEqual([
    {
      id: 'SUPER',
      name: 'Tarvo Super',
      leftIcon: 'speed',
      icon: undefined,
      price: [
        {
          priceType: 'Recurring',
          unit: 'CZK',
          value: 449,
          priceAlteration: [{ name: 'Sleva', percentage: 20 }],
        },
        { priceType: '', unit: '', value: 0 },
      ],
      isRecommended: 'true',
      features: [
        { name: 'Calls', icon: { uri: 'https://example.com/calls.png' }, darkIcon: { uri: '' } },
        { name: '20 GB', icon: { uri: '' }, darkIcon: { uri: '' } },
      ],
      subscriptions: [],
      withChoosePlan: false,
      withWhyThisPlan: true,
      whyThisPlanKey: 'device_upgrade_plan_step_cta_button_title',
      choosePlanKey: 'device_upgrade_plan_step_cta_button_title',
      collapsable: false,
      isActive: true,
    },
    expect.objectContaining({ name: ' ', isRecommended: false, features: [], isActive: false }),
  ]);
  // No answer gives undefined, not an empty list, so a caller can tell the two apart.
  expect(mapProductPurchaseListForTariff(undefined)).toBeUndefined();
});

it('gives the cards of the TV their own icon, if they have one', () => {
  const own = { productOffering: { id: 'TV', ...withValues({ [`${content}.icon.main`]: 'own' }) } };
  const cards = mapProductPurchaseListForKRTV(answer([own, empty]), undefined, images);
  // toMatchObject compares the named fields alone, so the parts shared with tariffs are not
  // repeated here.
  expect(cards).toMatchObject([
    { leftIcon: 'own', productOffering: own.productOffering, choosePlanKey: 'krtv_plan_button' },
    { leftIcon: 'tv', withWhyThisPlan: false },
  ]);
});

it('finds what can be bought', () => {
  // One matching value among several is enough for an offering to count as flexible.
  const flexible = {
    productOffering: withValues({ ItemType: ['TYPE_FLEXI_BUNDLE_TARIFF', 'OTHER'] }),
  };
  const other = { productOffering: null };
  // The two items hold one and two flexible offerings, so the length of a result shows which item
  // was read.
  const items = [
    { id: 'first', productOfferingQualificationItem: [other, flexible] },
    { id: 'PRFB0186_0', productOfferingQualificationItem: [flexible, other, flexible] },
  ];
  const qualification = { productOfferingQualificationItem: items };
  expect(selectProductOfferingList(qualification)).toEqual([other, flexible]);
  expect(selectProductOfferingForMigrationList(items)).toEqual([flexible]);
  // Two results can come only from the item PRFB0186_0, although it stands second.
  expect(selectProductOfferingForPurchaseList(qualification)).toEqual([flexible, flexible]);
  expect(selectProductOfferingList({ productOfferingQualificationItem: [] })).toBeUndefined();
});

it('offers the allowed ways of delivery in their usual order', () => {
  const deliveries = 'orderLevelParams:orderLevelParams:DT_ORDER_LEVEL_PARAMS.deliveryMethods';
  const offering = withValues({ [deliveries]: ['Courier', 'Pigeon', 'TakeAway'] });
  // 'Pigeon' is not a known way and is dropped, and 'TakeAway' moves ahead of 'Courier' although
  // the offering lists it last.
  expect(selectProductDeliveryOptions(offering).map(({ name }) => name)).toEqual([
    'TakeAway',
    'Courier',
  ]);
  expect(selectProductDeliveryOptions(null)).toEqual([]);
});

it('tells no list from an empty one', () => {
  // A list that is missing counts as unavailability, while an empty one does not.
  expect([hasUnavailabilityPlan(undefined), hasUnavailabilityPlan([])]).toEqual([true, false]);
});

it('names a tariff for reports', () => {
  // The first 'Tarvo' goes, the second stays, and hyphens replace the spaces.
  expect(formateTariffName('Super Tarvo 5G Tarvo')).toBe('Super-5G-Tarvo');
  expect(formateTariffName(undefined)).toBeUndefined();
});
