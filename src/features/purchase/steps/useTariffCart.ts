/*
 * Bundles the changes to a tariff cart and runs them through useCartSaving, which reads the cart
 * afresh and makes a new one if the old has expired. A step calls `save` with a task and uses
 * saveNumber and saveDelivery inside it, on the held cart that the task receives. For an expired
 * cart, `refill` repeats the number, the delivery and the promotion on the new one before its id
 * goes into the store.
 */
import { selectLine } from '@/core/session/line';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getAddedSIM } from '@/core/store/selectors/tariffPurchase';
import { setShoppingCartID } from '@/core/store/slices/tariffPurchase';
import { useAddSimToCart } from '@/graphql/cart/addSim';
import { selectCartItems, selectCartRecap } from '@/graphql/cart/cartRecap';
import { useAddPromoCart } from '@/graphql/cart/promotion';
import { useUpdateCartDeliveryInstructions } from '@/graphql/cart/updateDelivery';
import { useUpdateCartRelatedParty } from '@/graphql/cart/updateRelatedParty';
import { useUpdateCartWithSimType } from '@/graphql/cart/updateSimType';
import { getProductCharacteristicByName } from '@/graphql/model/characteristics';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import {
  deliveryFormAdaptor,
  getDefaultValues,
  type ContactValues,
} from '../contact/contactValues';
import { getCharacteristics } from '../number/portIn';
import { useNumberSaving } from '../number/useNumberSaving';
import { usePurchaseCart } from '../shell/usePurchaseCart';
import type { OfferSource } from './PickTariff';
import { useCartSaving, type HeldCart } from './useCartSaving';

/** What sets the cart of one tariff wizard apart from that of another. */
export interface TariffShop {
  offers: OfferSource;
  baNumber: string;
  /** Gives the id of the new cart. */
  createCart: () => Promise<string>;
}

/** The cart of a tariff, and the changes that tell it of the SIM. */
export function useTariffCart({ baNumber, createCart }: TariffShop) {
  const dispatch = useAppDispatch();
  const isNewSimAdded = useAppSelector(getAddedSIM);
  const owningAccountId = useAppSelector((state) => selectLine(state, baNumber).caNumber);
  const cart = usePurchaseCart('tariff');
  const saveNumber = useNumberSaving();
  const addSim = useAddSimToCart();
  const simType = useUpdateCartWithSimType();
  const delivery = useUpdateCartDeliveryInstructions();
  const parties = useUpdateCartRelatedParty();
  const code = useAddPromoCart();

  async function saveDelivery(held: HeldCart, deliveryType: string, values?: ContactValues) {
    const cartId = held.id;
    const { root, sim } = selectCartItems(held);
    const type = getProductCharacteristicByName(sim?.characteristic, 'simType')?.value;
    // A cart without a SIM item counts as plastic. With a delivery other than TAKEAWAY, a missing
    // item or 'uSIM Trio' skips the block below, while an item of another type passes through it,
    // so that the SIM type follows the new delivery type.
    const isPlastic = !sim || type === 'uSIM Trio';
    if (deliveryType === DeliveryMethodName.TAKEAWAY || !isPlastic) {
      const firstLevelProductId = root?.id ?? '';
      // The type is set on an item, so a cart without a SIM first gets one, and the id of the
      // added item is used.
      const secondLevelProductId =
        sim?.id ?? (await addSim.mutateAsync({ cartId, rootId: firstLevelProductId }));
      await simType.mutateAsync({
        cartId,
        firstLevelProductId,
        secondLevelProductId,
        deliveryType,
      });
    }
    // TAKEAWAY needs no address and ends here, with the SIM type already set.
    if (deliveryType === DeliveryMethodName.TAKEAWAY || !values) return;

    const contact = deliveryFormAdaptor(values);
    await delivery.mutateAsync({ ...contact, cartId, deliveryType, baNumber, owningAccountId });
    if (isNewSimAdded) return;
    // Not awaited, unlike the calls above: the save goes on without its outcome, and a failure
    // here does not make the save fail.
    parties.mutate({
      cartId,
      customerAccountNumber: owningAccountId,
      billingAccountNumber: baNumber,
      phone: contact.phone,
    });
  }

  const { save, saving } = useCartSaving({
    cart,
    create: createCart,
    store: (id) => void dispatch(setShoppingCartID(id)),
    async refill(held, old) {
      const { chosenDeliveryMethod = '', promotionId, numberTransferDate } = selectCartRecap(old);
      const number = getCharacteristics(selectCartItems(old).root?.characteristic);
      // The number details of the old cart are repeated only if its recap has a transfer date;
      // otherwise undefined is passed.
      await saveNumber(held, numberTransferDate ? number : undefined);
      await saveDelivery(held, chosenDeliveryMethod, getDefaultValues(old));
      if (promotionId) await code.mutateAsync({ cartID: held.id, promotionID: promotionId });
    },
  });

  return { cart, saveNumber, saveDelivery, save, saving };
}
