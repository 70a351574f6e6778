import { ScrollView } from 'react-native';

import { selectProductAssets } from '@/core/session/assetSelectors';
import { selectIsProduct } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { QueryView } from '@/core/ui/QueryView';
import { BillingAccountType } from '@/graphql/model/productTypes';
import { NoBills } from '@/packages/billing/components/NoBills/NoBills';
import { NoSuchBill } from '../NoSuchBill';
import { usePayer } from '../usePayers';

const Reason = ({ title }: { title: string }) => (
  <ScrollView>
    <NoBills title={title} />
  </ScrollView>
);

/** Says why there is no bill, and whether one is to be expected. */
export function WithoutBills({ payerId }: { payerId: string }) {
  const { payer, ...accounts } = usePayer(payerId);
  const isUser = useAppSelector(selectIsProduct);
  const hasServices = useAppSelector(selectProductAssets).length > 0;
  // Somebody else pays for the line, and has its bills and its billing account.
  if (isUser) return <Reason title="billing_of_payer_title" />;

  function findReason() {
    if (payer?.accountType !== BillingAccountType.PRE) return 'billing_no_bill_title';
    return hasServices ? 'billing_never_title' : 'billing_no_service_title';
  }
  return (
    // A link may name an account of somebody else.
    <QueryView query={accounts} isEmpty={() => !payer} empty={<NoSuchBill />}>
      {() => <Reason title={findReason()} />}
    </QueryView>
  );
}
