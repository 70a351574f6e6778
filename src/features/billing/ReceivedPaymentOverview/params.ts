/**
 * Adds the received-payments route and its id to the shared route types; the empty export makes
 * this a module, so the declaration merges.
 */
export {};

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    ReceivedPaymentOverview: { id: string };
  }
}
