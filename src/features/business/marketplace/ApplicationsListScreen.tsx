/*
 * Gives the packaged list the app's navigation adapter and wraps the route parameters in the
 * `route` shape it takes.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { ApplicationsList } from '@/packages/business/marketplace/ApplicationsList';

export default function ApplicationsListScreen() {
  return (
    <ApplicationsList
      navigation={navigationAdapter}
      route={{ params: useRouteParams('ApplicationsList') }}
    />
  );
}
