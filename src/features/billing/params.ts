export {};

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    /** `ba` is the billing account; without it the user's usual one shows. */
    BillingScreenSecond: { ba?: string };
    /** A bill by its id, or with `isCurrentBill` the period that has not been billed yet. */
    BillingScreenThird: { id?: string; billingAccountId?: string; isCurrentBill?: boolean };
    PdfFileScreen: { billingAccountId?: string; billNo?: string };
  }
}
