import { useEffect, useEffectEvent, useRef } from 'react';

import { now } from '@/core/language/clock';
import type { GetBillingAccountOrdersQuery } from '../generated/operations';
import { pendingOrderStates } from '../model/subscription/pendingOrders';
import { useBillingAccountOrders } from './billingAccountOrders';

export type OrderUnderWay = NonNullable<GetBillingAccountOrdersQuery['productOrder']>[number];

const CHECK_INTERVAL = 5_000;
/** An order that starts later, or takes longer, waits for a day or for the post. */
const PATIENCE = 10 * 60_000;

const selectUnderWay = (answer?: GetBillingAccountOrdersQuery) =>
  (answer?.productOrder ?? []).filter(
    ({ requestedStartDate }) =>
      Math.abs(now().valueOf() - Date.parse(requestedStartDate ?? '')) < PATIENCE,
  );

/** Asks after the orders that the operator is carrying out right now, and tells when some end. */
export function useOrdersUnderWay(baNumber: string, onEnd: (orders: OrderUnderWay[]) => void) {
  const { data } = useBillingAccountOrders(baNumber, pendingOrderStates, {
    pollEvery: (answer) => selectUnderWay(answer).length > 0 && CHECK_INTERVAL,
  });
  const known = useRef<OrderUnderWay[]>([]);
  const tell = useEffectEvent(onEnd);

  useEffect(() => {
    if (!data) return;
    const ended = known.current.filter(
      ({ id }) => !data.productOrder?.some((order) => order.id === id),
    );
    known.current = selectUnderWay(data);
    if (ended.length > 0) tell(ended);
  }, [data]);
}
