/*
 * Shows a picture or an animation, or both, above a title and subtitle, and adds a retry button if
 * loading failed. It holds no state: flags from the parent choose margins, sizes and colours, and
 * lottietype chooses the animation. The flags are independent and may be combined, in which case
 * the order of the style list settles conflicts. The texts sit in a live region, so that screen
 * readers can announce a change of status.
 */
import {
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import type { AnimationDocument } from '@/packages/foundation/components/LottieView/LottieView';
import type { LottieType } from '@/packages/foundation/components/ThemedLottie/lottieTypes';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Images } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';

export interface PaymentCenterViewProps {
  /**
   * A translation key; an empty one leaves the heading out.
   */
  title?: string;
  titlePlaceHolders?: KRTextProps['placeHolders'];
  subTitle?: string;
  subTitlePlaceHolders?: KRTextProps['placeHolders'];
  sourceImage?: PictureSource;
  /**
   * Also the key of the animation, so a new type mounts a fresh one that plays from its start.
   */
  lottietype?: LottieType;
  /** Plays in place of the kit's tick. */
  customTickLottie?: AnimationDocument;
  /**
   * Marks a payment under way: the animation loops instead of playing once, and the subtitle takes
   * the loading colour.
   */
  isPaymentRequest?: boolean;
  isReward?: boolean;
  /**
   * Only sets the margins. The tick itself is drawn when lottietype is 'tick'.
   */
  isTick?: boolean;
  isPaymentFailed?: boolean;
  /**
   * Shrinks the picture to 92, drops its top margin and adds the retry button.
   */
  isLoadingError?: boolean;
  isVoucherTopUpContainer?: boolean;
  /**
   * Called without the press event; it may be left out.
   */
  onTryAgainPress?: () => void;
  /**
   * Replaces the red refresh picture beside the retry text.
   */
  tryAgainIcon?: PictureSource;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied to the picture in every state, not only after an error.
   */
  errorIconStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Comes last in its style list, as the other styles from the caller do, and so overrides the
   * colours and margins set by the flags.
   */
  subTitleStyle?: StyleProp<TextStyle>;
  titleID?: string;
  subTitleID?: string;
  /**
   * Falls back to a shared test ID, whereas titleID and subTitleID have no fallback.
   */
  lottieID?: string;
}

/**
 * Read once when the module loads, since the platform cannot change while the app runs. It affects
 * only the picture's size and the title's font size.
 */
const isIOS = Platform.OS === 'ios';

/** How a payment stands: under way, done, failed, or not even loaded. */
export function PaymentCenterView(props: PaymentCenterViewProps) {
  const {
    title,
    subTitle,
    sourceImage,
    lottietype,
    customTickLottie,
    isPaymentRequest,
    isReward,
    isLoadingError,
  } = props;
  const common = useCommonStyles();
  const { colors } = useTheme();
  // A reward takes precedence over a payment under way: with both flags set the side is 156, not
  // 162.
  const side = isReward ? 156 : isPaymentRequest ? 162 : 125;

  // Later entries win in the style list. With isTick and isVoucherTopUpContainer both set, the top
  // margin is 156 rather than 90, and containerStyle can still override that. The inner View is
  // rendered even without texts, so the live region already exists when a title arrives.
  return (
    <View
      style={[
        styles.column,
        isPaymentRequest && styles.progress,
        isReward && styles.reward,
        props.isTick && styles.success,
        props.isPaymentFailed && styles.failure,
        isLoadingError && styles.loadingError,
        props.isVoucherTopUpContainer && styles.voucher,
        props.containerStyle,
      ]}
      testID={testIds.PaymentCenterViewContainer}
    >
      {!!sourceImage && (
        <Icon
          name={sourceImage}
          size={isLoadingError ? 92 : isIOS ? 130 : 110}
          style={[!isLoadingError && styles.picture, props.errorIconStyle]}
          testID={testIds.PaymentCenterViewIcon}
        />
      )}
      {lottietype && (
        <ThemedLottie
          key={lottietype}
          type={lottietype === 'tick' && customTickLottie ? 'custom' : lottietype}
          source={customTickLottie}
          autoPlay
          loop={!!isPaymentRequest}
          lottieViewStyle={{ width: side, height: side }}
          lottieViewTestID={props.lottieID ?? testIds.PaymentCenterViewLottieView}
        />
      )}
      <View
        aria-live="polite"
        style={styles.column}
        testID={testIds.PaymentCenterViewHeaderContainer}
      >
        {!!title && (
          <KRText
            role="heading"
            i18nKey={title}
            placeHolders={props.titlePlaceHolders}
            style={[
              common.bold,
              common.centred,
              styles.title,
              isReward && styles.narrow,
              props.titleStyle,
            ]}
            testID={props.titleID}
          />
        )}
        {!!subTitle && (
          <KRText
            i18nKey={subTitle}
            placeHolders={props.subTitlePlaceHolders}
            style={[
              common.text,
              common.centred,
              styles.subTitle,
              isPaymentRequest && { color: colors.loadingTextColor },
              isLoadingError && { color: colors.subtitle, marginTop: 15 },
              props.subTitleStyle,
            ]}
            testID={props.subTitleID}
          />
        )}
      </View>
      {isLoadingError && (
        <Touchable
          role="button"
          onPress={() => props.onTryAgainPress?.()}
          style={[common.row, styles.retry]}
          testID={testIds.PaymentCenterViewTouchable}
        >
          <KRText
            i18nKey="top_up_quick_action_error_button"
            style={[common.text, { color: colors.activeTabColor }]}
            testID={testIds.PaymentCenterViewTryAgainText}
          />
          <Icon
            name={props.tryAgainIcon ?? Images.ic_RefreshRed}
            size={26}
            testID={testIds.PaymentCenterViewTryAgainIcon}
          />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The column style serves both the outer View and the text block, and stretching lets the 80%
 * width of a reward's title refer to the full width.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'stretch' },
  progress: { marginTop: 120, marginBottom: 130 },
  reward: { marginTop: 55, marginBottom: 60 },
  success: { marginTop: 90, marginBottom: 56 },
  failure: { marginTop: 25 },
  loadingError: { marginTop: 100, marginBottom: 227 },
  voucher: { marginTop: 156, marginBottom: 70 },
  picture: { marginTop: 35 },
  title: { fontSize: isIOS ? 25 : 24, lineHeight: 31, marginTop: 12 },
  narrow: { width: '80%' },
  subTitle: { marginTop: 8 },
  retry: { minHeight: 44, marginTop: 8, gap: 6 },
});
