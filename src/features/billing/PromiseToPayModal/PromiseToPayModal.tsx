import { useRef, useState } from 'react';

import { getDateWithFormat, getMonthInSentence } from '@/core/language/dates';
import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { useUpdatePromiseToPay } from '@/graphql/payments/promiseToPay';
import { Translator } from '@/packages/foundation/services/translator';
import { PostponeLoadingCard } from './PostponeLoadingCard';
import { PostponePaymentCard } from './PostponePaymentCard';
import { PostponeResultCard } from './PostponeResultCard';
import { usePromiseToPay, type PostponeOffer } from './usePromiseToPay';

const describe = (key: string, { billedFrom, paymentDueDate, postponeDate }: PostponeOffer) =>
  Translator.translate(key, [], {
    billingMonth: getMonthInSentence(billedFrom),
    startDate: getDateWithFormat(paymentDueDate, 'long_day_of_month'),
    endDate: getDateWithFormat(postponeDate, 'long_day_of_month'),
  });

/** Moves the due date of the current bill by the days that the operator grants. */
export default function PromiseToPayModal({
  openModalParams,
  closeModal,
}: ModalBodyProps<ModalEnum.PROMISE_TO_PAY>) {
  const billingAccountId = openModalParams?.billingAccountId ?? '';
  const { offer, hasUnpaidBill, isGranted, isPutOff, isSuccess, ...bills } =
    usePromiseToPay(billingAccountId);
  const request = useUpdatePromiseToPay();
  // Bill and plan are read anew after the request; the result tells what was asked for.
  const [asked, setAsked] = useState<PostponeOffer>();
  const isSending = useRef(false);

  function postpone() {
    if (isSending.current) return;
    isSending.current = true;
    setAsked(offer);
    request.mutate({ billingAccountId }, { onError: () => (isSending.current = false) });
  }

  const isAccepted = request.data?.upsertPtp?.status === 'Accepted';
  // Without that answer, the account tells whether the payment has been put off all the same.
  const isUnsure = !isAccepted && (isPutOff || Boolean(asked));
  if (bills.isLoading || request.isLoading || (isUnsure && bills.isFetching))
    return <PostponeLoadingCard />;
  const granted = asked ?? offer;
  if (granted && (isAccepted || isPutOff)) {
    return (
      <PostponeResultCard
        type="success"
        text={describe('billing_postpone_payment_success_text', granted)}
        onPress={closeModal}
      />
    );
  }
  if (!isSuccess || request.data || (hasUnpaidBill && !isGranted)) {
    return (
      <PostponeResultCard
        type="error"
        title="billing_postpone_payment_error_title"
        text="billing_postpone_payment_error_text"
        onPress={closeModal}
      />
    );
  }
  if (!offer) {
    return (
      <PostponeResultCard
        type="success"
        title="billing_nothing_to_pay_title"
        text="billing_nothing_to_pay_text"
        onPress={closeModal}
      />
    );
  }
  return (
    <PostponePaymentCard
      dayInAMonth={offer.postponeDate.date()}
      infoText={describe('billing_promise_to_pay_description_postpone', offer)}
      amount={offer.billingAmount}
      errorText={request.isError ? 'billing_postpone_payment_not_sent' : undefined}
      onPress={postpone}
      onCancelPress={closeModal}
    />
  );
}
