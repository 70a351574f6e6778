import { NavigationItems } from '@/core/navigation/navigationItems';
import type { RouteName } from '@/core/navigation/routeNames';

/** A screen that is not named here belongs to the item of the screen beneath it. */
export const screenNameToNavigationItemMap: Partial<Record<RouteName, NavigationItems>> = {
  QMA12PreLoginScreen: NavigationItems.DASHBOARD,
  Dashboard: NavigationItems.DASHBOARD,
  WebViewScreen: NavigationItems.SHOP,
  BillingScreenSecond: NavigationItems.BILLING_SCREEN_SECOND,
  PaymentSummaryScreen: NavigationItems.BILLING_SCREEN_SECOND,
  BusinessOverview: NavigationItems.PRODUCT_AND_SERVICES_SCREEN,
  ProductsAndServicesScreen: NavigationItems.PRODUCT_AND_SERVICES_SCREEN,
  VerticalProductSelectorScreen: NavigationItems.PRODUCT_AND_SERVICES_SCREEN,
  QMA12MyAccountScreen: NavigationItems.QMA_12_MY_ACCOUNT_SCREEN,
};
