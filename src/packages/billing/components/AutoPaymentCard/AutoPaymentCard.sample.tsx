/*
 * Shows the automatic payment card with a switch that really moves, because the sample keeps the
 * state that the card itself does not hold.
 */
import { useState } from 'react';

import type { Sample } from '@/packages/foundation/sample';
import { Translator } from '@/packages/foundation/services/translator';
import { AutoPaymentCard } from './AutoPaymentCard';

export const Switchable: Sample = ({ report }) => {
  const [isOn, setIsOn] = useState(true);
  // Completes the catalogue keys, so the title and description change together with the switch.
  const state = isOn ? 'on' : 'off';
  return (
    <AutoPaymentCard
      title={`billing_auto_bill_banner_title_${state}`}
      description={Translator.translate(`billing_auto_bill_banner_description_${state}`, [
        '21.',
        5,
      ])}
      buttonTitle="billing_auto_bill_banner_edit_button"
      isAutoBillActivated={isOn}
      onToggleActiveStatus={setIsOn}
      onButtonPress={report('onButtonPress')}
    />
  );
};
