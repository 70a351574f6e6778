import type { PermissionsItemProps } from './PermissionsItem';

/** Whatever an entry says of its row holds over what the step works out. */
export interface PermissionEntry extends Partial<PermissionsItemProps> {
  permissionsKey: string;
  title: string;
  subPermissions?: PermissionEntry[];
}

interface PermissionRow {
  entry: PermissionEntry;
  parentKey?: string;
  isLast: boolean;
}

/** Each entry, followed by all that are nested in it. */
export const toRows = (entries: PermissionEntry[] = [], parentKey?: string): PermissionRow[] =>
  entries.flatMap((entry, index) => [
    { entry, parentKey, isLast: index === entries.length - 1 && !entry.subPermissions?.length },
    ...toRows(entry.subPermissions, entry.permissionsKey),
  ]);

/** The same flag for these entries and all that are nested in them. */
export const flagAll = (entries: PermissionEntry[] | undefined, isOn: boolean) =>
  Object.fromEntries(toRows(entries).map(({ entry }) => [entry.permissionsKey, isOn]));
