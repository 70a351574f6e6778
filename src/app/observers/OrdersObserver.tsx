import { selectKRIDUserBillingAccount } from '@/core/session/identityAssetSelectors';
import { selectLine } from '@/core/session/line';
import { useAppSelector } from '@/core/store/hooks';
import { renewLogin } from '@/features/login';
import { queryClient } from '@/graphql/client/queryClient';
import { Category } from '@/graphql/model/subscription/category';
import { useOrdersUnderWay, type OrderUnderWay } from '@/graphql/orders/useOrdersUnderWay';
import { isMigrationOrder } from '@/graphql/products/digitalSubscription';
import { useDigitalPayers } from '@/graphql/products/digitalSubscriptionIds';

const changesServices = (order: OrderUnderWay) =>
  isMigrationOrder(order) || order.category?.some(({ name }) => name === Category.ROOT_NEW);

function Orders({ baNumber }: { baNumber: string }) {
  async function catchUp(orders: OrderUnderWay[]) {
    // It is the login that names the customer's services and who pays for each.
    if (orders.some(changesServices)) await renewLogin();
    await queryClient.invalidateQueries();
  }
  useOrdersUnderWay(baNumber, (orders) => void catchUp(orders));
  return null;
}

/** Shows what has come of an order as soon as the operator has carried it out. */
export function OrdersObserver() {
  const orderedOn = [
    ...useDigitalPayers().payers.map(({ id }) => id),
    useAppSelector(selectKRIDUserBillingAccount) ?? '',
    useAppSelector((state) => selectLine(state).baNumber),
  ].filter(Boolean);
  return [...new Set(orderedOn)].map((baNumber) => <Orders key={baNumber} baNumber={baNumber} />);
}
