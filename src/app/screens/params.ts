/**
 * Adds the parameters of two screens to the shared route list. The empty export makes this a
 * module, so that the declaration extends the other module instead of standing in for it.
 */
export {};

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    AlertScreen: { errorMessage?: string };
    ForcedUpgradeScreen: { canSkip?: boolean };
  }
}
