/*
 * Compares the delivery drafts in the store with what the cart holds.
 */
import type { RootState } from '@/core/store/store';
import type { Cart } from '@/graphql/cart/cart';
import { selectCartRecap } from '@/graphql/cart/cartRecap';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import { deliveryFormAdaptor, getDefaultValues } from '../contact/contactValues';

type Choices = Pick<RootState['tariffPurchase'], 'methodDraft' | 'contactDraft'>;

/** Whether a cart has the delivery that was chosen last, whose saving may have failed. */
export function isDeliverySaved({ methodDraft, contactDraft }: Choices, cart?: Cart) {
  const { isDeliverySet, chosenDeliveryMethod } = selectCartRecap(cart);
  // Without a method draft the method in the cart stands.
  if (!isDeliverySet || (methodDraft && methodDraft !== chosenDeliveryMethod)) return false;
  if (!contactDraft || chosenDeliveryMethod === DeliveryMethodName.TAKEAWAY) return true;
  // Both sides pass the same adaptor and become strings, so ['phone', '123'] is compared as
  // 'phone,123'. One draft field that differs gives false, while fields found only in the cart are
  // ignored.
  const saved = new Set(Object.entries(deliveryFormAdaptor(getDefaultValues(cart))).map(String));
  return Object.entries(deliveryFormAdaptor(contactDraft)).every((entry) =>
    saved.has(String(entry)),
  );
}
