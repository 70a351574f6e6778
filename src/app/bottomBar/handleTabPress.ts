/*
 * Turns a press on a tab into navigation, depending on the login, the kind of billing, the number
 * of products and whether the customer is a business. handleTabPress is the entry; it hands
 * billing and services to a helper each and reports the tab at the end.
 */
import { directToLogin } from '@/core/navigation/directToLogin';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { NavigationItems } from '@/core/navigation/navigationItems';
import { BillingTypes } from './billingType';

export interface TabPress {
  tab: NavigationItems;
  setSelectedTab: (item: NavigationItems) => void;
  isLoggedIn?: boolean;
  hasMoreProducts?: boolean;
  serviceNumber?: string;
  billingType?: BillingTypes;
  isBusiness?: boolean;
  isBusinessOverviewEnabled?: boolean;
  hasKRTVProduct?: boolean;
}

/** The tabs of the product screen on which a subscription's payments are. */
const SUBSCRIPTION_TAB = { tv: 1, mobile: 2 };

function openBilling({
  tab: barItem,
  billingType,
  hasMoreProducts,
  serviceNumber,
  hasKRTVProduct,
}: TabPress) {
  // Several subscriptions share the summary; a single one opens its own product, on the tab with
  // its payments.
  if (billingType === BillingTypes.DIGISUB && hasMoreProducts) {
    navigationAdapter.navigate('PaymentSummaryScreen');
  } else if (billingType === BillingTypes.DIGISUB) {
    const activeTab = hasKRTVProduct ? SUBSCRIPTION_TAB.tv : SUBSCRIPTION_TAB.mobile;
    navigationAdapter.navigate('ProductsAndServicesScreen', { serviceNumber, activeTab, barItem });
  } else if (billingType === BillingTypes.PREPAID && !hasMoreProducts) {
    navigationAdapter.navigate('ProductsAndServicesScreen', { serviceNumber, barItem });
  } else {
    // Reached by postpaid accounts, by prepaid ones with several products, and when no billing
    // type is given.
    navigationAdapter.navigateWithCounter('BillingScreenSecond');
  }
}

function openServices(press: TabPress) {
  // The overview is tested first, since a business would otherwise match the next branch, which it
  // does even with one product.
  if (press.isBusiness && press.isBusinessOverviewEnabled) {
    navigationAdapter.navigate('BusinessOverview');
  } else if (press.isBusiness || press.hasMoreProducts) {
    navigationAdapter.navigate('VerticalProductSelectorScreen');
  } else {
    const { serviceNumber } = press;
    navigationAdapter.navigate('ProductsAndServicesScreen', { serviceNumber });
  }
}

/**
 * Goes where an item of the bottom bar leads. For a visitor that lies beyond the login: the guard of
 * the screen sees to it that they arrive there afterwards.
 */
export function handleTabPress(press: TabPress) {
  const { tab, setSelectedTab, isLoggedIn } = press;
  // There is no return here: the press goes on through the switch, so the login is asked for first
  // and the target is navigated to after it.
  if (!isLoggedIn) directToLogin(setSelectedTab);

  switch (tab) {
    case NavigationItems.DASHBOARD:
      navigationAdapter.navigate('Dashboard');
      break;
    case NavigationItems.BILLING_SCREEN_SECOND:
      openBilling(press);
      break;
    case NavigationItems.PRODUCT_AND_SERVICES_SCREEN:
      openServices(press);
      break;
    case NavigationItems.QMA_12_MY_ACCOUNT_SCREEN:
      navigationAdapter.navigate('QMA12MyAccountScreen');
      break;
    case NavigationItems.SHOP:
      directToLogin(setSelectedTab);
  }
  // directToLogin is given setSelectedTab as well; reporting the tab last makes the pressed one
  // stand.
  setSelectedTab(tab);
}
