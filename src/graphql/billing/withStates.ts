import type { GetCustomerBillsQuery } from '../generated/operations';

export type Bill = Pick<
  NonNullable<GetCustomerBillsQuery['customerBills']>[number],
  'amountDue' | 'remainingAmount' | 'state'
>;

function findState({ amountDue, remainingAmount }: Bill): Bill['state'] {
  const remaining = remainingAmount?.value;
  if (typeof remaining !== 'number') return null;
  if (remaining <= 0) return 'settled';
  return remaining < (amountDue?.value ?? 0) ? 'partiallyPaid' : 'sent';
}

/** A bill that names no state takes the one that follows from what remains of it. */
export const withStates = <Listed extends Bill>(bills?: Listed[] | null) =>
  bills && bills.map((bill) => (bill.state ? bill : { ...bill, state: findState(bill) }));
