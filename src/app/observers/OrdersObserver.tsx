import { selectBAWithServiceNumber, selectServiceNumberDigi } from '@/core/session/assetSelectors';
import { selectKRIDUserBillingAccount } from '@/core/session/identityAssetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useKRIDAuthenticate } from '@/features/login';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { queryClient } from '@/graphql/client/queryClient';
import { Category } from '@/graphql/model/subscription/category';
import { useOrdersUnderWay, type OrderUnderWay } from '@/graphql/orders/useOrdersUnderWay';
import { isMigrationOrder } from '@/graphql/products/digitalSubscription';
import { useFindDigisubBaNumber } from '@/graphql/products/digitalSubscriptionIds';

const changesServices = (order: OrderUnderWay) =>
  isMigrationOrder(order) || order.category?.some(({ name }) => name === Category.ROOT_NEW);

function Orders({ baNumber }: { baNumber: string }) {
  const { authenticate } = useKRIDAuthenticate();
  async function catchUp(orders: OrderUnderWay[]) {
    // It is the login that names the customer's services and who pays for each.
    if (orders.some(changesServices)) await authenticate();
    await queryClient.invalidateQueries();
  }
  useOrdersUnderWay(baNumber, (orders) => void catchUp(orders));
  return null;
}

/** Shows what has come of an order as soon as the operator has carried it out. */
export function OrdersObserver() {
  const serviceNumber = useAppSelector(selectServiceNumberDigi);
  const orderedOn = [
    useFindDigisubBaNumber(useBillingAccounts().data),
    useAppSelector(selectKRIDUserBillingAccount) ?? '',
    useAppSelector(selectBAWithServiceNumber(serviceNumber)),
  ].filter(Boolean);
  return [...new Set(orderedOn)].map((baNumber) => <Orders key={baNumber} baNumber={baNumber} />);
}
