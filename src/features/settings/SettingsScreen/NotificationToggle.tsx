/*
 * Switches push notifications on and off. The position is read from the system's permission and
 * the stored choice at mount, and again through useAppActive. The press handler only sets the
 * state; a single effect passes each new value on to the push service and the storage.
 */
import { useCallback, useEffect, useState } from 'react';

import { useAppActive } from '@/core/hooks/useAppActive';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { checkPermission, ensurePermission, openAppSettings } from '@/platform/permissions';
import { pushService } from '@/platform/pushService';
import { SettingsToggle } from '../controls/SettingsToggle';

const STORAGE_KEY = 'isCheckedNotification';

const logFailure = (error: unknown) => LoggerManager.warn('Notification switch error:', error);

/**
 * Only the stored text "false" counts as off, so with the permission granted and nothing stored
 * yet the switch is on. Without the permission the storage is not read.
 */
const readChoice = async () =>
  (await checkPermission('notifications')) === 'granted' &&
  (await keyValueStorage.getItem(STORAGE_KEY)) !== 'false';

/** The choice is kept also when the push service cannot be told; the next start tells it. */
const applyChoice = (isOn: boolean) =>
  Promise.all([
    pushService.setUserNotificationsEnabled(isOn),
    pushService.setEnabledFeatures(isOn ? 'all' : 'none'),
    keyValueStorage.setItem(STORAGE_KEY, JSON.stringify(isOn)),
  ]);

export function NotificationToggle() {
  // Undefined until the first reading is done; the effect that applies the choice skips it, so an
  // unread state is not stored as a choice.
  const [isOn, setIsOn] = useState<boolean>();

  // Without dependencies it stays the same function, which keeps the effect below from reading
  // again at every render.
  const refresh = useCallback(() => void readChoice().then(setIsOn, logFailure), []);
  useEffect(refresh, [refresh]);
  useAppActive(refresh);

  // Runs for a value that was read as well as for a press, so showing the switch tells the push
  // service the kept choice again.
  useEffect(() => {
    if (isOn !== undefined) applyChoice(isOn).catch(logFailure);
  }, [isOn]);

  async function change() {
    // Switching off needs no permission. Switching on asks for it first, and if it is not granted
    // the state stays as it is and the system's settings open.
    if (isOn) setIsOn(false);
    else if ((await ensurePermission('notifications')) === 'granted') setIsOn(true);
    else await openAppSettings();
  }

  return (
    <SettingsToggle
      title="settings_notification_toggle_title"
      description="settings_notification_toggle_description"
      icon="icNotification"
      isSelected={isOn}
      onChange={() => void change()}
    />
  );
}
