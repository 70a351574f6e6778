/*
 * Draws a themed animation, centred across its container, in one of two sizes. It starts by itself
 * once mounted, and `isPaymentRequest` decides only whether it repeats.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { LottieType } from '@/packages/foundation/components/ThemedLottie/lottieTypes';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { testIds } from '../../testIds';

interface PaymentLottieProps {
  type?: LottieType;
  /** Loops while set; otherwise it plays once. */
  isPaymentRequest?: boolean;
  /**
   * Picks the 150 by 150 box in place of the 120 by 120 one. A `lottieViewStyle` comes later in
   * the style list, so it can override either size.
   */
  isReward?: boolean;
  lottieViewStyle?: StyleProp<ViewStyle>;
  lottieID?: string;
}

/** The animated icon of a payment step. */
export const PaymentLottie = ({
  type = 'spinner',
  isPaymentRequest = false,
  isReward,
  lottieViewStyle,
  lottieID = testIds.TPMainIcon,
}: PaymentLottieProps) => (
  <View style={styles.place} testID={lottieID}>
    <ThemedLottie
      type={type}
      autoPlay
      loop={isPaymentRequest}
      lottieViewStyle={[isReward ? styles.large : styles.usual, lottieViewStyle]}
    />
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  usual: { width: 120, height: 120 },
  large: { width: 150, height: 150 },
});
