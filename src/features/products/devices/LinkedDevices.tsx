/*
 * Lists the devices linked to a service number as cards, each opening the removal modal when
 * pressed. QueryView takes the hardware query and decides between the list and the empty view,
 * while extractDeviceInfo turns the raw answer into entries for CardButton.
 */
import { StyleSheet } from 'react-native';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { Metrics } from '@/core/theme';
import { useThemeImages } from '@/core/theme/images';
import { ThemedSection } from '@/core/ui/CardSections/ThemedSection';
import { QueryView } from '@/core/ui/QueryView/QueryView';
import { EmptyView } from '@/core/ui/QueryView/stateViews';
import { useGetHwResource } from '@/graphql/resources/hardwareResource';
import { Translator } from '@/packages/foundation/services/translator';
import { CardButton } from './CardButton';
import { extractDeviceInfo, type LinkedDevice } from './extractDeviceInfo';

/**
 * An alias Hall with the description Vision 55 is read as the translated title, a colon, then
 * "Hall Vision 55". The default keeps the word undefined out of the speech, and trim removes the
 * space left by a missing description.
 */
const spokenName = ({ deviceAlias, description = '' }: LinkedDevice) =>
  `${Translator.translate('krtv_remove_linked_device_title')}: ${deviceAlias} ${description}`.trim();

export function LinkedDevices({ serviceNumber }: { serviceNumber: string }) {
  const query = useGetHwResource(serviceNumber);
  // When this is off, the icon name stays undefined and CardButton falls back to its chevron.
  const showsTrash = useFeatureFlag(FeatureFlagEnum.EPC_9022_KRTV_REMOVE_LINKED_DEVICE);
  const { icMobiles } = useThemeImages();
  const { openModal } = useModalOpener();
  // Emptiness is judged on the extracted list and not on the raw one, so an answer whose resources
  // have neither alias nor family shows devices_none instead of a blank area.
  return (
    <QueryView
      query={query}
      isEmpty={(answer) => extractDeviceInfo(answer).length === 0}
      empty={<EmptyView image={icMobiles} title="devices_none" />}
    >
      {(answer) =>
        extractDeviceInfo(answer).map((device) => (
          <ThemedSection key={device.id} style={styles.card}>
            <CardButton
              id={`linked-devices-card-${device.id}`}
              title={device.deviceAlias}
              subTitle={device.description}
              iconLeftName={device.icon}
              iconRightName={showsTrash ? 'icTrash' : undefined}
              iconLeftSize={32}
              iconRightSize={32}
              accessibilityLabel={spokenName(device)}
              onPress={() =>
                openModal(ModalEnum.KRTV_REMOVE_LINKED_DEVICE, {
                  serviceNumber,
                  linkedDeviceInfo: device,
                })
              }
            />
          </ThemedSection>
        ))
      }
    </QueryView>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: Metrics.baseMargin, marginBottom: 0 },
});
