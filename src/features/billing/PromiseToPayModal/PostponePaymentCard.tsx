import { View } from 'react-native';

import { useTheme } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { getErrorInputProps } from '@/core/ui/forms/inputColors';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useSheetBodyHeight } from '@/core/ui/useSheetBodyHeight';
import { billingTestIds as ids } from '@/packages/billing/testIds';
import { CalendarDayImage } from './CalendarDayImage';
import { styles } from './styles';

interface PostponePaymentCardProps {
  dayInAMonth: number;
  infoText: string;
  amount: string;
  errorText?: string;
  onPress: () => void;
  onCancelPress: () => void;
}

export function PostponePaymentCard({
  dayInAMonth,
  infoText,
  amount,
  errorText,
  onPress,
  onCancelPress,
}: PostponePaymentCardProps) {
  const errorColor = getErrorInputProps(useTheme()).helperTextColor;
  const minHeight = useSheetBodyHeight();
  return (
    <View style={{ minHeight }} testID={ids.PostponePaymentCardMainView}>
      <View style={styles.middle} testID={ids.PostponePaymentCardView}>
        <CalendarDayImage dayInAMonth={dayInAMonth} />
        <KRGText
          i18nKey="billing_postpone_payment_title"
          bold
          style={styles.title}
          testID={ids.PostponePaymentCardTitleText}
        />
        <KRGText i18nKey={infoText} style={styles.text} testID="infoText" />
        <KRGText
          i18nKey="billing_postpone_payment_current_bill"
          style={styles.text}
          testID={ids.PostponePaymentCardAmountLabel}
        />
        <KRGText h4 bold testID={ids.PostponePaymentCardAmount}>
          {amount}
        </KRGText>
        {!!errorText && (
          <KRGText i18nKey={errorText} role="alert" color={errorColor} style={styles.text} />
        )}
      </View>
      <View testID={ids.PostponePaymentCardButtonsView}>
        <ModalPrimaryButton
          title="billing_postpone_payment_postpone_button"
          onPress={onPress}
          testID={ids.PostponePaymentCardPrimaryButton}
        />
        <ModalSecondaryButton
          title="billing_postpone_payment_cancel_button"
          onPress={onCancelPress}
          style={styles.nextButton}
          testID={ids.PostponePaymentCardSecondaryButton}
        />
      </View>
    </View>
  );
}
