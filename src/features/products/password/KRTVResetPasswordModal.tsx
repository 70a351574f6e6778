/*
 * Body of the modal in which a customer sets a new password for a TV service. The form checks both
 * fields against the schema on each change and enables the button once they pass. Submitting hands
 * the request to useOutcomeModals, whose run and fail deal with the texts in outcomes. While the
 * request runs, a loading view takes the place of the form.
 */
import { useForm, useWatch } from 'react-hook-form';
import { View, type ViewStyle } from 'react-native';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { selectKRIDServiceNumbersForKRTVProducts } from '@/core/session/identityAssetSelectors';
import { selectLine } from '@/core/session/line';
import { useAppSelector } from '@/core/store/hooks';
import { Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { formResolver } from '@/core/ui/forms/formResolver';
import { TextRegular } from '@/core/ui/KRGText/typography';
import { LoadingView } from '@/core/ui/QueryView/stateViews';
import { setTvPassword } from '@/graphql/resources/resetTvPassword';
import { useOutcomeModals } from '../devices/useOutcomeModals';
import { FormInputPassword } from './FormInputPassword';
import { resetPasswordFormSchema } from './passwordRules';
import { defaultResetOptions } from './passwordStrength';
import { PasswordStrengthMeter } from './PasswordStrengthMeter';

/**
 * These names have to agree with the keys of the schema, the name props of the fields and the
 * field that the repetition is compared with.
 */
const defaultValues = { newPassword: '', newPasswordControl: '' };
/**
 * Built once outside the component, so renders share the same resolver.
 */
const resolver = formResolver<typeof defaultValues>(resetPasswordFormSchema);

const outcomes = {
  success: {
    header: 'reset_password_modal_success_header',
    description: 'reset_password_modal_success_description',
  },
  failure: {
    header: 'reset_password_modal_error_header',
    description: 'reset_password_modal_error_description',
    buttonTitle: 'reset_password_modal_error_button_text',
  },
  doubt: {
    header: 'reset_password_modal_doubt_header',
    description: 'reset_password_modal_doubt_description',
    buttonTitle: 'not_available_popup_button',
  },
};

const body: ViewStyle = { gap: Metrics.baseMargin, paddingTop: Metrics.doubleBaseMargin };

export default function KRTVResetPasswordModal({
  openModalParams,
}: ModalBodyProps<ModalEnum.RESET_PASSWORD>) {
  // With no TV service in the list firstTv is undefined. The service number may then be missing
  // too, which submit has to catch.
  const [firstTv] = useAppSelector(selectKRIDServiceNumbersForKRTVProducts);
  const serviceNumber = openModalParams.serviceNumber ?? firstTv;
  // The login of a large account doesn't name its services; they are those of the chosen account.
  const caNumber = useAppSelector(
    (state) => selectLine(state, serviceNumber).caNumber || selectLine(state).caNumber,
  );
  const { isRunning, run, fail } = useOutcomeModals(outcomes);
  // Checking on change keeps isValid up to date with each keystroke; the submit button depends on
  // it.
  const { control, handleSubmit, formState } = useForm({
    defaultValues,
    resolver,
    mode: 'onChange',
  });
  // Subscribes to this one field, so that the strength meter is redrawn while the customer types.
  const password = useWatch({ control, name: 'newPassword' });
  // Editing the first password has to recheck the repetition, or two values that no longer match
  // would keep their old verdict. This waits until the repetition has been visited or changed;
  // otherwise typing the first password would already raise an error under a field nobody has
  // filled in. The flag switches deps on the first field.
  const isRepetitionTouched =
    formState.touchedFields.newPasswordControl || formState.dirtyFields.newPasswordControl;

  // handleSubmit calls this only with values that pass the schema. Without a service number or an
  // account number no request is sent and the outcome is a failure straight away. The repetition
  // serves the check alone and isn't sent.
  const submit = handleSubmit(({ newPassword }) =>
    serviceNumber && caNumber
      ? run(() => setTvPassword({ serviceNumber, caNumber, newPassword }))
      : fail(),
  );

  // This return has to stay below all the hooks, since React needs the same hooks in the same
  // order on each render. The form's values live in useForm, so they outlast the fields being
  // taken off the screen.
  if (isRunning) return <LoadingView testID="loader_container" />;
  return (
    <View style={body} testID="newPasswordModal-container">
      <TextRegular i18nKey="reset_password_modal_subtitle" testKey="newPasswordModal-description" />
      <FormInputPassword
        control={control}
        name="newPassword"
        rules={{ deps: isRepetitionTouched ? ['newPasswordControl'] : undefined }}
        label="reset_password_modal_label"
        testID="newPasswordModal-newPassword"
      />
      <FormInputPassword
        control={control}
        name="newPasswordControl"
        label="reset_password_modal_confirmation_label"
        testID="newPasswordModal-newPasswordControl"
      />
      <PasswordStrengthMeter password={password} passwordOptions={defaultResetOptions} />
      <TextRegular i18nKey="reset_password_modal_description" />
      <ModalPrimaryButton
        title="reset_password_modal_title"
        onPress={() => void submit()}
        disabled={!formState.isValid}
        testID="newPasswordModal-submitButton"
      />
    </View>
  );
}
