import { Platform } from 'react-native';

import {
  PermissionsHelper,
  type PermissionFlags,
} from '@/packages/foundation/services/permissionsHelper';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { getContactsAccess, requestContactsAccess } from '@/platform/contacts';
import {
  checkPermission,
  openAppSettings,
  requestPermission,
  type PermissionStatus,
} from '@/platform/permissions';
import { canScanPictures } from '@/platform/QrScanner';

type Answer = () => Promise<PermissionStatus>;

/** Who has just refused on iOS is not told so again; Android may block without having asked. */
async function obtain(check: Answer, request: Answer) {
  const status = await check();
  if (status !== 'denied') return status;
  const answer = await request();
  return answer === 'blocked' && Platform.OS !== 'android' ? 'denied' : answer;
}

function offerSettings(title: string, message: string, cancel: string, settings: string) {
  const { translate } = Translator;
  const buttons = [
    { text: translate(cancel), style: 'cancel' as const },
    { text: translate(settings), onPress: openAppSettings },
  ];
  // Raised once the touch that led here has been handled.
  setTimeout(
    () => showAlert(translate(title), translate(message), buttons, { cancelable: true }),
    1,
  );
}

/** Runs one of the two actions, or neither where the user has only just said no. */
export async function checkCameraPermission(onGranted: () => void, onBlocked: () => void) {
  // Such a scanner asks for the camera itself, and reads a picture file without one.
  if (canScanPictures) return onGranted();
  const status = await obtain(
    () => checkPermission('camera'),
    () => requestPermission('camera'),
  );
  if (status === 'granted') onGranted();
  if (status === 'blocked') onBlocked();
}

export const onPermissionBlocked = () =>
  offerSettings(
    'voucher_camera_permission_title',
    'voucher_camera_permission_description',
    'voucher_camera_permission_cancel_btn_text',
    'voucher_camera_permission_app_setting_btn_text',
  );

export const canReadContacts = (status: PermissionStatus) =>
  status === 'granted' || status === 'limited';

/** Asks for the contacts where it can, and offers the system settings where they are blocked. */
export async function checkContactsPermission(onGranted?: () => void) {
  const status = await obtain(getContactsAccess, requestContactsAccess);
  if (canReadContacts(status)) onGranted?.();
  if (status === 'blocked') {
    offerSettings(
      'contacts_permission_alert_title',
      'contacts_permission_alert_message',
      'contacts_permission_alert_cancel_title',
      'contacts_permission_alert_confirm_title',
    );
  }
}

export const requestContactsPermissions = (status: PermissionFlags) =>
  new PermissionsHelper().requestPermissions(undefined, status);
