/*
 * Times three model computations over made-up companies of growing size, so that their growth can
 * be compared with the number of lines. createCompany builds the accounts, products and usage
 * buckets once, before any clock starts. measure then repeats each synchronous pass over that same
 * data and gives the median, and each company yields one line of text.
 */
import { mergeTmf637Products } from '@/graphql/model/businessProducts';
import { ProductTypes } from '@/graphql/model/productTypes';
import { selectProductsByBilling } from '@/graphql/model/productsByBilling';
import type { Bucket } from '@/graphql/model/usage/buckets';
import { mapUsages } from '@/graphql/model/usage/mapUsages';
import { getUsageTypeCategory } from '@/graphql/model/usage/usageGroups';
import { answer } from '@/graphql/testing/answer';

const SIZES = [500, 1000, 2000];
const RUNS = 21;

const codes = [
  'data:allnet',
  'data:addon',
  'voice:allnet',
  'sms:allnet',
  'rdata:zone2:das',
  'rvoice:zone1:das',
  '3rdpartylimit:',
  'money:charge',
];

const createBucket = (usageType: string, line: number) =>
  answer<Bucket>({
    usageType,
    bucketCounter: [
      { counterType: 'total', value: { amount: 20, units: 'GB' } },
      { counterType: 'used', value: { amount: line % 20, units: 'GB' } },
    ],
    remainingValue: { amount: 20 - (line % 20), units: 'GB' },
    validFor: { endDateTime: '2030-01-31T23:59:59Z' },
  });

/** A company with a billing account for every ten lines and a tariff for every fifty. */
function createCompany(size: number) {
  const lines = Array.from({ length: size }, (_, line) => line);
  const accountOf = (line: number) => `account-${Math.floor(line / 10)}`;
  return {
    accounts: lines
      .filter((line) => line % 10 === 0)
      .map((line) => ({
        id: accountOf(line),
        accountType: 'POST',
        accountCharacteristics: null,
      })),
    products: lines.map((line) => ({
      productCharacteristic: [
        { name: 'billingProfilePaymentType', value: 'Postpaid' },
        { name: 'subscriptionType', value: 'GsmSubscription' },
        { name: 'tariffProductOfferingName', value: 'Korimo Firma' },
        { name: 'tariffProductOfferingId', value: `tariff-${line % Math.ceil(size / 50)}` },
      ],
      relatedParty: [
        { role: 'subscriber', id: String(420600000000 + line) },
        { role: 'billingAccount', id: accountOf(line) },
      ],
    })),
    usages: lines.map((line) => codes.map((code) => createBucket(code, line))),
  };
}

function measure(pass: () => void) {
  const times = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    pass();
    return performance.now() - start;
  });
  // The comparator is needed because sort() compares numbers as text by default. With 21 runs the
  // middle one has index 10, so a few slow outliers do not move the result.
  return `${times.sort((a, b) => a - b)[Math.floor(RUNS / 2)]!.toFixed(1)} ms`;
}

/** How long the models of a large business account take, which should grow no faster than it. */
export function benchServices() {
  const companies = SIZES.map(createCompany);
  const measureAll = () =>
    companies.map(({ accounts, products, usages }) => {
      const list = measure(() =>
        mergeTmf637Products(
          selectProductsByBilling(products, accounts, { productType: [ProductTypes.POSTPAID] }),
        ),
      );
      const summaries = measure(() => usages.forEach((buckets) => mapUsages({ buckets })));
      const groups = measure(() =>
        usages.forEach((buckets) => getUsageTypeCategory('GsmSubscription', buckets)),
      );
      return `${products.length} services: product list ${list}, usage of tiles ${summaries}, usage groups ${groups}`;
    });
  // The results of this first round are dropped: it gives the engine time to compile the hot
  // functions, so that the smallest company, measured first, does not bear that cost alone.
  measureAll();
  return measureAll().join('\n');
}
