/*
 * Draws nothing itself: `Host` passes its props to the surrounding tray through the setters it is
 * given, and keeps the open state of the sheet.
 */
import { useEffect, useState } from 'react';

import { withTray, type TrayConfiguration, type TrayControls } from './host/withTray';
import { TRAY_TYPES, type TrayType } from './types';

interface HostProps extends TrayControls {
  config: TrayConfiguration;
  type?: TrayType;
}

function Host({ config, type = TRAY_TYPES.MAIN, setTrayConfig, setTrayType }: HostProps) {
  const [isModalVisible, toggleModal] = useState(false);
  useEffect(() => setTrayType(type), [setTrayType, type]);
  // Runs again when `isModalVisible` changes, so a call of `toggleModal` comes back to the tray as
  // new configuration.
  useEffect(
    () => setTrayConfig(TRAY_TYPES.MAIN, { ...config, isModalVisible, toggleModal }),
    [setTrayConfig, config, isModalVisible],
  );
  return null;
}

/** A tray over an empty screen, for samples and tests. */
export const SampleTray = withTray(Host);
