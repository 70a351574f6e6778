/*
 * Pins the status chosen for a product, one table per kind: monthly plans, prepaid cards, digital
 * subscriptions, then the other product groups. Small builders turn plain numbers into the usage,
 * credit and outage shapes that the rules read, and statusOf sends them through the public entry
 * point. Several rows satisfy two rules at once, so they fix the order in which the rules are
 * tried.
 */
import { quantityFormatter } from '@/core/format/quantity';
import { ProductTypes, SubscriptionType } from '../productTypes';
import type { ExtendedProduct } from './extendedProduct';
import { getProductExtendedStatus } from './productExtendedStatus';

const amount = (value: number) => quantityFormatter({ amount: value });
/**
 * A different total leaves used and remaining as they were, so left(0, -1) has nothing remaining
 * and must still come out as unlimited.
 */
const left = (percent: number, total = 100) => ({
  total: amount(total),
  used: amount(100 - percent),
  remaining: amount(percent),
  remainingInPercentage: percent,
});
/**
 * The extra half day keeps the end clear of a whole-day boundary while the test runs.
 */
const credit = (crowns: number, days?: number) => ({
  remaining: amount(crowns),
  endDate: days ? new Date(Date.now() + (days + 0.5) * 86_400_000).toISOString() : '',
});
/**
 * Two arguments make two outages, while 'INTERNET,VOICE' makes one outage whose value holds both
 * names.
 */
const outages = (...values: string[]) =>
  values.map((value) => ({ characteristic: [{ name: 'affectedServices', value }] }));

/**
 * The product is spread last, so a productGroup of its own replaces the GSM default.
 */
const statusOf = (productType: ProductTypes, product: ExtendedProduct) =>
  getProductExtendedStatus({
    productType,
    productGroup: SubscriptionType.GsmSubscription,
    ...product,
  });

type Usages = ExtendedProduct['usages'];
const speedBooster = { endDate: '' };
const data = left(50);

test.each<[Usages, string | undefined]>([
  [{ data: left(9) }, 'PAYM_LOW_DATA'],
  [{ data: left(10) }, 'PAYM_LIMITED_DATA'],
  [{ data: left(0, -1) }, 'PAYM_UNLIMITED_DATA'],
  [{ data: left(100, -2) }, undefined],
  [{}, undefined],
  [{ data: left(0), speedBooster }, 'PAYM_ACTIVE_SPEED_BOOSTER'],
  [{ roamingData: left(10), speedBooster }, 'PAYM_ROAMING'],
  [{ roamingData: left(9) }, 'PAYM_ROAMING_LOW_DATA'],
])('a monthly plan, case %#', (usages, status) =>
  expect(statusOf(ProductTypes.POSTPAID, { usages })).toBe(status),
);

// Credits of 30 and 20 add up to 50, which is not low, and an extra credit of -20 does not pull 50
// down. A credit of 10 with 29 days left is low too, but its near end is reported first.
test.each<[Usages, string | undefined]>([
  [{ data, moneyCredit: credit(49.9) }, 'PAYG_LOW_CREDIT'],
  [{ data, moneyCredit: credit(30), extraMoneyCredit: credit(20) }, 'PAYG_LIMITED_DATA'],
  [{ data, moneyCredit: credit(50), extraMoneyCredit: credit(-20) }, 'PAYG_LIMITED_DATA'],
  [{ data, moneyCredit: credit(10, 29) }, 'PAYG_CREDIT_CLOSE_TO_EXPIRATION'],
  [{ data, moneyCredit: credit(60, 30) }, 'PAYG_LIMITED_DATA'],
  [{ data }, undefined],
  [{ moneyCredit: credit(10) }, 'PAYG_NO_DATA'],
  [{ roamingData: data, moneyCredit: credit(49) }, 'PAYG_ROAMING_LOW_CREDIT'],
  [{ roamingData: data }, 'PAYG_ROAMING'],
  [{ payGoBenefitActive: {} }, 'PAYG30_ACTIVE_BENEFIT'],
  [{ payGoBenefitActive: {}, payGoBenefitNotActive: {} }, 'PAYG30_NOT_ACTIVE_BENEFIT'],
])('a prepaid card, case %#', (usages, status) =>
  expect(statusOf(ProductTypes.PREPAID, { usages })).toBe(status),
);

// With 100 percent left nothing has been used, hence no status.
test.each([
  [100, undefined],
  [10, 'KR_TARVO_ROAMING'],
  [9, 'KR_TARVO_ROAMING_LOW_DATA'],
  [0, 'KR_TARVO_ROAMING_NO_DATA'],
])('a digital subscription with %d percent of its roaming left is %s', (percent, status) =>
  expect(statusOf(ProductTypes.DIGISUB, { usages: { roamingData: left(percent) } })).toBe(status),
);

// The same value 'INTERNET,VOICE' leaves the TV status as it is but takes away that of fixed
// internet, because the two rules match names differently.
test.each<[keyof typeof SubscriptionType, ExtendedProduct, string | undefined]>([
  ['KrtvSubscription', { outages: outages('VOICE', 'INTERNET') }, 'KRTV_SUBSCRIPTION_OUTAGE'],
  ['KrtvSubscription', { outages: outages('INTERNET,VOICE') }, 'KRTV_SUBSCRIPTION'],
  ['FbbSubscription', { outages: outages('INTERNET,VOICE') }, undefined],
  ['FbbSubscription', { outages: outages('KRTV') }, 'activeFixedInternet'],
  ['FmsSubscription', { usages: { data: left(9) } }, 'FMS_LOW_DATA'],
  ['FmsSubscription', {}, undefined],
  ['SecSubscription', { productInfo: { status: 'active' } }, 'bastionix'],
  ['FixSubscription', { productInfo: { status: 'suspended' } }, undefined],
  ['FemtoSubscription', {}, undefined],
])('%s, case %#', (group, product, status) =>
  expect(
    statusOf(ProductTypes.POSTPAID, { ...product, productGroup: SubscriptionType[group] }),
  ).toBe(status),
);
