import type { NavigationState } from '@react-navigation/native';

import type { NavigationItems } from '@/core/navigation/navigationItems';
import type { RouteName } from '@/core/navigation/routeNames';
import { screenNameToNavigationItemMap } from '../bottomBar/screenNameToNavigationItemMap';

type ShownState = Pick<NavigationState, 'routes'> & { index?: number };

/** Marks the item of the bottom bar to which the screen in front belongs. */
export function navigationHandler(
  state: ShownState | undefined,
  setActiveItem?: (item: NavigationItems) => void,
  items: Partial<Record<string, NavigationItems>> = screenNameToNavigationItemMap,
) {
  const name = state?.routes[state.index ?? 0]?.name as RouteName | undefined;
  const item = name && items[name];
  if (item) setActiveItem?.(item);
}
