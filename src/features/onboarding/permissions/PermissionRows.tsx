/*
 * Turns PERMISSION_LIST into rows, in the order of that list, and passes each press up together
 * with its entry. The owner decides what the press leads to.
 */
import type { Permission } from '@/platform/permissions';
import { PermissionItem } from './PermissionItem';
import { PERMISSION_LIST, type PermissionEntry } from './permissionList';

interface PermissionRowsProps {
  /**
   * While this is undefined, no value is passed and the switches show as off.
   */
  granted?: Permission[];
  onPress: (entry: PermissionEntry, isGranted: boolean) => void;
}

export const PermissionRows = ({ granted, onPress }: PermissionRowsProps) =>
  PERMISSION_LIST.map((entry) => (
    <PermissionItem
      key={entry.id}
      title={entry.title}
      description={entry.description}
      icon={entry.icon}
      iconSize={30}
      value={granted?.includes(entry.permissionKey)}
      onChange={(isGranted) => onPress(entry, isGranted)}
      isLast={entry === PERMISSION_LIST.at(-1)}
      toggleTestId={`toggle_${entry.permissionKey}`}
    />
  ));
