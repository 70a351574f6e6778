import type { GatewayResult } from '../gateway/gatewayResult';
import type { Intent } from './intent';
import type { Transaction } from './journal';
import type { Traces } from './traces';
import { isStanding, judge, leftOf, type Evidence } from './verdict';

const earlier = { id: 'earlier', state: 'completed' };
const order = (state: string) => ({ orders: [earlier, { id: 'new', state }] });
const charge = (...states: string[]) => ({
  payments: [earlier, ...states.map((state, index) => ({ id: `new ${index}`, state }))],
});

const before: Traces = { orders: [earlier], payments: [earlier], owed: 1248 };
const pack: Intent = { kind: 'pack', baNumber: '1', offeringId: 'DAY', amount: 199 };
const bill: Intent = { kind: 'bill', baNumber: '1', billId: 'B1', amount: 1248 };
const page = { id: 'P', url: 'https://pay.example/P' };
const result: GatewayResult = { paymentStatus: '4' };

const ordered: Transaction = { key: 'pack', intent: pack, since: 1, before };
const onPage: Transaction = { key: 'bill', intent: bill, since: 1, before, page };
const charged: Transaction = { ...onPage, result };
/** The lists could not be read before it was sent. */
const blind: Transaction = { ...ordered, before: {} };

test.each<[what: string, record: Transaction, evidence: Evidence, verdict: string]>([
  ['an order that the operator takes', ordered, { answer: 'taken' }, 'done'],
  ['an order that the operator turns down', ordered, { answer: 'turned down' }, 'failed'],
  ['a lost answer, and a new order', ordered, { traces: order('acknowledged') }, 'done'],
  ['a lost answer, and a refused order', ordered, { traces: order('rejected') }, 'failed'],
  [
    'a lost answer, and an order to be paid nowhere',
    ordered,
    { traces: order('paying') },
    'failed',
  ],
  ['a lost answer, and only earlier orders', ordered, { traces: before }, 'unknown'],
  [
    'a lost answer, and a debt that was paid before',
    { ...ordered, before: { owed: 0 } },
    { traces: { owed: 0 } },
    'unknown',
  ],
  ['a lost answer, and no list of orders', ordered, {}, 'unknown'],
  ['orders that may all be earlier ones', blind, { traces: order('completed') }, 'unknown'],

  ['an open page', onPage, { page: 'open', traces: before }, 'page'],
  [
    'an open page whose charge is booked',
    onPage,
    { page: 'open', traces: charge('waitforsettlement') },
    'unknown',
  ],
  [
    'an open page for more than is left',
    onPage,
    { page: 'open', traces: { ...before, owed: 748 } },
    'changed',
  ],
  [
    'an open page for a bill that is paid',
    onPage,
    { page: 'open', traces: { ...before, owed: 0 } },
    'standing',
  ],
  [
    'an open page beside the charge that may be its own',
    onPage,
    { page: 'open', traces: { ...charge('completed'), owed: 0 } },
    'unknown',
  ],
  [
    'an open page for more than was left, as the customer knew',
    { ...onPage, before: { ...before, owed: 0 } },
    { page: 'open', traces: { ...before, owed: 0 } },
    'page',
  ],
  ['a page that has run out unpaid', onPage, { page: 'over', traces: before }, 'failed'],
  ['a page that has run out, and no list of payments', onPage, { page: 'over' }, 'unknown'],
  ['a page that does not answer', onPage, { traces: before }, 'unknown'],
  ['a refused card', onPage, { page: { paymentStatus: '6' } }, 'refused'],
  ['a customer who gives up', onPage, { page: { paymentStatus: '3' } }, 'cancelled'],
  [
    'a bank that has not decided',
    onPage,
    { page: { paymentStatus: '2' }, traces: before },
    'unknown',
  ],

  ['a settled payment', onPage, { page: result, settlement: 'Settled' }, 'done'],
  [
    'a settlement that waits',
    charged,
    { page: result, settlement: 'Pending', traces: before },
    'unknown',
  ],
  ['a settlement without a status', charged, { page: result, settlement: null }, 'unknown'],
  ['a lost settlement that is booked', charged, { traces: charge('completed') }, 'done'],
  ['a lost settlement, and a bill that is paid', charged, { traces: { owed: 0 } }, 'done'],
  [
    'a lost settlement whose page has run out',
    charged,
    { page: 'over', traces: charge('completed') },
    'done',
  ],
  ['a charge that went back', charged, { traces: charge('refunded') }, 'failed'],
  ['two charges that disagree', charged, { traces: charge('refunded', 'completed') }, 'unknown'],
  [
    'a like payment from elsewhere',
    onPage,
    { page: 'over', traces: charge('completed') },
    'unknown',
  ],
])('%s', (_, record, evidence, verdict) => expect(judge(record, evidence)).toBe(verdict));

const paid = (amount: number): Transaction => ({
  key: 'bill',
  intent: { ...bill, amount },
  since: 1,
  before,
  isTold: true,
});
const renewal: Intent = { kind: 'renewal', baNumber: '1', serviceNumber: '2', amount: 360 };
const renewed: Transaction = { key: 'renewal', intent: renewal, since: 1, before, isTold: true };
const newSim: Intent = { kind: 'newSim', baNumber: '1', serviceNumber: '2', terms: 'Brno' };
const sent: Transaction = { key: 'newSim', intent: newSim, since: 1, before, isTold: true };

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
  ['a card to another address', { ...newSim, terms: 'Praha' }, order('inProgress'), sent, false],
])('%s is there already: %#', (_, intent, now, told, is) =>
  expect(isStanding(intent, now, told)).toBe(is),
);

test('what is left of a bill counts each part that was paid', () => {
  const second = { ...paid(300), before: { owed: leftOf({ owed: 1248 }, paid(500)) } };
  expect([leftOf({ owed: 1248 }, second), leftOf({ owed: 100 }, second)]).toEqual([448, 100]);
  expect(leftOf({ owed: 1248 }, { ...paid(150), before: {} })).toBe(1248);
});
