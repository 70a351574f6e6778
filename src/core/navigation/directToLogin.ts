import { navigationAdapter } from './navigationAdapter';
import { NavigationItems } from './navigationItems';

/** Asks a visitor to log in; with a setter, home becomes the selected item of the bottom bar. */
export function directToLogin(setSelectedTab?: (item: NavigationItems) => void) {
  navigationAdapter.navigate('LoginByEmailScreen');
  setSelectedTab?.(NavigationItems.DASHBOARD);
}
