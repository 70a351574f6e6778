import type { GetCustomerBillsQuery } from '../generated/operations';

export type Bill = Pick<
  NonNullable<GetCustomerBillsQuery['customerBills']>[number],
  'id' | 'amountDue' | 'remainingAmount' | 'state'
>;

/** Filled by the payments, since a payment made here may reach the operator's books only later. */
export const payments: { leftOf?: (billId: string) => number | undefined } = {};

function withPayment<Listed extends Bill>(bill: Listed): Listed {
  const { id, remainingAmount } = bill;
  const left = id ? payments.leftOf?.(id) : undefined;
  if (!remainingAmount || left === undefined || left >= (remainingAmount.value ?? 0)) return bill;
  return { ...bill, state: null, remainingAmount: { ...remainingAmount, value: left } };
}

function findState({ amountDue, remainingAmount }: Bill): Bill['state'] {
  const remaining = remainingAmount?.value;
  if (typeof remaining !== 'number') return null;
  if (remaining <= 0) return 'settled';
  return remaining < (amountDue?.value ?? 0) ? 'partiallyPaid' : 'sent';
}

/** A bill that names no state takes the one that follows from what remains of it. */
export const withStates = <Listed extends Bill>(bills?: Listed[] | null) =>
  bills &&
  bills.map(withPayment).map((bill) => (bill.state ? bill : { ...bill, state: findState(bill) }));
