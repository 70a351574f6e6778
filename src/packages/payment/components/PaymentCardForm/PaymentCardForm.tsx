/*
 * Draws the fields of a payment card, a switch for keeping the card, a security note and the
 * buttons. `useCardForm` holds the values and judges them; an input takes its value, its error
 * state and its change handler from `fieldOf`, so typing goes back into that hook and returns as
 * new values on the next render. The primary button hands the held values to the host. While
 * `isCardDataLoading` is true a shimmer stands in for the form, but the hooks still run, so what
 * was typed outlives the loading. The keyboard's height goes both to the host's callbacks and to a
 * spacer at the end.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import {
  Keyboard,
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Toggle } from '@/packages/foundation/components/Toggle/Toggle';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { useKeyboardHeight } from '@/packages/foundation/hooks/useKeyboardHeight';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import type { CardValues } from './cardFormValidation';
import { CardInput } from './CardInput';
import { cardFormatters } from './formatters';
import { loadingConfig } from './loadingConfig';
import { useCardForm, type CardFormSettings } from './useCardForm';

/**
 * The whole props object is passed to `useCardForm`, which picks out the settings inherited here.
 * The fields added below concern the texts, the look and the host's callbacks.
 */
export interface PaymentCardFormProps extends CardFormSettings {
  /**
   * Receives the held values, `saveForLater` included, and its result is ignored. The button that
   * calls it stays disabled until `canSave` is true.
   */
  onPressSaveCard?: (card: CardValues) => unknown;
  /** The texts are catalogue keys. */
  cardNumberLabel?: string;
  nameOnCardLabel?: string;
  expirationDateLabel?: string;
  /**
   * Stands as a hint under the expiry field, and gives way to the error text while that one shows.
   */
  expirationDateFormatLabel?: string;
  cvvNumberLabel?: string;
  cardNameLabel?: string;
  saveCardText?: string;
  secureText?: string;
  primaryButtonText?: string;
  /**
   * Hides the switch alone. `saveForLater` keeps its value, so with the default of true the card's
   * name is still asked for.
   */
  hideSaveCardForLater?: boolean;
  isSecureIcon?: boolean;
  isSecureContainerBottomBorder?: boolean;
  /** Adds the button that deletes the card, which calls `setModalIsVisible`. */
  isEditMood?: boolean;
  /**
   * Called without a value. The delete button does not depend on `canSave`, so it works while
   * fields are empty or wrong.
   */
  setModalIsVisible?: () => void;
  /** Keeps room for the keyboard below the form. */
  withHandleKeyboardOpen?: boolean;
  /**
   * Called again when the height changes while the keyboard is up, for example from 300 to 340.
   */
  onKeyboardDidShow?: (height: number) => void;
  onKeyboardDidHide?: () => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the full-width fields; the expiry date and the CVV take `halfSizeContainerStyle`
   * instead.
   */
  inputContainerStyle?: StyleProp<ViewStyle>;
  halfSizeContainerStyle?: StyleProp<ViewStyle>;
  secureTextStyle?: StyleProp<TextStyle>;
}

/**
 * Reports changes of the keyboard's height to the host and returns the height for the spacer. A
 * height above 0 counts as shown, anything else as hidden.
 */
function useKeyboard({ onKeyboardDidShow, onKeyboardDidHide }: PaymentCardFormProps) {
  const height = useKeyboardHeight();
  // Starts at the first height, so mounting reports nothing. Without this comparison a form that
  // opens with no keyboard would call `onKeyboardDidHide` at once.
  const told = useRef(height);
  // An effect event sees the callbacks of the latest render without being a dependency, so a host
  // may pass new inline functions each time and the effect still runs for a new height alone.
  const tell = useEffectEvent((now: number) =>
    now > 0 ? onKeyboardDidShow?.(now) : onKeyboardDidHide?.(),
  );
  useEffect(() => {
    if (told.current !== height) tell(height);
    told.current = height;
  }, [height]);
  return height;
}

/** A tap beside the fields puts the keyboard away, as a browser does by itself. */
const dismissesKeyboard = Platform.OS !== 'web' && {
  // Claiming the touch is what makes the release arrive here. React Native asks the deepest view
  // first, so an input or a button under the finger takes its own touch before this view is asked.
  onStartShouldSetResponder: () => true,
  onResponderRelease: () => Keyboard.dismiss(),
};

