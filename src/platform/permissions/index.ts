import { showAlert } from '../alert';
import { platformText } from '../texts';
import type { Permission, PermissionStatus } from './contract';
import { device } from './device';

export type { Permission, PermissionStatus } from './contract';

const unavailable = (): PermissionStatus => 'unavailable';

/** Never asks the user, and never fails: what cannot be found out is "unavailable". */
export const checkPermission = (permission: Permission) =>
  device.check(permission).catch(unavailable);

export async function checkPermissions<Asked extends Permission>(permissions: readonly Asked[]) {
  const entries = await Promise.all(
    permissions.map(async (permission) => [permission, await checkPermission(permission)]),
  );
  return Object.fromEntries(entries) as Record<Asked, PermissionStatus>;
}

/** Shows the system's question where it can still be asked. Never fails. */
export const requestPermission = (permission: Permission) =>
  device.request(permission).catch(unavailable);

/** Asks only for what the user has neither granted nor blocked. */
export async function ensurePermission(permission: Permission) {
  const status = await checkPermission(permission);
  return status === 'denied' ? requestPermission(permission) : status;
}

/** Opens the app's page in the system settings, or tells the user where to find it. */
export function openAppSettings() {
  device
    .openSettings()
    .catch(() =>
      showAlert(platformText('system_settings_title'), platformText('system_settings_message')),
    );
}
