/*
 * Checks how bills are ordered, found and summed, how services are collected by account, and which
 * counter tells what was spent. Records are partial: `bill` fills in four fields, and cases about
 * amounts spread a `remainingAmount` over them. The cases on order and on finding share the list
 * `bills`, which must stay unchanged, since several expectations depend on the order of its
 * entries.
 */
import { answer } from '../../testing/answer';
import { getOverpaidAmount, getUnpaidAmount } from './billAmounts';
import {
  billingComparator,
  sortBillingAccountIDs,
  sortBillingAccountsByLatestBillingState,
  sortBills,
  sortBillsByBA,
} from './billOrder';
import type { BillRecord } from './billRecords';
import {
  getLatestBills,
  getPayableBill,
  getUnpaidBill,
  getUnpaidBills,
  getUserUnpaidBillsBillingDate,
  isUserBillInPrepare,
  IsUserSipoBillType,
} from './findBills';
import { getUserMoneyChargeBucketCounter } from './moneyCharge';
import { collectServicesByBillingAccounts, isCustomerServiceActive } from './servicesByAccount';

const bill = (id: string, account: string, state: string, billDate?: string) =>
  answer<BillRecord>({
    id,
    state,
    billDate,
    billingAccount: { id: account },
  });
const idsOf = (bills?: readonly BillRecord[]) => bills?.map(({ id }) => id);

/**
 * The list is not in date order: for account A the settled bill of March stands before the newer
 * ones. Functions that take the first match therefore give other results here than on a sorted
 * list.
 */
const bills = [
  bill('old', 'A', 'settled', '2024-03-01'),
  bill('coming', 'A', 'new', '2024-06-01'),
  bill('newest', 'A', 'partiallyPaid', '2024-05-01'),
  bill('undated', 'B', 'onHold'),
  bill('other', 'C', 'sent', '2024-04-01'),
];

describe('the order of bills', () => {
  it('is by date, newest first after those without one', () => {
    // `sort` works in place, so it gets a copy; otherwise the later cases would see `bills` in
    // another order.
    expect(idsOf([...bills].sort(billingComparator))).toEqual([
      'undated',
      'coming',
      'newest',
      'other',
      'old',
    ]);
    // 'coming', the one bill in the state 'new', is missing from the result, although the bare
    // comparator above keeps it.
    expect(idsOf(sortBills(bills))).toEqual(['undated', 'newest', 'other', 'old']);
    expect(sortBills(undefined)).toBeUndefined();
  });

  // For A, 'newest' moves to the front and A's older bill 'old' drops out. For C, 'other' leads
  // and the rest keep their order, with 'old' among them. An account without bills leaves the
  // plain result of `sortBills`.
  it.each([
    ['A', ['newest', 'undated', 'other']],
    ['C', ['other', 'undated', 'newest', 'old']],
    ['none', ['undated', 'newest', 'other', 'old']],
  ])('begins with the newest bill of account %s', (account, ids) => {
    expect(idsOf(sortBillsByBA(bills, account))).toEqual(ids);
  });

  it('puts the account that needs attention first', () => {
    const remaining = (value: number) => ({ remainingAmount: { value } });
    const { orderedBillingAccounts } = sortBillingAccountsByLatestBillingState([
      { ...bill('1', 'paid', 'settled'), ...remaining(0) },
      { ...bill('2', 'small', 'sent'), ...remaining(50) },
      { ...bill('3', 'unpaid', 'sent'), ...remaining(500) },
      { ...bill('4', 'part', 'partiallyPaid'), ...remaining(300) },
    ]);
    // The state alone does not decide: 'small' and 'unpaid' are both sent, but the one with 50
    // left falls behind the partly paid one with 300, and the one with 500 leads.
    expect(orderedBillingAccounts).toEqual(['unpaid', 'part', 'small', 'paid']);
    expect(sortBillingAccountIDs(['A', 'B', 'C'], 'B')).toEqual(['B', 'A', 'C']);
  });
});

