/*
 * Draws a label from a catalogue key and reports its presses.
 */
import type { Sample } from '@/packages/foundation/sample';
import { Label } from './Label';

export const Plain: Sample = ({ report }) => (
  <Label title="shop_addons_see_all_categories" onPress={report('onPress')} />
);
