/*
 * Presets a themed animation as a 100 by 100 spinner that starts by itself and repeats. Given
 * properties can change type and playback, given styles are merged over the presets, and the test
 * id is fixed.
 */
import type { ViewStyle } from 'react-native';

import { ThemedLottie, type ThemedLottieProps } from '../ThemedLottie/ThemedLottie';

const container: ViewStyle = { justifyContent: 'center' };
const spinner: ViewStyle = { width: 100, height: 100, alignSelf: 'center' };

/** A spinner for a part of a screen that is loading. */
export const LoadingSpinner = ({ containerStyle, lottieViewStyle, ...rest }: ThemedLottieProps) => (
  <ThemedLottie
    type="spinner"
    autoPlay
    loop
    {...rest}
    containerStyle={[container, containerStyle]}
    lottieViewStyle={[spinner, lottieViewStyle]}
    testID="lottie-loader"
  />
);