/** The details of a payment card. It stores and sends nothing: saving hands them to its host. */
export function PaymentCardForm(props: PaymentCardFormProps) {
  const {
    saveCardText = 'payment_add_form_toggle_text',
    isSecureIcon = true,
    withHandleKeyboardOpen = true,
  } = props;
  const common = useCommonStyles();
  const images = getThemeImages(useTheme().name);
  const keyboardHeight = useKeyboard(props);
  // `setSaveForLater` expects the new state, while the toggle's handler works from the old one,
  // which is why it negates its argument.
  const { values, canSave, shows, fieldOf, setSaveForLater } = useCardForm(props);
  // Both halves grow equally, and the host's style comes second so that it can override this.
  const half = [common.grow, props.halfSizeContainerStyle];

  // Has to stay below the hooks: returning before one of them would change how many run between
  // renders, which React does not allow.
  if (props.isCardDataLoading) {
    return (
      <View aria-busy style={props.contentContainerStyle} testID={testIds.PaymentCardFormLoading}>
        <Shimmer config={loadingConfig} />
      </View>
    );
  }

  return (
    <View style={props.contentContainerStyle} {...dismissesKeyboard}>
      <CardInput
        {...fieldOf('cardNo')}
        formatText={cardFormatters.cardNo}
        label={props.cardNumberLabel ?? 'payment_add_form_card_number'}
        errorText="payment_add_form_card_number_error_message"
        keyboardType="decimal-pad"
        autoComplete="cc-number"
        maxLength={19}
        containerStyle={props.inputContainerStyle}
        testID={testIds.CardNo}
        helperTextTestID={testIds.CardNoHelperText}
      />
      {shows('nameOnCard') && (
        <CardInput
          {...fieldOf('nameOnCard')}
          formatText={cardFormatters.nameOnCard}
          label={props.nameOnCardLabel ?? 'payment_add_form_name_on_card'}
          errorText="payment_add_form_name_on_card_error_message"
          autoComplete="cc-name"
          autoCapitalize="words"
          containerStyle={props.inputContainerStyle}
          testID={testIds.NameOnCard}
        />
      )}
      <View style={styles.pair}>
        <CardInput
          {...fieldOf('expirationData')}
          formatText={cardFormatters.expirationData}
          label={props.expirationDateLabel ?? 'payment_add_form_expiration_date'}
          errorText="payment_add_form_expiration_date_error_message"
          hint={
            props.expirationDateFormatLabel ??
            'quick_action_add_new_payment_card_expiration_date_hint_message'
          }
          keyboardType="decimal-pad"
          autoComplete="cc-exp"
          maxLength={5}
          containerStyle={half}
          testID={testIds.ExpiryDate}
        />
        <CardInput
          {...fieldOf('ccvNo')}
          formatText={cardFormatters.ccvNo}
          label={props.cvvNumberLabel ?? 'payment_add_form_cvv_number'}
          errorText="payment_add_form_cvv_number_error_message"
          rightIconName={images.icCvv}
          secureTextEntry
          keyboardType="decimal-pad"
          autoComplete="cc-csc"
          maxLength={4}
          containerStyle={half}
          testID={testIds.CvvNo}
        />
      </View>
      {!props.hideSaveCardForLater && (
        <View style={[common.row, styles.line]}>
          <Toggle
            selected={!!values.saveForLater}
            onChange={(wasOn) => setSaveForLater(!wasOn)}
            accessibilityLabel={Translator.translate(saveCardText)}
            testID={testIds.SaveCardForLaterToggle}
          />
          <KRText i18nKey={saveCardText} style={[common.text, common.grow]} />
        </View>
      )}
      {shows('cardName') && (
        <CardInput
          {...fieldOf('cardName')}
          label={props.cardNameLabel ?? 'payment_add_form_card_name'}
          autoComplete="off"
          containerStyle={props.inputContainerStyle}
          testID={testIds.CardName}
        />
      )}
      <View style={[common.row, styles.line]}>
        {isSecureIcon && <Icon name={images.icPadlockClose} size={36} />}
        <KRText
          i18nKey={props.secureText ?? 'payment_add_form_security_notice'}
          style={[common.note, common.grow, props.secureTextStyle]}
        />
      </View>
      {props.isSecureContainerBottomBorder && (
        <View style={[common.divider, shows('cardName') ? styles.rule : styles.ruleWithoutName]} />
      )}
      <View style={[common.buttons, styles.buttons]}>
        <KRButton
          title={props.primaryButtonText ?? 'payment_add_form_save_button'}
          disabled={!canSave}
          onPress={() => props.onPressSaveCard?.(values)}
          testID={testIds.SaveCardBtn}
        />
        {props.isEditMood && (
          <KRButton
            type="secondary"
            title="payment_delete_form_delete_button"
            onPress={() => props.setModalIsVisible?.()}
            testID={testIds.AddPaymentCardEditButton}
          />
        )}
      </View>
      {withHandleKeyboardOpen && (
        <View style={{ height: keyboardHeight }} testID={testIds.AddPaymentCardOpendKeyboardView} />
      )}
    </View>
  );
}

/**
 * The two rules differ by 70 in their top margin, 120 against 50, which is the room kept for the
 * absent name field.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  line: { gap: 12, marginVertical: 10 },
  rule: { marginTop: 50, marginBottom: 12 },
  // Takes the room of the field, so that the button stays where it was.
  ruleWithoutName: { marginTop: 120, marginBottom: 12 },
  buttons: { marginTop: 12 },
});
