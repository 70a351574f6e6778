/*
 * Shows the location permission as a card with a single switch. PermissionsCard gets the entry, a
 * function that reads the state from the system and one that handles a press; the key "LOCATION"
 * ties the three together and must be the same in each.
 */
import { LOCATION_PERMISSION } from '@/features/onboarding';
import { checkPermission, openAppSettings, requestPermission } from '@/platform/permissions';
import { PermissionsCard } from './PermissionsCard';

const { title, description, icon, permissionKey } = LOCATION_PERMISSION;
const entries = [{ key: 'LOCATION', title, description, icon, iconSize: 32, permissionKey }];

const checkTogglesStatus = async () => ({
  LOCATION: { isVisible: true, toggleValue: (await checkPermission(permissionKey)) === 'granted' },
});

/** Only the system takes a permission back, or gives one that it may no longer ask for. */
async function change(key: string, isWanted: boolean) {
  if (key !== 'LOCATION') return false;
  const canAsk = isWanted && (await checkPermission(permissionKey)) === 'denied';
  await (canAsk ? requestPermission(permissionKey) : openAppSettings());
  // Says that the system was asked or its settings were opened, not that the permission has
  // changed.
  return true;
}

export const LocationPermissionSection = () => (
  <PermissionsCard
    permissionsConfig={entries}
    checkTogglesStatus={checkTogglesStatus}
    onAcceptanceChange={change}
  />
);
