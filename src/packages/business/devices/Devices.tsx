/*
 * Shows the devices tab in one of four states: loading, failed, empty, or a paged list of device
 * cards. `Devices` handles loading and the frame with title and subtitle, then leaves the other
 * three to `DeviceList`. For each record `describeDevice` works out the upgrade offer and the
 * extra rows, and `CurrentDeviceCard` draws them.
 */
import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useTheme } from '@/packages/foundation/themes';
import { Images } from '../images';
import { EmptyTab } from '../shared/EmptyTab';
import { PaginatedList } from '../shared/PaginatedList';
import { TabError, type LoadState } from '../shared/TabError';
import { TabTitle } from '../shared/TabTitle';
import { sharedStyles, spaceBelow } from '../styles';
import { SohoTestKeys } from '../testKeys';
import { CurrentDeviceCard } from './CurrentDeviceCard';
import { describeDevice, type Device } from './deviceRecords';
import { DevicesLoading } from './DevicesLoading';

/**
 * `LoadState` adds the loading flag, the error and the retry handler.
 */
export interface DevicesProps extends LoadState {
  devices?: Device[];
  /**
   * Gets the whole record of the pressed card, not just its id.
   */
  onUpgradePress?: (device: Device) => void;
  isCurrencyFirst?: boolean;
  withSubtitle?: boolean;
  withTray?: boolean;
}

/**
 * The order of the checks matters: an error is tested before emptiness, so a failed load without
 * devices does not claim that the customer has none. Missing and empty `devices` are treated
 * alike.
 */
function DeviceList({ devices, error, ...props }: DevicesProps) {
  if (error) return <TabError error={error} onPress={props.onTryAgainPress} />;
  if (!devices?.length) {
    return (
      <EmptyTab
        image={Images.devices_empty}
        imageSize={105}
        imageTestID={SohoTestKeys.DevicesEmptyImage}
        title="soho_devices_is_empty"
        description="soho_devices_you_do_not_have_active_devices_here"
      />
    );
  }
  // The list shows three cards at first and more on request. Devices here cannot be renamed, so
  // `withDeviceName` is off, which removes the name header and its sheet.
  return (
    <PaginatedList
      data={devices}
      pageSize={3}
      style={styles.list}
      renderItem={(device) => (
        <CurrentDeviceCard
          {...describeDevice(device, props.isCurrencyFirst)}
          deviceType={device.deviceInfo?.brandName}
          deviceName={device.deviceInfo?.modelName}
          image={device.image}
          iconSize={105}
          withDeviceName={false}
          primaryButtonTitle="soho_devices_upgrade_now"
          onPressUpgradenow={() => props.onUpgradePress?.(device)}
        />
      )}
    />
  );
}

/** The customer's devices: who has each, and when it can be upgraded. */
export function Devices({ isLoading, withSubtitle = true, withTray, ...list }: DevicesProps) {
  const { text } = sharedStyles(useTheme());
  // The placeholder replaces the title too, as it draws header bars of its own, and it is told
  // about the subtitle so that both states have the same lines.
  return (
    <View style={[styles.column, { paddingBottom: spaceBelow(withTray) }]}>
      {isLoading ? (
        <DevicesLoading withSubtitle={withSubtitle} />
      ) : (
        <>
          <TabTitle
            title="soho_devices_screen_title"
            textTestID={SohoTestKeys.DevicesHeaderTitleText}
          />
          {withSubtitle && <KRText i18nKey="soho_devices_screen_sub_title" style={text} />}
          <DeviceList {...list} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 16 },
  list: { gap: 16, marginTop: 16 },
});
