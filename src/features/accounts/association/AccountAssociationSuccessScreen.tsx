/*
 * Fills the general success screen with the texts and the target from the route's params, and
 * resets the navigation to that target on a press.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { QMA12SuccessScreen } from '../QMA12SuccessScreen';

export default function AccountAssociationSuccessScreen() {
  // Each default stands in for its own param when that is undefined. The description has none, so
  // without it the screen shows just the title.
  const {
    title = 'account_association_success_title',
    buttonText = 'account_association_success_button',
    description,
    path = 'Dashboard',
  } = useRouteParams('AccountAssociationSuccessScreen');

  return (
    <QMA12SuccessScreen
      id="account_association"
      title={title}
      description={description}
      buttonText={buttonText}
      onPress={() => navigationAdapter.navigateWithResetAction(path)}
    />
  );
}
