import { useState } from 'react';

import type { Sample } from '@/packages/foundation/sample';
import { AutoPaymentCard } from './AutoPaymentCard';

export const Switchable: Sample = ({ report }) => {
  const [isOn, setIsOn] = useState(true);
  return (
    <AutoPaymentCard
      title={`billing_auto_bill_banner_title_${isOn ? 'on' : 'off'}`}
      description={`billing_auto_bill_banner_description_${isOn ? 'on' : 'off'}`}
      buttonTitle="billing_auto_bill_banner_edit_button"
      isAutoBillActivated={isOn}
      onToggleActiveStatus={setIsOn}
      onButtonPress={report('onButtonPress')}
    />
  );
};
