/*
 * Lets the user put off the payment of a bill and tells how that went. `usePromiseToPay` supplies
 * the offer and what the account says, `postpone` sends the request and notes its outcome in
 * `request`, and each render picks one card from both. The order of the checks matters: waiting,
 * success, refusal, nothing to pay, and last the question itself. A failure that arrives after the
 * dialog was closed is told in a separate error dialog.
 */
import { useState } from 'react';

import { useIsGone } from '@/core/hooks/useIsGone';
import { getDateWithFormat, getMonthInSentence } from '@/core/language/dates';
import { modalAdapter } from '@/core/modals/modalAdapter';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal, useModalOpener, type ModalBodyProps } from '@/core/modals/useModal';
import { withStates } from '@/graphql/billing/withStates';
import { getUnpaidBill } from '@/graphql/model/billState/findBills';
import { isPaymentPutOff, NotGrantedError, putOffPayment } from '@/graphql/payments/promiseToPay';
import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';
import { Translator } from '@/packages/foundation/services/translator';
import { PostponeLoadingCard } from './PostponeLoadingCard';
import { PostponePaymentCard } from './PostponePaymentCard';
import { PostponeResultCard } from './PostponeResultCard';
import { usePromiseToPay, type PostponeOffer } from './usePromiseToPay';

/**
 * A bill due on 18 February and put off by 14 days gives 18 February as the start and 4 March as
 * the end, outside leap years.
 */
const describe = (key: string, { billedFrom, paymentDueDate, postponeDate }: PostponeOffer) =>
  Translator.translate(key, [], {
    billingMonth: getMonthInSentence(billedFrom),
    startDate: getDateWithFormat(paymentDueDate, 'long_day_of_month'),
    endDate: getDateWithFormat(postponeDate, 'long_day_of_month'),
  });

/** Moves the due date of the current bill by the days that the operator grants. */
export default function PromiseToPayModal({
  openModalParams,
  isModalOpen,
  closeModal,
}: ModalBodyProps<ModalEnum.PROMISE_TO_PAY>) {
  const billingAccountId = openModalParams?.billingAccountId ?? '';
  const { offer, bill, isGranted, isPutOff, isSuccess, ...bills } =
    usePromiseToPay(billingAccountId);
  // Undefined until the first press. 'failed' leads back to the question unless the account shows
  // the payment as put off, while 'refused' ends in the error card.
  const [request, setRequest] = useState<'accepted' | 'failed' | 'refused' | 'running'>();
  // Bill and plan are read anew after the request; the result tells what was asked for.
  const [asked, setAsked] = useState<PostponeOffer>();
  const oneAtATime = useOneAtATime();
  const errorModal = useModal(ModalEnum.ERROR_MODAL);
  const { openModal } = useModalOpener();
  // A ref, because `postpone` reads it after its await, when the props of its own render may be
  // out of date.
  const isGone = useIsGone(isModalOpen);

  function tellOfFailure() {
    // Another try may have succeeded by now, or the bill have been paid.
    const isUnpaid = getUnpaidBill(withStates(bill && [bill]));
    // Both checks run when the message is due, not when the request failed, since `sayLater` puts
    // time between the two.
    if (!isUnpaid || isPaymentPutOff(billingAccountId)) return;
    errorModal.openModal({
      header: 'billing_postpone_payment_error_title',
      description: 'billing_postpone_payment_error_text',
      buttonTitle: 'error_try_again',
      // Sends nothing by itself: the dialog opens again, and the user has to confirm once more.
      onButtonPress() {
        errorModal.closeModal();
        openModal(ModalEnum.PROMISE_TO_PAY, { billingAccountId });
      },
    });
  }

  const postpone = () =>
    oneAtATime(async () => {
      // Kept before the request goes out: once the due date has moved from 18 February to 4 March,
      // a new reading could no longer name the old one.
      setAsked(offer);
      setRequest('running');
      try {
        await putOffPayment(billingAccountId);
        setRequest('accepted');
      } catch (error) {
        // `NotGrantedError` is a definite no. After other errors, such as a lost answer, the
        // request may still have taken effect.
        setRequest(error instanceof NotGrantedError ? 'refused' : 'failed');
        // While the dialog is open, its own cards show the failure.
        if (isGone.current) modalAdapter.sayLater(tellOfFailure);
      }
    });

  const isAccepted = request === 'accepted';
  // Without that answer, the account tells whether the payment has been put off all the same.
  const isUnsure = !isAccepted && (isPutOff || Boolean(asked));
  // After a request without a clear yes, a reading under way counts as waiting too, so that no
  // failure shows before the account has had its say.
  if (bills.isLoading || request === 'running' || (isUnsure && bills.isFetching))
    return <PostponeLoadingCard />;
  const granted = asked ?? offer;
  // Checked before the errors, so a request that seemed to fail still ends in success if the
  // account shows the payment as put off.
  if (granted && (isAccepted || isPutOff)) {
    return (
      <PostponeResultCard
        type="success"
        text={describe('billing_postpone_payment_success_text', granted)}
        onPress={closeModal}
      />
    );
  }
  // `isGranted` counts only if there is a bill; without one, the card for nothing to pay follows.
  if (!isSuccess || request === 'refused' || (bill && !isGranted)) {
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
      errorText={request === 'failed' ? 'billing_postpone_payment_not_sent' : undefined}
      onPress={() => void postpone()}
      onCancelPress={closeModal}
    />
  );
}
