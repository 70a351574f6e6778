import { useState } from 'react';

import type { Sample } from '@/packages/foundation/sample';
import { AutoPaymentCard } from './AutoPaymentCard';

export const Switchable: Sample = ({ report }) => {
  const [isOn, setIsOn] = useState(true);
  return (
    <AutoPaymentCard
      title="Automatická platba"
      description="Vyúčtování zaplatíme z vaší karty v den splatnosti."
      buttonTitle="Změnit kartu"
      isAutoBillActivated={isOn}
      onToggleActiveStatus={setIsOn}
      onButtonPress={report('onButtonPress')}
    />
  );
};
