export type { ProductAssetInfo, ProductTabProps } from './data/productAssetInfo';
export { TabContentContainer } from './ProductsAndServicesScreen/TabContentContainer';
export { GSMTarvoSubscriptionHistoryTab, SubscriptionHistoryTab } from './tabs';
