export type { ProductAssetInfo } from './data/productAssetInfo';
export { TabContentContainer } from './ProductsAndServicesScreen/TabContentContainer';
export { GSMTarvoSubscriptionHistoryTab, SubscriptionHistoryTab } from './tabs';
