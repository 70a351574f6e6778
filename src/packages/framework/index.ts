// Loads every component of the package. The app takes each from its own module instead.
export { AppointmentCalendar } from './AppointmentCalendar/AppointmentCalendar';
export { BackgroundLocationOverlay } from './BackgroundLocationOverlay/BackgroundLocationOverlay';
export { BackgroundView } from './BackgroundView/BackgroundView';
export { ConfirmationModalJourney } from './ConfirmationModalJourney/ConfirmationModalJourney';
export { ConfirmationQuickAction } from './ConfirmationQuickAction/ConfirmationQuickAction';
export { Logout } from './Logout/Logout';
export { Permissions } from './Permissions/Permissions';
export { PermissionsItem } from './Permissions/PermissionsItem';
export { PermissionsProvider } from './Permissions/PermissionsProvider';
export { SecondPermissionStep } from './Permissions/SecondPermissionStep';
export { PermissionsDescriptionSection } from './PrivacyPermissionsOverlay/PermissionsDescriptionSection';
export { PrivacyPermissionsOverlay } from './PrivacyPermissionsOverlay/PrivacyPermissionsOverlay';
export { SubTrayItemView } from './SubTrayItem/SubTrayItemView';
export { SwitchAccount } from './SwitchAccount/SwitchAccount';
export { WebView } from './WebView/WebView';
