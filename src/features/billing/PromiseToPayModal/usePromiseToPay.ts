/*
 * Works out whether an account's unpaid bill can be put off and what that would change. The
 * account comes first, because its eligible plan gives the number of days, which in turn feeds the
 * flag handed to the bills query. The bill found there then yields the offer.
 */
import { formatMoney } from '@/core/format/crowns';
import { today } from '@/core/language/clock';
import { addDaysToDate, getMomentDate } from '@/core/language/dates';
import { useGetBillingAccount } from '@/graphql/billing/billingAccount';
import { useGetBills } from '@/graphql/billing/bills';
import { judgeBill } from '@/graphql/model/billState/billingCardState';
import { sortBills } from '@/graphql/model/billState/billOrder';
import { getUnpaidBill } from '@/graphql/model/billState/findBills';
import { findPTPEligiblePlan, hasPutOffPayment } from '@/graphql/model/billingAccount';

/** What putting off the newest unpaid bill of a billing account would mean. */
export function usePromiseToPay(billingAccountId = '') {
  const account = useGetBillingAccount(billingAccountId);
  const isPutOff = hasPutOffPayment(account.data?.billingAccount);
  // No plan, or a description that is not a number, gives 0 days, because NaN is falsy as well.
  const days = Number(findPTPEligiblePlan(account.data?.billingAccount)?.description) || 0;
  const bills = useGetBills([billingAccountId], isPutOff || days > 0);
  const bill = getUnpaidBill(sortBills(bills.data?.customerBill));
  const offer = bill?.paymentDueDate
    ? {
        paymentDueDate: getMomentDate(bill.paymentDueDate),
        billedFrom: getMomentDate(bill.billingPeriod?.startDateTime ?? bill.paymentDueDate),
        postponeDate: addDaysToDate(bill.paymentDueDate, days),
        billingAmount: formatMoney(judgeBill(bill).amount),
      }
    : undefined;

  // Granting needs a positive number of days and a postponed date not before today: 14 days on a
  // bill due on the 1st give the 15th, still granted on the 15th but not on the 16th.
  return {
    isLoading: bills.isLoading || account.isLoading,
    isFetching: bills.isFetching || account.isFetching,
    isError: bills.isError || account.isError,
    isSuccess: bills.isSuccess && account.isSuccess,
    refetch: () => Promise.all([bills.refetch(), account.refetch()]),
    days,
    isGranted: days > 0 && offer && !offer.postponeDate.isBefore(today(), 'day'),
    isPutOff,
    bill,
    offer,
  };
}

export type PostponeOffer = NonNullable<ReturnType<typeof usePromiseToPay>['offer']>;
