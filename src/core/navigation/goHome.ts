import { UnleashFF } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { PlainRouteName } from '@/core/navigation/routeParams';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';

/** Never leaves the wizard lying under the screen to which it leads. */
export function returnTo(name: PlainRouteName) {
  const routes = navigationAdapter.navigator?.getRootState()?.routes;
  if (routes?.some((route) => route.name === name)) navigationAdapter.navigate(name);
  else navigationAdapter.navigateWithResetAction(name);
}

const isQMA12 = () => isFeatureAllowed(UnleashFF.BPU_230_QMA12);

/** While customers are moved over, the usual route of the home shows the wizard. */
export const getHomeRoute = () =>
  isQMA12() && isFeatureAllowed(UnleashFF.EPC_8280_MIGRATE_PRE_POST_2KR_TARVO_APP)
    ? 'QMA12DashboardScreen'
    : 'Dashboard';

export function goHome() {
  const welcome = isQMA12() ? 'QMA12PreLoginScreen' : 'IntroScreen';
  returnTo(selectIsLoggedIn(store.getState()) ? getHomeRoute() : welcome);
}
