/*
 * Centres a looping spinner whose box is a share of the window. Both sides are scaled by the same
 * factor: a share of 0.5 would make it 200 by 400 in a window of 400 by 800. The hook renders it
 * again at the new size when the window changes.
 */
import { useWindowDimensions, View, type ViewStyle } from 'react-native';

import { Metrics } from '@/core/theme';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';

const whole: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' };

/** A large spinner in the middle of a screen that is loading. */
export function LottieLoader() {
  const { width, height } = useWindowDimensions();
  const share = Metrics.lottieLoaderPercentage;
  return (
    <View style={whole}>
      <ThemedLottie
        type="spinner"
        autoPlay
        loop
        lottieViewTestID="lottie-loader"
        lottieViewStyle={{ width: share * width, height: share * height }}
      />
    </View>
  );
}
