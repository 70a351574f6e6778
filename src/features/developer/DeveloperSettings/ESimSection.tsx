/*
 * Offers three eSIM tools in one card: a row that tells whether the device supports eSIM, a form
 * that installs the build's test profile, and a form that stores a service number for later use.
 * The first two talk to simManager and keep their answers in local state. The third writes to the
 * developer settings in the store.
 */
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { changeData } from '@/core/store/slices/developerSettings';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { FormInput } from '@/core/ui/forms/FormInput';
import { KRInput } from '@/core/ui/forms/KRInput';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { getBuildValue } from '@/platform/buildConfiguration';
import { simManager } from '@/platform/simManager';
import { DeveloperSectionCard } from '../rows/DeveloperSectionCard';
import { DeveloperSettingRow } from '../rows/DeveloperSettingRow';

/**
 * Reads the profile from the build configuration and reports the outcome as a boolean. A failed
 * installation is logged and becomes false, so the form needs no error handling of its own.
 */
async function installTestProfile() {
  const address = getBuildValue('testEsimAddress') ?? '';
  const matchingId = getBuildValue('testEsimMatchingId') ?? '';
  const iccid = getBuildValue('testEsimIccid') ?? '';
  // The parts are joined by dollar signs: an address "host" and a matching id "M1" give
  // "1$host$M1".
  const confirmationCode = ['1', address, matchingId].join('$');
  try {
    // Awaited inside the try, since a promise returned as it is would reject past the catch.
    const isInstalled = await simManager.setupEsim({
      address,
      matchingId,
      iccid,
      confirmationCode,
    });
    LoggerManager.info(`installProfile: ${isInstalled}`);
    return isInstalled;
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'installProfile', error);
    return false;
  }
}

/**
 * Blank until the answer comes, and blank again if the question fails. The answer is turned into
 * text because React draws nothing for a bare false.
 */
function SupportRow() {
  const [answer, setAnswer] = useState<boolean>();
  useEffect(() => {
    simManager.isEsimSupported().then(setAnswer, () => setAnswer(undefined));
  }, []);
  return (
    <DeveloperSettingRow title="Is esim available?">
      <KRGText settingsOptionDescription style={styles.answer}>
        {answer?.toString()}
      </KRGText>
    </DeveloperSettingRow>
  );
}

/**
 * The outcome is announced to screen readers as well, through the live region around the result.
 */
function InstallForm() {
  const [result, setResult] = useState<string>();
  const { control, handleSubmit, formState } = useForm({
    mode: 'onChange',
    defaultValues: { activationCode: '', address: '' },
  });
  // What is typed goes to the log alone; the profile is always the build's own.
  const install = handleSubmit(async ({ activationCode, address }) => {
    // The code is masked to its length, so five characters are logged as five asterisks.
    LoggerManager.log(`activationCode: ${'*'.repeat(activationCode.length)}`);
    LoggerManager.log(`address: ${address}`);
    // The form counts as submitting until this promise settles, which keeps the button disabled
    // during the installation. An earlier result stays on view until the new one replaces it.
    setResult((await installTestProfile()) ? 'installed' : 'failed');
  });
  return (
    <>
      <FormInput
        control={control}
        name="activationCode"
        label="Activation code"
        testID="DSEsimInputCode"
      />
      <FormInput control={control} name="address" label="Address" testID="address" />
      <KRButton
        title="Install profile"
        disabled={formState.isSubmitting}
        onPress={() => void install()}
        testID="DSinstallProfile"
      />
      {!!result && (
        <KRGText biggerTextLt accessibilityLiveRegion="polite">
          {result}
        </KRGText>
      )}
    </>
  );
}

/**
 * Typing changes the local value alone; the store is written when Save is pressed.
 */
function ServiceNumberForm() {
  const dispatch = useAppDispatch();
  const { serviceNumberMock = '' } = useAppSelector(selectDeveloperSettingsState);
  // The stored number is read as the starting value only, so a later change in the store does not
  // overwrite what is being typed. With nothing stored, the field starts as an empty string and
  // stays controlled.
  const [value, setValue] = useState(serviceNumberMock);
  return (
    <>
      <KRGText biggerText i18nKey="Custom serviceNumber for eSim activation on non PROD envs" />
      <KRInput
        label="Service Number"
        value={value}
        onChangeText={setValue}
        testID="json_text_representation_input"
      />
      <KRButton
        title="Save"
        onPress={() => dispatch(changeData({ key: 'serviceNumberMock', value }))}
        testID="DSSave"
      />
    </>
  );
}

export const ESimSection = () => (
  <DeveloperSectionCard title="ESim debug" icon="icSim">
    <SupportRow />
    <View style={styles.forms}>
      <InstallForm />
      <DividerLine />
      <ServiceNumberForm />
    </View>
  </DeveloperSectionCard>
);

const styles = StyleSheet.create({
  answer: { marginTop: 0 },
  forms: { gap: 15, paddingVertical: 15 },
});
