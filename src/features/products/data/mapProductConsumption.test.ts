/*
 * Covers the total that the credit table derives from various buckets, and how a digital
 * subscription is described while the mobile one is suspended.
 */
import { SubscriptionType } from '@/graphql/model/productTypes';
import { KRTVTarvoProductStatus } from '@/graphql/model/tvSubscription/status';
import { answer } from '@/graphql/testing/answer';
import { getCreditTableConfig } from './creditTableConfig';
import { mapZeltoProductConsumption } from './mapProductConsumption';

const balance = (usageType: string, amount: number) => ({ usageType, remainingValue: { amount } });
const charge = (usageType: string, level: string, amount: number) => ({
  usageType,
  bucketCounter: [{ level, value: { amount } }],
});

// The rows show that each payment type reads its own buckets: a prepaid product ignores a charge
// of 99, and a postpaid one ignores its credit of 5 and rounds 456.78 down to 456. A charge at
// owner level or of another usage type doesn't count.
test.each([
  ['Prepaid', [balance('money:extraCredit', 20.6), balance('money:credit', 10.6)], 30],
  ['Prepaid', [charge('money:charge', 'product', 99)], NaN],
  ['Postpaid', [balance('money:credit', 5), charge('money:charge', 'product', 456.78)], 456],
  ['Postpaid', [charge('money:charge', 'owner', 900)], NaN],
  [undefined, [charge('money:billCharge', 'product', 900)], NaN],
  ['Prepaid', undefined, NaN],
])('the figure of a %s product with %j is %d', (paymentType, buckets, total) => {
  // toBe compares with Object.is, so an expected NaN matches a NaN result, which === would not.
  expect(getCreditTableConfig(paymentType, answer(buckets)).totalRemaining).toBe(total);
});

describe('while the mobile subscription is suspended', () => {
  const subscription = { status: 'suspendedOrdered', tariffName: 'Tarvo', nextPaymentPrice: 449 };

  it('goes by a general name', () => {
    expect(
      mapZeltoProductConsumption({ group: SubscriptionType.GsmSubscription, subscription }),
    ).toMatchObject({
      productPrice: 449,
      productDetails: { name: 'qma12_subscription_banner_header', isProductActive: false },
    });
  });

  // The suspended mobile subscription is passed in together with the TV record, so the test would
  // fail if a TV took its name, its status or its price of 449 from there.
  it('leaves the TV its own name and price', () => {
    const tvRecord = {
      productInfo: { productName: 'TV Plus', status: KRTVTarvoProductStatus.KRTV_TARVO_ACTIVE },
      billingInfo: { nextPaymentPrice: 349 },
    };
    const group = SubscriptionType.KrtvSubscription;
    expect(mapZeltoProductConsumption({ group, subscription, tvRecord })).toMatchObject({
      productPrice: 349,
      productDetails: { name: 'TV Plus', isProductActive: true },
    });
  });
});
