export type Permission =
  'notifications' | 'contacts' | 'camera' | 'location' | 'coarseLocation' | 'backgroundLocation';

/**
 * "denied" can still be asked for, "blocked" is changed in the settings only, and "unavailable" not
 * at all. Android tells "blocked" from "denied" only in the answer to a request.
 */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface DevicePermissions {
  check(permission: Permission): Promise<PermissionStatus>;
  request(permission: Permission): Promise<PermissionStatus>;
  openSettings(): Promise<void>;
}
