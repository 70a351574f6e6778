import { NavigationTypes } from '../core/constants';

/** A state or a route of the older navigation interface. */
export interface OlderRoute {
  routeName?: string;
  isTransitioning?: boolean;
  index?: number;
  routes?: OlderRoute[];
}

export interface OlderAction {
  type: string;
}

/** The deepest route that is shown. */
export function getActiveRouteInfo(state?: OlderRoute) {
  if (!state) return undefined;
  let route = state;
  for (let next: OlderRoute | undefined = state; next; next = next.routes?.[next.index ?? 0]) {
    route = next;
  }
  return { routeName: route.routeName, isTransitioning: state.isTransitioning };
}

export const getNavigationType = (action: OlderAction) => action.type.split('/')[1];

/** Whether the action led to a page; the end of a transition is none of its own. */
export const isPageChange = (action: OlderAction) =>
  Object.values(NavigationTypes).some(
    (type) => type === getNavigationType(action) && type !== NavigationTypes.COMPLETE_TRANSITION,
  );
