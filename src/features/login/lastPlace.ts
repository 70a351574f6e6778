import { modalAdapter } from '@/core/modals/modalAdapter';
import type { ModalStack } from '@/core/modals/modalStack';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { RouteName } from '@/core/navigation/routeNames';
import type { Destination } from '@/core/navigation/routeParams';
import { forgetDrafts } from '@/core/navigation/screenDrafts';

/** Screens that only stand for a moment, which is over by the next login. */
const passing: RouteName[] = [
  'AppInitializerScreen',
  'LoginByEmailScreen',
  'LoadingScreen',
  'OutageScreen',
];

interface Place {
  /** From the lowest. With its key a screen finds its draft again. */
  screens: Destination[];
  modals: ModalStack;
}

const NOWHERE: Place = { screens: [], modals: [] };

/** In memory only: the parameters of a route may be functions. */
let place = NOWHERE;

export function rememberPlace() {
  const routes = navigationAdapter.navigator?.getRootState()?.routes ?? [];
  const screens = routes
    .map(({ key, name, params }) => ({ key, name, params }) as Destination)
    .filter(({ name }) => !passing.includes(name));
  place = { screens, modals: modalAdapter.getLasting() };
}

export function forgetPlace() {
  place = NOWHERE;
  forgetDrafts();
}

/** What was open at the lock; it is given once. */
export function takePlace() {
  const taken = place;
  place = NOWHERE;
  return taken;
}
