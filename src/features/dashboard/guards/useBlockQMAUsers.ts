/*
 * Decides from two flags, the picked account and the billing accounts whether the user may stay,
 * and acts on a refusal. The decision is worked out anew on each render; an effect follows its
 * changes, resets the navigation to an entry screen and then opens a modal that explains why.
 * Callers get true, false or undefined, and must not take undefined for a refusal or an admission.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { RouteName } from '@/core/navigation/routeNames';
import { selectIsProduct } from '@/core/session/currentAccountSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setBiometricsModalHidden } from '@/core/store/slices/onboarding';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { hasDigiSub } from '@/graphql/model/billingAccount';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';

/** The modal waits for the screens to have changed. */
const MODAL_DELAY = Platform.OS === 'android' ? 0 : 2000;

/**
 * Turns away a user whose accounts belong to the operator's other app, where this one serves digital
 * subscriptions only. Tells whether they are turned away; nothing while that is not decided.
 */
export function useBlockQMAUsers() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isQMA12 = useFeatureFlag(UnleashFF.BPU_230_QMA12);
  const hasOnlyTarvo = useFeatureFlag(UnleashFF.ZEPT_2121_QMA12_TARVO_PRODUCTS_ONLY);
  const isEndUser = useAppSelector(selectIsProduct);
  const { isModalOpen, openModal } = useModal(ModalEnum.EXISTING_CREDENTIALS);
  const { data, isFetched } = useBillingAccounts();

  const accounts = data?.billingAccounts ?? [];
  const isDigital = hasDigiSub(accounts);
  // With QMA12 on and hasOnlyTarvo off the guard does not apply, and everybody is let in.
  const applies = !isQMA12 || hasOnlyTarvo;
  // An empty account list does not make a customer foreign, but a product user is foreign even
  // before the accounts are fetched, unless a digital subscription is found.
  const isForeign = !isDigital && ((isFetched && accounts.length > 0) || isEndUser);

  function decide() {
    // This has to come before the next check: a focused product user with a fetched but empty list
    // is turned away here, while the next line would let them in.
    if (applies && isFocused && !isModalOpen && isForeign) return true;
    if (!applies || (isFetched && (isDigital || accounts.length === 0))) return false;
    // Reached while the accounts are still on their way, and also for a foreign customer with
    // accounts while the screen is out of focus or the modal is open.
    return undefined;
  }
  const isBlocked = decide();
  const target: RouteName = isQMA12 ? 'QMA12PreLoginScreen' : 'IntroScreen';

  // As an effect event this reads the current values without making them dependencies, so a change
  // of focus or modal acts again only if it changes the decision.
  const act = useEffectEvent(() => {
    if (isFocused) {
      const inputs = { isQMA12, isFocused, isDigital, isModalOpen, hasOnlyTarvo };
      // Only the number of accounts is logged, not their contents.
      LoggerManager.log('useBlockQMAUsers', inputs, accounts.length);
    }
    if (!isBlocked) return;
    dispatch(setBiometricsModalHidden());
    navigationAdapter.navigateWithResetAction(target);
    // The timer has no cleanup, so it still fires if the reset has unmounted the caller.
    setTimeout(() => openModal(), MODAL_DELAY);
  });
  useEffect(() => act(), [isBlocked, target]);

  return isBlocked;
}
