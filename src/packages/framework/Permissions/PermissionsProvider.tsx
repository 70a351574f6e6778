import type { CustomPermissionsHandling } from '@/packages/foundation/services/permissionsHelper';
import type { PermissionEntry } from './permissionRows';
import { Permissions, type PermissionsProps } from './Permissions';

/** Makes a permission step with a fixed handling and configuration; a screen may bring its own list. */
export function PermissionsProvider(
  handling?: CustomPermissionsHandling,
  config?: object,
  list: PermissionEntry[] = [],
) {
  return function BoundPermissions(props: PermissionsProps) {
    return (
      <Permissions
        permissionsProp={[...list]}
        {...props}
        customPermissionsHandling={handling}
        config={config}
      />
    );
  };
}
