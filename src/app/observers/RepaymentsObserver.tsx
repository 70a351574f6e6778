/*
 * Polls the payment instruction of each subscription whose repayment date is not yet eligible for
 * payment, and refreshes that subscription's line once the answer changes from waiting to booked.
 * One component per service number holds its own query and its own memory of having waited.
 */
import { useEffect, useRef } from 'react';

import { getIsEligibleForPayment } from '@/core/language/clock';
import { selectBAWithServiceNumber } from '@/core/session/assetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { PaymentInstructionScheduleStatus } from '@/graphql/model/subscription/payments';
import {
  selectAllPaymentEstablishmentDT,
  type Repayments,
} from '@/graphql/model/subscription/repayments';
import { invalidateOrderedLine } from '@/graphql/orders/useSubscriptionOrder';
import { usePaymentInstructionQuery } from '@/graphql/payments/paymentInstruction';

const CHECK_INTERVAL = 10_000;
const { PAID, RETRYING } = PaymentInstructionScheduleStatus;

type Answer = ReturnType<typeof usePaymentInstructionQuery>['data'];

/**
 * Has three outcomes. Without an answer it passes on the missing value, with PAID or RETRYING it
 * gives false, and with any other status, or none at all, it gives true.
 */
function isBooked(answer: Answer) {
  const status = answer?.paymentInstruction?.[0]?.parts?.schedule?.status;
  return answer && status !== PAID && status !== RETRYING;
}

function Repayment({ serviceNumber, dateTime }: Repayments[number]) {
  const baNumber = useAppSelector(selectBAWithServiceNumber(serviceNumber));
  const { data } = usePaymentInstructionQuery(baNumber, serviceNumber, {
    // Yields 10,000 ms while the answer is missing or still waiting, and false, which ends the
    // polling, once it is booked or the date has become eligible.
    pollEvery: (answer) =>
      !isBooked(answer) && !getIsEligibleForPayment(dateTime) && CHECK_INTERVAL,
  });
  const booked = isBooked(data);
  const wasWaiting = useRef(false);

  useEffect(() => {
    if (booked && wasWaiting.current) void invalidateOrderedLine({ baNumber, serviceNumber });
    // Compared with false, not merely negated, so that a query still loading does not count as
    // waiting. A first answer that is already booked therefore refreshes nothing.
    wasWaiting.current = booked === false;
  }, [booked, baNumber, serviceNumber]);
  return null;
}

/** Shows a subscription anew as soon as the operator's books know that it was repaid. */
export const RepaymentsObserver = () =>
  useAppSelector(selectAllPaymentEstablishmentDT)
    .filter(({ dateTime }) => !getIsEligibleForPayment(dateTime))
    .map((repayment) => <Repayment key={repayment.serviceNumber} {...repayment} />);
