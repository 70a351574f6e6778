/**
 * Adds the Dashboard route to the shared route types, with the empty export making this a module
 * so that the declaration below merges.
 */
export {};

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    Dashboard: { animateSplash?: boolean };
  }
}
