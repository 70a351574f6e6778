/*
 * Holds the card form's values and derives from them, on each render, which fields show, which are
 * wrong and whether saving is allowed. Typing and the switch both go through `change`, which
 * merges into the held values and lifts the block left by an already-existing error. Hidden fields
 * are passed to the validation too, so a field that is off screen cannot hold up saving.
 */
import { useState } from 'react';

import {
  cardFormValidation,
  type CardField,
  type CardValidations,
  type CardValues,
} from './cardFormValidation';

export interface CardFormSettings {
  /** Put into the fields at first, and again whenever `isCardDataLoading` changes. */
  cardData?: CardValues;
  isCardDataLoading?: boolean;
  hiddenFields?: readonly ('nameOnCard' | 'cardName')[];
  validations?: CardValidations;
  /** A card that is stored already cannot be saved again until something is changed. */
  savingError?: { isAlreadyExistingError?: boolean };
  saveForLaterIntialValue?: boolean;
  /** Asks for the card's name even when the card is not kept. */
  shouldShowTempCardName?: boolean;
}

export function useCardForm({
  cardData,
  isCardDataLoading,
  hiddenFields = [],
  validations,
  savingError,
  saveForLaterIntialValue = true,
  shouldShowTempCardName = false,
}: CardFormSettings) {
  const [values, setValues] = useState<CardValues>({
    saveForLater: saveForLaterIntialValue,
    ...cardData,
  });
  const [isBlocked, setBlocked] = useState(false);

  // Props are compared with the last seen ones during render, so React renders again with the new
  // values before showing the old. `setSeen` must record them, or the comparison would stay true
  // and loop.
  const [seen, setSeen] = useState({ isCardDataLoading, savingError });
  const hasLoadingChanged = seen.isCardDataLoading !== isCardDataLoading;
  const hasErrorChanged = seen.savingError !== savingError;
  if (hasLoadingChanged || hasErrorChanged) {
    setSeen({ isCardDataLoading, savingError });
    // Loaded data wins over typed text; fields it does not contain keep theirs.
    if (hasLoadingChanged) setValues({ ...values, ...cardData });
    // Errors are compared by identity, so a new error object blocks again even if its content is
    // the same.
    if (hasErrorChanged && savingError?.isAlreadyExistingError) setBlocked(true);
  }

  function change(changed: CardValues) {
    setValues((held) => ({ ...held, ...changed }));
    setBlocked(false);
  }

  const needsName = values.saveForLater || shouldShowTempCardName;
  const hidden: readonly CardField[] = needsName ? hiddenFields : [...hiddenFields, 'cardName'];
  const { validators, isAllInputsVaild } = cardFormValidation(values, hidden, validations);

  return {
    values,
    canSave: !isBlocked && isAllInputsVaild(),
    shows: (field: CardField) => !hidden.includes(field),
    fieldOf: (field: CardField) => ({
      value: values[field] ?? '',
      isWrong: validators[field].error,
      onChangeText: (text: string) => change({ [field]: text }),
    }),
    setSaveForLater: (saveForLater: boolean) =>
      change({
        saveForLater,
        cardName:
          saveForLater || shouldShowTempCardName
            ? ''
            : 'quick_action_add_new_payment_temp_card_name',
      }),
  };
}
