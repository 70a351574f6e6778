/*
 * Defines the tabs of the product screens as constants. Several share an index because it counts
 * within one product, so a product can use only one tab of each index.
 */
import type { Tab } from '@/packages/foundation/components/TabItem/TabItem';

/** `index` is the place of a tab's content among the contents of the product. */
const tab = (index: number, key: string): Tab => ({
  index,
  placeHolders: [],
  testID: key,
  tab_key: key,
  accessibilityLabel: key.replace(/_title$/, ''),
});

/**
 * The label for accessibility is the key without its ending, here "overview_tab".
 */
export const OverViewTab = tab(0, 'overview_tab_title');
export const UsageTab = tab(1, 'usage_tab_title');
export const ApplicationsTab = tab(1, 'applications_tab_title');
export const SubscriptionHistoryTab = tab(1, 'subscription_history_title');
/**
 * A copy with the same key and test ID, moved one place on; the original keeps index 1.
 */
export const GSMTarvoSubscriptionHistoryTab = { ...SubscriptionHistoryTab, index: 2 };
export const AddonsTab = tab(2, 'addons_tab_title');
export const DeviceTab = tab(3, 'device_tab_title');
export const OffersTab = tab(3, 'offers_tab_title');
