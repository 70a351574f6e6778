/*
 * Switches the login by biometrics on and off. The position shown comes from biometricsQuery and
 * not from the press, so a failed change does not move the switch; the failure is told in a modal
 * whose button runs the change again. Both ways into a change go through the same useOneAtATime
 * guard.
 */
import { useEffect, useState } from 'react';
import { Platform, View } from 'react-native';

import { modalAdapter } from '@/core/modals/modalAdapter';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { biometricsQuery, setBiometrics } from '@/features/onboarding';
import { useServerQuery } from '@/graphql/client/useServerQuery';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';
import { getBiometricSensor, type BiometricSensor } from '@/platform/biometrics';
import { SettingsToggle } from '../controls/SettingsToggle';

export function BiometricsToggle() {
  const errorModal = useModal(ModalEnum.ERROR_MODAL);
  // Undefined while the lookup runs, false when no sensor is named, otherwise its kind. Only
  // undefined hides the control; false still shows the switch.
  const [sensor, setSensor] = useState<BiometricSensor | false>();
  const { data: isOn } = useServerQuery({ ...biometricsQuery, refetchOnMount: 'always' });
  const oneAtATime = useOneAtATime();

  useEffect(() => {
    void getBiometricSensor().then((kind) => setSensor(kind ?? false));
  }, []);

  const showFailure = () =>
    errorModal.openModal({
      header: 'biometry_toggle_failed_header',
      description: 'biometry_toggle_failed_description',
      buttonTitle: 'error_try_again',
      onButtonPress: () => void change(),
    });

  const change = () =>
    oneAtATime(async () => {
      // A message left from an earlier attempt goes before the new attempt starts.
      errorModal.closeModal();
      // A retry from the modal runs this same closure, so it asks for the same value as the
      // attempt that failed, even if the query has been answered anew since.
      await setBiometrics(!isOn).catch(() => modalAdapter.sayLater(showFailure));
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
