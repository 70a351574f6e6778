/*
 * Pins down what judge, isStanding and leftOf conclude from a journal record, the lists as read
 * now and the word of the payment page. The fixtures share one snapshot, before, and the helpers
 * add entries that it lacks, since only entries with new ids count as signs. Two tables hold the
 * cases and pass them straight to the functions, so no screen, network or storage takes part. A
 * last test follows partial payments of one bill through leftOf.
 */
import type { GatewayResult } from '../gateway/gatewayResult';
import type { Intent } from './intent';
import type { Transaction } from './journal';
import type { Traces } from './traces';
import { isStanding, judge, leftOf, type PageWord } from './verdict';

/**
 * Listed both before the sending and after it under one id, so the comparison by id drops it;
 * otherwise its completed state could pass for the outcome of the new order.
 */
const earlier = { id: 'earlier', state: 'completed' };
/**
 * Leaves out payments and debt, so the charge and debt signs stay undefined and the order is the
 * only new sign.
 */
const order = (state: string) => ({ orders: [earlier, { id: 'new', state }] });
/**
 * Each state becomes a new payment of 1248, the price of the bill below, because readCharge skips
 * payments of another amount. Two states give two charges, which must agree.
 */
const charge = (...states: string[]) => ({
  payments: [
    earlier,
    ...states.map((state, index) => ({ id: `new ${index}`, state, amount: 1248 })),
  ],
});
/** In the list of payments, but not in any books. */
const unplaced = (amount = 1248): Traces => ({
  ...before,
  unplaced: [{ id: 'new 0', state: 'completed', amount, since: 1 }],
});

const before: Traces = { orders: [earlier], payments: [earlier], owed: 1248 };
const pack: Intent = { kind: 'pack', baNumber: '1', offeringId: 'DAY', amount: 199 };
/**
 * Asks for the whole debt of 1248, so paying it leaves 0, and a debt of 748 already makes it too
 * much.
 */
const bill: Intent = { kind: 'bill', baNumber: '1', billId: 'B1', amount: 1248 };
const page = { id: 'P', url: 'https://pay.example/P' };
/**
 * Kept in a record, it counts by being there: readPage then answers paid for a page that is silent
 * or over, whatever the status says.
 */
const result: GatewayResult = { paymentStatus: '4' };

const ordered: Transaction = { key: 'pack', intent: pack, since: 1, before };
/**
 * Has been touched, so a silent page proves nothing; untouched, the same silence would mean
 * failed.
 */
const onPage: Transaction = {
  key: 'bill',
  intent: bill,
  since: 1,
  before,
  page,
  isTouched: true,
};
const charged: Transaction = { ...onPage, result };
/** The lists could not be read before it was sent. */
const blind: Transaction = { ...ordered, before: {} };

// With 1248 to charge and 748 owed, rest is less and an open page gives changed. An unplaced
// payment of 1248 equals the debt, so the verdict is maybePaid; one of 400 does not, so it stays
// page. Refunded plus completed is neither all returned nor all completed, which reads as
// undecided and ends in unknown.
test.each<[what: string, record: Transaction, traces: Traces, page: PageWord, verdict: string]>([
  ['a lost answer, and a new order', ordered, order('acknowledged'), undefined, 'done'],
  ['a lost answer, and a refused order', ordered, order('rejected'), undefined, 'failed'],
  ['a lost answer, and an order to be paid nowhere', ordered, order('paying'), undefined, 'failed'],
  ['a lost answer, and only earlier orders', ordered, before, undefined, 'unknown'],
  [
    'a lost answer, and a debt that was paid before',
    { ...ordered, before: { owed: 0 } },
    { owed: 0 },
    undefined,
    'unknown',
  ],
  ['a lost answer, and no list of orders', ordered, {}, undefined, 'unknown'],
  ['orders that may all be earlier ones', blind, order('completed'), undefined, 'unknown'],

  ['an open page', onPage, before, 'open', 'page'],
  ['an open page for more than is left', onPage, { ...before, owed: 748 }, 'open', 'changed'],
  ['an open page for a bill that is paid', onPage, { ...before, owed: 0 }, 'open', 'standing'],
  ['a payment from elsewhere of just what is left', onPage, unplaced(), 'open', 'maybePaid'],
  ['a payment from elsewhere of less', onPage, unplaced(400), 'open', 'page'],
  ['a like payment of another bill', onPage, charge('completed'), 'open', 'page'],
  ['an equal charge that may go back', onPage, charge('waitforsettlement'), 'open', 'page'],
  ['a pack bought elsewhere', { ...ordered, page }, order('acknowledged'), 'open', 'standing'],
  [
    'an open page for more than was left, as the customer knew',
    { ...onPage, before: { ...before, owed: 0 } },
    { ...before, owed: 0 },
    'open',
    'page',
  ],
  ['a page that has run out unpaid', onPage, before, 'over', 'failed'],
  ['a page that has run out, and no list of payments', onPage, {}, 'over', 'unknown'],
  ['a page that does not answer', onPage, before, undefined, 'unknown'],
  ['one that nobody has touched', { ...onPage, isTouched: false }, before, undefined, 'failed'],
  ['a refused card', onPage, before, { paymentStatus: '6' }, 'refused'],
  ['a customer who gives up', onPage, before, { paymentStatus: '3' }, 'cancelled'],
  ['a bank that has not decided', onPage, before, { paymentStatus: '2' }, 'unknown'],

  ['a settlement that waits', charged, before, result, 'unknown'],
  ['a lost settlement that is booked', charged, charge('completed'), undefined, 'done'],
  ['a lost settlement, and a bill that is paid', charged, { owed: 0 }, undefined, 'done'],
  ['a lost settlement whose page has run out', charged, charge('completed'), 'over', 'done'],
  ['a charge that went back', charged, charge('refunded'), undefined, 'failed'],
  ['two charges that disagree', charged, charge('refunded', 'completed'), undefined, 'unknown'],
  ['a like payment from elsewhere', onPage, charge('completed'), 'over', 'unknown'],
])('%s', (_, record, traces, said, verdict) => expect(judge(record, traces, said)).toBe(verdict));

