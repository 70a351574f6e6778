/*
 * Looks for a biometric sensor, offers to log in with it and switches that login on at the
 * identity service. A spinner shows until the sensor is known, and without one the modal closes
 * itself. Pressing activate or skip marks the offer as handled, whatever comes of it. A failure
 * shows a retry inside the modal, or a separate error modal if the user has closed this one in the
 * meantime.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { useIsGone } from '@/core/hooks/useIsGone';
import { modalAdapter } from '@/core/modals/modalAdapter';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal, type ModalBodyProps } from '@/core/modals/useModal';
import { setBiometricsModalHidden, setIsBiometryHandled } from '@/core/store/slices/onboarding';
import { setBiometricsEnabled } from '@/core/store/slices/settings';
import { dispatch } from '@/core/store/store';
import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ModalResultView } from '@/core/ui/ModalResultView/ModalResultView';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { getBiometricSensor } from '@/platform/biometrics';
import { setBiometrics } from './setBiometrics';

/**
 * Translation keys used both by the retry view and by the separate error modal, so the two say the
 * same.
 */
const failure = {
  header: 'biometry_toggle_failed_header',
  description: 'biometry_toggle_failed_description',
};

function endOffer() {
  dispatch(setBiometricsModalHidden(true));
  dispatch(setIsBiometryHandled(true));
}

/** Offers to log in by finger or face, once. */
export default function BiometricsModal({
  isModalOpen,
  closeModal,
  setTitle,
}: ModalBodyProps<ModalEnum.BIOMETRICS>) {
  const { icFaceRecognitionHi, icFingerprintHi } = useThemeImages();
  const { textColorLight, hyperlinkFive } = useTheme().colors;
  // Undefined until a sensor is found, which keeps the spinner up.
  const [sensor, setSensor] = useState<string>();
  const errorModal = useModal(ModalEnum.ERROR_MODAL);
  const isGone = useIsGone(isModalOpen);
  // Undefined shows the buttons, 'running' puts a spinner in their place, and 'failed' replaces
  // the whole body with the retry view.
  const [activation, setActivation] = useState<'running' | 'failed'>();

  // Lets the effect below run once on mount and still call the current closeModal.
  const close = useEffectEvent(closeModal);
  useEffect(() => {
    TealiumHelper.trackView('Onboarding', { pageVirtual: 'form:Step2:Biometric permission' });
    // 'Biometrics' is shown as 'Touch ID', and other kinds keep their name. Without a sensor the
    // modal closes but endOffer is not called, so the offer still counts as not made.
    void getBiometricSensor().then((kind) =>
      kind ? setSensor(kind === 'Biometrics' ? 'Touch ID' : kind) : close(),
    );
  }, []);

  useEffect(() => {
    if (sensor) setTitle(Translator.translate('biometric_modal_title_variable', [sensor]));
  }, [sensor, setTitle]);

  // Also serves as the retry. The offer is ended before the request, so closing the modal halfway
  // does not bring it back.
  async function activate() {
    endOffer();
    setActivation('running');
    try {
      // Resolves only after the setting has been switched on in the store, so nothing is left to
      // do here but close.
      await setBiometrics(true);
      closeModal();
    } catch {
      dispatch(setBiometricsEnabled(false));
      // Read after the await through a ref, because the isModalOpen captured by this call may be
      // out of date. Once the modal is gone its own state would show nobody the failure, so it is
      // handed to modalAdapter to be said later.
      if (isGone.current) modalAdapter.sayLater(() => errorModal.openModal(failure));
      else setActivation('failed');
    }
  }

  function skip() {
    closeModal();
    endOffer();
  }

  // These early returns must stay below all hooks, since React needs the same hooks in the same
  // order on each render.
  if (!sensor) return <LoadingSpinner />;
  if (activation === 'failed') {
    return (
      <ModalResultView
        isError
        title={failure.header}
        description={failure.description}
        onTryAgain={() => void activate()}
        testKey="tryAgainButton"
      />
    );
  }

  return (
    <View>
      <Icon
        name={sensor === 'Face ID' ? icFaceRecognitionHi : icFingerprintHi}
        size={Metrics.icons.tripleLarge}
        style={styles.picture}
      />
      <KRGText
        i18nKey="biometric_modal_heading"
        placeHolders={[sensor]}
        h3
        bold
        textAlign="center"
      />
      <KRGText
        i18nKey="biometric_modal_description"
        biggerText
        color={textColorLight}
        textAlign="center"
        style={styles.description}
      />
      {activation === 'running' ? (
        <LoadingSpinner />
      ) : (
        <>
          <ModalPrimaryButton
            title="biometric_modal_activate_btn"
            placeHolders={[sensor]}
            onPress={() => void activate()}
            testID="ActivateBtn"
          />
          <Touchable role="button" slop={12} onPress={skip} style={styles.skip} testID="SkipAllow">
            <KRGText i18nKey="biometric_modal_skip_btn" description link color={hyperlinkFive} />
          </Touchable>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: Metrics.doubleSection, marginBottom: 30 },
  description: { marginTop: 16 },
  skip: { alignSelf: 'center', marginTop: Metrics.section },
});
