import { UnleashFF } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { returnToLogin } from '@/core/navigation/returnToLogin';
import { selectUserId } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { endLogin, forgetBelongings } from './endLogin';
import { readTabs } from './tabs';

/** Whose login has lapsed in another tab, and here with it. */
let waitingFor: string | undefined;

/**
 * Takes over what another tab has done with the login that all tabs share. Called before anything is
 * asked of a service, since a tab that slept may not have heard of it.
 */
export function followTabs() {
  const shared = readTabs();
  if (!shared?.user && !shared?.ending) return;
  const state = store.getState();
  const user = selectUserId(state);
  const lastCustomer = state.lastCustomer.id;
  const welcome = isFeatureAllowed(UnleashFF.BPU_230_QMA12) ? 'QMA12PreLoginScreen' : 'IntroScreen';

  if (user && user !== shared.user) {
    const isLapse = shared.ending === 'lapse';
    waitingFor = isLapse ? user : undefined;
    endLogin(isLapse ? 'lapse' : 'logout', 'elsewhere');
    // A login that began by itself could be that of whoever is at the other tab.
    returnToLogin(welcome);
  } else if (!user && lastCustomer && shared.ending !== 'lapse' && shared.user !== lastCustomer) {
    // It waited here for a customer who has logged out, or whose place somebody else has taken.
    forgetBelongings();
  } else if (!user && waitingFor && waitingFor === shared.user) {
    waitingFor = undefined;
    if (navigationAdapter.navigator?.getCurrentRoute()?.name === welcome) returnToLogin();
  }
}
