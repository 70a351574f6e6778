/**
 * Adds the detail route's params to the shared list; the empty export makes this a module, so the
 * declaration merges.
 */
export {};

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    QMA12MessageDetailScreen: { id?: string; subscriber?: string };
  }
}
