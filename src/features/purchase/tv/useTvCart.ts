/*
 * Ties the TV cart to the requests that create it, fill in the residence and carry a promotion
 * over. The residence step uses begin to get a cart and save to write into one; the recap uses the
 * cart and the saving state. Creating and storing are separate functions, because useCartSaving
 * needs them apart when it has to replace a cart.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getSelectedKRTVId } from '@/core/store/selectors/krtvPurchase';
import { setKRTVCartId } from '@/core/store/slices/krtvPurchase';
import { selectCartRecap } from '@/graphql/cart/cartRecap';
import { useCreateKRTVCart } from '@/graphql/cart/createCart';
import { useAddPromoCart } from '@/graphql/cart/promotion';
import { useUpdateCartDeliveryInstructions } from '@/graphql/cart/updateDelivery';
import { useUpdateCartResidencyRelatedParty } from '@/graphql/cart/updateResidence';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import {
  deliveryFormAdaptor,
  getDefaultValues,
  type ContactValues,
} from '../contact/contactValues';
import { useBuyer } from '../shell/useBuyer';
import { usePurchaseCart } from '../shell/usePurchaseCart';
import { useCartSaving, type HeldCart } from '../steps/useCartSaving';

/** The cart of a TV, and the change that tells it where the customer lives. */
export function useTvCart() {
  const dispatch = useAppDispatch();
  const krtvID = useAppSelector(getSelectedKRTVId);
  const { baNumber, owningAccountId } = useBuyer();
  const cart = usePurchaseCart('tv');
  const { mutateAsync } = useCreateKRTVCart();
  const delivery = useUpdateCartDeliveryInstructions();
  const residence = useUpdateCartResidencyRelatedParty();
  const code = useAddPromoCart();

  const create = () => mutateAsync({ baNumber, oaNumber: owningAccountId, krtvID });
  const store = (KRTVCartId: string) => void dispatch(setKRTVCartId({ KRTVCartId }));

  /** @param knownPhone with which the customer account needs no word of the residence */
  async function saveResidence(
    { id: cartId }: HeldCart,
    values: ContactValues,
    knownPhone?: string,
  ) {
    const contact = { ...deliveryFormAdaptor(values), cartId };
    const deliveryType = DeliveryMethodName.TAKEAWAY;
    // Awaited before the residence update, so if this request fails the second one is never sent
    // and the error reaches the caller.
    await delivery.mutateAsync({ ...contact, deliveryType, baNumber, owningAccountId });
    // The related party is updated only when the phone differs from the known one. If both are
    // "777123456", the delivery data alone is written; if knownPhone is undefined, any entered
    // phone leads to the second request.
    if (contact.phone === knownPhone) return;
    await residence.mutateAsync({
      ...contact,
      country: 'Czech Republic',
      customerAccountNumber: owningAccountId,
      billingAccountNumber: baNumber,
    });
  }

  const { save, saving } = useCartSaving({
    cart,
    create,
    store,
    // Brings a new cart to the state of the old one. No known phone is passed, so a phone found in
    // the old cart is written to the related party too. The promotion follows last, and only if
    // the old cart had one.
    async refill(held, old) {
      await saveResidence(held, getDefaultValues(old));
      const { promotionId } = selectCartRecap(old);
      if (promotionId) await code.mutateAsync({ cartID: held.id, promotionID: promotionId });
    },
  });

  // begin stores the id only after creation succeeds, and does no refilling.
  return { cart, begin: () => create().then(store), saveResidence, save, saving };
}
