/*
 * One sample of a list row with an icon at either end and a reported press.
 */
import { Images } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { KRItem } from './KRItem';

export const WithIcons: Sample = ({ report }) => (
  <KRItem
    name="Refresh"
    leftIcon={Images.ic_RefreshRed}
    rightIcon={Images.ic_chevron_right_red}
    onPress={report('onPress')}
  />
);
