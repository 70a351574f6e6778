import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { NavigationItems } from '@/core/navigation/navigationItems';
import type { ThemeImages } from '@/core/theme';
import { KRWebRoutes } from '@/core/website/webRoutes';
import type { BillingAccountRecord } from '@/graphql/model/billingAccount';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { billingLabels, getBillingType } from './billingType';
import { handleTabPress, type TabPress } from './handleTabPress';

export interface NavigationBarElement {
  key: NavigationItems;
  icon?: PictureSource;
  selectedIcon?: PictureSource;
  /** For the greyed drawings that come without a margin, so that they match the others. */
  iconSize?: number;
  /** Catalogue key of the label. */
  text: string;
  onPress: () => void;
  disable?: boolean;
}

interface BarSituation extends Omit<TabPress, 'tab' | 'billingType'> {
  images: ThemeImages;
  billingAccount?: BillingAccountRecord | null;
  hasProducts?: boolean;
  /** Until the billing account tells whether its item is called billing, credit or subscription. */
  isBillingAwaited?: boolean;
  /** Until the operator tells whether this is a company, whose services are on another screen. */
  isSegmentAwaited?: boolean;
}

/** The items of the bottom bar as the user's login and products make them. */
export function getNavigationBarElements({
  images,
  billingAccount,
  hasProducts,
  isBillingAwaited,
  isSegmentAwaited,
  ...press
}: BarSituation): NavigationBarElement[] {
  const { isLoggedIn, isBusiness, setSelectedTab } = press;
  const billingType = getBillingType(billingAccount);
  // The login of a large company names none of its numbers, and its screens need none.
  const hasService = Boolean(
    hasProducts && !isSegmentAwaited && (press.serviceNumber || isBusiness),
  );
  const hasBilling = hasService && !isBillingAwaited;
  const open = (tab: NavigationItems) => () => handleTabPress({ ...press, tab, billingType });

  return [
    {
      key: NavigationItems.DASHBOARD,
      icon: images.icSystemHome,
      selectedIcon: images.icSystemHomeRed,
      text: 'bottom_bar_home',
      onPress: open(NavigationItems.DASHBOARD),
    },
    {
      key: NavigationItems.SHOP,
      icon: isLoggedIn ? images.icSystemShopDisable : images.icSystemShop,
      selectedIcon: images.icSystemStorRed,
      iconSize: isLoggedIn ? 21 : undefined,
      text: 'bottom_bar_shop',
      onPress() {
        const route = isLoggedIn && isBusiness ? KRWebRoutes.ESHOP_BUSINESS : KRWebRoutes.ESHOP;
        navigationAdapter.navigate('WebViewScreen', { route });
        setSelectedTab(NavigationItems.SHOP);
      },
      disable: isLoggedIn,
    },
    {
      key: NavigationItems.BILLING_SCREEN_SECOND,
      icon: hasBilling ? images.icSystemBilling : images.icSystemBillingDisable,
      selectedIcon: images.icSystemBillingRed,
      iconSize: hasBilling ? undefined : 20,
      text: billingLabels[billingType],
      onPress: open(NavigationItems.BILLING_SCREEN_SECOND),
      disable: !hasBilling,
    },
    {
      key: NavigationItems.PRODUCT_AND_SERVICES_SCREEN,
      icon: hasService ? images.icSystemToggle : images.icCostControlDisable,
      selectedIcon: images.icSystemToggleRed,
      text: 'bottom_bar_services',
      onPress: open(NavigationItems.PRODUCT_AND_SERVICES_SCREEN),
      disable: !hasService,
    },
    {
      key: NavigationItems.QMA_12_MY_ACCOUNT_SCREEN,
      icon: images.icAccountSettingsAdmin,
      selectedIcon: images.icSystemAdminRed,
      text: 'bottom_bar_account',
      onPress: open(NavigationItems.QMA_12_MY_ACCOUNT_SCREEN),
    },
  ];
}
