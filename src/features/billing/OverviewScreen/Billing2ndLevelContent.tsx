/*
 * Chooses between failure, loader, an empty state and the list of bills of one payer. The bills
 * come from their query and the running period from its own hook, whose result goes whole to the
 * summary card. Graph, banner and that card form the list's header, and both graph bars and list
 * rows open a bill through openBill.
 */
import { useMemo } from 'react';

import { useSettled } from '@/core/hooks/useSettled';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useGetBills } from '@/graphql/billing/bills';
import { sortBills } from '@/graphql/model/billState/billOrder';
import { getUnpaidBill } from '@/graphql/model/billState/findBills';
import { BillingSectionHeader } from '../BillingSectionHeader';
import { BillsFailure } from '../BillsFailure';
import { BillingGraph } from './BillingGraph';
import { BillsLoader } from './BillsLoader';
import { CurrentBillSummaryCard } from './CurrentBillSummaryCard';
import { MoreOptions } from './MoreOptions';
import { PreviousBillsList } from './PreviousBillsList';
import { UnpaidBillBanner } from './UnpaidBillBanner';
import { useCurrentPeriod } from './useCurrentPeriod';
import { WithoutBills } from './WithoutBills';

export function Billing2ndLevelContent({ payerId }: { payerId: string }) {
  const { data, isError, isFetching, refetch } = useGetBills([payerId]);
  const period = useCurrentPeriod(payerId);
  const isSettled = useSettled(!period.isAwaited);
  const { bills, hasSeveral } = useMemo(() => {
    // A bill without a billing account id matches no payer and is dropped.
    const own = data?.customerBill?.filter(({ billingAccount }) => billingAccount?.id === payerId);
    return { bills: sortBills(own), hasSeveral: (own?.length ?? 0) > 1 };
  }, [data, payerId]);

  // An error that is being fetched again falls through to the loader below, so a retry replaces
  // the failure at once.
  if (isError && !isFetching) return <BillsFailure onRetry={refetch} />;
  if (isError || !data || !isSettled) return <BillsLoader />;
  // Undefined is not the same as empty here: it passes this check and becomes an empty list below.
  if (bills?.length === 0) return <WithoutBills payerId={payerId} />;

  const shown = bills ?? [];
  const unpaidBill = getUnpaidBill(shown);
  const openBill = (id: string) =>
    navigationAdapter.navigate('BillingScreenThird', { id, billingAccountId: payerId });
  return (
    <PreviousBillsList
      bills={shown}
      onPress={openBill}
      header={
        <>
          {hasSeveral && <BillingGraph bills={shown} onBarPress={openBill} />}
          {unpaidBill && <UnpaidBillBanner bill={unpaidBill} payerId={payerId} />}
          <CurrentBillSummaryCard payerId={payerId} period={period} />
        </>
      }
      footer={
        <>
          <BillingSectionHeader title="billing_more_title" />
          <MoreOptions payerId={payerId} />
        </>
      }
    />
  );
}
