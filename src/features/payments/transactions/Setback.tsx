/*
 * Tells the customer why a payment or an order didn't end well and offers the ways on. The stage,
 * the kind of intent and what the record holds together choose the translation keys, and the stage
 * chooses a pair of buttons. A non-blocking transaction in doubt is treated as a question: it also
 * shows when it was last checked and can be left open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsAwake } from '@/core/hooks/useIsAwake';
import { Metrics } from '@/core/theme';
import { TextButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import { formatWithPattern } from '@/packages/foundation/services/dateLibrary';
import { isBlocking, isPayment, nameIntent, namePayment, nameTransaction } from './intent';
import type { TransactionControls } from './useTransaction';

const setbacks = [
  'refused',
  'cancelled',
  'standing',
  'maybePaid',
  'changed',
  'unset',
  'unknown',
] as const;
type SetbackStage = (typeof setbacks)[number];

/**
 * Narrows any stage to those that have texts and buttons here; for the others `Setback` draws
 * nothing.
 */
export const isSetback = (stage: string): stage is SetbackStage =>
  setbacks.some((known) => known === stage);

interface SetbackProps {
  transaction: Pick<TransactionControls, 'stage' | 'intent' | 'record' | 'resume' | 'leaveIt'>;
  onTryAgain: () => void;
  /** Sends another one all the same. */
  onInsist?: () => void;
  onClose: () => void;
  /** Back to the question, which shows what has changed. Left out where it stands under the dialog. */
  onReview?: () => void;
}

/** Why a payment or an order has not ended well, in words that claim no more than is known. */
export function Setback({
  transaction: { stage, intent, record, resume, leaveIt },
  onTryAgain,
  onInsist,
  onClose,
  onReview = onClose,
}: SetbackProps) {
  // Until this is true the whole view ignores touches, so no press can start another payment.
  const isAwake = useIsAwake();
  // A check that finds nothing new leaves all else as it was.
  const [checkedAt] = useState(Date.now);
  // Stands after the hooks, which React needs to run in the same order on every render.
  if (!intent || !isSetback(stage)) return null;
  const word = isPayment(intent) ? 'payment' : 'order';
  // `Gate.begin` sends a blocking intent again without asking after the earlier one, so in doubt
  // it gets a plain retry instead of a question.
  const isQuestion = stage === 'unknown' && !isBlocking(intent);

  // The middle part of the keys. An unknown payment gives 'unknown_payment', or
  // 'unknown_unsettled' once its record holds a result, hence
  // 'transaction_unknown_unsettled_title'.
  const names = {
    changed: word === 'payment' ? 'less' : stage,
    maybePaid: 'maybe_paid',
    standing: `standing_${record?.isTold && word === 'payment' ? 'unbooked' : word}`,
    unset: `unset_${intent.kind}`,
    unknown: `unknown_${isQuestion ? (record?.result ? 'unsettled' : word) : 'block'}`,
  };
  // Stages without an entry, 'refused' and 'cancelled', go by their own name.
  const name = stage in names ? names[stage as keyof typeof names] : stage;

  function chooseText() {
    if (stage === 'unset') return 'transaction_unknown_block_text';
    if (stage === 'standing' && intent?.kind === 'cancellation')
      return 'transaction_done_cancellation_text';
    // A payment page is known but has given no result, so the text speaks of the page while the
    // title keeps the general name.
    if (isQuestion && record?.page && !record.result) return 'transaction_unknown_page_text';
    // An unknown order with no amount, or an amount of 0, gets 'transaction_unknown_free_text';
    // its title is still that of 'unknown_order'.
    return `transaction_${name === 'unknown_order' && !intent?.amount ? 'unknown_free' : name}_text`;
  }

  const again = [`transaction_repeat_${word}`, onInsist] as const;
  const retry = ['button_try_again', onTryAgain, 'card_payment_leave', onClose] as const;
  // Each entry lists the primary title and handler, then the secondary ones. Without `onInsist`,
  // denying a possible payment only resumes the check and sends nothing new.
  const [primaryBtnTitle, onPressPrimaryBtn, secondaryBtnTitle, onPressSecondaryBtn] = {
    refused: retry,
    cancelled: retry,
    changed: [`transaction_${names.changed}_button`, onReview] as const,
    standing: ['subscription_nothing_to_order_button', onClose, ...again] as const,
    maybePaid: [
      'transaction_maybe_paid_yes',
      onClose,
      'transaction_maybe_paid_no',
      onInsist ?? (() => resume()),
    ] as const,
    unset: retry,
    unknown: isQuestion ? (['transaction_check', () => resume(), ...again] as const) : retry,
  }[stage];

  return (
    <View style={!isAwake && styles.deaf}>
      <ResultCard
        type={stage === 'standing' ? 'success' : 'failure'}
        title={`transaction_${name}_title`}
        text={chooseText()}
        descriptionTranslateOption={{
          payment: record?.maybePaidBy && namePayment(record.maybePaidBy),
          // What stands and was not told here may have had another price and time.
          thing:
            record && (record.isTold || !['standing', 'maybePaid'].includes(stage))
              ? nameTransaction(record)
              : nameIntent({ ...intent, amount: undefined }),
        }}
        {...{ primaryBtnTitle, onPressPrimaryBtn, secondaryBtnTitle, onPressSecondaryBtn }}
      />
      {isQuestion && (
        <KRGText
          i18nKey="transaction_checked"
          translateOption={{ time: formatWithPattern(checkedAt, 'H:mm:ss') }}
          regular
          textAlign="center"
          style={styles.checked}
        />
      )}
      {isQuestion && (
        <TextButton
          title={onInsist ? `transaction_leave_${word}` : 'transaction_leave'}
          onPress={() => {
            leaveIt();
            onClose();
          }}
          style={styles.leave}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  deaf: { pointerEvents: 'none' },
  checked: { marginTop: Metrics.baseMargin },
  leave: { marginVertical: Metrics.baseMargin },
});
