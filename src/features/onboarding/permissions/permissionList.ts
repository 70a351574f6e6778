/*
 * Holds the permissions as data, from which the rows are drawn and the keys for checking are
 * taken. An entry may carry onGranted, a follow-up for the moment the permission is gained; the
 * push entry uses it to switch notifications on.
 */
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { keyValueStorage } from '@/platform/keyValueStorage';
import type { Permission } from '@/platform/permissions';
import { pushService } from '@/platform/pushService';

export interface PermissionEntry {
  /**
   * Serves as the React key of the row, so it must be unique within the list.
   */
  id: string;
  permissionKey: Permission;
  /** Catalogue keys. */
  title: string;
  description: string;
  /** Name of a picture of the theme. */
  icon: string;
  onGranted?: () => void;
}

/**
 * Both calls start together and nobody waits for them. If either rejects, a warning is logged, and
 * the other is neither stopped nor undone.
 */
function pushGranted() {
  Promise.all([
    pushService.setUserNotificationsEnabled(true),
    keyValueStorage.setItem('isCheckedNotification', 'true'),
  ]).catch((error: unknown) => LoggerManager.warn('Switching notifications on failed', error));
}

const PUSH_PERMISSION: PermissionEntry = {
  id: 'OBpermissionPush',
  permissionKey: 'notifications',
  title: 'onboarding_push_step_title',
  description: 'onboarding_push_step_description',
  icon: 'icNotification',
  onGranted: pushGranted,
};

const CONTACTS_PERMISSION: PermissionEntry = {
  id: 'OBpermissionContacts',
  permissionKey: 'contacts',
  title: 'onboarding_contacts_step_title',
  description: 'onboarding_contacts_step_description',
  icon: 'icCallsContacts',
};

export const LOCATION_PERMISSION: PermissionEntry = {
  id: 'OBpermissionLocation',
  permissionKey: 'location',
  title: 'onboarding_permissions_location_title',
  description: 'onboarding_permissions_location_body',
  icon: 'icLocationPin',
};

/** What the app asks of the device, in the order in which it asks. */
export const PERMISSION_LIST = [PUSH_PERMISSION, CONTACTS_PERMISSION, LOCATION_PERMISSION];
