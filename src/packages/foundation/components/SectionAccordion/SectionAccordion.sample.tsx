/*
 * Shows the accordion with its open indexes held in state by the owner, since the component keeps
 * none.
 */
import { useState } from 'react';

import type { Sample } from '@/packages/foundation/sample';
import { KRText } from '../KRText/KRText';
import { SectionAccordion } from './SectionAccordion';

function Questions() {
  // Delivery, at index 0, starts open. Without `expandMultiple` a press on Payment gives [1],
  // which closes Delivery.
  const [open, setOpen] = useState([0]);
  return (
    <SectionAccordion
      sections={['Delivery', 'Payment']}
      activeSections={open}
      onChange={setOpen}
      renderHeader={(title) => (
        <KRText style={{ fontSize: 18, paddingVertical: 12 }}>{title}</KRText>
      )}
      renderContent={(title) => <KRText>{`${title} is free of charge.`}</KRText>}
    />
  );
}

export const OneAtATime: Sample = () => <Questions />;
