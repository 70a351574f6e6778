import { getDaysBetween } from '@/core/language/dates';
import type { WithCycle } from '../billingAccount';
import { BillingCardState, judgeBill } from './billingCardState';
import { getBillByBillingAccountID } from './billOrder';
import { type BillRecord, type Bills, PaymentMethodNameEnum, TBillingState } from './billRecords';

const { NOT_PAID, PARTIALLY_PAID } = BillingCardState;

const isInState =
  (...states: TBillingState[]) =>
  ({ state }: Pick<BillRecord, 'state'>) =>
    states.some((wanted) => wanted === state);

const isSettled = isInState(TBillingState.SETTLED);

const isOpen = isInState(TBillingState.SENT, TBillingState.PARTIALLY_PAID);

/** The customer is asked to pay it. A small rest goes over to the next bill. */
const isUnpaid = (bill: BillRecord) =>
  isOpen(bill) && [NOT_PAID, PARTIALLY_PAID].includes(judgeBill(bill).state);

export const getUnpaidBill = <Bill extends BillRecord>(bills?: Bills<Bill>) =>
  bills?.find(isUnpaid);

export const getUnpaidBills = <Bill extends BillRecord>(bills?: Bills<Bill>) =>
  bills?.filter(isUnpaid);

/** For whoever wants to pay without being asked to, which they may do with a small rest too. */
export const getPayableBill = <Bill extends BillRecord>(bills?: Bills<Bill>) =>
  getUnpaidBill(bills) ?? bills?.find(isOpen);

export const hasUserUnpaidBills = (bills?: Bills) => Boolean(bills?.length);

export const isUserPaymentDone = (bills?: Bills) => Boolean(bills?.some(isSettled));

/** The first bill of each account, for bills that come newest first. */
export function getLatestBills<Bill extends BillRecord>(
  bills: Bills<Bill> | undefined,
  billingAccountIds: readonly string[],
  wanted?: string,
) {
  if (!bills) return undefined;
  const latest = new Map<string, Bill>();
  for (const bill of bills) {
    const id = bill.billingAccount?.id;
    if (id && !latest.has(id) && (!wanted || bill.state === wanted)) latest.set(id, bill);
  }
  return billingAccountIds.flatMap((id) => latest.get(id) ?? []);
}

/** The day on which all of the bills were issued, if it was the same. */
export function getUserUnpaidBillsBillingDate(bills?: Bills) {
  const [date, ...others] = new Set(bills?.map(({ billDate }) => billDate));
  return others.length === 0 ? (date ?? undefined) : undefined;
}

export const IsUserSipoBillType = (bills?: Bills) =>
  Boolean(bills?.length) &&
  Boolean(bills?.every(({ paymentMethod }) => paymentMethod?.name === PaymentMethodNameEnum.SIPO));

type BillingAccount = WithCycle & { id: string };

const isBeingPrepared = isInState(TBillingState.IN_PREPARE, TBillingState.PROCESSING);
const isIssued = isInState(
  TBillingState.ON_HOLD,
  TBillingState.PARTIALLY_PAID,
  TBillingState.SETTLED,
  TBillingState.OVER_PAID,
);

/** Whether the last bill ended before the present period began. */
const isBehindPeriod = ({ billStructure }: BillingAccount, bill?: BillRecord) =>
  getDaysBetween(
    bill?.billingPeriod?.endDateTime ?? undefined,
    billStructure?.cycleSpecification?.validFor?.startDateTime ?? undefined,
  ) <= 0;

/** Whether a bill is on its way; of several accounts, the last that can tell decides. */
export const isUserBillInPrepare = (bills?: Bills, accounts?: readonly BillingAccount[] | null) =>
  (accounts ?? []).reduce((result, account) => {
    const bill = getBillByBillingAccountID(account.id, bills);
    if (bill && isBeingPrepared(bill)) return true;
    if (bill?.state === TBillingState.NEW) return false;
    return result || (isBehindPeriod(account, bill) && !(bill && isIssued(bill)));
  }, false);
