/*
 * Shows the timer with fixed values on dark red; one-digit numbers are padded, so it reads 01, 02,
 * 34, 05.
 */
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { Colors } from '@/packages/foundation/themes';
import { Timer } from './Timer';

export const OverAnOffer: Sample = () => (
  <View style={{ paddingVertical: 16, backgroundColor: Colors.darkRed }}>
    <Timer duration={{ days: () => 1, hours: () => 2, minutes: () => 34, seconds: () => 5 }} />
  </View>
);
