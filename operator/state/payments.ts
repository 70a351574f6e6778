import { randomBytes } from 'node:crypto';

import { toHeller } from './catalogue';
import type { BillingAccount, Customer, Person, Product } from './customer';
import { dayAfter, dayFromNow, midnightInDays, midnightInMonths } from './dates';
import { later } from './later';
import { type LedgerEntry, book } from './ledger';
import type { Operator } from './operator';

/** A card payment from the moment when the app asks for it. */
export type Payment = {
  person: Person;
  customer: Customer;
  payer: BillingAccount;
  purpose: LedgerEntry['purpose'];
  amount: number;
  /** Of the app, and so of the payment page. */
  language: 'cs' | 'en';
  /** Proves that a result comes from the payment page. */
  signature: string;
  /** How it ended on the payment page. It ends once. */
  outcome?: 'pay' | 'refuse' | 'cancel';
  /** There once the card has been charged. */
  entry?: LedgerEntry;
  /** What the money does. */
  settle: (entry: LedgerEntry) => void;
  /** What happens when no money comes. */
  abandon?: () => void;
};

export const beginPayment = (
  { tokens }: Operator,
  payment: Omit<Payment, 'signature' | 'outcome' | 'entry'>,
): string => tokens.payment.issue({ ...payment, signature: randomBytes(16).toString('hex') });

/** Seconds after which a charge that nobody has settled goes back to the card. */
const UNTIL_RETURNED = 60 * 60;

export function endOnPage(payment: Payment, outcome: NonNullable<Payment['outcome']>): void {
  if (payment.outcome) return;
  payment.outcome = outcome;
  if (outcome !== 'pay') return payment.abandon?.();

  const { customer, payer, purpose, amount } = payment;
  const entry = book(payer, { purpose, amount, status: 'WaitForSettlement' });
  payment.entry = entry;
  later(customer, UNTIL_RETURNED, () => {
    if (entry.status !== 'WaitForSettlement') return;
    entry.status = 'Refunded';
    payment.abandon?.();
  });
}

/** Lets the money of a charged card do its work, once, and says whether it has. */
export function settlePayment({ entry, settle }: Payment): boolean {
  if (entry?.status === 'WaitForSettlement') {
    entry.status = 'Completed';
    settle(entry);
  }
  return entry?.status === 'Completed';
}

const openBillsOf = ({ bills }: BillingAccount) =>
  bills.filter(({ state }) => state === 'sent' || state === 'partiallyPaid');

/**
 * Pays the bill with the variable symbol, or else the one of which this much is left, then the other
 * open ones, newest first; the rest is overpaid.
 */
export function payBills(
  payer: BillingAccount,
  { id, amount }: LedgerEntry,
  symbol?: string,
): void {
  const open = openBillsOf(payer);
  const meant =
    open.find(({ number }) => number === symbol) ??
    open.find(({ remaining }) => remaining === amount);
  let money = amount;
  for (const bill of new Set(meant ? [meant, ...open] : open)) {
    const paid = Math.min(money, bill.remaining);
    if (paid <= 0) continue;
    money = toHeller(money - paid);
    bill.remaining = toHeller(bill.remaining - paid);
    (bill.payments ??= []).push({ id, amount: paid });
    bill.state = bill.remaining === 0 ? 'settled' : 'partiallyPaid';
  }
  const newest = payer.bills.find(({ state }) => state !== 'new');
  if (newest) newest.remaining = toHeller(newest.remaining - money);
}

/** What is less goes over to the next bill. */
const LEAST_TO_PAY = 120;

/** The bills that the customer is asked to pay. */
export const unpaidBillsOf = (payer: BillingAccount) =>
  openBillsOf(payer).filter(({ remaining }) => remaining >= LEAST_TO_PAY);

/** Gives more time for the newest of them, once, and says whether it has. */
export function putOffBill(payer: BillingAccount): boolean {
  const { postponement } = payer;
  const [bill] = unpaidBillsOf(payer);
  if (!bill || !postponement || postponement.isRequested) return false;
  const due = dayAfter(bill.due, postponement.days);
  if (due < dayFromNow(0)) return false;
  bill.due = due;
  postponement.isRequested = true;
  return true;
}

/** Each payment lets the whole credit last longer. */
export function topUp(product: Product, amount: number): void {
  if (!product.credit) return;
  product.credit.main += amount;
  product.credit.expires = midnightInDays(180);
}

export const usualCard = { brand: 'Visa', number: '**** **** **** 4821' } as const;

/** The payment page keeps a card that was paid with. */
export function saveCard(billingAccount: BillingAccount): void {
  billingAccount.card = {
    brand: 'Mastercard',
    number: '**** **** **** 7390',
    expires: midnightInMonths(30),
  };
}

/** A subscription whose charge had failed goes on from today. */
export function repay({ payment }: Product): void {
  if (!payment) return;
  payment.schedule = 'Active';
  payment.next = midnightInMonths(1);
  if (payment.state === 'Active') payment.until = undefined;
}
