/*
 * Chooses the header, the tabs and their contents from a product's subscription, product and
 * payment types. Every page starts as a pair of tab and content; config splits the pairs into two
 * parallel lists and writes the position into the tab. The tabs are then filtered by feature flags
 * while the contents stay complete. Content must therefore be looked up by a tab's index, not by
 * its place in the filtered list.
 */
import type { ComponentType } from 'react';

import { FeatureFlagEnum, type FeatureFlag } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { SubscriptionHistoryContent, SubscriptionOverviewContent } from '@/features/subscriptions';
import { ProductTypes, SubscriptionType } from '@/graphql/model/productTypes';
import type { Tab } from '@/packages/foundation/components/TabItem/TabItem';
import { AddonsTabContent } from '../addons/AddonsTabContent';
import { ApplicationsTabContent } from '../applications/ApplicationsTabContent';
import {
  ProductPaymentType,
  type ProductConsumptionData,
  type ProductTabProps,
} from '../data/productAssetInfo';
import { DeviceTabContent } from '../devices/DeviceTabContent';
import { OffersTabContent } from '../offers/OffersTabContent';
import { MyPlanBastionix } from '../overview/MyPlanBastionix';
import { MyPlanFBB } from '../overview/MyPlanFBB';
import { MyPlanFixedLine } from '../overview/MyPlanFixedLine';
import { MyPlanKRTV } from '../overview/MyPlanKRTV';
import { MyPlanPayGo } from '../overview/MyPlanPayGo';
import { MyPlanPayM } from '../overview/MyPlanPayM';
import {
  AddonsTab,
  ApplicationsTab,
  DeviceTab,
  OffersTab,
  OverViewTab,
  SubscriptionHistoryTab,
  UsageTab,
} from '../tabs';
import { UsageTabContent } from '../usage/UsageTabContent';
import {
  HeaderBastionix,
  HeaderDefaultConfig,
  HeaderFBB,
  HeaderFixedLine,
  HeaderFMS,
  HeaderGSMPostpaid,
  HeaderGSMPrepaid,
  HeaderKRTV,
  type ProductHeaderConfig,
} from './headerConfigs';

type Content = ComponentType<ProductTabProps>;
/**
 * Keeping the two together until config splits them means that neither list can shift against the
 * other.
 */
type Page = [Tab, Content];
type ProductKind = Pick<ProductConsumptionData, 'paymentType' | 'productType' | 'subscriptionType'>;

interface ScreenConfig {
  headerConfig: ProductHeaderConfig;
  /**
   * The indexes can have gaps, as in 0, 1, 3 for a mobile product without add-ons.
   */
  tabs: Tab[];
  screens: Content[];
}

const overview = (content: Content): Page => [OverViewTab, content];
const subscription = overview(SubscriptionOverviewContent);
const usage: Page = [UsageTab, UsageTabContent];
const applications: Page = [ApplicationsTab, ApplicationsTabContent];
const payments: Page = [SubscriptionHistoryTab, SubscriptionHistoryContent];
const addons: Page = [AddonsTab, AddonsTabContent];
const device: Page = [DeviceTab, DeviceTabContent];
const offers: Page = [OffersTab, OffersTabContent];

/**
 * The order of the arguments sets the order and the index of the tabs. Each tab is copied before
 * it gets its index, because the same tab object serves several products at different positions:
 * the device tab has 3 for a fixed line but 2 for broadband.
 */
const config = (headerConfig: ProductHeaderConfig, ...pages: Page[]): ScreenConfig => ({
  headerConfig,
  tabs: pages.map(([tab], index) => ({ ...tab, index })),
  screens: pages.map(([, content]) => content),
});

function createProductAssetScreenConfig(
  { subscriptionType, productType, paymentType }: ProductKind,
  isQMA12: boolean,
) {
  // Has to come before the switch: a digital subscription can also carry a subscription type that
  // matches a case there, and would then get the pages of an ordinary product.
  if (productType === ProductTypes.DIGISUB) {
    // Without isQMA12 the subscription type plays no part, and a TV gets the same two pages as a
    // mobile.
    if (!isQMA12) return config(HeaderGSMPostpaid, subscription, payments);
    return subscriptionType === SubscriptionType.KrtvSubscription
      ? config(HeaderKRTV, subscription, payments, device)
      : config(HeaderGSMPostpaid, subscription, usage, payments, addons, offers);
  }
  switch (subscriptionType) {
    case SubscriptionType.GsmSubscription:
      // A payment type that is missing or unknown ends up with the prepaid pages.
      return paymentType === ProductPaymentType.POSTPAID
        ? config(HeaderGSMPostpaid, overview(MyPlanPayM), usage, addons, device)
        : config(HeaderGSMPrepaid, overview(MyPlanPayGo), usage, addons, device);
    case SubscriptionType.FixSubscription:
      return config(HeaderFixedLine, overview(MyPlanFixedLine), usage, addons, device);
    case SubscriptionType.FmsSubscription:
      return config(HeaderFMS, overview(MyPlanPayM), usage, addons, device);
    case SubscriptionType.KrtvSubscription:
      return config(HeaderKRTV, overview(MyPlanKRTV), applications, addons, device);
    case SubscriptionType.FbbSubscription:
      return config(HeaderFBB, overview(MyPlanFBB), addons, device);
    case SubscriptionType.SecSubscription:
      return config(HeaderBastionix, overview(MyPlanBastionix));
    // Also reached when the subscription type is undefined. With no pages both lists are empty, so
    // callers must cope with a product that has no tabs.
    default:
      return config(HeaderDefaultConfig);
  }
}

/**
 * Tabs without an entry here don't depend on a flag and are shown whenever the product has them.
 */
const tabFlags: Partial<Record<string, FeatureFlag>> = {
  [AddonsTab.tab_key]: FeatureFlagEnum.BPU_2196_ADDONS_TAB,
  [DeviceTab.tab_key]: FeatureFlagEnum.BPU_2196_DEVICE_TAB,
  [OffersTab.tab_key]: FeatureFlagEnum.BPU_1992_JUBIL_TAB,
};

function featureGuardFilter({ tab_key }: Tab) {
  const flag = tabFlags[tab_key];
  return !flag || isFeatureAllowed(flag);
}

/** The content of a tab that is switched off keeps its place, so that no index changes. */
export function loadProductAssetScreenConfig(kind: ProductKind, isQMA12: boolean): ScreenConfig {
  // The filter must run after the indexes are set, and nothing may renumber the tabs afterwards.
  // If the add-ons were off and the device tab of a mobile product went from 3 to 2, it would open
  // the content of the add-ons.
  const { tabs, ...rest } = createProductAssetScreenConfig(kind, isQMA12);
  return { ...rest, tabs: tabs.filter(featureGuardFilter) };
}
