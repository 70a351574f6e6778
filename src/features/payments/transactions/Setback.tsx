import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { TextButton } from '@/core/ui/Buttons/Buttons';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { isBlocking, isPayment, nameIntent, type Intent } from './intent';
import type { TransactionControls } from './useTransaction';

const setbacks = [
  'refused',
  'cancelled',
  'standing',
  'changed',
  'unreachable',
  'unsettled',
  'unknown',
] as const;
type SetbackStage = (typeof setbacks)[number];

export const isSetback = (stage: string): stage is SetbackStage =>
  setbacks.some((known) => known === stage);

interface SetbackProps {
  transaction: Pick<TransactionControls, 'stage' | 'intent' | 'isEarlier'>;
  onTryAgain: () => void;
  /** Sends the thing again although the last one is undecided. */
  onInsist?: () => void;
  onClose: () => void;
  /** Back to the question, which shows what has changed. Left out where it stands under the dialog. */
  onReview?: () => void;
}

const wordFor = (intent: Intent) => (isPayment(intent) ? 'payment' : 'order');

/** Why a payment or an order has not ended well, in words that claim no more than is known. */
export function Setback({
  transaction,
  onTryAgain,
  onInsist,
  onClose,
  onReview = onClose,
}: SetbackProps) {
  const [isWarning, setIsWarning] = useState(false);
  const { stage, intent, isEarlier } = transaction;
  if (!intent || !isSetback(stage)) return null;
  const word = wordFor(intent);
  const named = {
    type: 'failure',
    descriptionTranslateOption: { thing: nameIntent(intent) },
  } as const;

  if (stage === 'standing') {
    return (
      <ResultCard
        type="success"
        // The order that stands may have another price than the one that was asked for.
        descriptionTranslateOption={{ thing: nameIntent({ ...intent, amount: undefined }) }}
        title={`transaction_standing_${word}_title`}
        text={
          intent.kind === 'cancellation'
            ? 'transaction_done_cancellation_text'
            : 'transaction_standing_text'
        }
        primaryBtnTitle="subscription_nothing_to_order_button"
        onPressPrimaryBtn={onClose}
      />
    );
  }
  if (stage === 'changed') {
    return (
      <ResultCard
        type="failure"
        title="transaction_changed_title"
        text="transaction_changed_text"
        primaryBtnTitle="transaction_changed_button"
        onPressPrimaryBtn={onReview}
      />
    );
  }
  if (isWarning) {
    return (
      <ResultCard
        {...named}
        title={`transaction_repeat_${word}_title`}
        text={`transaction_repeat_${word}_text`}
        primaryBtnTitle={`transaction_repeat_${word}_yes`}
        onPressPrimaryBtn={onInsist}
        // It stands where the second half of a double press lands.
        secondaryBtnTitle="transaction_repeat_no"
        onPressSecondaryBtn={() => setIsWarning(false)}
      />
    );
  }

  const isUnknown = stage === 'unknown';
  const isSentAgain = onInsist && isBlocking(intent);
  const unknownText = isSentAgain ? 'transaction_unknown_block_text' : 'transaction_unknown_text';
  const mayInsist = onInsist && !isSentAgain && (isUnknown || (stage === 'unsettled' && isEarlier));
  return (
    <View>
      <ResultCard
        {...named}
        title={isUnknown ? `transaction_unknown_${word}_title` : `card_payment_${stage}_title`}
        text={isUnknown ? unknownText : `card_payment_${stage}_text`}
        primaryBtnTitle="button_try_again"
        onPressPrimaryBtn={onTryAgain}
        secondaryBtnTitle="card_payment_leave"
        onPressSecondaryBtn={onClose}
      />
      {mayInsist && (
        <TextButton
          title={`transaction_repeat_${word}`}
          onPress={() => setIsWarning(true)}
          style={styles.insist}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ insist: { marginVertical: Metrics.baseMargin } });
