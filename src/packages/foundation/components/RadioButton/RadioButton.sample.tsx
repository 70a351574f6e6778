/*
 * Shows two radio buttons side by side, one selected and one not; a press on the second is
 * reported.
 */
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { RadioButton } from './RadioButton';

export const Pair: Sample = ({ report }) => (
  <View role="radiogroup" style={{ flexDirection: 'row', gap: 24 }}>
    <RadioButton selected accessibilityLabel="By card" />
    <RadioButton accessibilityLabel="By transfer" onPress={report('onPress')} />
  </View>
);
