/*
 * Lays a tinted full-screen layer with a centred Lottie animation over the app. It holds no state:
 * visibility, closing and other layer props pass straight through to FullScreenLayer.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import {
  FullScreenLayer,
  type FullScreenLayerProps,
} from '@/packages/foundation/components/FullScreenLayer/FullScreenLayer';
import {
  LottieTypes,
  type LottieType,
} from '@/packages/foundation/components/ThemedLottie/lottieTypes';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { Translator } from '@/packages/foundation/services/translator';
import { Colors } from '@/packages/foundation/themes';
import { testIds } from '../testIds';

/**
 * Children are left out because the modal draws its own content.
 */
interface SpinnerOverlayModalProps extends Omit<FullScreenLayerProps, 'children'> {
  type?: LottieType;
  /**
   * Neither this nor loop has a default here, so a caller that wants a running spinner passes
   * both, as the sample does.
   */
  autoPlay?: boolean;
  loop?: boolean;
  lottieStyle?: StyleProp<ViewStyle>;
}

/** Covers the screen with an animation while something runs. */
export const SpinnerOverlayModal = ({
  type = LottieTypes.whiteSpinner,
  autoPlay,
  loop,
  lottieStyle,
  ...rest
}: SpinnerOverlayModalProps) => (
  <FullScreenLayer
    animationType="none"
    aria-label={Translator.translate('billing_postpone_payment_loading')}
    {...rest}
    testID={testIds.spinnerOverlayModal}
  >
    <View style={styles.backdrop}>
      <ThemedLottie
        type={type}
        autoPlay={autoPlay}
        loop={loop}
        lottieViewStyle={[styles.animation, lottieStyle]}
        lottieViewTestID={testIds.spinnerTestId}
      />
    </View>
  </FullScreenLayer>
);

/**
 * The caller's lottieStyle comes after animation in the style array, so it can change the size of
 * 96 by 96.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', backgroundColor: Colors.overlay },
  animation: { alignSelf: 'center', width: 96, height: 96 },
});
