/*
 * Maps the app's permission names to those of the system and passes checks and requests to the
 * permissions library, which is imported when a method is first called. Notifications take a
 * separate route, as the library has its own calls for them.
 */
import { Platform } from 'react-native';
import type { Permission as SystemPermission } from 'react-native-permissions';

import type { DevicePermissions, Permission } from './contract';

const library = () => import('react-native-permissions');

/**
 * A name without an entry is answered with "unavailable", as backgroundLocation is on iOS. There
 * both location names lead to the same permission, so they share one answer.
 */
const systemNames: Record<string, Partial<Record<Permission, SystemPermission>>> = {
  android: {
    contacts: 'android.permission.READ_CONTACTS',
    camera: 'android.permission.CAMERA',
    location: 'android.permission.ACCESS_FINE_LOCATION',
    coarseLocation: 'android.permission.ACCESS_COARSE_LOCATION',
    backgroundLocation: 'android.permission.ACCESS_BACKGROUND_LOCATION',
  },
  ios: {
    contacts: 'ios.permission.CONTACTS',
    camera: 'ios.permission.CAMERA',
    location: 'ios.permission.LOCATION_WHEN_IN_USE',
    coarseLocation: 'ios.permission.LOCATION_WHEN_IN_USE',
  },
};

export const device: DevicePermissions = {
  async check(permission) {
    const { check, checkNotifications } = await library();
    if (permission === 'notifications') return (await checkNotifications()).status;
    const name = systemNames[Platform.OS]?.[permission];
    return name ? check(name) : 'unavailable';
  },
  async request(permission) {
    const { request, requestMultiple, requestNotifications } = await library();
    if (permission === 'notifications') {
      return (await requestNotifications(['badge', 'sound', 'alert'])).status;
    }
    const name = systemNames[Platform.OS]?.[permission];
    // Two permissions are asked for, but only the answer for the exact place is returned: a user
    // who allows just the rough one does not count as having granted "location".
    if (name === 'android.permission.ACCESS_FINE_LOCATION') {
      // Android 12 ignores a request for the exact place that leaves out the rough one.
      return (await requestMultiple([name, 'android.permission.ACCESS_COARSE_LOCATION']))[name];
    }
    return name ? request(name) : 'unavailable';
  },
  openSettings: async () => (await library()).openSettings('application'),
};
