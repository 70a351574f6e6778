import { type BillingStateProps, getBillingStateProps } from './billingCardState';
import { type BillRecord, type Bills, TBillingState } from './billRecords';

type DatedBill = Pick<BillRecord, 'billDate'>;

/** Newest first, and before them the bills without a date. */
export function billingComparator(a?: DatedBill | null, b?: DatedBill | null) {
  const [first, second] = [a?.billDate, b?.billDate];
  if (first && second) return second.localeCompare(first);
  return Number(Boolean(first)) - Number(Boolean(second));
}

/** The issued bills, newest first. */
export const sortBills = <Bill extends BillRecord>(bills?: Bills<Bill>) =>
  bills?.filter(({ state }) => state !== TBillingState.NEW).sort(billingComparator);

const isOfAccount =
  (billingAccountId: string) =>
  ({ billingAccount }: BillRecord) =>
    billingAccount?.id === billingAccountId;

export const getBillByBillingAccountID = <Bill extends BillRecord>(
  billingAccountId: string,
  bills?: Bills<Bill>,
) => bills?.find(isOfAccount(billingAccountId));

/** The newest bill of one account, then those of all others. */
export function sortBillsByBA<Bill extends BillRecord>(
  bills: Bills<Bill> | undefined,
  billingAccountId: string,
) {
  const sorted = sortBills(bills);
  const first = getBillByBillingAccountID(billingAccountId, sorted);
  if (!first) return sorted;
  return [first, ...(sorted ?? []).filter((bill) => !isOfAccount(billingAccountId)(bill))];
}

export const sortBillingAccountIDs = (ids: readonly string[] | undefined, firstId: string) => [
  firstId,
  ...(ids ?? []).filter((id) => id !== firstId),
];

/** The accounts by how urgent their latest bill is, and these bills with what their cards show. */
export function sortBillingAccountsByLatestBillingState<Bill extends BillRecord>(
  bills?: Bills<Bill>,
) {
  const latestBills = (bills ?? []).map((bill): Bill & { billProps: BillingStateProps } => ({
    ...bill,
    billProps: getBillingStateProps(bill.state, { value: bill.remainingAmount?.value ?? 0 }),
  }));
  const orderedBillingAccounts = [...latestBills]
    .sort((a, b) => a.billProps.card.priority - b.billProps.card.priority)
    .map(({ billingAccount }) => billingAccount?.id);
  return { orderedBillingAccounts, latestBills };
}
