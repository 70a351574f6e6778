export { SubscriptionHistoryContent } from './history/SubscriptionHistoryContent';
export { useNextPayment } from './history/useNextPayment';
export { SubscriptionOverviewContent } from './overview/SubscriptionOverviewContent';
