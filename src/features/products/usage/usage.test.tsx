/*
 * Renders the usage tab and the two overviews with made-up buckets and checks the texts a customer
 * would read. The helpers build the buckets and wrap them in otherwise fixed product data, so a
 * case differs from the next only by its allowances.
 */
import { screen } from '@testing-library/react-native';

import type { Bucket } from '@/graphql/model/usage/buckets';
import { answer } from '@/graphql/testing/answer';
import { renderWithProviders } from '@/testing/render';
import type { ProductAssetInfo } from '../data/productAssetInfo';
import { MyPlanPayGo } from '../overview/MyPlanPayGo';
import { MyPlanPayM } from '../overview/MyPlanPayM';
import { UsageTabContent } from './UsageTabContent';

/**
 * The name "Pack" marks a row: cases that expect no row check that it is absent. In the cases
 * below, amounts of -1 are expected to read as unlimited, and amounts of -2 to stay out of the
 * sum.
 */
const bucket = (usageType: string, left: number, total: number, units = 'MB') =>
  answer<Bucket>({
    usageType,
    product: [{ name: 'Pack' }],
    remainingValue: { amount: left, units },
    bucketCounter: [{ counterType: 'total', value: { amount: total, units } }],
  });
/**
 * Such a bucket has a name but no usage type or amounts; it only tells the state of the benefit.
 */
const benefit = (state: string) => answer<Bucket>({ name: `PayGoBenefit.Benefit${state}` });

/**
 * Months count from 0 in Date, so the 2 is March, matching the "05. 03. 2024" expected below. Only
 * data has a unit price.
 */
function show(Content: typeof UsageTabContent, consumptionBuckets: Bucket[]) {
  const info: ProductAssetInfo = {
    serviceNumber: '420609100101',
    isSuccess: true,
    isError: false,
    isLoading: false,
    isFetching: false,
    onReloadData: jest.fn(),
    lastUpdatedAt: new Date(2024, 2, 5, 14, 7).getTime(),
    productConsumptionData: {
      subscriptionType: 'GsmSubscription',
      paymentType: 'Prepaid',
      consumptionBuckets,
      productPrice: 0,
      remainingCredit: 0,
      remainingDays: 0,
      productDetails: { name: 'Card', isProductActive: true },
      usagePrices: { data: { value: 0.5, unit: 'CZK/MB' } },
    },
  };
  renderWithProviders(<Content productAssetInfo={info} />, { language: 'en' });
}

// Each case gives a text that must appear and one that must not. The texts of neighbouring
// elements are joined without a space, hence "(9%)Get More Units"; 100 of 1024 is about 9.8 and is
// cut to 9.
test.each<[string, Bucket[], RegExp, RegExp]>([
  ['low', [bucket('data:', 100, 1024)], /100 MB \/ 1 GB \(9%\)Get More Units/, /cost/],
  [
    'partly unlimited',
    [bucket('data:', 1, 1024), bucket('data:', -1, -1)],
    /Unlimited/,
    /Get More/,
  ],
  ['used up', [bucket('data:', 0, 1024)], /used up.*0\.5 CZK\/MB/, /Pack/],
  ['missing', [], /not have any free data.*0\.5 CZK\/MB/, /Pack/],
  [
    'a fresh benefit',
    [bucket('data:', 500, 500), benefit('Active')],
    /500 MB of data for free/,
    /%/,
  ],
  ['a benefit in use', [bucket('data:', 250, 500), benefit('Active')], /250 \/ 500 MB/, /Thanks/],
  ['a benefit to earn', [bucket('data:', 500, 500), benefit('NotActive')], /will cost/, /500/],
])('the usage tells of data that is %s', (_, buckets, shown, absent) => {
  show(UsageTabContent, buckets);
  // Both checks look only inside the data card, so texts of other groups can neither satisfy nor
  // spoil them.
  expect(screen.getByTestId('feature_card_data')).toHaveTextContent(shown);
  expect(screen.getByTestId('feature_card_data')).not.toHaveTextContent(absent);
  expect(screen.getByText('Amounts are indicative as of 05. 03. 2024 14:07')).toBeOnTheScreen();
});

// In the first case 512 + 1024 = 1536 MB are left of 2048 + 1024 = 3072, which reads "1.5 / 3 GB
// (50%)". In the second the rdata bucket must not be added to the data.
test.each<[Bucket[], string]>([
  [[bucket('data:', 0.5, 2, 'GB'), bucket('data:addon', 1024, 1024)], '1.5 / 3 GB (50%)'],
  [[bucket('data:', 900, 5120), bucket('rdata:zone1', 9, 9)], '900 MB / 5 GB (17%)'],
  [[bucket('data:', 0, 5120)], '0 / 5 GB (0%)'],
  [[bucket('data:', 1024, 2048), bucket('data:', -2, -2)], '1 / 2 GB (50%)'],
  [[bucket('data:', -1, -1), bucket('data:addon', 1, 1024)], 'Unlimited'],
])('the overview adds the allowances up: case %#', (buckets, text) => {
  show(MyPlanPayM, buckets);
  // getByTestId throws if it finds more than one match, so this also proves that groups without
  // buckets get no row.
  expect(screen.getByTestId('right_text_wrapper')).toHaveTextContent(text);
});

// The two amounts sit on either side of the limit: 50 crowns are just enough to avoid the warning.
test.each([
  [49, 1],
  [50, 0],
])('a credit of %d crowns brings %d warnings', (amount, count) => {
  show(MyPlanPayGo, answer([{ usageType: 'money:credit', remainingValue: { amount } }]));
  // queryAllByText returns an empty list when nothing matches, which lets the same line check for
  // 0.
  expect(screen.queryAllByText('Low credit')).toHaveLength(count);
});
