/*
 * Shows a centred animation with a message below it, for the time the host is busy. Size, texts
 * and styles come from the caller, and the component neither starts nor ends the wait.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { LottieType } from '@/packages/foundation/components/ThemedLottie/lottieTypes';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { PaymentLottie } from '@/packages/payment/components/PaymentLottie/PaymentLottie';
import { FrameworkTestKeys } from '../testKeys';

export interface LoadingProps {
  /** Catalogue key. */
  loadingMessage?: string;
  loadingMessageTextStyle?: StyleProp<TextStyle>;
  loadingLottieViewStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after modalHeight in the style list, so a height given here wins.
   */
  loadingContainerStyle?: StyleProp<ViewStyle>;
  /**
   * When it is missing, the view has no fixed height and is as tall as its content or its parent
   * makes it.
   */
  modalHeight?: number;
  /**
   * Passed on to PaymentLottie unchanged, also when undefined.
   */
  type?: LottieType;
}

/** An animation and a word while the host works. */
export function Loading(props: LoadingProps) {
  // The message takes this colour unless loadingMessageTextStyle, which comes later in the list,
  // sets another.
  const color = useTheme().colors.headerTitleColor;
  return (
    <View
      style={[styles.view, { height: props.modalHeight }, props.loadingContainerStyle]}
      testID={FrameworkTestKeys.LoadingContainer}
    >
      <PaymentLottie
        isPaymentRequest
        type={props.type}
        lottieViewStyle={props.loadingLottieViewStyle}
      />
      <KRText
        i18nKey={props.loadingMessage}
        style={[styles.message, { color }, props.loadingMessageTextStyle]}
        testID={FrameworkTestKeys.LoadingMessage}
      />
    </View>
  );
}

/**
 * Centring along the column shows only when the view is taller than the animation and the message
 * together, which is what modalHeight is for.
 */
const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center', marginHorizontal: 16 },
  message: { fontFamily: Fonts.type.KorimoLt, fontSize: 20, marginTop: 10, textAlign: 'center' },
});
