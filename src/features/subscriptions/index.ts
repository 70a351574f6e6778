export { SubscriptionHistoryContent } from './history/SubscriptionHistoryContent';
export { SubscriptionOverviewContent } from './overview/SubscriptionOverviewContent';
