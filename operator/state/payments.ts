import { randomBytes } from 'node:crypto';

import { toHeller } from './catalogue';
import type { BillingAccount, Person, Product } from './customer';
import { monthsFromNow, timeFromNow } from './dates';
import type { Operator } from './operator';

/** A card payment from the moment when the app asks for it. */
export type Payment = {
  person: Person;
  amount: number;
  /** Proves that a result comes from the payment page. */
  signature: string;
  isSettled: boolean;
  /** What the money does. */
  settle: () => void;
};

export const beginPayment = (
  { tokens }: Operator,
  { person, amount, settle }: Pick<Payment, 'person' | 'amount' | 'settle'>,
): string =>
  tokens.payment.issue({
    person,
    amount,
    settle,
    signature: randomBytes(16).toString('hex'),
    isSettled: false,
  });

/** Pays the bills from the oldest on; what is left over stays on the newest. */
export function payBills({ bills }: BillingAccount, amount: number): void {
  let money = amount;
  for (const bill of bills.filter(({ remaining }) => remaining > 0).reverse()) {
    const paid = Math.min(money, bill.remaining);
    if (paid <= 0) return;
    money = toHeller(money - paid);
    bill.remaining = toHeller(bill.remaining - paid);
    bill.state = bill.remaining === 0 ? 'settled' : 'partiallyPaid';
  }
  const newest = bills.find(({ state }) => state !== 'new');
  if (newest) newest.remaining = toHeller(newest.remaining - money);
}

/** Each payment lets the whole credit last longer. */
export function topUp(product: Product, amount: number): void {
  if (!product.credit) return;
  product.credit.main += amount;
  product.credit.expires = timeFromNow(180);
}

export const usualCard = { brand: 'Visa', number: '**** **** **** 4821' } as const;

/** The payment page keeps a card that was paid with. */
export function saveCard(billingAccount: BillingAccount): void {
  billingAccount.card = {
    brand: 'Mastercard',
    number: '**** **** **** 7390',
    expires: monthsFromNow(30).toISOString(),
  };
}

/** A subscription whose charge had failed goes on from today. */
export function repay({ payment }: Product): void {
  if (!payment) return;
  payment.schedule = 'Active';
  payment.next = monthsFromNow(1).toISOString();
  if (payment.state === 'Active') payment.until = undefined;
}
