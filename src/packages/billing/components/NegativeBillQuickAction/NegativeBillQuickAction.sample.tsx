/*
 * Opens the sheet at once and lets the button bring it back after closing, so that its opening can
 * be tried repeatedly.
 */
import { useState } from 'react';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import type { Sample } from '@/packages/foundation/sample';
import { NegativeBillQuickAction } from './NegativeBillQuickAction';

export const Sheet: Sample = () => {
  // Visibility belongs to the caller: the sheet only asks to be closed through closeModal, and
  // this state must then turn false.
  const [isVisible, setIsVisible] = useState(true);
  return (
    <>
      <KRButton title="billing_negative_value_note" onPress={() => setIsVisible(true)} />
      <NegativeBillQuickAction
        isVisible={isVisible}
        closeModal={() => setIsVisible(false)}
        QAtitle="billing_negative_bill_quick_action_title"
        title="billing_negative_bill_quick_action_question_text"
        description="billing_negative_bill_quick_action_description"
        buttonTitle="billing_negative_bill_quick_action_button_text"
      />
    </>
  );
};
