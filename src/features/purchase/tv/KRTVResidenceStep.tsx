import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { selectUserAssetById } from '@/core/session/assetSelectors';
import { selectUserPhoneNumber } from '@/core/session/loginSelectors';
import { IEntityType } from '@/core/session/userModel';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { krtvPurchaseSelector } from '@/core/store/selectors/krtvPurchase';
import { setKRTVCartId, setKRTVStep, setResidenceDraft } from '@/core/store/slices/krtvPurchase';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { useGetCustomers } from '@/graphql/accounts/customers';
import { useCreateKRTVCart } from '@/graphql/cart/createCart';
import { useUpdateCartDeliveryInstructions } from '@/graphql/cart/updateDelivery';
import { useUpdateCartResidencyRelatedParty } from '@/graphql/cart/updateResidence';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import { Toggle } from '@/packages/foundation/components/Toggle/Toggle';
import { Translator } from '@/packages/foundation/services/translator';
import {
  deliveryFormAdaptor,
  getKRTVDefaultValues,
  type ContactValues,
} from '../contact/contactValues';
import { DeliveryContactForm } from '../contact/DeliveryContactForm';
import { useContactForm } from '../contact/useContactForm';
import { layout } from '../shell/layout';
import { LegalText } from '../shell/LegalText';
import { Step } from '../shell/Step';
import { useBuyer } from '../shell/useBuyer';
import { usePurchaseCart } from '../shell/usePurchaseCart';
import { useStepCart } from '../steps/useStepCart';

interface KRTVTermsToggleProps {
  /** Whether the terms are accepted. */
  values: boolean;
  togglePersonalOption: () => void;
}

function KRTVTermsToggle({ values, togglePersonalOption }: KRTVTermsToggleProps) {
  const terms = Translator.translate('krtv_purchase_checkbox_text');
  return (
    <View style={layout.row}>
      <Toggle
        selected={values}
        onChange={togglePersonalOption}
        accessibilityLabel={terms.replace(/<[^>]*>/g, '')}
        testID="KRTVtermsAndCondition"
      />
      <LegalText
        i18nKey="krtv_purchase_checkbox_text"
        regular
        lineHeight={22}
        style={layout.fill}
      />
    </View>
  );
}

interface ResidenceFormProps {
  start: ContactValues;
  onSubmit: (values: ContactValues) => void;
}

function ResidenceForm({ start, onSubmit }: ResidenceFormProps) {
  const dispatch = useAppDispatch();
  const form = useContactForm(start, (values) => dispatch(setResidenceDraft(values)));
  const { isValid } = form.formState;
  const [isAccepted, setIsAccepted] = useState(false);
  return (
    <>
      <DeliveryContactForm
        form={form}
        addressTitle="residence_address_form_title"
        addressDescription="residence_address_form_description"
        contactTitle="residence_contact_data_form_title"
        contactDescription="residence_contact_data_form_description"
        testKey="KRTVResidence"
        withFullName={false}
      />
      <KRTVTermsToggle
        values={isAccepted}
        togglePersonalOption={() => setIsAccepted(!isAccepted)}
      />
      <ModalPrimaryButton
        title="button_continue"
        disabled={!isValid || !isAccepted}
        onPress={() => onSubmit(form.getValues())}
        style={layout.button}
        testKey="onboarding_step_button_continue"
      />
    </>
  );
}

/** Only the owner of a customer account may read it. */
function useCustomerPhone(owningAccountId: string) {
  const held = useAppSelector(selectUserAssetById(owningAccountId));
  const query = useGetCustomers(held?.entityType === IEntityType.CUSTOMER ? [held.id] : []);
  const phone = query.data?.[0]?.contactMedium?.find(({ phoneNumber }) => phoneNumber)?.phoneNumber;
  return { ...query, phone };
}

export function KRTVResidenceStep() {
  const dispatch = useAppDispatch();
  const { KRTVId, contactDraft } = useAppSelector(krtvPurchaseSelector);
  const { baNumber, owningAccountId } = useBuyer();
  const userPhone = useAppSelector(selectUserPhoneNumber);
  const customer = useCustomerPhone(owningAccountId);
  const cart = usePurchaseCart('tv');
  const createCart = useCreateKRTVCart();
  const delivery = useUpdateCartDeliveryInstructions();
  const residence = useUpdateCartResidencyRelatedParty();

  const isFocused = useIsFocused();
  const readAgain = useEffectEvent(() => cart.content && void cart.refetch());
  useEffect(() => {
    if (isFocused) readAgain();
  }, [isFocused]);

  const { save, sources } = useStepCart(cart.id, async () => {
    const request = { baNumber, oaNumber: owningAccountId, krtvID: KRTVId };
    const id = await createCart.mutateAsync(request);
    dispatch(setKRTVCartId({ KRTVCartId: id }));
    return id;
  });

  const submit = (values: ContactValues) =>
    save(async ({ id: cartId }) => {
      const contact = { ...deliveryFormAdaptor(values), cartId };
      const deliveryType = DeliveryMethodName.TAKEAWAY;
      await delivery.mutateAsync({ ...contact, deliveryType, baNumber, owningAccountId });
      if (contact.phone !== customer.phone) {
        await residence.mutateAsync({
          ...contact,
          country: 'Czech Republic',
          customerAccountNumber: owningAccountId,
          billingAccountNumber: baNumber,
        });
      }
      dispatch(setKRTVStep({ KRTVStep: 2 }));
    });

  return (
    <Step sources={[cart, customer, ...sources]}>
      <ResidenceForm
        start={
          contactDraft ?? getKRTVDefaultValues(cart.content, customer.phone ?? userPhone ?? '')
        }
        onSubmit={submit}
      />
    </Step>
  );
}
