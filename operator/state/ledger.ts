/*
 * Keeps the payments of each billing account in its ledger, a list that book creates with the
 * first entry. chargeMonth charges a subscription now, using up its credit first, while
 * bookThePast writes the history, marked isGiven, from bills and from what chargesOf works out.
 * Entries stand in the order of booking, not of date. A second run of bookThePast would add the
 * same history again, so it is meant for a customer once.
 */
import { randomUUID } from 'node:crypto';

import type { BillingAccount, Customer, Product } from './customer';
import { dayAfter, dayFromNow, dayOf, midnightOf, monthsAfter } from './dates';

/** Money that was taken from a customer, or that could not be. */
export type LedgerEntry = {
  id: string;
  purpose:
    | 'PrepaidRecharge'
    | 'PostpaidBillingAccountPayment'
    | 'RegistrationReservePayment'
    | 'ExtraReservePayment'
    | 'ExtraSubscriptionPayment'
    | 'SubscriptionPayment';
  amount: number;
  date: string;
  method: 'card' | 'transfer' | 'sipo';
  status: 'WaitForSettlement' | 'Completed' | 'Error' | 'Refunded';
  /** Belongs to the past with which the customer starts. */
  isGiven?: boolean;
};

type Booking = Pick<LedgerEntry, 'purpose' | 'amount'> & Partial<LedgerEntry>;

/** By default a card payment that has gone through just now. */
export function book(payer: BillingAccount, booking: Booking): LedgerEntry {
  const entry: LedgerEntry = {
    id: randomUUID(),
    date: new Date().toISOString(),
    method: 'card',
    status: 'Completed',
    ...booking,
  };
  (payer.ledger ??= []).push(entry);
  return entry;
}

export function chargeMonth({ billingAccounts }: Customer, line: Product): void {
  const payer = billingAccounts.find(({ id }) => id === line.billingAccountId);
  if (!payer || !line.payment) return;
  // Cleared before the credit is looked at, so the wait ends even when credit covers the month.
  line.payment.waitsForSim = undefined;
  const { amount, credit = 0 } = line.payment;
  // An amount of 200 against a credit of 250 leaves 50 and books nothing; against a credit of 50
  // it leaves 0 and books 150.
  line.payment.credit = Math.max(credit - amount, 0);
  if (amount <= credit) return;
  book(payer, {
    purpose: 'SubscriptionPayment',
    amount: Math.round((amount - credit) * 100) / 100,
  });
}

function chargesOf({ payment }: Product): Booking[] {
  if (!payment || payment.waitsForSim) return [];
  const { amount, from, until, next, schedule } = payment;
  const charge = { purpose: 'SubscriptionPayment', amount } as const;
  const isFailing = schedule === 'Retrying';
  const charges: Booking[] = isFailing
    ? [{ ...charge, date: midnightOf(dayAfter(dayOf(next), -2)), status: 'Error' }]
    : [];
  const end = Math.min(Date.now(), Date.parse(until ?? next));
  const [first, last] = [dayOf(from), dayOf(next)];
  // Counts months from first but dates them back from last: 15 January to 15 April gives 15 March,
  // 15 February and 15 January, newest first. Each date is taken from last itself, so 31 May gives
  // 30 April and then 31 March.
  for (let months = 1; monthsAfter(first, months) <= last; months++) {
    const date = midnightOf(monthsAfter(last, -months));
    if (Date.parse(date) < end) charges.push({ ...charge, date });
  }
  return charges;
}

/** Writes the payments that a customer's bills and subscriptions tell of. */
export function bookThePast({ billingAccounts, products }: Customer): void {
  const today = dayFromNow(0);
  for (const payer of billingAccounts) {
    for (const bill of payer.bills) {
      const { amount, remaining, issued } = bill;
      if (amount <= remaining) continue;
      // Dated four days after issue once that day is over, else on the day of issue: a bill of 1
      // June gets 5 June only from 6 June on.
      const paid = book(payer, {
        purpose: 'PostpaidBillingAccountPayment',
        amount: amount - remaining,
        date: midnightOf(dayAfter(issued, 4) < today ? dayAfter(issued, 4) : issued),
        method: payer.isPaidBySipo ? 'sipo' : 'transfer',
        isGiven: true,
      });
      // The bill and the ledger hold the same entry object, so a change to it shows in both.
      bill.payments = [paid];
    }
    const charges = products
      .filter(({ billingAccountId }) => billingAccountId === payer.id)
      .flatMap(chargesOf);
    for (const booking of charges) book(payer, { ...booking, isGiven: true });
  }
}
