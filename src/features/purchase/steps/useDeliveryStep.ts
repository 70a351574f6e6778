/*
 * Prepares the delivery page. It looks up the picked tariff among the offers, has a cart made for
 * it if there is none, and works out the selected method, while the changes to the cart come from
 * useTariffCart and are passed through.
 */
import { useEffect } from 'react';

import { useTrackView } from '@/core/analytics/useTrackView';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tariffPurchaseSelector } from '@/core/store/selectors/tariffPurchase';
import { setMethodDraft, setShoppingCartID, setStep } from '@/core/store/slices/tariffPurchase';
import { selectProductDeliveryOptions, selectProductOfferingItem } from '@/graphql/model/offerings';
import { useCartCreation } from './useCartCreation';
import { useTariffCart, type TariffShop } from './useTariffCart';

/** The cart, and the ways in which the SIM can come. */
export function useDeliveryStep(shop: TariffShop) {
  const dispatch = useAppDispatch();
  const { offers, createCart } = shop;
  const { tariffId, methodDraft } = useAppSelector(tariffPurchaseSelector);
  const { cart, saving, ...changes } = useTariffCart(shop);
  useTrackView('Onboarding', { pageVirtual: 'form:Step3:Choose a SIM delivery way' });

  const offering = selectProductOfferingItem(offers.productOfferingList, tariffId);
  // Offers that are loading or have failed lack the tariff too, so both are ruled out before the
  // customer goes back to step 0.
  const isWithdrawn = !offering && !offers.isLoading && !offers.isError;
  useEffect(() => {
    if (isWithdrawn) dispatch(setStep({ step: 0 }));
  }, [dispatch, isWithdrawn]);

  const creation = useCartCreation(
    cart.id,
    offering ? async () => dispatch(setShoppingCartID(await createCart())) : undefined,
  );

  const options = selectProductDeliveryOptions(offering);
  // A draft wins over the method in the cart. A name that the options of this tariff lack ends up
  // as '' below, so nothing unavailable stays selected.
  const method = methodDraft ?? cart.recap.chosenDeliveryMethod;
  return {
    ...changes,
    cart,
    options,
    method: options.find(({ name }) => name === method)?.name ?? '',
    setMethod: (name: string) => void dispatch(setMethodDraft(name)),
    sources: [offers, creation, cart, saving],
  };
}

export type DeliveryStep = ReturnType<typeof useDeliveryStep>;