describe('finding bills', () => {
  it('tells apart what is to be paid and what is not', () => {
    // The search takes the first match and does not sort. These bills have no `remainingAmount`,
    // and an open bill without one still counts as unpaid.
    expect(getUnpaidBill(bills)?.id).toBe('newest');
    expect(idsOf(getUnpaidBills(bills))).toEqual(['newest', 'other']);
  });

  it('asks for no small rest, which may be paid all the same', () => {
    const owed = (id: string, state: string, value: number) => ({
      ...bill(id, 'A', state),
      remainingAmount: { value },
    });
    // Rests of 89 and 20 are too small to be asked for, while 120 is not.
    const small = [owed('small', 'sent', 89), owed('rest', 'partiallyPaid', 20)];
    const all = [...small, owed('large', 'sent', 120)];
    expect(idsOf(getUnpaidBills(all))).toEqual(['large']);
    // 'small' stands first and is open, yet both searches give 'large': `getPayableBill` turns to
    // small rests only when no bill is unpaid in the strict sense.
    expect([getUnpaidBill(all), getPayableBill(all)]).toMatchObject([
      { id: 'large' },
      { id: 'large' },
    ]);
    expect(getUnpaidBill(small)).toBeUndefined();
    expect(getPayableBill(small)?.id).toBe('small');
  });

  it('takes the first bill of each account, of one state if wanted', () => {
    // The result follows the order of the wanted ids, not that of the bills, and 'none' leaves no
    // gap. For A it is 'old', simply because that stands first in this unsorted list.
    expect(idsOf(getLatestBills(bills, ['C', 'none', 'A']))).toEqual(['other', 'old']);
    // The state is checked before a bill is taken, so A skips 'old' and gives 'newest', while C,
    // whose bill is sent, drops out.
    expect(idsOf(getLatestBills(bills, ['A', 'C'], 'partiallyPaid'))).toEqual(['newest']);
  });

  it('names a date only when all bills share it', () => {
    const onDay = (...days: string[]) => days.map((day) => bill('', 'A', 'sent', day));
    expect(getUserUnpaidBillsBillingDate(onDay('2024-05-01', '2024-05-01'))).toBe('2024-05-01');
    expect(getUserUnpaidBillsBillingDate(onDay('2024-05-01', '2024-04-01'))).toBeUndefined();
    expect(getUserUnpaidBillsBillingDate([])).toBeUndefined();
  });

  // `every` is true for an empty list, so the first row holds only because the length is checked
  // as well.
  it.each([
    [[], false],
    [['SIPO'], true],
    [['SIPO', 'card'], false],
  ])('knows whether bills paid by %j all go through the post', (methods, expected) => {
    expect(IsUserSipoBillType(answer(methods.map((name) => ({ paymentMethod: { name } }))))).toBe(
      expected,
    );
  });

  it('knows whether a bill is on its way', () => {
    const account = (id: string, startDateTime?: string) => ({
      id,
      billStructure: { cycleSpecification: { validFor: { startDateTime, endDateTime: null } } },
    });
    const [a, b] = [account('A'), account('B')];
    const processed = [bill('', 'A', 'processing'), bill('', 'B', 'new')];
    // Both orders are tried because the last account that can tell decides: A (processing) gives
    // true and B (new) gives false, so [a, b] ends in false and [b, a] in true.
    expect(isUserBillInPrepare(processed, [a, b])).toBe(false);
    expect(isUserBillInPrepare(processed, [b, a])).toBe(true);

    const lastPeriod = (state: string) => [
      { ...bill('', 'A', state), billingPeriod: { endDateTime: '2024-04-30' } },
    ];
    // The bill ended on 30 April. A period from 1 May means that the next bill is due, one from 1
    // April does not, and a settled bill counts as issued whatever the dates.
    expect(isUserBillInPrepare(lastPeriod('sent'), [account('A', '2024-05-01')])).toBe(true);
    expect(isUserBillInPrepare(lastPeriod('sent'), [account('A', '2024-04-01')])).toBe(false);
    expect(isUserBillInPrepare(lastPeriod('settled'), [account('A', '2024-05-01')])).toBe(false);
  });
});

