import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { RouteName } from '@/core/navigation/routeNames';
import type { Destination } from '@/core/navigation/routeParams';

/** Screens that only stand for a moment, which is over by the next login. */
const passing: RouteName[] = [
  'AppInitializerScreen',
  'LoginByEmailScreen',
  'LoadingScreen',
  'OutageScreen',
];

/** In memory only: the parameters of a route may be functions. */
let place: Destination[] = [];

export function rememberPlace() {
  const routes = navigationAdapter.navigator?.getRootState()?.routes ?? [];
  place = routes
    .map(({ name, params }) => ({ name, params }) as Destination)
    .filter(({ name }) => !passing.includes(name));
}

export function forgetPlace() {
  place = [];
}

/** The screens that were open at the lock, from the lowest; they are given once. */
export const takePlace = () => place.splice(0);
