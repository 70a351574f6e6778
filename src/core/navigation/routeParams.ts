import { useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';

import type { FromLink } from '@/core/links/deepLink';
import type { RouteName } from './routeNames';

export const ROUTE_ACTION_ID = 'navigationActionId';

/**
 * The parameters of each route that takes any. The feature that owns a route adds them in its
 * `params.ts`, with `declare module '@/core/navigation/routeParams'`.
 */
export interface RouteParamList {
  LoadingScreen: {
    /** Works beneath the loader and leads on to another screen. */
    ChildComponent?: ComponentType;
  };
}

interface CommonParams extends FromLink {
  /** Changes each time the screen is asked for through `navigateWithCounter`. */
  [ROUTE_ACTION_ID]?: number;
}

export type RouteParams<Name extends RouteName> = Name extends keyof RouteParamList
  ? RouteParamList[Name] & CommonParams
  : CommonParams;

/** The routes that open without any parameter. */
export type PlainRouteName = {
  [Name in RouteName]: Record<never, never> extends RouteParams<Name> ? Name : never;
}[RouteName];

/** What follows the name of a route in a call. */
export type RouteArguments<Name extends RouteName> = [Name] extends [PlainRouteName]
  ? [params?: RouteParams<Name>]
  : [params: RouteParams<Name>];

/** A route with the parameters that it needs. */
export type Destination =
  | { name: PlainRouteName; params?: undefined }
  | {
      [Name in RouteName]: Name extends PlainRouteName
        ? { name: Name; params?: RouteParams<Name> }
        : { name: Name; params: RouteParams<Name> };
    }[RouteName];

const NONE = {};

/** The parameters of the screen that is drawn on this route. */
export function useRouteParams<Name extends RouteName>(_name: Name) {
  return (useRoute().params ?? NONE) as RouteParams<Name>;
}

export function getRouteParam<Params extends object, Key extends keyof Params>(
  route: { params?: Params } | undefined,
  name: Key,
  fallback: Exclude<Params[Key], undefined>,
) {
  const value = route?.params?.[name];
  return value === undefined ? fallback : value;
}

export const getNavigationActionId = (route: { params?: CommonParams } | undefined) =>
  getRouteParam(route, ROUTE_ACTION_ID, 0);

export const getAllRouteParams = <Params extends object>(route: { params?: Params }) =>
  route.params;
