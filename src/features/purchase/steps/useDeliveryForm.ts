/*
 * Builds the contact form of the delivery page. It starts from the draft in the store, or from the
 * cart if there is no draft, and its values are written back as the new draft.
 */
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tariffPurchaseSelector } from '@/core/store/selectors/tariffPurchase';
import { setContactDraft } from '@/core/store/slices/tariffPurchase';
import { getDefaultValues } from '../contact/contactValues';
import { useContactForm } from '../contact/useContactForm';
import type { PurchaseCart } from '../shell/usePurchaseCart';

export const deliveryFormTexts = {
  addressTitle: 'delivery_address_form_title',
  addressDescription: 'delivery_address_form_description',
  contactTitle: 'contact_data_form_title',
  contactDescription: 'contact_data_form_description',
};

/** @param portedNumber stands in for a contact phone that has not been given */
export function useDeliveryForm(cart: PurchaseCart, portedNumber?: string) {
  const dispatch = useAppDispatch();
  const { contactDraft } = useAppSelector(tariffPurchaseSelector);
  const form = useContactForm(contactDraft ?? getDefaultValues(cart.content), (values) =>
    dispatch(setContactDraft(values)),
  );
  const { getValues, setValue } = form;
  useEffect(() => {
    // Only an empty phone is filled, so a typed one is kept, and a later change of the ported
    // number does not replace it either. Validating at once lets the form's validity take the new
    // value into account.
    if (portedNumber && !getValues('phone')) {
      setValue('phone', portedNumber, { shouldValidate: true });
    }
  }, [portedNumber, getValues, setValue]);
  return form;
}
