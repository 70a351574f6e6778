/** The items of the bottom bar, from left to right. */
export enum NavigationItems {
  DASHBOARD = 1,
  SHOP = 2,
  BILLING_SCREEN_SECOND = 3,
  PRODUCT_AND_SERVICES_SCREEN = 4,
  QMA_12_MY_ACCOUNT_SCREEN = 5,
}
