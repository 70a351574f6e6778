/*
 * Tells how a request ended, with a picture, a title, a text and a single button. `type` picks the
 * picture alone, an animated tick or a warning icon, while the words come from the caller, who has
 * to keep the two in agreement. Title and text are also handed to `useSpokenMessage`.
 */
import {
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useSpokenMessage } from '@/core/ui/ResultCard/useSpokenMessage';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import { billingTestIds as ids } from '@/packages/billing/testIds';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { Images } from '@/packages/foundation/images';
import { styles } from './styles';

interface PostponeResultCardProps {
  /**
   * Success also serves where nothing was requested: `PromiseToPayModal` uses it, with another
   * title, when there is nothing to pay.
   */
  type: 'success' | 'error';
  /**
   * The default is the title for success, so an error card has to bring its own.
   */
  title?: string;
  /**
   * A key or a finished sentence: `PromiseToPayModal` passes a translated one with dates after a
   * postponement, and keys otherwise.
   */
  text: string;
  /**
   * The card closes nothing by itself; that is up to this callback.
   */
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the warning icon only; the tick has a fixed style.
   */
  iconStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function PostponeResultCard({
  type,
  title = 'billing_postpone_payment_success_title',
  text,
  onPress,
  ...look
}: PostponeResultCardProps) {
  const minHeight = useSheetBodyHeight();
  useSpokenMessage([title, text], undefined, { isLive: false });
  return (
    <View style={[{ minHeight }, look.containerStyle]} testID={ids.ResultCardMainView}>
      <View style={styles.middle} role="alert" testID={ids.ResultCardView}>
        {type === 'success' ? (
          <ThemedLottie
            type="tick"
            autoPlay
            lottieViewStyle={styles.tick}
            lottieViewTestID={ids.ResultCardLottieView}
          />
        ) : (
          <Icon
            name={Images.ic_WarningHiLight_Theme}
            size={92}
            style={look.iconStyle}
            testID={ids.ResultCardIcon}
          />
        )}
        <KRGText
          i18nKey={title}
          bold
          style={[styles.title, look.titleStyle]}
          testID={ids.ResultCardTitleText}
        />
        <KRGText i18nKey={text} style={[styles.text, look.textStyle]} testID={ids.ResultCardText} />
      </View>
      <ModalPrimaryButton
        title="billing_success_installment_primary_button_title"
        onPress={onPress}
        testID={ids.ResultCardButton}
      />
    </View>
  );
}
