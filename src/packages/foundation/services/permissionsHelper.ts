import { checkPermission, requestPermission, type Permission } from '@/platform/permissions';
import { LoggerManager } from './loggerManager';

/** Choices that the host keeps itself; the phone knows nothing of them. */
export const localPermissions = {
  NETWORK: 'NETWORK',
  PERSONALIZED_SERVICES: 'PERSONALIZED_SERVICES',
  BIOMETRIC: 'BIOMETRIC',
} as const;

export const IOSPermissionTypes = { PUSH_NOTIFICATIONS: 'PUSH_NOTIFICATIONS' } as const;

/** The phone's permission behind each key of a permission list. */
export const permissions: Record<string, Permission | undefined> = {
  [IOSPermissionTypes.PUSH_NOTIFICATIONS]: 'notifications',
  CAMERA: 'camera',
  CONTACTS: 'contacts',
  LOCATION: 'location',
};

export type PermissionFlags = Record<string, boolean>;

/** A flag, a status, or a record with a status. */
type PermissionState = boolean | string | { status: string } | null | undefined;

/** How the host reads and keeps its local permissions. */
export interface CustomPermissionsHandling {
  getQuilixPermissionsStatus?: (key: string) => Promise<PermissionState>;
  /** Told the user's choice, and answers with the state that holds afterwards. */
  setLocalPermission?: (
    key: string,
    isWanted: boolean,
    config?: object,
  ) => Promise<PermissionState>;
}

const isLocal = (key: string) => Object.hasOwn(localPermissions, key);

function isGranted(state: PermissionState) {
  const status = typeof state === 'object' ? state?.status : state;
  return status === true || status === 'granted';
}

/** Finds the state of all keys, in their order: the phone shows one question at a time. */
async function toFlags(
  keys: string[],
  find: (key: string) => Promise<PermissionState> | PermissionState,
) {
  const flags: PermissionFlags = {};
  for (const key of keys) {
    try {
      flags[key] = isGranted(await find(key));
    } catch (error) {
      LoggerManager.warn('PermissionsHelper', `${key} counts as not granted.`, error);
      flags[key] = false;
    }
  }
  return flags;
}

/** Reads and asks for the permissions of a list. One that is refused or fails is simply off. */
export class PermissionsHelper {
  static getPermissionStatus = (permission: Permission) => checkPermission(permission);

  /** Leaves out local permissions that the host cannot read. */
  static async readPermissions(keys: string[], handling?: CustomPermissionsHandling) {
    const readable = keys.filter((key) => !isLocal(key) || handling?.getQuilixPermissionsStatus);
    const read = (key: string) => {
      if (isLocal(key)) return handling?.getQuilixPermissionsStatus?.(key);
      const permission = permissions[key];
      return permission && PermissionsHelper.getPermissionStatus(permission);
    };
    const states = await Promise.all(readable.map((key) => toFlags([key], read)));
    return Object.assign({}, ...states) as PermissionFlags;
  }

  requestPermissions(
    config: object | undefined,
    wanted: PermissionFlags,
    handling?: CustomPermissionsHandling,
  ) {
    return toFlags(Object.keys(wanted), (key) => {
      const isWanted = !!wanted[key];
      if (isLocal(key)) return handling?.setLocalPermission?.(key, isWanted, config) ?? isWanted;
      const permission = permissions[key];
      return isWanted && permission && requestPermission(permission);
    });
  }
}
