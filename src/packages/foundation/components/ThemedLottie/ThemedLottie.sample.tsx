/*
 * Shows four kinds of animation side by side in a row, each playing by itself in a loop and at the
 * same size for comparison.
 */
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { ThemedLottie } from './ThemedLottie';

const types = ['spinner', 'smallSpinner', 'tick', 'reward'] as const;

export const Kinds: Sample = () => (
  <View style={{ flexDirection: 'row' }}>
    {types.map((type) => (
      <ThemedLottie
        key={type}
        type={type}
        autoPlay
        loop
        lottieViewStyle={{ width: 70, height: 70 }}
      />
    ))}
  </View>
);