const paid = (amount: number): Transaction => ({
  key: 'bill',
  intent: { ...bill, amount },
  since: 1,
  before,
  isTold: true,
});
/**
 * The row at 399 is still standing, since a renewal is matched by terms and orders, not by price.
 */
const renewal: Intent = { kind: 'renewal', baNumber: '1', serviceNumber: '2', amount: 360 };
const renewed: Transaction = { key: 'renewal', intent: renewal, since: 1, before, isTold: true };
const change: Intent = { kind: 'change', baNumber: '1', serviceNumber: '2', offeringId: 'SUPER' };
const changed: Transaction = { key: 'change', intent: change, since: 1, before, isTold: true };
const newSim: Intent = { kind: 'newSim', baNumber: '1', serviceNumber: '2', terms: 'Brno' };
const sent: Transaction = { key: 'newSim', intent: newSim, since: 1, before, isTold: true };

// After paid(500) the books may still say 1248: left is 748, so another 748 is not standing, but
// 1248 is more than is left. Once the books say 748 too, left equals owed, and the amount is no
// longer compared.
test.each<[what: string, intent: Intent, now: Traces, told: Transaction | undefined, is: boolean]>([
  ['a bill', bill, { owed: 1248 }, undefined, false],
  ['a bill that was paid elsewhere', bill, { owed: 0 }, undefined, true],
  ['a bill that cannot be read', bill, {}, undefined, false],
  ['a bill paid just now, which the books do not know', bill, { owed: 1248 }, paid(1248), true],
  [
    'a bill whose amount was not known when it was paid',
    bill,
    {},
    { ...paid(150), before: {} },
    true,
  ],
  ['the next part of it', { ...bill, amount: 748 }, { owed: 1248 }, paid(500), false],
  ['more than is left of it', bill, { owed: 1248 }, paid(500), true],
  ['the rest, once the books know', { ...bill, amount: 748 }, { owed: 748 }, paid(500), false],
  ['a renewal at another price', { ...renewal, amount: 399 }, order('inProgress'), renewed, true],
  ['a second pack', pack, order('inProgress'), { ...ordered, isTold: true }, false],
  ['a card that is on its way', newSim, order('inProgress'), undefined, true],
  ['a card that has just come', newSim, order('completed'), sent, true],
  ['a card whose order failed', newSim, order('failed'), sent, false],
  ['a plan that was chosen just now', change, order('completed'), changed, true],
  [
    'one that another device has changed since',
    change,
    { orders: [...order('completed').orders, { id: 'later', state: 'completed', isOther: true }] },
    changed,
    false,
  ],
  [
    'one that is on its way, and another one that was chosen since',
    change,
    {
      orders: [
        ...order('inProgress').orders,
        { id: 'later', state: 'acknowledged', isOther: true },
      ],
    },
    undefined,
    false,
  ],
  ['a card to another address', { ...newSim, terms: 'Praha' }, order('inProgress'), sent, false],
])('%s is there already: %#', (_, intent, now, told, is) =>
  expect(isStanding(intent, now, told)).toBe(is),
);

test('what is left of a bill counts each part that was paid', () => {
  // Builds on the first part: 1248 less 500 is 748, its debt before, and 300 more leaves 448.
  const second = { ...paid(300), before: { owed: leftOf({ owed: 1248 }, paid(500)) } };
  // The lower figure wins: 448 while the books say 1248, but 100 once they say 100.
  expect([leftOf({ owed: 1248 }, second), leftOf({ owed: 100 }, second)]).toEqual([448, 100]);
  // With no known debt before, nothing can be subtracted, so the 1248 of the books stands.
  expect(leftOf({ owed: 1248 }, { ...paid(150), before: {} })).toBe(1248);
});
