import { formatMoney } from '@/core/format/crowns';
import { addDaysToDate, getMomentDate } from '@/core/language/dates';
import { useGetBillingAccount } from '@/graphql/billing/billingAccount';
import { useGetBills } from '@/graphql/billing/bills';
import { sortBills } from '@/graphql/model/billState/billOrder';
import { getUnpaidBill } from '@/graphql/model/billState/findBills';
import { findPTPEligiblePlan, hasPutOffPayment } from '@/graphql/model/billingAccount';

/** What putting off the newest unpaid bill of a billing account would mean. */
export function usePromiseToPay(billingAccountId: string) {
  const bills = useGetBills([billingAccountId]);
  const account = useGetBillingAccount(billingAccountId);
  const bill = getUnpaidBill(sortBills(bills.data?.customerBill));
  const days = Number(findPTPEligiblePlan(account.data?.billingAccount)?.description) || 0;

  return {
    isLoading: bills.isLoading || account.isLoading,
    isFetching: bills.isFetching || account.isFetching,
    isError: bills.isError || account.isError,
    isSuccess: bills.isSuccess && account.isSuccess,
    refetch: () => Promise.all([bills.refetch(), account.refetch()]),
    isGranted: days > 0,
    isPutOff: hasPutOffPayment(account.data?.billingAccount),
    hasUnpaidBill: Boolean(bill),
    offer: bill?.paymentDueDate
      ? {
          paymentDueDate: getMomentDate(bill.paymentDueDate),
          billedFrom: getMomentDate(bill.billingPeriod?.startDateTime ?? bill.paymentDueDate),
          postponeDate: addDaysToDate(bill.paymentDueDate, days),
          billingAmount: formatMoney(bill.amountDue),
        }
      : undefined,
  };
}

export type PostponeOffer = NonNullable<ReturnType<typeof usePromiseToPay>['offer']>;
