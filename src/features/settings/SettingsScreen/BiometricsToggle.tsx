import { useEffect, useState } from 'react';
import { Platform, View } from 'react-native';

import { KRIDClient } from '@/api/identity/kridClient';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { setBiometricsEnabled } from '@/core/store/slices/settings';
import { dispatch } from '@/core/store/store';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';
import { getBiometricSensor, type BiometricSensor } from '@/platform/biometrics';
import { SettingsToggle } from '../controls/SettingsToggle';

const readStatus = () => KRIDClient.biometricStatus().then(Boolean, () => false);

export function BiometricsToggle() {
  const errorModal = useModal(ModalEnum.ERROR_MODAL);
  const [sensor, setSensor] = useState<BiometricSensor | false>();
  const [isOn, setIsOn] = useState<boolean>();
  const oneAtATime = useOneAtATime();

  useEffect(() => {
    void getBiometricSensor().then((kind) => setSensor(kind ?? false));
    void readStatus().then(setIsOn);
  }, []);

  /** Switching off also ends the login. */
  const change = () =>
    oneAtATime(async () => {
      errorModal.closeModal();
      try {
        await (isOn ? KRIDClient.disableBiometrics() : KRIDClient.enableBiometrics());
        dispatch(setBiometricsEnabled(!isOn));
        setIsOn(await readStatus());
      } catch {
        errorModal.openModal({
          header: 'biometry_toggle_failed_header',
          description: 'biometry_toggle_failed_description',
          buttonTitle: 'error_try_again',
          onButtonPress: () => void change(),
        });
      }
    });

  if (sensor === undefined) return null;
  if (isOn === undefined) {
    return (
      <View testID="loadingContainer">
        <LoadingSpinner />
      </View>
    );
  }
  const isFace = Platform.OS === 'ios' && sensor === 'Face ID';
  return (
    <SettingsToggle
      title="onboarding_biometrics_step_title"
      description="onboarding_biometrics_step_description"
      icon={isFace ? 'icFaceRecognition' : 'icBiometricAuthentication'}
      isSelected={isOn}
      onChange={() => void change()}
    />
  );
}
