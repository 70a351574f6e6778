/*
 * Shows a loader while `useAccountCreation` gathers what is known of the login, and supplies only
 * the choice made from it: the dashboard, a refusal, or a new account followed by the tariff
 * wizard. Owning a digital account with onboarding unfinished matches no branch here and is left
 * to `useContinueOnboarding`, which runs inside that hook.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getOnboardingStep } from '@/core/store/selectors/tariffPurchase';
import { setStep } from '@/core/store/slices/tariffPurchase';
import { LoadingScreen } from '@/core/ui/LoadingScreen/LoadingScreen';
import { returnTo } from '@/core/navigation/goHome';
import { useAccountCreation } from './useAccountCreation';

/** Between a login and the first-generation wizard, or the home of the older layout. */
export default function KRIDCreateAccountDAVivad() {
  const dispatch = useAppDispatch();
  const step = useAppSelector(getOnboardingStep);

  useAccountCreation({
    name: 'KRIDCreateAccountDAVivad',
    start: 'IntroScreen',
    async decide({ ownsAccounts, isDigital, isComplete, createAccount, turnAway }) {
      if (isDigital && isComplete) {
        navigationAdapter.navigateWithResetAction('Dashboard');
      } else if (ownsAccounts && !isDigital) {
        turnAway();
      } else if (!ownsAccounts) {
        await createAccount();
        // Somebody at step 0 stays there, while 1 or 3 becomes 2; the step is set before the
        // screen is shown.
        dispatch(setStep({ step: step === 0 ? 0 : 2 }));
        returnTo('TariffPurchaseScreen');
      }
    },
  });

  return <LoadingScreen />;
}
