import { useEffect } from 'react';

import { UnleashFF } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { modalAdapter } from '@/core/modals/modalAdapter';
import { ModalEnum } from '@/core/modals/modalEnum';
import type { PlainModalName } from '@/core/modals/modalParams';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { RouteName } from '@/core/navigation/routeNames';
import type { Destination, PlainRouteName } from '@/core/navigation/routeParams';
import { selectServiceNumberFromDashboard } from '@/core/session/currentAccountSelectors';
import {
  selectKRIDOwningAccounts,
  selectKRIDServiceNumber,
  selectKRIDServiceNumbers,
  selectKRIDUserBillingAccount,
} from '@/core/session/identityAssetSelectors';
import { selectOnboardingIsDone } from '@/core/store/selectors/onboarding';
import { setServiceNumberFromDashboard } from '@/core/store/slices/currentAccount';
import { dispatch, store } from '@/core/store/store';
import { endLogin } from '../endLogin';
import { takePlace } from '../lastPlace';

/** From this many service numbers on, an account is too large for the app. */
const LARGE_ACCOUNT = 100;

/** What the login was asked for, as the parameters of its route. */
export interface LoginPurpose {
  signingSuccessfulRoute?: RouteName;
  signingSuccessfulModalName?: PlainModalName;
  /** For that screen or modal. */
  params?: object;
}

const resetTo = (name: PlainRouteName) => navigationAdapter.reset(0, [{ name }]);

function goHome() {
  const isOnboarded =
    selectOnboardingIsDone(store.getState()) ||
    !isFeatureAllowed(UnleashFF.BPU_230_QMA12) ||
    isFeatureAllowed(UnleashFF.ZEPT_2121_QMA12_TARVO_PRODUCTS_ONLY);
  resetTo(isOnboarded ? 'Dashboard' : 'OnBoardingScreen');
}

/** The end of a login closes all modals, so this one is opened by the screen that follows it. */
function LargeAccountNotice() {
  const { openModal } = useModalOpener();
  useEffect(() => openModal(ModalEnum.EXISTING_CREDENTIALS, { isLargeAccount: true }), [openModal]);
  return null;
}

function refuseLargeAccount() {
  endLogin('lapse');
  navigationAdapter.reset(0, [
    { name: 'LoadingScreen', params: { ChildComponent: LargeAccountNotice } },
  ]);
}

/**
 * Gives what runs after a login and returns the way on: where the lock found the customer, or home,
 * and above that what the login was asked for.
 */
export function useLoginCallback({
  signingSuccessfulRoute: route,
  signingSuccessfulModalName: modal,
  params,
}: LoginPurpose) {
  const { openModal } = useModalOpener();

  return () => {
    const state = store.getState();
    const serviceNumber = selectKRIDServiceNumber(state);
    const { screens, modals } = takePlace();
    const hasChosenLine = screens.length > 0 && selectServiceNumberFromDashboard(state);
    if (serviceNumber && !hasChosenLine) dispatch(setServiceNumberFromDashboard(serviceNumber));

    if (
      selectKRIDServiceNumbers(state).length >= LARGE_ACCOUNT &&
      isFeatureAllowed(UnleashFF.ZEPT_2296_BLOCK_BIG_USERS)
    ) {
      return refuseLargeAccount;
    }
    // Whoever administers a billing account of somebody else's owns nothing, and needs no account.
    if (selectKRIDOwningAccounts(state).length === 0 && !selectKRIDUserBillingAccount(state)) {
      const isQMA12 = isFeatureAllowed(UnleashFF.BPU_230_QMA12);
      return () => resetTo(isQMA12 ? 'KRIDCreateAccountQMA12' : 'KRIDCreateAccountDAVivad');
    }
    // Whoever was at home at the lock loses nothing by a question that has to come again.
    const wasAtHome = modals.length === 0 && screens.every(({ name }) => name === 'Dashboard');
    const isAskedAgain = wasAtHome && state.onboarding.unsentSteps.length > 0;
    if (!route && !modal && (screens.length === 0 || isAskedAgain)) return goHome;
    const isAtHome = screens.length === 0 || route === 'Dashboard';
    const below: Destination[] = isAtHome ? [{ name: 'Dashboard' }] : screens;
    return () => {
      navigationAdapter.reset(below.length - 1, below);
      // What was open above the screens would hide this one.
      if (route) return navigationAdapter.navigateTo({ name: route, params } as Destination);
      modalAdapter.reopen(modals);
      if (modal) openModal(modal, params);
    };
  };
}
