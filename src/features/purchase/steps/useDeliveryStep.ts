import { useEffect } from 'react';

import { useTrackView } from '@/core/analytics/useTrackView';
import { selectLine } from '@/core/session/line';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tariffPurchaseSelector } from '@/core/store/selectors/tariffPurchase';
import { setMethodDraft, setShoppingCartID, setStep } from '@/core/store/slices/tariffPurchase';
import { useAddSimToCart } from '@/graphql/cart/addSim';
import { selectCartItems } from '@/graphql/cart/cartRecap';
import { useUpdateCartDeliveryInstructions } from '@/graphql/cart/updateDelivery';
import { useUpdateCartRelatedParty } from '@/graphql/cart/updateRelatedParty';
import { useUpdateCartWithSimType } from '@/graphql/cart/updateSimType';
import { getProductCharacteristicByName } from '@/graphql/model/characteristics';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import { selectProductDeliveryOptions, selectProductOfferingItem } from '@/graphql/model/offerings';
import { deliveryFormAdaptor, type ContactValues } from '../contact/contactValues';
import { usePurchaseCart } from '../shell/usePurchaseCart';
import type { OfferSource } from './PickTariff';
import { useStepCart, type HeldCart } from './useStepCart';

/** What sets the delivery step of one tariff wizard apart from that of another. */
export interface TariffShop {
  offers: OfferSource;
  baNumber: string;
  /** Gives the id of the new cart. */
  createCart: () => Promise<string>;
}

/** The cart, the ways in which the SIM can come, and the changes that tell the cart of them. */
export function useDeliveryStep({ offers, baNumber, createCart }: TariffShop) {
  const dispatch = useAppDispatch();
  const { tariffId, methodDraft, isNewSimAdded } = useAppSelector(tariffPurchaseSelector);
  const owningAccountId = useAppSelector((state) => selectLine(state, baNumber).caNumber);
  const cart = usePurchaseCart('tariff');
  const addSim = useAddSimToCart();
  const simType = useUpdateCartWithSimType();
  const delivery = useUpdateCartDeliveryInstructions();
  const parties = useUpdateCartRelatedParty();
  useTrackView('Onboarding', { pageVirtual: 'form:Step3:Choose a SIM delivery way' });

  const offering = selectProductOfferingItem(offers.productOfferingList, tariffId);
  const isWithdrawn = !offering && !offers.isLoading && !offers.isError;
  useEffect(() => {
    if (isWithdrawn) dispatch(setStep({ step: 0 }));
  }, [dispatch, isWithdrawn]);

  async function begin() {
    const id = await createCart();
    dispatch(setShoppingCartID(id));
    return id;
  }
  const { save, sources } = useStepCart(cart.id, offering ? begin : undefined);

  async function saveSimType(held: HeldCart, deliveryType: string) {
    const { root, sim } = selectCartItems(held);
    const type = getProductCharacteristicByName(sim?.characteristic, 'simType')?.value;
    const isPlastic = !sim || type === 'uSIM Trio';
    if (deliveryType !== DeliveryMethodName.TAKEAWAY && isPlastic) return;
    const cartId = held.id;
    const rootId = root?.id ?? '';
    const simId = sim?.id ?? (await addSim.mutateAsync({ cartId, rootId }));
    await simType.mutateAsync({
      cartId,
      firstLevelProductId: rootId,
      secondLevelProductId: simId,
      deliveryType,
    });
  }

  async function saveAddress(held: HeldCart, deliveryType: string, values: ContactValues) {
    const contact = deliveryFormAdaptor(values);
    const cartId = held.id;
    await delivery.mutateAsync({ ...contact, cartId, deliveryType, baNumber, owningAccountId });
    if (isNewSimAdded) return;
    parties.mutate({
      cartId,
      customerAccountNumber: owningAccountId,
      billingAccountNumber: baNumber,
      phone: contact.phone,
    });
  }

  const options = selectProductDeliveryOptions(offering);
  const method = methodDraft ?? cart.recap.chosenDeliveryMethod;
  return {
    cart,
    options,
    method: options.find(({ name }) => name === method)?.name ?? '',
    setMethod: (name: string) => void dispatch(setMethodDraft(name)),
    saveSimType,
    saveAddress,
    save,
    sources: [offers, cart, ...sources],
  };
}

export type DeliveryStep = ReturnType<typeof useDeliveryStep>;