describe('amounts', () => {
  const due = (value: number, unit?: string) => ({ amountDue: { value, unit } });

  // Bills without an `amountDue` add nothing, and if none has one there is no sum at all. In the
  // last row 595.85 + 608.51 + 50.64 makes exactly 1255.
  it.each([
    [[], undefined],
    [[{}], undefined],
    [[due(100, 'CZK')], { value: 100, unit: 'CZK' }],
    [[due(100, 'CZK'), due(50)], { value: 150, unit: undefined }],
    [[due(100, 'EUR'), {}], { value: 100, unit: 'CZK' }],
    // As plain numbers these come to a little more than 1255, which would be shown as 1256.
    [[due(595.85), due(608.51), due(50.64, 'CZK')], { value: 1255, unit: 'CZK' }],
  ])('of %j add up to %j', (unpaid, sum) => {
    expect(getUnpaidAmount(answer(unpaid))).toEqual(sum);
  });

  it('count what was overpaid against what is left to pay', () => {
    const settled = (account: string, value: number) => ({
      ...bill('', account, 'settled'),
      remainingAmount: { value },
    });
    // The balance is -200 + 50 = -150, and the overpaid part is given as a positive number.
    expect(getOverpaidAmount([settled('A', -200), settled('B', 50)], ['A', 'B'])).toBe(150);
    // `toBe` tells 0 from -0, so merely negating a zero balance would fail here.
    expect(getOverpaidAmount([settled('A', 0)], ['A'])).toBe(0);
    expect(getOverpaidAmount(undefined, ['A'])).toBe(0);
  });
});

it('collects the kinds of service that an account pays for', () => {
  const product = (account: string, value: string) => ({
    relatedParty: [{ role: 'billingAccount', id: account }],
    productCharacteristic: [{ name: 'subscriptionType', value }],
  });
  const services = collectServicesByBillingAccounts(
    ['A', 'B'],
    [
      product('A', 'GsmSubscription'),
      product('A', 'GsmSubscription'),
      product('A', 'FmsSubscription'),
      product('C', 'KrtvSubscription'),
    ],
  );
  // The repeated kind appears once, in the order of first sight. B was asked for and gets an empty
  // list; C was not and gets no entry.
  expect(services).toEqual({ A: ['GsmSubscription', 'FmsSubscription'], B: [] });
  expect(isCustomerServiceActive(services, 'A', 'FmsSubscription')).toBe(true);
  expect(isCustomerServiceActive(services, 'B', 'FmsSubscription')).toBe(false);
});

describe('what has been spent', () => {
  const consumptions = [
    { bucketRefOrValue: [{ usageType: 'money:billCharge', bucketCounter: [{ id: 'bill' }] }] },
    {
      bucketRefOrValue: [
        {
          usageType: 'money:charge:all',
          bucketCounter: [
            { id: 'product', level: 'product' },
            { id: 'level', level: 'billingAccount' },
            { id: 'user', user: { role: 'owner' } },
          ],
        },
      ],
    },
  ];

  // The rows follow the search: a counter whose user has the role comes first, even for an end
  // user. Failing that, the level is 'product' for an end user and the role itself otherwise, and
  // no counter here has the level 'subscriber'.
  it.each([
    ['owner', true, 'user'],
    ['billingAccount', false, 'level'],
    ['subscriber', true, 'product'],
    ['subscriber', false, undefined],
  ])('is told to a %s (end user: %s) by the counter %s', (role, isEndUser, id) => {
    expect(getUserMoneyChargeBucketCounter(answer(consumptions), isEndUser, role)?.id).toBe(id);
  });
});
