/*
 * Decides at which step a TV purchase is taken up again, and writes that step and the onboarding
 * flag to the store. Rendering gathers the answers about products, cart and open orders; a single
 * effect weighs them and runs again when one of them changes. Its branches are in order of
 * precedence: a product or a pending order ends the onboarding, loading postpones the decision,
 * then come the cart, the wish to buy and last the offers.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { selectProductAssets, selectUserBillingAccountIdDigi } from '@/core/session/assetSelectors';
import { selectIsLoggedIn, selectIsOnboardingComplete } from '@/core/session/loginSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { getKRTVCartId } from '@/core/store/selectors/krtvPurchase';
import { setKRTVStep } from '@/core/store/slices/krtvPurchase';
import { setOnboardingComplete } from '@/core/store/slices/login';
import { setEmailVerified } from '@/core/store/slices/tariffPurchase';
import { useCartQuery } from '@/graphql/cart/cart';
import { getProductOrderByCategory } from '@/graphql/model/subscriberOrders';
import { Category } from '@/graphql/model/subscription/category';
import { isPendingOrder } from '@/graphql/model/subscription/pendingOrders';
import { useBillingAccountOrders } from '@/graphql/orders/billingAccountOrders';
import { TMF622ProductOrderStateType } from '@/graphql/schema/enumerations';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';

const { paying, acknowledged, inProgress } = TMF622ProductOrderStateType;
const openStates = [paying, acknowledged, inProgress];

const OFFERS = 0;
const ADDRESS = 1;
const SUMMARY = 2;

/**
 * Notes where an unfinished purchase of TV stands, for the wizard to go on there.
 *
 * @param start the user is about to buy, so one without a cart is not sent back to the offers
 */
export function useContinueOnboardingKRTV(start = false) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isComplete = useAppSelector(selectIsOnboardingComplete);
  const { isRedirectDisabled } = useAppSelector(selectDeveloperSettingsState);
  const hasProducts = useAppSelector(selectProductAssets).length > 0;
  const billingAccountId = useAppSelector(selectUserBillingAccountIdDigi);
  const cartId = useAppSelector(getKRTVCartId);

  // With the onboarding done, the redirect disabled or a product owned, the outcome depends on
  // neither cart nor orders, so the real ids are held back. The query hooks themselves must still
  // be called on every render.
  const needsAnswers = !isComplete && !isRedirectDisabled && !hasProducts;
  const cart = useCartQuery(needsAnswers ? cartId : '');
  const orders = useBillingAccountOrders(needsAnswers ? billingAccountId : '', openStates);

  const isOpen = !isComplete && isFocused && isLoggedIn;
  const isWaiting = cart.isLoading || orders.isLoading;
  const hasCart = cart.isSuccess;
  const hasAddress = Boolean(cart.data?.cart?.selectedDeliveryInstruction?.geographicSite);
  const openOrders = orders.data?.productOrder;

  useEffect(() => {
    if (!isOpen) return;
    const goTo = (step: number, ...reasons: unknown[]) => {
      LoggerManager.info('REDIRECTION_LOG_KEY', `1. Redirecting to KRTV step ${step}`, ...reasons);
      dispatch(setKRTVStep({ KRTVStep: step }));
    };
    const root = getProductOrderByCategory(Category.ROOT_NEW, openOrders);
    const isUnpaid = root?.state === paying && root.substate === 'WaitForPayment';

    // Stands before the check for loading, since a product or a pending order settles the matter
    // even while the cart is on its way. `isOpen` has already ruled out a finished onboarding, so
    // `needsAnswers` is false here only through a product or the disabled redirect.
    if (!needsAnswers || isPendingOrder(root)) {
      dispatch(setOnboardingComplete(true));
    } else if (isWaiting) {
      // Nothing is written on half an answer. `isWaiting` is a dependency, so the effect runs
      // again when loading ends.
      return;
    } else if (hasCart) {
      goTo(hasAddress ? SUMMARY : ADDRESS, cartId, hasCart);
    } else if (start && !cartId && billingAccountId) {
      goTo(ADDRESS, cartId, start, billingAccountId);
      dispatch(setOnboardingComplete(false));
    } else if (!openOrders?.length || isUnpaid) {
      // Reached without open orders, or with one that still waits for its payment. An order in the
      // state `paying` without that substate does not get here, and its step stays as it was.
      dispatch(setEmailVerified(true));
      dispatch(setOnboardingComplete(false));
      // With `start` set, the user keeps the current step instead of going back to the offers.
      if (!start) goTo(OFFERS, openOrders?.length, root?.state, root?.substate);
    }
  }, [
    dispatch,
    isOpen,
    needsAnswers,
    isWaiting,
    hasCart,
    hasAddress,
    openOrders,
    cartId,
    billingAccountId,
    start,
  ]);
}
