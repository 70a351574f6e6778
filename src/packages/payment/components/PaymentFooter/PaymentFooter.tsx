/*
 * Composes the end of a payment step: a section for the card, an optional note, then one or two
 * buttons. The host owns the data and the open state of the card list; this component passes its
 * props through to `PaymentMethod` and reports presses back. A custom section replaces the
 * standard one, yet the rule that a missing card disables the confirm button depends on
 * `isPaymentMethod` alone and holds for both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRButton, type ButtonType } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import type { SavedCard } from '../../records';
import { useCommonStyles } from '../../styles';
import { PaymentMethod, type PaymentMethodProps } from './PaymentMethod';

/**
 * `footerStyle` is left out because that name would be unclear here; the section receives
 * `paymentMethodFooterStyle` under it.
 */
export interface PaymentFooterProps<Card extends SavedCard = SavedCard> extends Omit<
  PaymentMethodProps<Card>,
  'footerStyle'
> {
  /** Shows the card to be charged; without any card there is then nothing to confirm. */
  isPaymentMethod?: boolean;
  /** Drawn in place of the section with the card. */
  renderCustomPaymentMethod?: () => ReactNode;
  paymentMethodFooterStyle?: StyleProp<ViewStyle>;
  /**
   * Handed to the text as a catalogue key. When it is empty the whole line goes, its margin of 16
   * included.
   */
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;

  btnSuccessTitle?: string;
  btnSuccessPlaceHolders?: KRTextProps['placeHolders'];
  btnSuccessType?: ButtonType;
  /**
   * Can disable the button but not force it on: with `isPaymentMethod` and no cards, false still
   * leaves it disabled.
   */
  isBtnSuccessDisabled?: boolean;
  onSuccessBtnPress?: () => void;
  successBtnID?: string;
  btnSuccessStyle?: StyleProp<ViewStyle>;
  btnSuccessTextStyle?: StyleProp<TextStyle>;
  successBtnDisabledStyle?: StyleProp<ViewStyle>;
  successBtnDisabledTextStyle?: StyleProp<TextStyle>;

  /** Adds the second button. */
  hasMoreBtns?: boolean;
  btnRejectTitle?: string;
  btnRejectPlaceHolders?: KRTextProps['placeHolders'];
  /**
   * Falls back to `secondary`, while an absent `btnSuccessType` is left to the button's own
   * default.
   */
  btnRejectType?: ButtonType;
  /**
   * This button has no disabled state here, so the user can decline even without a card.
   */
  onRejectBtnPress?: () => void;
  rejectBtnID?: string;
  btnRejectStyle?: StyleProp<ViewStyle>;
  btnRejectTextStyle?: StyleProp<TextStyle>;

  btnsContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Removes the footer's top margin of 25 and lets `voucherBtnContainerStyle` take effect, after
   * `btnsContainerStyle` and so with the last word.
   */
  isVoucherTopUp?: boolean;
  voucherBtnContainerStyle?: StyleProp<ViewStyle>;
}

/** The lower half of a payment step: the card, a note and the buttons. It holds no state. */
export function PaymentFooter<Card extends SavedCard>(props: PaymentFooterProps<Card>) {
  const { isPaymentMethod, renderCustomPaymentMethod, description, isVoucherTopUp } = props;
  const common = useCommonStyles();
  // An absent list counts like an empty one. With `isPaymentMethod` and `[]` this is true, with
  // one card it is false, and without `isPaymentMethod` the cards do not matter.
  const lacksCard = isPaymentMethod && !props.paymentCards?.length;

  // A custom renderer is tried first, so it is drawn even when `isPaymentMethod` is not set; with
  // neither, the section is missing and the note or the buttons come first.
  return (
    <View style={!isVoucherTopUp && styles.footer}>
      {renderCustomPaymentMethod
        ? renderCustomPaymentMethod()
        : isPaymentMethod && (
            <PaymentMethod {...props} footerStyle={props.paymentMethodFooterStyle} />
          )}
      <View style={common.inset}>
        {!!description && (
          <KRText
            i18nKey={description}
            style={[common.text, styles.description, props.descriptionStyle]}
          />
        )}
        <View
          style={[
            common.buttons,
            props.btnsContainerStyle,
            isVoucherTopUp && props.voucherBtnContainerStyle,
          ]}
        >
          <KRButton
            title={props.btnSuccessTitle}
            placeHolders={props.btnSuccessPlaceHolders}
            type={props.btnSuccessType}
            disabled={!!(props.isBtnSuccessDisabled || lacksCard)}
            onPress={() => props.onSuccessBtnPress?.()}
            style={props.btnSuccessStyle}
            textStyle={props.btnSuccessTextStyle}
            disabledStyle={props.successBtnDisabledStyle}
            disabledTextStyle={props.successBtnDisabledTextStyle}
            testID={props.successBtnID}
          />
          {props.hasMoreBtns && (
            <KRButton
              title={props.btnRejectTitle}
              placeHolders={props.btnRejectPlaceHolders}
              type={props.btnRejectType ?? 'secondary'}
              onPress={() => props.onRejectBtnPress?.()}
              style={props.btnRejectStyle}
              textStyle={props.btnRejectTextStyle}
              testID={props.rejectBtnID}
            />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ footer: { marginTop: 25 }, description: { marginBottom: 16 } });
