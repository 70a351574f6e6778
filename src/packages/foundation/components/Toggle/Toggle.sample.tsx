/*
 * Shows the switch in two states: on with reported changes, and small, off and disabled.
 */
import type { Sample } from '@/packages/foundation/sample';
import { Toggle } from './Toggle';

export const On: Sample = ({ report }) => (
  <Toggle initialValue accessibilityLabel="Roaming" onChange={report('onChange')} />
);

export const SmallAndDisabled: Sample = () => (
  <Toggle size="small" initialValue={false} disabled accessibilityLabel="Roaming" />
);
