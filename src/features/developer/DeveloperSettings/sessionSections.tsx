/*
 * Lets a developer replay, skip or reset the stages of a session: onboarding, biometrics and
 * login. The sections hold no state of their own; they read the store through selectors and change
 * it by dispatching, so the rows redraw from the result. The values are spread over several
 * slices, which is why one reset can take more than one dispatch.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { clearStorage as clearOnboardingCache } from '@/core/store/onboardingCache';
import { selectOnboardingIsDone } from '@/core/store/selectors/onboarding';
import { isPermissionAccepted } from '@/core/store/selectors/settings';
import { selectTermsAndConditionsAccepted } from '@/core/store/selectors/termsAndConditions';
import { changeData } from '@/core/store/slices/developerSettings';
import { resetState } from '@/core/store/slices/login';
import { clearStorage, finishOnBoarding } from '@/core/store/slices/onboarding';
import { togglePermission } from '@/core/store/slices/settings';
import { localPermissions } from '@/packages/foundation/services/permissionsHelper';
import { ButtonRow, SettingRow, ToggleRow } from '../rows/controlRows';
import { DeveloperSectionCard } from '../rows/DeveloperSectionCard';

export function OnboardingSection() {
  const dispatch = useAppDispatch();
  // Either sign is enough: accepted terms with onboarding still unfinished give true, and so does
  // a finished onboarding. With neither there is nothing to reset, and the button is disabled.
  const hasBegun = useAppSelector(
    (state) => selectTermsAndConditionsAccepted(state) || selectOnboardingIsDone(state),
  );
  // Onboarding is kept in a cache and in a slice, each with its own clearing action. Dispatching
  // just one would leave the other's values in place.
  const reset = () => {
    dispatch(clearOnboardingCache());
    dispatch(clearStorage());
  };
  return (
    <DeveloperSectionCard title="Onboarding" icon="icCar">
      <SettingRow
        setting="isRedirectDisabled"
        title="Do not redirect"
        description="Do not redirect uncompleted (to onboarding) or completed users (to dashboard)"
      />
      <ButtonRow
        title="Reset onboarding"
        description="Show onboarding on app launch"
        disabled={!hasBegun}
        buttonText="Reset"
        onPress={reset}
        testID="DSresetOnboarding"
      />
      <ButtonRow
        title="Finish onboarding"
        description="Skip onboarding"
        buttonText="Reset"
        onPress={() => dispatch(finishOnBoarding())}
        testID="DSfinishOnboarding"
      />
      <SettingRow
        setting="showAllOnboardingConsents"
        title="Show all consents"
        description="Show all onboarding consents regardless their current state from backend"
        hasLine={false}
      />
    </DeveloperSectionCard>
  );
}

export function LoginSection() {
  const dispatch = useAppDispatch();
  // The row's handler ignores the new position of the switch and sends only the permission, so the
  // slice works out the next value from the one it holds.
  const hasBiometrics = useAppSelector(isPermissionAccepted(localPermissions.BIOMETRIC));
  // Sets two developer settings to false besides resetting the login slice. The last button of the
  // section dispatches resetState alone.
  const resetLogin = () => {
    dispatch(changeData({ key: 'isLoggedIn', value: false }));
    dispatch(changeData({ key: 'isPreOnboardingTutorial', value: false }));
    dispatch(resetState());
  };
  return (
    <DeveloperSectionCard title="Login" icon="icPasswordKey">
      <ToggleRow
        title="Biometrics Login"
        description="Enable the biometrics login"
        value={hasBiometrics}
        onChange={() => dispatch(togglePermission(localPermissions.BIOMETRIC))}
      />
      <ButtonRow
        title="Reset login slice"
        buttonText="Reset"
        onPress={resetLogin}
        testID="DSresetLogin"
      />
      <ButtonRow
        title="Reset Whole Login state"
        buttonText="Reset"
        hasLine={false}
        onPress={() => dispatch(resetState())}
        testID="DSresetCompleteLogin"
      />
    </DeveloperSectionCard>
  );
}
