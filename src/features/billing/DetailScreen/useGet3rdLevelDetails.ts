import { useGetBills } from '@/graphql/billing/bills';
import { useGetBillSummary } from '@/graphql/billing/billSummary';
import { useGetUsage } from '@/graphql/billing/usages';
import { TBillingState } from '@/graphql/model/billState/billRecords';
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
  // An issued bill without its summary would read as a bill for nothing.
  const lacksSummary =
    summary.isSuccess &&
    !summary.data.getBillSummary &&
    !!sources.bill &&
    sources.bill.state !== TBillingState.NEW;
  const { isLoading, isError, retry } = stateOf(
    isCurrentBill
      ? [accounts, usage]
      : [accounts, bills, { ...summary, isError: summary.isError || lacksSummary }],
  );
  return {
    isLoading,
    hasError: isError || (!isCurrentBill && !billId),
    refetchData: retry,
    sources,
    billingDetails: getBillingDetails(sources),
  };
}

export type DetailSources = ReturnType<typeof useGet3rdLevelDetails>['sources'];
