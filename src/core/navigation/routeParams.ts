import type { RouteParams } from '@/packages/foundation/navigation/navigationHolder';

export const ROUTE_ACTION_ID = 'navigationActionId';

interface RouteWithParams {
  params?: object;
}

export function getRouteParam<Value>(
  route: RouteWithParams | undefined,
  name: string,
  fallback: Value,
): Value {
  const value = (route?.params as RouteParams | undefined)?.[name];
  return value === undefined ? fallback : (value as Value);
}

/** Changes each time the screen is asked for through `navigateWithCounter`. */
export const getNavigationActionId = (route: RouteWithParams | undefined) =>
  getRouteParam(route, ROUTE_ACTION_ID, 0);

export const getAllRouteParams = (route: RouteWithParams) =>
  route.params as RouteParams | undefined;
