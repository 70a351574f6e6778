/*
 * Draws the steps of changing an IBAN: the form, a spinner while a host call runs, and a view for
 * success or failure. `useIBANChange` holds the text, the verdict and the current view, and this
 * component picks what to draw from them. The form's one button first has the IBAN verified and
 * then, once that succeeded, saves it. Any edit in between makes it ask for verification again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRInput } from '@/packages/foundation/components/KRInput/KRInput';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Images } from '@/packages/foundation/featureTheme/images';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { PaymentScreenTypes as Screens } from '../../paymentTypes';
import { useCommonStyles, useFieldColors } from '../../styles';
import { testIds } from '../../testIds';
import { PaymentCenterView } from '../PaymentBody/PaymentCenterView';
import { defaultIBANLength } from './iban';
import { useIBANChange, type IBANChangeProps } from './useIBANChange';

/**
 * The host's calls come from `IBANChangeProps`. A missing `onNextPress` counts as a rejection and
 * a missing `onSavePress` as a failed save, so a host needs both for a change to succeed.
 */
export interface EditBankAccountFormProps extends IBANChangeProps {
  inputIconSize?: number;
  /** Locks the field as soon as its text is valid. */
  withDisabledValidIBAN?: boolean;
  /** The two buttons after a success. */
  onSaveSuccessPress?: () => void;
  /**
   * Handles the second button after a success, while `onSaveSuccessPress` handles the first.
   */
  onBackPress?: () => void;
  /** Adds a button for `onClosePress` after a failure. */
  withCloseButton?: boolean;
  onClosePress?: () => void;
}

/**
 * For the details that cannot be changed here. A missing value shows as an empty field, which
 * keeps the input controlled.
 */
function ReadOnlyField({ label, value = '' }: { label: string; value?: string }) {
  const { subtitle, borderColorThree } = useTheme().colors;
  return (
    <KRInput
      label={label}
      value={value}
      editable={false}
      fontSize={16}
      baseColor={borderColorThree}
      tintColor={subtitle}
      textColor={subtitle}
      testID={testIds.InputWithLabel}
    />
  );
}

