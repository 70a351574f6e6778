import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { GetBillingAccountOrdersQuery } from '../generated/operations';
import { pendingOrderStates } from '../model/subscription/pendingOrders';
import { useBillingAccountOrders } from './billingAccountOrders';

export type OrderUnderWay = NonNullable<GetBillingAccountOrdersQuery['productOrder']>[number];

const CHECK_INTERVAL = 5_000;

const nameOrders = (answer?: GetBillingAccountOrdersQuery) =>
  answer?.productOrder?.map(({ id }) => id).join() ?? '';

/**
 * Asks after the orders that the operator carries out, and tells when some end. The longer nothing
 * has come of them, the more rarely it asks: they may wait for a day, or for the post. Only times of
 * this phone are compared, whose clock may be wrong.
 */
export function useOrdersUnderWay(baNumber: string, onEnd: (orders: OrderUnderWay[]) => void) {
  const [seen, setSeen] = useState({ orders: '', since: 0 });
  const { data, dataUpdatedAt } = useBillingAccountOrders(baNumber, pendingOrderStates, {
    pollEvery: (_, readAt) =>
      seen.orders !== '' && Math.max(CHECK_INTERVAL, (readAt - seen.since) / 4),
  });
  const orders = nameOrders(data);
  if (orders !== seen.orders) setSeen({ orders, since: dataUpdatedAt });

  const known = useRef<OrderUnderWay[]>([]);
  const tell = useEffectEvent(onEnd);
  useEffect(() => {
    if (!data) return;
    const now = data.productOrder ?? [];
    const ended = known.current.filter(({ id }) => !now.some((order) => order.id === id));
    known.current = now;
    if (ended.length > 0) tell(ended);
  }, [data]);
}
