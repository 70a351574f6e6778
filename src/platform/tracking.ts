/*
 * Asks iOS about tracking and translates the answer into the app's own words. Asking and merely
 * checking share one path, which never rejects.
 */
import { Platform } from 'react-native';

import type { PermissionStatus } from './permissions';

export type TrackingStatus =
  'authorized' | 'denied' | 'restricted' | 'unavailable' | 'not-determined';

/**
 * "denied" means here that the question can still be asked, hence "not-determined"; a final no is
 * "blocked".
 */
const statuses: Record<PermissionStatus, TrackingStatus> = {
  granted: 'authorized',
  limited: 'restricted',
  blocked: 'denied',
  denied: 'not-determined',
  unavailable: 'unavailable',
};

async function ask(operation: 'check' | 'request'): Promise<TrackingStatus> {
  // Comes before the import, so other platforms never load the library here.
  if (Platform.OS !== 'ios') return 'unavailable';
  try {
    const library = await import('react-native-permissions');
    return statuses[await library[operation]('ios.permission.APP_TRACKING_TRANSPARENCY')];
  } catch {
    return 'unavailable';
  }
}

/** Shows the tracking question of iOS, unless it has been answered before. */
export const requestTrackingPermission = () => ask('request');

export const getTrackingStatus = () => ask('check');
