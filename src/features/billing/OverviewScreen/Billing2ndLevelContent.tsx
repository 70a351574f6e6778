import { useMemo } from 'react';
import { ScrollView } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { QueryView } from '@/core/ui/QueryView';
import { useGetBills } from '@/graphql/billing/bills';
import { sortBills } from '@/graphql/model/billState/billOrder';
import { getUnpaidBill } from '@/graphql/model/billState/findBills';
import { BillingAccountType } from '@/graphql/model/productTypes';
import { NoBills } from '@/packages/billing/components/NoBills/NoBills';
import { BillingSectionHeader } from '../BillingSectionHeader';
import { BillsFailure } from '../BillsFailure';
import { NoSuchBill } from '../NoSuchBill';
import { usePayer } from '../usePayers';
import { BillingGraph } from './BillingGraph';
import { BillsLoader } from './BillsLoader';
import { CurrentBillSummaryCard } from './CurrentBillSummaryCard';
import { MoreOptions } from './MoreOptions';
import { PreviousBillsList } from './PreviousBillsList';
import { UnpaidBillBanner } from './UnpaidBillBanner';
import { useCurrentPeriod } from './useCurrentPeriod';

export function Billing2ndLevelContent({ payerId }: { payerId: string }) {
  const { data, isError, isFetching, refetch } = useGetBills([payerId]);
  const accounts = usePayer(payerId);
  const period = useCurrentPeriod(payerId);
  const { bills, hasSeveral } = useMemo(() => {
    const own = data?.customerBill?.filter(({ billingAccount }) => billingAccount?.id === payerId);
    return { bills: sortBills(own), hasSeveral: (own?.length ?? 0) > 1 };
  }, [data, payerId]);

  if (isError && !isFetching) return <BillsFailure onRetry={refetch} />;
  if (isError || !data || period.isAwaited) return <BillsLoader />;
  if (bills?.length === 0) {
    const isPaidInAdvance = accounts.payer?.accountType === BillingAccountType.PRE;
    return (
      // A link may name an account of somebody else, whose first bill is not to be expected here.
      <QueryView query={accounts} isEmpty={() => !accounts.payer} empty={<NoSuchBill />}>
        {() => (
          <ScrollView>
            <NoBills title={isPaidInAdvance ? 'billing_never_title' : 'billing_no_bill_title'} />
          </ScrollView>
        )}
      </QueryView>
    );
  }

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
