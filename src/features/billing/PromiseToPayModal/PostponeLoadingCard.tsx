import { View } from 'react-native';

import { useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import { billingTestIds as ids } from '@/packages/billing/testIds';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { styles } from './styles';

export function PostponeLoadingCard({ text = 'billing_postpone_payment_loading' }) {
  const color = useTheme().colors.loadingTextColor;
  const minHeight = useSheetBodyHeight();
  return (
    <View style={[styles.middle, { minHeight }]} testID={ids.LoadingCardMainView}>
      <ThemedLottie
        type="spinner"
        autoPlay
        loop
        lottieViewStyle={styles.spinner}
        lottieViewTestID={ids.LoadingCardLottieView}
      />
      <KRGText i18nKey={text} h6 color={color} testID={ids.LoadingCardText} />
    </View>
  );
}
