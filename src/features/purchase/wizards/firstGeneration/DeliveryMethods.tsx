/*
 * Runs the delivery step of the first generation tariff purchase. Once the cart has content, the
 * number modal opens if the SIM choice is still needed. The customer then picks a delivery method,
 * and for methods other than takeaway an address form follows in the same step. Both paths end in
 * one submit function that saves the delivery into the cart and moves the purchase to step 3.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { tariffPurchaseSelector } from '@/core/store/selectors/tariffPurchase';
import { setStep } from '@/core/store/slices/tariffPurchase';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import { DeliveryContactForm } from '../../contact/DeliveryContactForm';
import type { ContactValues } from '../../contact/contactValues';
import { DeliveryMethodsSelector } from '../../delivery/DeliveryMethodsSelector';
import { getCharacteristics } from '../../number/portIn';
import { layout } from '../../shell/layout';
import { Step } from '../../shell/Step';
import { DeliveryHeading } from '../../steps/DeliveryMethods';
import { deliveryFormTexts, useDeliveryForm } from '../../steps/useDeliveryForm';
import { useDeliveryStep, type DeliveryStep } from '../../steps/useDeliveryStep';
import { useNewCustomerShop } from '../../steps/useNewCustomerShop';

interface AddressProps {
  step: DeliveryStep;
  onBack: () => void;
  onSubmit: (values: ContactValues) => void;
}

function Address({ step: { cart, method }, onBack, onSubmit }: AddressProps) {
  // The form gets the phone number from the characteristics of the cart's root item, next to the
  // cart itself.
  const form = useDeliveryForm(
    cart,
    getCharacteristics(cart.items.root?.characteristic).phoneNumber,
  );
  return (
    <DeliveryContactForm
      form={form}
      {...deliveryFormTexts}
      selectedMethod={method}
      setShowDeliveryDetails={onBack}
      hasSelfEmployedSection
      buttonTitle="button_continue"
      onButtonPress={() => onSubmit(form.getValues())}
    />
  );
}

/** First the number, in a modal; then the way in which the SIM comes; then the address. */
export function DeliveryMethods() {
  const dispatch = useAppDispatch();
  const { openModal } = useModalOpener();
  const { isNewSim, isNewSimAdded } = useAppSelector(tariffPurchaseSelector);
  const step = useDeliveryStep(useNewCustomerShop());
  const { method } = step;
  // Switches between method and address inside one purchase step, so going back from the address
  // changes only this flag and leaves the chosen method in place.
  const [showsAddress, setShowsAddress] = useState(false);

  // A cart that was made anew does not know yet of a number that is to be moved here.
  const lacksNumber = !isNewSim && !step.cart.recap.numberTransferDate;
  // Nothing is asked before the cart has content. After that, a customer who keeps a number
  // (isNewSim false) is asked again if the cart has no transfer date, even when isNewSimAdded is
  // true; with a new SIM already added, no question follows.
  const asksForNumber = Boolean(step.cart.content) && (!isNewSimAdded || lacksNumber);
  // Depends on the flag, so later cart updates that leave it true do not open the modal again.
  useEffect(() => {
    if (asksForNumber) openModal(ModalEnum.NEW_SIM);
  }, [asksForNumber, openModal]);

  // Called without values for takeaway and with the form's values otherwise. The delivery is
  // written to the cart that save hands over, which need not be the one this render saw.
  const submit = (values?: ContactValues) =>
    step.save(
      (held) => step.saveDelivery(held, method, values),
      () => dispatch(setStep({ step: 3 })),
    );

  // The key changes with showsAddress, so React mounts a fresh Step for each of the two views and
  // carries no inner state from one to the other.
  return (
    <Step key={String(showsAddress)} sources={step.sources}>
      {showsAddress ? (
        <Address step={step} onBack={() => setShowsAddress(false)} onSubmit={submit} />
      ) : (
        <View style={layout.block}>
          <DeliveryHeading />
          <DeliveryMethodsSelector
            deliveryOptions={step.options}
            selectedMethod={method}
            setSelectedMethod={step.setMethod}
            buttonTitle="purchase_delivery_first_continue_button"
            buttonOnPress={() =>
              method === DeliveryMethodName.TAKEAWAY ? submit() : setShowsAddress(true)
            }
          />
        </View>
      )}
    </Step>
  );
}
