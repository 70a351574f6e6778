/*
 * Shows a form for a verification code, which a link can fill in beforehand along with a phone
 * number. The route's link gives the starting values, FormInputCode formats and checks what is
 * typed, and the form's validity enables the button. Only a code that passes the rules reaches
 * verifyCode, since handleSubmit validates once more.
 */
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { hideAndFormatPhoneNumber } from '@/core/format/phoneNumber';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useLeaveScreen } from '@/core/navigation/useLeaveScreen';
import { Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { showAlert } from '@/platform/alert';
import { QMA12ScreenUI } from '../QMA12ScreenUI';
import { codeFormatter, FormInputCode } from './FormInputCode';

// The operator has no calls yet that check a code or send a new one.
const resendCode = () => showAlert('resendCode');
const verifyCode = () => showAlert('verifyCode');

export default function AccountAssociationOTPScreen() {
  // A route without a link, or a link without one of the two, gives empty texts, so the form
  // starts empty and its button disabled.
  const { code = '', phone = '' } = useRouteParams('AccountAssociationOTPScreen').link ?? {};
  // The link's code passes through the same formatter as typed text: abcdefghjklm becomes
  // ABCD-EFGH-JKLM and is valid without a key press. Because it is given as values and not as
  // defaultValues, a link with another code replaces what the field holds while the screen stays
  // open.
  const { control, formState, handleSubmit } = useForm({
    mode: 'onChange',
    values: { verificationCode: codeFormatter(code) },
  });

  // A plus in a link's query is decoded as a space, so a leading space of the phone is turned back
  // into a plus before everything but digits and pluses is dropped: " 420 601" becomes "+420601".
  // The order matters, since the second step would remove the space.
  return (
    <QMA12ScreenUI
      screenID="accountAssociationOTP"
      onCloseHandle={useLeaveScreen()}
      withPimoIcon
      withBottomBar={false}
    >
      <View style={styles.top}>
        <KRGText i18nKey="account_association_otp_title" QMA12BoldSectionTitle role="heading" />
        <KRGText i18nKey="account_association_otp_description" QMA12CardSectionTitle />
        {/* A link can carry any text here, and only a number may be shown as the operator's. */}
        <KRGText QMA12BoldSectionTitle>
          {hideAndFormatPhoneNumber(phone.replace(/^ /, '+').replace(/[^+\d]/g, ''))}
        </KRGText>
        <FormInputCode
          control={control}
          name="verificationCode"
          label="account_association_otp_input_label"
          testID="accountAssociateOTPInput"
        />
      </View>
      <Touchable
        role="button"
        slop={12}
        onPress={resendCode}
        style={styles.resend}
        testID="accountAssociateOTPResendButton"
      >
        <KRGText i18nKey="account_association_otp_button_resend" QMA12UnderlinedTextLink />
      </Touchable>
      <ModalPrimaryButton
        title="account_association_otp_button_continue"
        disabled={!formState.isValid}
        onPress={() => void handleSubmit(verifyCode)()}
        testKey="accountAssociateOTPSubmitButton"
      />
    </QMA12ScreenUI>
  );
}

/**
 * The upper block takes the free height and so keeps both buttons at the bottom.
 */
const styles = StyleSheet.create({
  top: { flexGrow: 1, gap: Metrics.QMA12.verticalMargin },
  resend: { alignSelf: 'center', marginTop: Metrics.section },
});
