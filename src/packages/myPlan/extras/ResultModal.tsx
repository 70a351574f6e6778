/*
 * Shows the outcome of a purchase: a tick animation or a failure icon, a title, a subtitle and one
 * or two buttons. It decides nothing beyond that picture, since texts, button types and handlers
 * arrive ready from the parent, which swaps them to suit success or failure. A press goes straight
 * to the matching handler, and leaving this view is up to that handler.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton, type ButtonType } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { PaymentLottie } from '@/packages/payment/components/PaymentLottie/PaymentLottie';
import { FrameworkTestKeys } from '../testKeys';

interface ResultModalProps {
  /**
   * Missing counts as a failure, so the icon is drawn and not the tick.
   */
  isLoadingSuccessful?: boolean;
  /** The texts are catalogue keys. */
  mainTitle?: string;
  mainTitleStyle?: StyleProp<TextStyle>;
  subTitle?: string;
  /**
   * Fill the subtitle only; the main title takes none.
   */
  subTitlePLaceholders?: KRTextProps['placeHolders'];
  subTitleStyle?: StyleProp<TextStyle>;
  /**
   * Used only when the purchase failed, as is failureIconStyle.
   */
  failureIcon?: PictureSource;
  failureIconStyle?: StyleProp<ViewStyle>;
  firstButtonType?: ButtonType;
  firstButtonTitle?: string;
  /**
   * Without a handler the button is still drawn, but pressing it does nothing.
   */
  handleFirstButtonPress?: () => void;
  firstButtonStyle?: StyleProp<ViewStyle>;
  firstButtonTextStyle?: StyleProp<TextStyle>;
  /**
   * The second button appears only when this is true; a title or handler alone does not bring it
   * up.
   */
  withSecondButton?: boolean;
  secondButtonType?: ButtonType;
  secondButtonTitle?: string;
  handleSecondButtonPress?: () => void;
  secondButtonStyle?: StyleProp<ViewStyle>;
  secondButtonTextStyle?: StyleProp<TextStyle>;
  /** It is higher only where its texts need that. */
  modalHeight?: number;
  containerStyle?: StyleProp<ViewStyle>;
  iconAndTextContainerStyle?: StyleProp<ViewStyle>;
}

/** How a purchase went. */
export function ResultModal(props: ResultModalProps) {
  const color = useTheme().colors.textColor;
  // The minimum height and the growing upper part work together: the spare height goes to the icon
  // and texts, which stay centred, and the buttons sit at the bottom. Longer texts stretch the
  // view instead of being cut. The alert role lets a screen reader announce the outcome without
  // the customer moving to it. Both buttons wrap their handlers, so the press event is not handed
  // on as an argument.
  return (
    <View
      style={[styles.view, { minHeight: props.modalHeight }, props.containerStyle]}
      testID={FrameworkTestKeys.DoneLoadingContainer}
    >
      <View
        role="alert"
        style={[styles.upper, props.iconAndTextContainerStyle]}
        testID={FrameworkTestKeys.TickAndMessageContainer}
      >
        {props.isLoadingSuccessful ? (
          <PaymentLottie type="tick" />
        ) : (
          <Icon
            name={props.failureIcon}
            size={120}
            style={props.failureIconStyle}
            testID={FrameworkTestKeys.FailureIcon}
          />
        )}
        <KRText
          i18nKey={props.mainTitle}
          style={[styles.title, { color }, props.mainTitleStyle]}
          testID={FrameworkTestKeys.DoneLoadingMainTitle}
        />
        <KRText
          i18nKey={props.subTitle}
          placeHolders={props.subTitlePLaceholders}
          style={[styles.subtitle, { color }, props.subTitleStyle]}
          testID={FrameworkTestKeys.DoneLoadingSubTitle}
        />
      </View>
      <View style={styles.buttons} testID={FrameworkTestKeys.ResultModalButtonsContainer}>
        <KRButton
          type={props.firstButtonType}
          title={props.firstButtonTitle}
          onPress={() => props.handleFirstButtonPress?.()}
          style={props.firstButtonStyle}
          textStyle={props.firstButtonTextStyle}
          testID={FrameworkTestKeys.DoneLoadingReturnButton}
        />
        {props.withSecondButton && (
          <KRButton
            type={props.secondButtonType}
            title={props.secondButtonTitle}
            onPress={() => props.handleSecondButtonPress?.()}
            style={props.secondButtonStyle}
            textStyle={props.secondButtonTextStyle}
            testID={FrameworkTestKeys.ResultModalSecondButton}
          />
        )}
      </View>
    </View>
  );
}

/**
 * In the title the size and line height follow the spread, so they win over any that the font
 * style brings. The gap of 16 parts icon, title and subtitle, and the padding of 24 keeps the
 * texts off the buttons when no height is spare.
 */
const styles = StyleSheet.create({
  view: { marginHorizontal: 16 },
  upper: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingBottom: 24,
  },
  title: { ...Fonts.type.bold, fontSize: 25, lineHeight: 31, textAlign: 'center' },
  subtitle: { fontFamily: Fonts.type.KorimoLt, fontSize: 18, lineHeight: 24, textAlign: 'center' },
  buttons: { gap: 12 },
});
