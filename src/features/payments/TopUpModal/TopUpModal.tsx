/*
 * Holds the state of the top-up dialog and derives the current step from it instead of storing
 * one. Without a number the number picker is shown, with a number but no value the amount picker,
 * and with both the payment.
 */
import { useCallback, useEffect, useState } from 'react';

import type { ModalBodyProps } from '@/core/modals/useModal';
import { useDraft } from '@/core/session/draft';
import { ChosenNumber } from './ChosenNumber';
import { TopupAmountPicker } from './TopupAmountPicker';
import { TopupNumberPicker } from './TopupNumberPicker';
import { TopupPayment } from './TopupPayment';

/** Tops up the credit of a prepaid number in three steps: the number, the amount, the payment. */
export default function TopUpModal({ closeModal, setConfig }: ModalBodyProps) {
  const [typedNumber, setTypedNumber] = useDraft('typedNumber', '');
  const [topupNumber, setTopupNumber] = useDraft('topupNumber', '');
  // Plain state, unlike the two drafts, so a fresh mount can't start at the payment, which sends
  // its request as soon as it is shown.
  const [topupValue, setTopupValue] = useState('');
  const isSelectValue = Boolean(topupNumber) && !topupValue;

  // Clearing the number is enough to go back a step; the typed text is a separate draft and stays.
  const renderNumber = useCallback(
    () => <ChosenNumber number={topupNumber} onPress={() => setTopupNumber('')} />,
    [topupNumber, setTopupNumber],
  );
  useEffect(
    () => setConfig({ renderCenterHeader: isSelectValue ? renderNumber : undefined }),
    [isSelectValue, renderNumber, setConfig],
  );

  if (!topupNumber) {
    return (
      <TopupNumberPicker
        customTopupNumber={typedNumber}
        setCustomTopupNumber={setTypedNumber}
        setTopupNumber={setTopupNumber}
      />
    );
  }
  return isSelectValue ? (
    <TopupAmountPicker onTopup={setTopupValue} />
  ) : (
    <TopupPayment topupNumber={topupNumber} topupValue={topupValue} redirectBack={closeModal} />
  );
}
