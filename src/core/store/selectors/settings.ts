/*
 * Reads the `settings` slice, taking a missing permission list for an empty one.
 */
import type { RootState } from '../store';

/**
 * Shared, because a new `[]` on each call would look like a change to subscribers.
 */
const none: string[] = [];

export const selectSettingsState = ({ settings }: RootState) => settings;
export const selectAcceptedPermissions = ({ settings }: RootState) =>
  settings.acceptedPermissions ?? none;
export const isPermissionAccepted = (permission: string) => (state: RootState) =>
  selectAcceptedPermissions(state).includes(permission);
export const selectBiometricsEnabled = ({ settings }: RootState) => settings.biometricsEnabled;
