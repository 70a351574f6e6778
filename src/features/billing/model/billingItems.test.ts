/*
 * Checks how bill lines and usages become ranked, priced rows and cards. Small builders make the
 * input with only the fields that the code under test reads, and the expected values pin the
 * ranking, the sums and the grouping.
 */
import { answer } from '@/graphql/testing/answer';
import { getBillingItems, getServiceCards, getTransferredAmount } from './billingItems';
import { getPriority } from './itemPriority';
import type { BillLine, Usage } from './records';
import { condenseItems, getTotalAmount } from './usageTotals';

/**
 * Turns { lev1: '10001' } into [{ name: 'lev1', value: '10001' }], the shape in which categories
 * arrive.
 */
const levels = (codes: Record<string, string>) =>
  Object.entries(codes).map(([name, value]) => ({ name, value }));

/**
 * The id defaults to 'A', the payer of these tests; a charge of somebody else has to name its own.
 */
const line = (description: string, value: number, codes = {}, id = 'A') =>
  answer<BillLine>({
    description,
    productRef: { id },
    totalAmount: { value },
    billSummaryItemCategory: levels(codes),
  });

const usage = (description: string, values: (number | undefined)[], id = 'A') =>
  answer<Usage>({
    description,
    relatedParty: [{ id }],
    ratedProductUsage: values.map((value) => ({ taxIncludedRatingAmount: { value } })),
  });

// The second row shows the precedence: with codes at both levels, lev1 wins and gives 2, while
// lev2 alone gives 10. The fourth shows that a lev1 usage code counts for nothing without its lev3
// partner and falls to 15.
it.each<[Record<string, string>, number]>([
  [{ lev1: '10001', lev3: '100011' }, 2],
  [{ lev1: '10001', lev2: '430002031', lev3: '100011' }, 2],
  [{ lev2: '430002031', lev3: '100011' }, 10],
  [{ lev1: '10001' }, 15],
  [{ lev1: '100001' }, 14],
  [{ lev1: '100001', lev3: 'transferredAmount' }, 13],
  [{ lev3: '100011', lev4: '460027431' }, 12],
  [{ lev3: '100002', lev4: '460027431' }, 1],
  [{}, 15],
])('gives %j the place %d, unless the whole account is charged', (codes, priority) => {
  expect(getPriority(levels(codes))).toBe(priority);
  // The flag outranks whatever the codes say.
  expect(getPriority(levels(codes), true)).toBe(16);
});

it('shows every line once, by category, price and title', () => {
  const lines = [
    line('Wi-Fi - May', 50),
    line('Fee', 50),
    line('Discount', -20),
    line('Free', 0),
    line('Plan - 609', 599, { lev3: '100002' }),
    line('Parking', 40, { lev1: '100001' }, 'partner'),
  ];
  const shown = (of: typeof lines) =>
    getServiceCards({ payer: { id: 'A', name: 'Home' }, isCurrentBill: false, lines: of }).map(
      ({ headline, billingItems }) => [headline.title, ...billingItems.map(({ title }) => title)],
    );
  // Plan leads with place 1. The others share place 15, so price decides, -20 before 50, and then
  // the title puts Fee before Wi-Fi. The free line is dropped, and the partner's line gets a card
  // of its own.
  expect(shown(lines)).toEqual([
    ['Home', 'Plan', 'Discount', 'Fee', 'Wi-Fi'],
    ['billing_other_payments', 'Parking'],
  ]);
  expect(shown(lines.slice(0, -1))).toHaveLength(1);
});

it('lists the payer’s own usages for the running period', () => {
  const usages = [
    usage('Data', [10.1, undefined, 20.2]),
    usage('Free', [0]),
    usage('Other', [5], 'B'),
  ];
  // The prices add up to 10.1 + 20.2 = 30.3, with the missing one skipped. A free usage leaves the
  // rows but keeps its 0 among the totals, and the bill line passed in plays no part.
  expect(getBillingItems([line('Old', 1)], 'A', true, usages)).toEqual({
    billingItems: [{ title: 'Data', price: 30.3, priority: 15 }],
    totalValue: [30.3, 0],
  });
  // This total is not limited to one payer: 30.3 + 0 + 5.
  expect(getTotalAmount(usages)).toBe(35.3);
});

it('gives the transferred amount the unit of its bill', () => {
  const lines = [line('Plan', 599), line('Debt', 50, { lev3: 'transferredAmount' })];
  expect(getTransferredAmount(lines, answer({ amountDue: { unit: 'CZK' } }))).toEqual({
    value: 50,
    unit: 'CZK',
  });
});

it('puts equal tariffs on one row only where there are many', () => {
  const items = Array.from({ length: 11 }, (_, index) => ({
    name: index < 8 ? 'Start' : 'Plus',
    price: 10,
  }));
  // Ten rows stay as they are; the eleventh brings the grouping, with 8 × 10 = 80 and 3 × 10 = 30.
  expect(condenseItems(items.slice(1))).toHaveLength(10);
  expect(condenseItems(items)).toEqual([
    { name: '8× Start', price: 80 },
    { name: '3× Plus', price: 30 },
  ]);
});
