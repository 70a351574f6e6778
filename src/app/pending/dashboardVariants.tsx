import { PendingScreen } from './PendingScreen';

/** Stands for the home of the older layout. */
export const DAVivadDashboardScreen = PendingScreen;

/** Stands for what fills the older layout's tray. */
export const TrayController = (_: { setIsLogoutModalVisible: (isVisible: boolean) => void }) =>
  null;
