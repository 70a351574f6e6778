import { showAlert } from '../alert';
import { platformText } from '../texts';
import type { DevicePermissions, Permission, PermissionStatus } from './contract';

type Answer = () => Promise<PermissionStatus>;

const statuses = {
  granted: 'granted',
  denied: 'blocked',
  prompt: 'denied',
  default: 'denied',
} as const;

/** Not every browser tells the state of every permission; asking for it still works there. */
async function stateOf(name: PermissionName) {
  try {
    return statuses[(await navigator.permissions.query({ name })).state];
  } catch {
    return 'denied';
  }
}

/** A question that was only waved away can be asked again. */
const refusalOf = async (name: PermissionName) =>
  (await stateOf(name)) === 'blocked' ? 'blocked' : 'denied';

const location = {
  check: async () => (isSecureContext ? stateOf('geolocation') : 'unavailable'),
  request: () =>
    new Promise((resolve) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve('granted'),
        // Only the answer is wanted, not the place, so finding none in time is no refusal.
        ({ code, PERMISSION_DENIED }) =>
          resolve((code === PERMISSION_DENIED ? refusalOf : stateOf)('geolocation')),
        { maximumAge: Infinity, timeout: 1000 },
      ),
    ),
} satisfies Record<string, Answer>;

const inBrowsers: Partial<Record<Permission, { check: Answer; request: Answer }>> = {
  notifications: {
    check: async () => statuses[Notification.permission],
    request: async () => statuses[await Notification.requestPermission()],
  },
  camera: {
    async check() {
      const devices = await navigator.mediaDevices.enumerateDevices();
      return devices.some(({ kind }) => kind === 'videoinput') ? stateOf('camera') : 'unavailable';
    },
    async request() {
      try {
        const stream = await navigator.mediaDevices.getUserMedia({ video: true });
        stream.getTracks().forEach((track) => track.stop());
        return 'granted';
      } catch (error) {
        if ((error as Error).name === 'NotAllowedError') return refusalOf('camera');
        throw error;
      }
    },
  },
  location,
  coarseLocation: location,
};

export const device: DevicePermissions = {
  check: async (permission) => inBrowsers[permission]?.check() ?? 'unavailable',
  request: async (permission) => inBrowsers[permission]?.request() ?? 'unavailable',
  // No page can open the settings of its browser.
  openSettings: async () =>
    showAlert(platformText('browser_settings_title'), platformText('browser_settings_message')),
};
