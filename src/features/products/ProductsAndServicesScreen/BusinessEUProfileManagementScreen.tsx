/*
 * Opens ProductDetail for the subscriber in the route, under the user's name; a subscriberId that
 * is not empty also switches on the way back.
 */
import { useRouteParams } from '@/core/navigation/routeParams';
import { ProductDetail } from './ProductDetail';

/** The product of one user of a business account. */
export default function BusinessEUProfileManagementScreen() {
  const params = useRouteParams('BusinessEUProfileManagementScreen');
  return (
    <ProductDetail
      serviceNumber={params.subscriberId}
      activeTab={params.activeTab}
      screenTitle={params.subscriberName ?? ''}
      fromUsersAndGroups={Boolean(params.subscriberId)}
    />
  );
}
