import { View } from 'react-native';

import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import { billingTestIds as ids } from '@/packages/billing/testIds';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { Images } from '@/packages/foundation/images';
import { styles } from './styles';

interface PostponeResultCardProps {
  type: 'success' | 'error';
  title?: string;
  text: string;
  onPress: () => void;
}

export const PostponeResultCard = ({
  type,
  title = 'billing_postpone_payment_success_title',
  text,
  onPress,
}: PostponeResultCardProps) => (
  <View style={{ minHeight: useSheetBodyHeight() }} testID={ids.ResultCardMainView}>
    <View style={styles.middle} role="alert" testID={ids.ResultCardView}>
      {type === 'success' ? (
        <ThemedLottie
          type="tick"
          autoPlay
          lottieViewStyle={styles.tick}
          lottieViewTestID={ids.ResultCardLottieView}
        />
      ) : (
        <Icon name={Images.ic_WarningHiLight_Theme} size={92} testID={ids.ResultCardIcon} />
      )}
      <KRGText i18nKey={title} bold style={styles.title} testID={ids.ResultCardTitleText} />
      <KRGText i18nKey={text} style={styles.text} testID={ids.ResultCardText} />
    </View>
    <ModalPrimaryButton
      title="billing_success_installment_primary_button_title"
      onPress={onPress}
      testID={ids.ResultCardButton}
    />
  </View>
);
