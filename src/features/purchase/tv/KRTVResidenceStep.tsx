/*
 * Collects the address and contact data for a TV purchase and stores them in the cart. The step
 * makes sure there is a cart, looks up the phone number of the customer account, and fills the
 * form from the draft, the cart or a known number. Edits go to the store as a draft, and
 * submitting writes them to the cart before moving on to the recap. The terms have to be accepted
 * on this screen before the form can be sent.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { selectUserAssetById } from '@/core/session/assetSelectors';
import { selectUserPhoneNumber } from '@/core/session/loginSelectors';
import { EntityTypes } from '@/core/session/userModel';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { krtvPurchaseSelector } from '@/core/store/selectors/krtvPurchase';
import { setKRTVStep, setResidenceDraft } from '@/core/store/slices/krtvPurchase';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { useGetCustomers } from '@/graphql/accounts/customers';
import { Toggle } from '@/packages/foundation/components/Toggle/Toggle';
import { Translator } from '@/packages/foundation/services/translator';
import { getKRTVDefaultValues, type ContactValues } from '../contact/contactValues';
import { DeliveryContactForm } from '../contact/DeliveryContactForm';
import { useContactForm } from '../contact/useContactForm';
import { layout } from '../shell/layout';
import { LegalText } from '../shell/LegalText';
import { Step } from '../shell/Step';
import { useBuyer } from '../shell/useBuyer';
import { useCartCreation } from '../steps/useCartCreation';
import { useTvCart } from './useTvCart';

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
  // Form values are passed back into the store as the residence draft, which KRTVResidenceStep
  // prefers over the cart when it next works out the starting values.
  const form = useContactForm(start, (values) => dispatch(setResidenceDraft(values)));
  const { isValid } = form.formState;
  // Acceptance is kept in local state and not in the draft, so it starts as false whenever the
  // form is mounted again, even if the fields are restored.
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
  // For an asset that is absent or not an owning account the list of ids is empty, so no customer
  // is asked for and the phone stays unknown.
  const query = useGetCustomers(held?.entityType === EntityTypes.OWNING_ACCOUNT ? [held.id] : []);
  // Takes the first contact medium that has a phone number, skipping entries such as those with
  // only an e-mail address.
  const phone = query.data?.[0]?.contactMedium?.find(({ phoneNumber }) => phoneNumber)?.phoneNumber;
  return { ...query, phone };
}

export function KRTVResidenceStep() {
  const dispatch = useAppDispatch();
  const { contactDraft } = useAppSelector(krtvPurchaseSelector);
  const { owningAccountId } = useBuyer();
  const userPhone = useAppSelector(selectUserPhoneNumber);
  const customer = useCustomerPhone(owningAccountId);
  const { cart, begin, saveResidence, save, saving } = useTvCart();
  const creation = useCartCreation(cart.id, begin);

  const isFocused = useIsFocused();
  // An effect event sees the latest cart without being a dependency. The cart is thus read again
  // when the screen gains focus, but not each time its content changes, which would make every
  // refetch trigger another. Without content there is nothing to refresh.
  const readAgain = useEffectEvent(() => cart.content && void cart.refetch());
  useEffect(() => {
    if (isFocused) readAgain();
  }, [isFocused]);

  // The account's phone goes along so that saveResidence can tell whether the number was changed.
  // Moving to step 2 is the second callback of save, separate from the write itself.
  const submit = (values: ContactValues) =>
    save(
      (held) => saveResidence(held, values, customer.phone),
      () => dispatch(setKRTVStep({ KRTVStep: 2 })),
    );

  // The starting values prefer the draft. Without one they come from the cart content, with the
  // phone of the customer account, then that of the user, then an empty string as the fallback.
  return (
    <Step sources={[creation, cart, customer, saving]}>
      <ResidenceForm
        start={
          contactDraft ?? getKRTVDefaultValues(cart.content, customer.phone ?? userPhone ?? '')
        }
        onSubmit={submit}
      />
    </Step>
  );
}
