/*
 * Gathers the session's accounts, the fetched billing accounts and the onboarding flag, and hands
 * them once per attempt to the `decide` of the calling screen. The screen answers by navigating,
 * by `turnAway` or by `createAccount`; a rejection ends in a modal whose retry raises `attempt`
 * and so starts a new decision. `useContinueOnboarding` runs beside this and is paused once the
 * creation of an account has begun, so that it does not redirect in the middle of it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { MODAL_ACTION_DELAY } from '@/core/config/domainConstants';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal, useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import type { PlainRouteName } from '@/core/navigation/routeParams';
import {
  selectKRIDOwningAccounts,
  selectKRIDUserBillingAccount,
} from '@/core/session/identityAssetSelectors';
import { selectIsOnboardingComplete } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { getOnLogout, useKRIDAuthenticate } from '@/features/login';
import {
  invalidateAllBillingAccounts,
  useBillingAccounts,
} from '@/graphql/billing/billingAccounts';
import { useCreateBillingAccount } from '@/graphql/billing/createBillingAccount';
import { hasDigiSub } from '@/graphql/model/billingAccount';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { useContinueOnboarding } from './useContinueOnboarding';

interface Situation {
  ownsAccounts: boolean;
  /**
   * Comes from the fetched billing accounts, whereas `ownsAccounts` comes from the session, so one
   * can be true without the other.
   */
  isDigital: boolean;
  isComplete: boolean;
  /** Opens the billing account, and logs in anew so that the login names it. */
  createAccount: () => Promise<void>;
  /** Sends somebody whose accounts belong to the operator's other app back to the start. */
  turnAway: () => void;
}

interface AccountCreation {
  /** For the log. */
  name: string;
  /** Where visitors begin. */
  start: PlainRouteName;
  purchaseType?: PurchaseTypeEnum;
  decide: (situation: Situation) => Promise<void>;
}

function useCreateDAVivadBillingAccount() {
  const { mutateAsync, isIdle } = useCreateBillingAccount();
  const { authenticate } = useKRIDAuthenticate();

  async function createAccount() {
    await mutateAsync();
    await authenticate();
    // Read from the store itself, because a value selected by a hook would still be that of the
    // render before the new login.
    if (!selectKRIDUserBillingAccount(store.getState())) {
      throw new Error('The login has no account.');
    }
    // Not awaited: the caller goes on while the list is renewed.
    void invalidateAllBillingAccounts();
  }

  return { createAccount, hasBegun: !isIdle };
}

/** Lets a screen decide, once and when all is known, what becomes of somebody who has just logged in. */
export function useAccountCreation({ name, start, purchaseType, decide }: AccountCreation) {
  const { openModal } = useModalOpener();
  const failure = useModal(ModalEnum.ERROR_MODAL);
  const ownsAccounts = useAppSelector(selectKRIDOwningAccounts).length > 0;
  const isComplete = useAppSelector(selectIsOnboardingComplete);
  const accounts = useBillingAccounts();
  const { createAccount, hasBegun } = useCreateDAVivadBillingAccount();
  const [attempt, setAttempt] = useState(0);
  // The attempt last decided; -1 lets attempt 0 through. Without it a later refetch of the
  // accounts, which turns `isKnown` false and true again, would decide a second time.
  const decided = useRef(-1);
  useContinueOnboarding(true, purchaseType, hasBegun);

  function turnAway() {
    navigationAdapter.navigateWithResetAction(start);
    const delay = Platform.OS === 'android' ? 0 : MODAL_ACTION_DELAY;
    setTimeout(() => openModal(ModalEnum.EXISTING_CREDENTIALS), delay);
  }

  function offerRetry(error: unknown) {
    const message = `Failed to create billing account in ${name}`;
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, message, error);
    // Behind the modal there is only a loader, so each way out of it has to lead somewhere.
    failure.openModal({
      header: 'error_message_short',
      withCloseButton: false,
      buttonTitle: 'error_try_again',
      onButtonPress: () => {
        failure.closeModal();
        // A failed list has to be fetched anew, since an attempt that still finds `isError` would
        // only open this modal again.
        if (accounts.isError) void accounts.refetch();
        setAttempt(attempt + 1);
      },
      secondaryButtonTitle: 'card_payment_leave',
      onSecondaryButtonPress: () => {
        failure.closeModal();
        void getOnLogout(undefined, store.dispatch, undefined, start)();
      },
    });
  }

  // As an effect event it sees the values of the latest render, though the effect lists only
  // `isKnown` and `attempt`.
  const run = useEffectEvent(() => {
    if (accounts.isError) return offerRetry(accounts.error);
    const isDigital = hasDigiSub(accounts.data?.billingAccounts ?? []);
    const situation = { ownsAccounts, isDigital, isComplete: Boolean(isComplete) };
    LoggerManager.debug(name, situation);
    decide({ ...situation, createAccount, turnAway }).catch(offerRetry);
  });

  // An undefined flag means not known yet, while false is an answer. `isFetching` also holds the
  // decision back during a refetch of a list already present.
  const isKnown = isComplete !== undefined && !accounts.isFetching;
  useEffect(() => {
    if (!isKnown || decided.current === attempt) return;
    decided.current = attempt;
    run();
  }, [isKnown, attempt]);
}
