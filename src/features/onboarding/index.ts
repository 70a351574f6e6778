export { biometricsQuery, setBiometrics } from './biometrics/setBiometrics';
export { PrivacyToggleWithModal } from './consents/PrivacyToggleWithModal';
export { BaseToggle, PermissionItem } from './permissions/PermissionItem';
export { LOCATION_PERMISSION } from './permissions/permissionList';
