/*
 * Works out from the session, the cart and the open orders whether a first purchase is over. If it
 * is, the onboarding flag is set to true; if not, `resumeStep` may name a wizard step, which is
 * stored before the screen for the purchase type is opened. Nothing happens unless the calling
 * screen is focused, somebody is logged in and the flag is not yet true. `useAccountCreation`
 * calls the hook too, and pauses it once it creates an account.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { PurchaseTypeEnum } from '@/core/navigation/purchaseType';
import type { PlainRouteName } from '@/core/navigation/routeParams';
import { selectProductAssets, selectUserBillingAccountIdDigi } from '@/core/session/assetSelectors';
import { selectIsOnboardingComplete, selectLoginData } from '@/core/session/loginSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { getOnboardingStep } from '@/core/store/selectors/tariffPurchase';
import { setOnboardingComplete } from '@/core/store/slices/login';
import { setEmailVerified } from '@/core/store/slices/tariffPurchase';
import { getProductOrderByCategory } from '@/graphql/model/subscriberOrders';
import { Category } from '@/graphql/model/subscription/category';
import { isPendingOrder, pendingOrderStates } from '@/graphql/model/subscription/pendingOrders';
import { useBillingAccountOrders } from '@/graphql/orders/billingAccountOrders';
import { TMF622ProductOrderStateType } from '@/graphql/schema/enumerations';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { usePurchaseCart } from '../shell/usePurchaseCart';
import { stepAction } from '../shell/useWizard';

const { PURCHASE_1_0, PURCHASE_2_0_LEGACY, PURCHASE_2_0_NEW, PURCHASE_3_0 } = PurchaseTypeEnum;

/**
 * For a type without an entry `redirect` falls back to 'TariffPurchaseScreen', but
 * `KRIDCreateAccountQMA12` to 'TariffPurchaseNewCustomer', so a new type needs its entry here.
 */
export const NavigationByPurchaseTypeMap = new Map<PurchaseTypeEnum, { screen: PlainRouteName }>([
  [PURCHASE_1_0, { screen: 'TariffPurchaseScreen' }],
  [PURCHASE_2_0_LEGACY, { screen: 'TariffPurchaseForMigration2Screen' }],
  [PURCHASE_2_0_NEW, { screen: 'TariffPurchaseNewCustomer' }],
  [PURCHASE_3_0, { screen: 'KRTVPurchase3Screen' }],
]);

const LOG_TAG = 'REDIRECTION_LOG_KEY';

const { paying } = TMF622ProductOrderStateType;
const openStates = [paying, ...pendingOrderStates];

interface Standing {
  accountCreation: boolean;
  hasAccount: boolean;
  /** There when the cart could be read. */
  isDeliverySet?: boolean;
  /** Nothing has been ordered, or it has not been paid. */
  startsOver: boolean;
}

/** Where a first purchase goes on; the wizard itself steps back to what is unfinished. */
export function resumeStep(type: PurchaseTypeEnum, standing: Standing) {
  const details = type === PURCHASE_1_0 ? 2 : 1;
  // A cart counts before all else: with delivery set, PURCHASE_1_0 resumes at 2 + 1 = 3 and the
  // other types at 1 + 1 = 2; without it, at 2 and 1.
  if (standing.isDeliverySet !== undefined) return details + Number(standing.isDeliverySet);
  // A login without an account gets no step, which leaves the next move to the screen that creates
  // it.
  if (standing.accountCreation) return standing.hasAccount ? details : undefined;
  return standing.startsOver ? 0 : undefined;
}

/**
 * Decides whether a customer's first purchase is finished, and leads back into it if it is not.
 *
 * @param isPaused while the caller is itself leading on
 */
export function useContinueOnboarding(
  accountCreation = false,
  type = PURCHASE_1_0,
  isPaused = false,
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const route = useRoute();
  const isAtOffers = useAppSelector(getOnboardingStep) === 0;
  const isComplete = useAppSelector(selectIsOnboardingComplete);
  const hasLogin = Boolean(useAppSelector(selectLoginData));
  const { isRedirectDisabled } = useAppSelector(selectDeveloperSettingsState);
  const hasProducts = useAppSelector(selectProductAssets).length > 0;
  const billingAccountId = useAppSelector(selectUserBillingAccountIdDigi);
  const cart = usePurchaseCart(type === PURCHASE_3_0 ? 'tv' : 'tariff');
  const orders = useBillingAccountOrders(hasProducts ? '' : billingAccountId, openStates);

  const openOrders = orders.data?.productOrder;
  const root = getProductOrderByCategory(Category.ROOT_NEW, openOrders);
  const isFinished = isRedirectDisabled || hasProducts || isPendingOrder(root);
  // While the orders load there are none to see and this is true, so it may be acted on only once
  // `isWaiting` is false.
  const startsOver =
    !openOrders?.length || (root?.state === paying && root.substate === 'WaitForPayment');
  const step = resumeStep(type, {
    accountCreation,
    hasAccount: Boolean(billingAccountId),
    isDeliverySet: cart.content && cart.recap.isDeliverySet,
    startsOver,
  });
  // Focus matters because a screen left mounted under another keeps running its effects and would
  // redirect as well.
  const isDue = !isComplete && isFocused && hasLogin && !isPaused;
  const isWaiting = cart.isLoading || orders.isLoading;
  const leavesWizard = route.name === 'TariffPurchaseNewCustomer' && isAtOffers;

  // A step other than 0 without a cart, as when an account exists but nothing is chosen, is not
  // logged.
  function logRedirect(to: number) {
    if (cart.content) {
      LoggerManager.info(LOG_TAG, `0. Redirecting to step ${to}`, cart.id, true);
    } else if (to === 0) {
      const orderCount = openOrders?.length;
      LoggerManager.info(
        LOG_TAG,
        '1. Redirecting to step 0',
        orderCount,
        root?.state,
        root?.substate,
      );
    }
  }

  const redirect = useEffectEvent(() => {
    // Comes before the dispatches, so leaving the offers changes neither the flag nor the step.
    if (leavesWizard) return navigationAdapter.navigate('QMA12DashboardScreen');
    if (startsOver && !cart.content) dispatch(setEmailVerified(true));
    // The flag is set even where no step follows, as for a login with no cart, order or account;
    // `useAccountCreation` does not decide while its selector yields undefined.
    if (startsOver || step !== undefined) dispatch(setOnboardingComplete(false));
    if (step === undefined) return;
    logRedirect(step);
    dispatch(stepAction(type, step));
    navigationAdapter.navigate(
      NavigationByPurchaseTypeMap.get(type)?.screen ?? 'TariffPurchaseScreen',
    );
  });

  useEffect(() => {
    if (!isDue) return;
    // Asked before `isWaiting`, so a customer with products need not wait for cart or orders.
    if (isFinished) dispatch(setOnboardingComplete(true));
    else if (!isWaiting) redirect();
  }, [dispatch, isDue, isFinished, isWaiting, leavesWizard, startsOver, step, type]);
}
