import { useState, type ReactNode } from 'react';

import { LoadingScreen } from '@/core/ui/LoadingScreen/LoadingScreen';
import { pendingOrderStates } from '@/graphql/model/subscription/pendingOrders';
import { useBillingAccountOrders } from '@/graphql/orders/billingAccountOrders';
import {
  isEligibleForMigration,
  isMigrationOrder,
  useDigitalSubscriptionQuery,
} from '@/graphql/products/digitalSubscription';
import TariffPurchaseForMigration2Screen from './TariffPurchaseForMigration2Screen';
import { useMigratedLine } from './useMigration';

/** The wizard in place of the home, until the line has moved or is on its way. */
export default function MigrationHome({ home }: { home: ReactNode }) {
  const { baNumber, serviceNumber } = useMigratedLine();
  const subscription = useDigitalSubscriptionQuery(baNumber, serviceNumber);
  const orders = useBillingAccountOrders(baNumber, pendingOrderStates);
  const hasMoved =
    Boolean(subscription.data?.query?.length) && !isEligibleForMigration(subscription.data);

  // Between the end of the order and the next reading of the line, neither of them tells.
  const [movedNumber, setMovedNumber] = useState<string>();
  const isDone = movedNumber === serviceNumber;
  if (!isDone && (hasMoved || orders.data?.productOrder?.some(isMigrationOrder)))
    setMovedNumber(serviceNumber);

  if (isDone) return home;
  const isUnknown = [subscription, orders].some(
    ({ isLoading, isFetched }) => isLoading && !isFetched,
  );
  return isUnknown ? <LoadingScreen /> : <TariffPurchaseForMigration2Screen />;
}
