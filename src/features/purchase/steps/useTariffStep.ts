/*
 * Handles the choice of a tariff. The plan goes into the store first, so the choice stays even if
 * the cart cannot be updated; then the cart is changed, and the step follows from whether the
 * delivery is saved. The hook also announces a sales agent while the page is focused.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useTrackView } from '@/core/analytics/useTrackView';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getSalesAgent, tariffPurchaseSelector } from '@/core/store/selectors/tariffPurchase';
import { setStep } from '@/core/store/slices/tariffPurchase';
import { getTariffPriceWithAlternation } from '@/graphql/model/offeringPrices';
import { tariffChoice, type Plan } from '../plans/choice';
import { usePurchaseCart } from '../shell/usePurchaseCart';
import { isDeliverySaved } from './isDeliverySaved';
import { useOfferUpdate } from './useOfferUpdate';

function useSalesAgentNotice() {
  const { openModal } = useModalOpener();
  const agent = useAppSelector(getSalesAgent);
  const isFocused = useIsFocused();
  // Remembers the agent last announced, so that coming back to the page does not open the modal
  // again, while a different agent does. It is a ref because a change needs no new render.
  const announced = useRef<string>(undefined);
  useEffect(() => {
    if (!isFocused || !agent || announced.current === agent) return;
    announced.current = agent;
    openModal(ModalEnum.CHANGE_SALES_AGENT_SUCCESS);
  }, [agent, isFocused, openModal]);
}

/** @param nextStep where a choice leads, by whether the cart already knows all about the SIM */
export function useTariffStep(nextStep: (isDeliverySet: boolean) => number) {
  const dispatch = useAppDispatch();
  const cart = usePurchaseCart('tariff');
  const update = useOfferUpdate(cart);
  const purchase = useAppSelector(tariffPurchaseSelector);
  useTrackView('Onboarding', { pageVirtual: 'form:Step1:Subscription plans offer' });
  useSalesAgentNotice();

  function choose(plan: Plan) {
    tariffChoice(plan).forEach((action) => dispatch(action));
    // `held` is the cart as read before the swap, and `purchase` has the drafts from the render in
    // which the plan was chosen. In PickTariff a saved delivery gives step 2, any other step 1.
    update.put(plan.id ?? '', getTariffPriceWithAlternation(plan.price), (held) =>
      dispatch(setStep({ step: nextStep(isDeliverySaved(purchase, held)) })),
    );
  }

  return { choose, sources: [cart, update] };
}
