/*
 * Draws the bar in both types, the secondary one on a red ground, and reports presses on the cross
 * as `onClose`.
 */
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { Colors } from '@/packages/foundation/themes';
import { LogoHeaderBar } from './LogoHeaderBar';

export const Primary: Sample = ({ report }) => <LogoHeaderBar onClose={report('onClose')} />;

export const Secondary: Sample = ({ report }) => (
  <View style={{ backgroundColor: Colors.krRed }}>
    <LogoHeaderBar type="secondary" onClose={report('onClose')} />
  </View>
);
