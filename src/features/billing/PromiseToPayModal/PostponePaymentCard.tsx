/*
 * Asks whether to put a payment off, with the new day on a calendar sheet, the optional details of
 * the offer, and one button each to confirm and to cancel. It keeps no state: the parent decides
 * through props what is shown and learns of presses through the callbacks. An error text is drawn
 * and also handed to `useSpokenMessage`, and the buttons stay in place for another try.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { useTheme } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { getErrorInputProps } from '@/core/ui/forms/inputColors';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useSpokenMessage } from '@/core/ui/ResultCard/useSpokenMessage';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import { billingTestIds as ids } from '@/packages/billing/testIds';
import { CalendarDayImage } from './CalendarDayImage';
import { styles } from './styles';

interface PostponePaymentCardProps {
  /**
   * The day of the new date, not a number of days: for 4 March it is 4.
   */
  dayInAMonth: number;
  /**
   * Left undefined, it falls back to the default of `CalendarDayImage`, 110.
   */
  size?: number;
  /**
   * Goes to `i18nKey`, though `PromiseToPayModal` passes a sentence that is already translated,
   * with its dates filled in.
   */
  infoText?: string;
  /**
   * Drawn as it stands, so it has to come formatted, such as "748 CZK". Without it, its label is
   * left out too.
   */
  amount?: string;
  errorText?: string;
  /**
   * The card does not hold back a second press; the caller has to keep two requests from running
   * at once.
   */
  onPress: () => void;
  onCancelPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  infoTextStyle?: StyleProp<TextStyle>;
  amountLabelStyle?: StyleProp<TextStyle>;
  amountStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

export function PostponePaymentCard({
  dayInAMonth,
  size,
  infoText,
  amount,
  errorText,
  onPress,
  onCancelPress,
  ...look
}: PostponePaymentCardProps) {
  // Borrowed from the form inputs, so the error has the color of their helper texts.
  const errorColor = getErrorInputProps(useTheme()).helperTextColor;
  const minHeight = useSheetBodyHeight();
  useSpokenMessage([errorText], undefined, { isLive: false });
  // `!!` matters for empty strings: `'' && …` would yield the string itself, and React Native does
  // not accept text directly inside a `View`.
  return (
    <View style={[{ minHeight }, look.containerStyle]} testID={ids.PostponePaymentCardMainView}>
      <View style={styles.middle} testID={ids.PostponePaymentCardView}>
        <View style={look.iconStyle}>
          <CalendarDayImage dayInAMonth={dayInAMonth} size={size} />
        </View>
        <KRGText
          i18nKey="billing_postpone_payment_title"
          bold
          style={[styles.title, look.titleStyle]}
          testID={ids.PostponePaymentCardTitleText}
        />
        {!!infoText && (
          <KRGText i18nKey={infoText} style={[styles.text, look.infoTextStyle]} testID="infoText" />
        )}
        {!!amount && (
          <>
            <KRGText
              i18nKey="billing_postpone_payment_current_bill"
              style={[styles.text, look.amountLabelStyle]}
              testID={ids.PostponePaymentCardAmountLabel}
            />
            <KRGText h4 bold style={look.amountStyle} testID={ids.PostponePaymentCardAmount}>
              {amount}
            </KRGText>
          </>
        )}
        {!!errorText && (
          <KRGText i18nKey={errorText} role="alert" color={errorColor} style={styles.text} />
        )}
      </View>
      <View testID={ids.PostponePaymentCardButtonsView}>
        <ModalPrimaryButton
          title="billing_postpone_payment_postpone_button"
          onPress={onPress}
          style={look.buttonStyle}
          testID={ids.PostponePaymentCardPrimaryButton}
        />
        <ModalSecondaryButton
          title="billing_postpone_payment_cancel_button"
          onPress={onCancelPress}
          style={[styles.nextButton, look.buttonStyle]}
          testID={ids.PostponePaymentCardSecondaryButton}
        />
      </View>
    </View>
  );
}