/** Changes the IBAN of a bank account: typed, verified by the host, then saved by it. */
export function EditBankAccountForm(props: EditBankAccountFormProps) {
  const { owner, BIC, bankName } = props.bankAccountData;
  const common = useCommonStyles();
  // The hook sits above the switch, so the typed IBAN and its verdict survive the spinner and are
  // still there when the form comes back.
  const change = useIBANChange(props);
  // Set on the first focus and not reset on blur. It holds back the warning, because the field
  // starts with the masked IBAN, such as 'CZ65****************5399', which does not count as
  // valid.
  const [wasFocused, setWasFocused] = useState(false);
  // A rejected IBAN counts as invalid even if its format is right, so the warning returns with the
  // form after a failed verification and stays until the text changes.
  const showsWarning = !change.isValidIBAN && wasFocused;
  const fieldColors = useFieldColors(showsWarning);

  switch (change.currentView) {
    // Used for verifying and for saving alike. It has no buttons, so nothing here can start a
    // second call.
    case Screens.EDIT_BANK_ACCOUNT_LOADING_REQUEST:
      return (
        <PaymentCenterView
          isPaymentRequest
          lottietype="spinner"
          title="edit_bank_account_loading_screen_title"
          titleStyle={styles.waiting}
        />
      );

    case Screens.EDIT_BANK_ACCOUNT_SUCCESSFUL_REQUEST:
      return (
        <View style={common.buttons}>
          <PaymentCenterView
            isTick
            lottietype="tick"
            title="edit_bank_account_success_screen_title"
            subTitle="edit_bank_account_success_screen_subtitle"
          />
          <KRButton
            title="edit_bank_account_success_screen_primary_button_title"
            onPress={() => props.onSaveSuccessPress?.()}
            testID={testIds.SuccessScreenPrimaryButton}
          />
          <KRButton
            type="secondary"
            title="edit_bank_account_success_screen_primary_white_button_title"
            onPress={() => props.onBackPress?.()}
          />
        </View>
      );

    // Trying again sends the same IBAN without a new verification, through `onTryAgainPress` or,
    // if there is none, `onSavePress`. It leads to the spinner and then to the success view or
    // back here.
    case Screens.EDIT_BANK_ACCOUNT_FAILED_REQUEST:
      return (
        <View style={common.buttons}>
          <PaymentCenterView
            isPaymentFailed
            sourceImage={Images.warning_red_white}
            title="edit_bank_account_failure_screen_title"
            subTitle="edit_bank_account_failure_screen_subtitle"
            containerStyle={styles.failure}
          />
          <KRButton
            title="edit_bank_account_failure_screen_button_title"
            onPress={change.onTryAgainPress}
            testID={testIds.TryAgainButtonTitle}
          />
          {props.withCloseButton && (
            <KRButton
              type="secondary"
              title="edit_bank_account_failure_screen_close_button_title"
              onPress={() => props.onClosePress?.()}
            />
          )}
        </View>
      );

    // The hook starts in the form view and returns to it after each verification, whether accepted
    // or rejected.
    default:
      // The mask is selected on focus, so typing replaces it as a whole. With
      // `withDisabledValidIBAN` the field locks at the last valid character; a rejection makes the
      // IBAN invalid and unlocks it. The helper text tells a rejection by the host from a wrong
      // format. The button reads Next until the host has verified the text, then Save, and goes
      // back to Next when the text changes.
      return (
        <View>
          <View style={[common.divider, styles.top]} />
          <KRText
            role="heading"
            i18nKey="edit_bank_account_screen_title"
            style={[common.heading, styles.title]}
            testID={testIds.EditBankAccountTitle}
          />
          <ReadOnlyField label="bank_account_owner_input_label" value={owner} />
          <KRInput
            {...fieldColors}
            label="bank_account_iban_input_label"
            value={change.IBAN}
            onChangeText={change.onIBANChange}
            onFocus={() => setWasFocused(true)}
            editable={!(props.withDisabledValidIBAN && change.isValidIBAN)}
            selectTextOnFocus={change.isMasked}
            maxLength={props.IBANLength ?? defaultIBANLength}
            fontSize={16}
            autoCapitalize="characters"
            autoComplete="off"
            autoCorrect={false}
            showHelperText={showsWarning}
            helperText={
              change.isIBANValidationCallbackFailed
                ? 'edit_bank_account_iban_validation_failed'
                : 'edit_bank_account_iban_helper_text'
            }
            showRightIcon={showsWarning}
            rightIconName={Images.input_warning}
            rightIconSize={props.inputIconSize ?? 18}
            testID={testIds.IBANInput}
          />
          <ReadOnlyField label="bank_account_bic_input_label" value={BIC} />
          <ReadOnlyField label="bank_account_bank_name_input_label" value={bankName} />
          <KRText i18nKey="bank_account_edit_screen_note_text" style={[common.note, styles.note]} />
          <View style={[common.divider, styles.bottom]} />
          <KRButton
            title={
              change.isSaveButtonActive
                ? 'edit_bank_account_save_button_title'
                : 'edit_bank_account_next_button_title'
            }
            disabled={!change.isValidIBAN}
            onPress={change.isSaveButtonActive ? change.onSavePress : change.onNextPress}
            testID={testIds.EditBankAccountButtonTitle}
          />
        </View>
      );
  }
}

/**
 * The style for the spinner's title only changes its font; the failure view gets extra room above
 * its buttons.
 */
const styles = StyleSheet.create({
  top: { marginTop: 4, marginBottom: 16 },
  title: { marginBottom: 8 },
  note: { marginTop: 8 },
  bottom: { marginVertical: 16 },
  waiting: { ...Fonts.type.normal, fontSize: 20 },
  failure: { marginBottom: 100 },
});
