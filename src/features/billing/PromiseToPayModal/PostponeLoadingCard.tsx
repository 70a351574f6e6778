/*
 * Shows a looping spinner and a line of text while something is awaited. It works without props;
 * styles from the caller come after the built-in ones and win where both set the same property.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import { billingTestIds as ids } from '@/packages/billing/testIds';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { styles } from './styles';

interface PostponeLoadingCardProps {
  /**
   * Goes to `i18nKey`, so a translation key is expected here.
   */
  text?: string;
  /**
   * Applied last, so it can override even the minimum height.
   */
  loadingContainerStyle?: StyleProp<ViewStyle>;
  lottieViewContainerStyle?: StyleProp<ViewStyle>;
  lottieViewStyle?: StyleProp<ViewStyle>;
  loadingTextStyle?: StyleProp<TextStyle>;
}

export function PostponeLoadingCard({
  text = 'billing_postpone_payment_loading',
  ...look
}: PostponeLoadingCardProps) {
  const color = useTheme().colors.loadingTextColor;
  // `PostponePaymentCard` and `PostponeResultCard` take the same minimum, so the height holds when
  // one card replaces another, as long as the content fits.
  const minHeight = useSheetBodyHeight();
  return (
    <View
      style={[styles.middle, { minHeight }, look.loadingContainerStyle]}
      testID={ids.LoadingCardMainView}
    >
      <ThemedLottie
        type="spinner"
        autoPlay
        loop
        containerStyle={look.lottieViewContainerStyle}
        lottieViewStyle={[styles.spinner, look.lottieViewStyle]}
        lottieViewTestID={ids.LoadingCardLottieView}
      />
      <KRGText
        i18nKey={text}
        h6
        color={color}
        style={look.loadingTextStyle}
        testID={ids.LoadingCardText}
      />
    </View>
  );
}
