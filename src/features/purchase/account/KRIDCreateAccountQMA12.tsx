/*
 * Turns a finished login into a navigation with reset: to the screen of the purchase named in the
 * route, or to the dashboard if none is named. `useAccountCreation` calls `decide` when the facts
 * are in and handles its failures, so a rejected `createAccount` skips the navigation below it.
 */
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { LoadingScreen } from '@/core/ui/LoadingScreen/LoadingScreen';
import { useAccountCreation } from './useAccountCreation';
import { NavigationByPurchaseTypeMap } from './useContinueOnboarding';

/** Between a login and the purchase for which it was made, or the home. */
export default function KRIDCreateAccountQMA12() {
  const { purchaseType } = useRouteParams('KRIDCreateAccountQMA12');
  const hasOnlyTarvo = useFeatureFlag(UnleashFF.ZEPT_2121_QMA12_TARVO_PRODUCTS_ONLY);

  useAccountCreation({
    name: 'KRIDCreateAccountQMA12',
    start: 'QMA12PreLoginScreen',
    purchaseType,
    async decide({ ownsAccounts, isDigital, createAccount, turnAway }) {
      if (ownsAccounts && !isDigital && hasOnlyTarvo) return turnAway();
      // A purchase needs a digital account, so an owner of another kind gets one too when the flag
      // is off; without a purchase, owning any account is enough.
      if (purchaseType ? !isDigital : !ownsAccounts) await createAccount();
      navigationAdapter.navigateWithResetAction(
        purchaseType
          ? (NavigationByPurchaseTypeMap.get(purchaseType)?.screen ?? 'TariffPurchaseNewCustomer')
          : 'Dashboard',
      );
    },
  });

  return <LoadingScreen />;
}
