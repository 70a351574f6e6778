/*
 * Keeps the list of granted permissions, read again on focus and when the app becomes active, and
 * extended when a request succeeds. The state draws the screen, while the ref holds the same list
 * for the callbacks, which can then stay stable; keep writes both.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import { useAppActive } from '@/core/hooks/useAppActive';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { checkPermissions, requestPermission, type Permission } from '@/platform/permissions';
import { PERMISSION_LIST, type PermissionEntry } from './permissionList';

const keys = PERMISSION_LIST.map(({ permissionKey }) => permissionKey);

/** Which permissions are granted, also after a visit to the system's settings; nothing until known. */
export function useDevicePermissions() {
  const isFocused = useIsFocused();
  const [granted, setGranted] = useState<Permission[]>();
  const known = useRef<Permission[]>(undefined);

  const keep = useCallback((permissions: Permission[]) => {
    known.current = permissions;
    setGranted(permissions);
  }, []);

  const load = useCallback(
    () =>
      checkPermissions(keys).then((statuses) => {
        const now = keys.filter((key) => statuses[key] === 'granted');
        LoggerManager.debug('Permissions, loadPermissionsStatus, grantedKeys', now);
        for (const { permissionKey, onGranted } of PERMISSION_LIST) {
          // Before the first check known.current is undefined, and undefined === false is false,
          // so permissions granted earlier trigger nothing. If contacts were known and
          // notifications are now granted too, only the notifications entry is told.
          const wasMissing = known.current?.includes(permissionKey) === false;
          if (wasMissing && now.includes(permissionKey)) onGranted?.();
        }
        // Has to follow the loop, which compares the new list with the old one.
        keep(now);
      }),
    [keep],
  );

  useEffect(() => {
    if (isFocused) void load();
  }, [isFocused, load]);
  useAppActive(() => void load());

  /** Tells whether the user has granted it. */
  const request = useCallback(
    async ({ permissionKey, onGranted }: PermissionEntry) => {
      // Any other answer leaves the list as it was.
      if ((await requestPermission(permissionKey)) !== 'granted') return false;
      LoggerManager.debug('Permissions, requestDevicePermissions, permissionKey', permissionKey);
      keep([...(known.current ?? []), permissionKey]);
      onGranted?.();
      return true;
    },
    [keep],
  );

  return { granted, request };
}
