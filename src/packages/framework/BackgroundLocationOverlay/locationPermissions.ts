/*
 * Answers which location permissions are held and chooses between asking for background location
 * and opening the settings.
 */
import {
  checkPermission,
  openAppSettings,
  requestPermission,
  type Permission,
} from '@/platform/permissions';

const isGranted = async (permission: Permission) =>
  (await checkPermission(permission)) === 'granted';

export const openSettings = () => openAppSettings();

/**
 * Either precision is enough. Both checks run at once.
 */
export const checkForegroundLocationPermissionsGranted = async () =>
  (await Promise.all([isGranted('coarseLocation'), isGranted('location')])).includes(true);

export const checkBackgroundLocationPermissionGranted = () => isGranted('backgroundLocation');

/** Either of the two is enough. */
export const checkBackgroundAndForegroundLocationPermissionsGranted = async () =>
  (await checkBackgroundLocationPermissionGranted()) || checkForegroundLocationPermissionsGranted();

/**
 * When the overlay is not wanted, the permission is not even checked.
 */
export const getBackgroundOverlayVisibility = async (isWanted: boolean) =>
  isWanted && !(await checkBackgroundLocationPermissionGranted());

/** Android asks about "all the time" only those who have allowed "while using the app". */
export async function askForBackgroundLocation() {
  // With only `coarseLocation` granted this is true and the system is asked. With nothing granted,
  // or with background location already held, the settings open instead.
  const canAsk =
    (await checkForegroundLocationPermissionsGranted()) &&
    !(await checkBackgroundLocationPermissionGranted());
  if (canAsk) await requestPermission('backgroundLocation');
  else openSettings();
}
