import { useContext, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { View } from 'react-native';

import { DraftContext, takePress } from '@/core/session/draft';
import { ResultCard, type ResultCardProps } from '@/core/ui/ResultCard/ResultCard';
import type { Request } from '../transactions/request';
import { isSetback, Setback } from '../transactions/Setback';
import { useTransaction } from '../transactions/useTransaction';
import { leftAfter } from '../transactions/verdict';
import { ModalLoader } from './ModalLoader';
import { PaymentPage } from './PaymentPage';

export interface PaymentGatewayConfig {
  success: {
    title: string;
    text: string;
    descriptionTranslateOption?: ResultCardProps['descriptionTranslateOption'];
    onTrackSuccessView?: () => void;
  };
  /** For when it is certain that nothing happened. The view has its own words for all else. */
  failure: { title: string; text: string; primaryBtnTitle?: string; secondaryBtnTitle?: string };
}

interface PaymentGatewayViewProps {
  config: PaymentGatewayConfig;
  /** Goes to the gate when the view is shown, since a press has led to it. */
  request: Request;
  /** That press was the one that opened the dialog. */
  isUnasked?: boolean;
  onClose: () => void;
  /** The second button of the failure. */
  onBack?: () => void;
  /** Back to the question, if this view has taken its place. */
  onReview?: () => void;
  /**
   * Runs once, if the success comes while the view is shown.
   *
   * @param left what is still to be paid, if that is known
   */
  onSuccess?: (wasOnPage: boolean, left?: number) => void;
  /** Stands before every further attempt. */
  guard?: (attempt: () => void) => () => void;
}

/** The app's one card payment: a loader, the gateway's page, and a card that says how it ended. */
export function PaymentGatewayView({
  config: { success, failure },
  request,
  isUnasked,
  onClose,
  onBack,
  onReview,
  onSuccess,
  guard = (attempt) => attempt,
}: PaymentGatewayViewProps) {
  const transaction = useTransaction();
  const { stage, record } = transaction;

  const draft = useContext(DraftContext);
  const start = useEffectEvent(() =>
    isUnasked && !takePress(draft) ? onClose() : transaction.begin(request),
  );
  useEffect(() => start(), []);

  const succeed = useEffectEvent(() =>
    onSuccess?.(Boolean(record?.page), record && leftAfter(record)),
  );
  useLayoutEffect(() => {
    if (stage === 'done') succeed();
  }, [stage]);

  const tryAgain = guard(transaction.tryAgain);
  const insist = guard(() => transaction.insist());

  function draw() {
    if (stage === 'page') return <PaymentPage transaction={transaction} onRestart={insist} />;
    if (stage === 'done') {
      const { onTrackSuccessView, ...texts } = success;
      const track = record?.page && onTrackSuccessView;
      return <ResultCard type="success" {...texts} onTrackView={track} />;
    }
    if (stage === 'failed') {
      return (
        <ResultCard
          type="failure"
          {...failure}
          onPressPrimaryBtn={failure.primaryBtnTitle ? tryAgain : undefined}
          onPressSecondaryBtn={failure.secondaryBtnTitle ? onBack : undefined}
        />
      );
    }
    if (!isSetback(stage)) return <ModalLoader />;
    return (
      <Setback
        transaction={transaction}
        onTryAgain={tryAgain}
        onInsist={insist}
        onClose={onClose}
        onReview={onReview}
      />
    );
  }

  return (
    <View testID="Payment_Gateway" aria-live="polite">
      {draw()}
    </View>
  );
}
