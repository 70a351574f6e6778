import { NativeModules, Platform } from 'react-native';

import { nativePart } from './nativePart';

interface DataUsageAccessModule {
  openDataUsageAccess(callback: (isGranted: boolean) => void): void;
}

const noAccess: DataUsageAccessModule = { openDataUsageAccess: (callback) => callback(false) };

const dataUsageAccess =
  Platform.OS === 'android'
    ? nativePart('OpenDataUsageAccess', NativeModules.OpenDataUsageAccess, noAccess)
    : noAccess;

/**
 * Opens Android's screen for access to usage data and tells whether it was granted there. Without
 * the operator's native part nothing opens and nothing is granted.
 */
export const openDataUsageAccess = (callback: (isGranted: boolean) => void) =>
  dataUsageAccess.openDataUsageAccess(callback);
