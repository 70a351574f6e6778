import { useGetBills } from '@/graphql/billing/bills';
import { useGetBillSummary } from '@/graphql/billing/billSummary';
import { useGetUsage } from '@/graphql/billing/usages';
import { getBillingDetails } from '../model/billingDetails';
import { stateOf } from '../stateOf';
import { usageOf, usePayer } from '../usePayers';

/** A bill has its summary, the running period its usages; neither depends on what the other needs. */
export function useGet3rdLevelDetails(billId: string, isCurrentBill: boolean, payerId: string) {
  const accounts = usePayer(payerId);
  const bills = useGetBills([payerId]);
  const summary = useGetBillSummary(
    payerId,
    isCurrentBill ? '' : billId,
    undefined,
    'billDocument',
  );
  const usage = useGetUsage(usageOf(payerId), isCurrentBill);

  const sources = {
    isCurrentBill,
    payer: accounts.payer,
    bill: isCurrentBill ? undefined : bills.data?.customerBill?.find(({ id }) => id === billId),
    lines: summary.data?.getBillSummary?.billSummaryItem,
    usages: usage.data?.usages,
  };
  const { isLoading, isError, retry } = stateOf(
    isCurrentBill ? [accounts, usage] : [accounts, bills, summary],
  );
  // A bill that is being prepared may have its summary before it is in the list.
  const isUnknown = bills.isSuccess && !sources.bill && summary.failureCount > 0;
  return {
    isLoading,
    hasError: isError,
    isMissing: !isCurrentBill && (!billId || isUnknown),
    refetchData: retry,
    sources,
    billingDetails: getBillingDetails(sources),
  };
}

export type DetailSources = ReturnType<typeof useGet3rdLevelDetails>['sources'];
