/*
 * Works out the bottom bar's item from the whole stack up to the screen in front, so a screen with
 * no item of its own keeps the one beneath it.
 */
import type { NavigationItems } from '@/core/navigation/navigationItems';
import { screenNameToNavigationItemMap } from '../bottomBar/screenNameToNavigationItemMap';

interface ShownState {
  routes: readonly { name: string; params?: { barItem?: NavigationItems } }[];
  index?: number;
}

/** Marks the item of the bottom bar to which the screen in front belongs. */
export function navigationHandler(
  state: ShownState | undefined,
  setActiveItem?: (item: NavigationItems) => void,
  items: Partial<Record<string, NavigationItems>> = screenNameToNavigationItemMap,
) {
  const shown = state?.routes.slice(0, (state.index ?? 0) + 1) ?? [];
  // `barItem` wins over the map, and screens with neither drop out. `Dashboard` under
  // `BusinessOverview` gives two items, of which the last counts.
  const item = shown.flatMap(({ name, params }) => params?.barItem ?? items[name] ?? []).at(-1);
  if (item) setActiveItem?.(item);
}
