/*
 * Joins the stored progress of the onboarding to the general step list that draws it. The account
 * type decides which steps there are, and the store tells which of them are answered and which
 * have to be asked again. Each finished step is written back to the store under its index, which
 * brings the next render closer to the finished state. Pressing the last button resets the
 * navigation to the dashboard.
 */
import { useEffect } from 'react';
import { Keyboard } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useShowTray } from '@/core/navigation/useShowTray';
import { selectIsBillingAccount } from '@/core/session/currentAccountSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { onboardingSelector } from '@/core/store/selectors/onboarding';
import { finishOnBoarding, startOnBoarding, updateStep } from '@/core/store/slices/onboarding';
import { Images, useThemeImages } from '@/core/theme';
import OnBoarding, { StepStatuses } from '@/packages/onboarding';
import { useAgreementModals } from '../agreements/useAgreementModals';
import { componentList, getStepsConfigurations } from './stepConfigurations';
import { getAdditionalTrackingInfo, trackCongratulations, trackOnboardingStep } from './tracking';
import { useSplashHandOver } from './useSplashHandOver';

/**
 * Pictures that do not come from the theme. The theme's images are spread after these and win
 * where a key is the same.
 */
const stepImages = {
  OBadressStepImage: Images.location,
  OBidStepImage: Images.protection,
  OBbiometricsStepImage: Images.recognition,
  OBpaymentStepImage: Images.payment,
  OBpermissionsStepImage: Images.padlock,
};

function finish() {
  // A reset leaves the dashboard as the only route, so going back does not lead into the
  // onboarding.
  navigationAdapter.reset(0, [{ name: 'Dashboard' }]);
  trackCongratulations();
}

/** Sets the app up after the first login, from the step at which the user left off. */
export default function OnboardingScreen() {
  const { animateSplash = false } = useRouteParams('OnBoardingScreen');
  const dispatch = useAppDispatch();
  const { isStarted, checkedSteps, unsentSteps } = useAppSelector(onboardingSelector);
  const configurations = getStepsConfigurations(useAppSelector(selectIsBillingAccount));
  const images = useThemeImages();
  const getLogoRef = useSplashHandOver(animateSplash);
  useShowTray(false);
  // Whoever went to the login before the agreements came up is asked here.
  useAgreementModals();

  // Progress is matched by index, not by step type, so the order of the configurations must agree
  // with what was stored.
  const findChecked = (index: number) => checkedSteps.find(({ id }) => id === index);
  // The last user of this device may have had more steps than this one.
  const isFinished = checkedSteps.length >= configurations.length;
  // With step 0 stored out of three this is 1. It is -1 when every step is stored, but then
  // isFinished holds and the value is not used.
  const firstOpen = configurations.findIndex((_, id) => !findChecked(id));
  // Stored steps count as a start too, so a returning user is not shown the start again.
  const isUnderWay = isStarted || checkedSteps.length > 0;

  useEffect(() => {
    // Done in an effect because the store must not be changed during a render.
    if (isFinished) dispatch(finishOnBoarding());
  }, [isFinished, dispatch]);

  // The key changes with the number of steps, for instance from 1 to 3 on another account type,
  // and so makes React build the list anew instead of keeping state that belongs to other steps.
  return (
    <OnBoarding
      key={configurations.length}
      steps={configurations.map((step, id) => ({
        ...step,
        id,
        status: findChecked(id)?.status ?? StepStatuses.NEW,
        extraData: {
          ...step.extraData,
          isAnswered: Boolean(findChecked(id)),
          isAskedAgain: unsentSteps.includes(id),
        },
      }))}
      initialActiveSteps={isUnderWay && !isFinished ? [firstOpen] : []}
      componentList={componentList}
      stepsImages={{ ...stepImages, ...images }}
      isStarted={isUnderWay}
      isFinished={isFinished}
      isTermsAndConditionsAccepted
      userName="User"
      withTracking
      getAdditionalTrackingInfo={getAdditionalTrackingInfo}
      getLogoRef={getLogoRef}
      onStartPress={() => dispatch(startOnBoarding())}
      onStepUpdate={(_, id, status) => {
        Keyboard.dismiss();
        // The first status of a step is kept. A step that reports again is still tracked, but not
        // stored a second time.
        if (!findChecked(id)) dispatch(updateStep({ id, status }));
        trackOnboardingStep();
      }}
      onFinishPress={finish}
    />
  );
}
