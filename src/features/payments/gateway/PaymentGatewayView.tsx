import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { ResultCard, type ResultCardProps } from '@/core/ui/ResultCard/ResultCard';
import { isPaid, PaymentStatus, type GatewayResult } from './gatewayResult';
import { ModalLoader } from './ModalLoader';
import { PaymentPage } from './PaymentPage';
import type { PaymentProps } from './useCardPayment';

export enum PAYMENT_STATUS {
  LOADING = 'LOADING',
  PAYMENT_WEBVIEW = 'PAYMENT_WEBVIEW',
  SUCCESS = 'SUCCESS',
  FAIL = 'FAIL',
}

export interface PaymentGatewayConfig {
  success: {
    title: string;
    text: string;
    primaryBtnTitle?: string;
    descriptionTranslateOption?: ResultCardProps['descriptionTranslateOption'];
    onTrackSuccessView?: () => void;
  };
  /** For a payment that could not begin. The view has its own words for all later failures. */
  failure: { title: string; text: string; primaryBtnTitle?: string; secondaryBtnTitle?: string };
}

interface PaymentGatewayViewProps {
  config: PaymentGatewayConfig;
  paymentProps: PaymentProps;
  onClose: () => void;
  onBack?: () => void;
  /** Runs once when the payment is settled, and for the button of the success card. */
  onSuccess?: () => void;
  /** Begins anew in place of `onEstablishPayment`. Never runs once the card has been charged. */
  onTryAgain?: () => void;
  /** The result with which the gateway came back before this view was shown. */
  earlierResult?: GatewayResult;
}

function getStatus({ isProcessing, isError, isOnPayment, isSuccess }: PaymentProps) {
  if (isProcessing) return PAYMENT_STATUS.LOADING;
  if (isError) return PAYMENT_STATUS.FAIL;
  if (isOnPayment) return PAYMENT_STATUS.PAYMENT_WEBVIEW;
  return isSuccess ? PAYMENT_STATUS.SUCCESS : PAYMENT_STATUS.LOADING;
}

interface SetbackProps {
  kind: 'refused' | 'cancelled' | 'unsettled' | 'unreachable';
  onTryAgain?: () => void;
  onClose: () => void;
}

const Setback = ({ kind, onTryAgain, onClose }: SetbackProps) => (
  <ResultCard
    type="failure"
    title={`card_payment_${kind}_title`}
    text={`card_payment_${kind}_text`}
    primaryBtnTitle="button_try_again"
    onPressPrimaryBtn={onTryAgain}
    secondaryBtnTitle="card_payment_leave"
    onPressSecondaryBtn={onClose}
  />
);

/** The app's one card payment: a loader, the gateway's page, and a card that says how it ended. */
export function PaymentGatewayView({
  config: { success, failure },
  paymentProps,
  onClose,
  onBack,
  onSuccess,
  onTryAgain,
  earlierResult,
}: PaymentGatewayViewProps) {
  const { redirectUrl, onEstablishPayment, onSettlePayment } = paymentProps;
  const [result, setResult] = useState(earlierResult);
  const [isPageDown, setIsPageDown] = useState(false);
  const status = getStatus(paymentProps);

  const start = useEffectEvent(() =>
    earlierResult ? onSettlePayment(earlierResult) : onEstablishPayment?.(),
  );
  useEffect(() => void start(), []);

  const succeed = useEffectEvent(() => onSuccess?.());
  useEffect(() => {
    if (status === PAYMENT_STATUS.SUCCESS) succeed();
  }, [status]);

  function takeResult(given: GatewayResult) {
    setResult(given);
    if (isPaid(given)) onSettlePayment(given);
  }

  const establishAgain = onTryAgain ?? onEstablishPayment;
  const beginAnew =
    establishAgain &&
    (() => {
      setResult(undefined);
      setIsPageDown(false);
      establishAgain();
    });

  function draw() {
    if (status === PAYMENT_STATUS.LOADING) return <ModalLoader />;
    if (status === PAYMENT_STATUS.SUCCESS) {
      return (
        <ResultCard
          type="success"
          title={success.title}
          text={success.text}
          descriptionTranslateOption={success.descriptionTranslateOption}
          onTrackView={success.onTrackSuccessView}
          primaryBtnTitle={success.primaryBtnTitle}
          onPressPrimaryBtn={success.primaryBtnTitle ? (onSuccess ?? onClose) : undefined}
        />
      );
    }
    if (result && isPaid(result)) {
      if (status !== PAYMENT_STATUS.FAIL) return <ModalLoader />;
      return (
        <Setback kind="unsettled" onTryAgain={() => onSettlePayment(result)} onClose={onClose} />
      );
    }
    if (result) {
      const kind = result.paymentStatus === PaymentStatus.PAYMENT_DENIED ? 'refused' : 'cancelled';
      return <Setback kind={kind} onTryAgain={beginAnew} onClose={onClose} />;
    }
    if (status === PAYMENT_STATUS.FAIL) {
      return (
        <ResultCard
          type="failure"
          {...failure}
          primaryBtnTitle={failure.primaryBtnTitle ?? 'button_try_again'}
          onPressPrimaryBtn={beginAnew}
          onPressSecondaryBtn={failure.secondaryBtnTitle ? onBack : undefined}
        />
      );
    }
    // The card may have been charged meanwhile, so it is the same payment that opens again.
    return isPageDown ? (
      <Setback kind="unreachable" onTryAgain={() => setIsPageDown(false)} onClose={onClose} />
    ) : (
      <PaymentPage url={redirectUrl} onResult={takeResult} onError={() => setIsPageDown(true)} />
    );
  }

  return (
    <View testID="Payment_Gateway" aria-live="polite">
      {draw()}
    </View>
  );
}
