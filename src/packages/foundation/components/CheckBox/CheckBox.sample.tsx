/*
 * Holds the ticked state for a check box, which keeps none itself; it starts ticked.
 */
import { useState } from 'react';

import type { Sample } from '@/packages/foundation/sample';
import { CheckBox } from './CheckBox';

function Consent() {
  const [value, setValue] = useState(true);
  return <CheckBox value={value} onValueChange={setValue} accessibilityLabel="I agree" />;
}

export const Checked: Sample = () => <Consent />;
