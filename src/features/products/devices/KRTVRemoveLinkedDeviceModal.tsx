/*
 * Asks whether to remove a linked device and carries the removal out. The modal's parameters name
 * the service and the device; pressing the button sends both to removeTvDevice through run, and
 * useOutcomeModals then shows success or failure in place of this modal.
 */
import { View, type ViewStyle } from 'react-native';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { Metrics } from '@/core/theme';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { LoadingView } from '@/core/ui/QueryView/stateViews';
import { removeTvDevice } from '@/graphql/resources/removeTvDevice';
import { useOutcomeModals } from './useOutcomeModals';

/**
 * There is no doubt entry, so useOutcomeModals shows the failure text for a result it cannot be
 * sure of as well.
 */
const outcomes = {
  success: {
    header: 'krtv_remove_linked_device_success_title',
    description: 'krtv_remove_linked_device_success_description',
  },
  failure: {
    header: 'krtv_remove_linked_device_failure_title',
    description: 'krtv_remove_linked_device_failure_description',
    buttonTitle: 'krtv_remove_linked_device_failure_btn_content',
  },
};

const body: ViewStyle = { gap: Metrics.baseMargin, paddingTop: Metrics.doubleBaseMargin };

export default function KRTVRemoveLinkedDeviceModal({
  openModalParams,
}: ModalBodyProps<ModalEnum.KRTV_REMOVE_LINKED_DEVICE>) {
  const { serviceNumber, linkedDeviceInfo: device } = openModalParams;
  const { isRunning, run, fail } = useOutcomeModals(outcomes);

  function remove() {
    // Without a number or a device nothing is sent, and the user sees the failure message at once.
    if (!serviceNumber || !device) return fail();
    void run(() => removeTvDevice({ serviceNumber, linkedDeviceID: device.id }));
  }

  // Replacing the whole body takes the button away while the removal is under way.
  if (isRunning) return <LoadingView testID="loader_container" />;
  return (
    <View style={body} testID="removeLinkedDeviceModal-container">
      <KRGText
        i18nKey="krtv_remove_linked_device_description"
        biggerText
        testKey="removeLinkedDeviceModal-description"
      />
      {!!device?.description && (
        <KRGText biggerText bold>
          {device.description}
        </KRGText>
      )}
      <ModalPrimaryButton
        title="krtv_remove_linked_device_btn_content"
        onPress={remove}
        testKey="removeLinkedDeviceModal-submitButton"
      />
    </View>
  );
}
