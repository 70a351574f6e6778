/*
 * Runs the host's save and delete calls and keeps the state of the error sheet. Both go through
 * `run`, which clears the old error, performs the action and, after a pause, shows a new failure.
 * `last` remembers what was tried, so that the sheet's retry repeats the right one.
 */
import { useState } from 'react';

import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';
import type { AsyncActionProps } from '@/packages/framework/asyncAction/withAsyncAction';
import type { CardValues } from '../PaymentCardForm/cardFormValidation';
import { pauseBetweenSheets, type SavingError } from './savingError';

interface CardRequests extends AsyncActionProps {
  onPressSaveCard?: (card: CardValues) => unknown;
  onPressDeleteCard?: () => unknown;
  onSuccess?: () => void;
}

const pause = () => new Promise((resolve) => setTimeout(resolve, pauseBetweenSheets));

/** Saves or deletes a card through the host, one call at a time, and holds what went wrong. */
export function useCardRequests({
  onAsyncActionPressed,
  onPressSaveCard,
  onPressDeleteCard,
  onSuccess,
}: CardRequests) {
  const [error, setError] = useState<SavingError>();
  const [isErrorVisible, setErrorVisible] = useState(false);
  const [last, setLast] = useState<{ card?: CardValues; isDeletion?: boolean }>({});
  // The overlay does not cover the pauses before and after it.
  const oneAtATime = useOneAtATime();

  // `waitsForSheet` adds a pause in front, for a caller whose own sheet is still closing.
  const run = (action: () => unknown, waitsForSheet = false) =>
    oneAtATime(async () => {
      if (waitsForSheet) await pause();
      setError(undefined);
      // `Object(reason)` turns even a rejection with undefined into an object, so the check below
      // still sees a failure.
      let failure: SavingError | undefined;
      await onAsyncActionPressed(
        action,
        () => onSuccess?.(),
        (reason) => {
          failure = Object(reason) as SavingError;
        },
      );
      if (failure) {
        await pause();
        setError(failure);
        setErrorVisible(true);
      }
    });

  const save = (card: CardValues = {}) =>
    void run(() => {
      // Set inside the action, so a press that never gets to run does not replace what a retry
      // would send.
      setLast({ card });
      return onPressSaveCard?.(card);
    });

  const remove = (waitsForSheet: boolean) =>
    void run(() => {
      setLast({ isDeletion: true });
      return onPressDeleteCard?.();
    }, waitsForSheet);

  return {
    save,
    // Called from the question sheet, so it waits. The retry passes false, because `PaymentError`
    // has already waited by then.
    remove: () => remove(true),
    errorSheet: {
      error,
      isVisible: isErrorVisible,
      // Only hides the sheet. The error stays until the next run, so the texts do not change while
      // it closes and the form can still react to it.
      closeModal: () => setErrorVisible(false),
      currentCardData: last.card,
      onPressErrorDefaultAction: last.isDeletion
        ? () => remove(false)
        : (card = last.card) => save(card),
    },
  };
}
