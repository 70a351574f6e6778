import { navigationAdapter } from './navigationAdapter';
import type { PlainRouteName } from './routeParams';

/** After a login has ended by itself: no screen of it stays beneath for back to lead to. */
export function returnToLogin(target: PlainRouteName = 'LoginByEmailScreen') {
  const { navigator } = navigationAdapter;
  // The way past an upgrade that is due must not be to wait for the lock.
  if (!navigator || navigator.getCurrentRoute()?.name === 'ForcedUpgradeScreen') return;
  navigationAdapter.navigateWithResetAction(target);
}
