/*
 * Shows two registry pictures side by side at size 40, leaving the drawing path to Icon.
 */
import { View } from 'react-native';

import { Images } from '@/packages/foundation/images';
import type { Sample } from '@/packages/foundation/sample';
import { Icon } from './Icon';

export const BitmapAndVector: Sample = () => (
  <View style={{ flexDirection: 'row', gap: 12 }}>
    <Icon name={Images.ic_RefreshRed} size={40} />
    <Icon name={Images.ic_warning_red} size={40} />
  </View>
);
