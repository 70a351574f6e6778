/*
 * Renders the page on which the number, the delivery method and the contact address of a tariff
 * purchase are gathered. The outer component takes cart, options and sources from useDeliveryStep
 * and lets Step wrap the content, where the number choice and the form are both built on that same
 * cart. Continuing saves the number and then the delivery as one task, after which the store moves
 * to step 2.
 */
import { View } from 'react-native';

import { useAppDispatch } from '@/core/store/hooks';
import { setStep } from '@/core/store/slices/tariffPurchase';
import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { DeliveryMethodName } from '@/graphql/model/deliveryMethods';
import { DeliveryContactForm } from '../contact/DeliveryContactForm';
import { DeliveryMethodsSelector, isDeliveryCompleted } from '../delivery/DeliveryMethodsSelector';
import { PurchaseMethodChooser } from '../number/PurchaseMethodChooser';
import { useNumberChoice } from '../number/useNumberChoice';
import { Heading } from '../shell/Heading';
import { layout } from '../shell/layout';
import { Step } from '../shell/Step';
import { deliveryFormTexts, useDeliveryForm } from './useDeliveryForm';
import { useDeliveryStep, type DeliveryStep } from './useDeliveryStep';
import type { TariffShop } from './useTariffCart';

const { TAKEAWAY } = DeliveryMethodName;

interface Options {
  /** Picking the eSIM needs no further press. */
  goesOnWithESim?: boolean;
  /** The tariff is for a line that the customer has already. */
  hasOwnNumber?: boolean;
}

export const DeliveryHeading = () => (
  <Heading
    title="delivery_method_title"
    text="delivery_method_description"
    titleKey="deliveryMethodTitle"
    textKey="deliveryMethodDescription"
  />
);

function DeliveryMethodsContent({
  step,
  goesOnWithESim,
  hasOwnNumber,
}: Options & { step: DeliveryStep }) {
  const dispatch = useAppDispatch();
  const { cart, method } = step;
  const number = useNumberChoice(cart);
  // The form learns of the ported number so that it can fill a contact phone that is still empty.
  const form = useDeliveryForm(cart, number.portedNumber);
  const { isValid } = form.formState;

  function submit(chosen: string) {
    const values = form.getValues();
    step.save(
      async (held) => {
        // Awaited in turn, so a failure with the number keeps the delivery from being written.
        // Both calls get the held cart, which may be a newly made one and not the cart on show.
        await number.save(held);
        await step.saveDelivery(held, chosen, values);
      },
      () => dispatch(setStep({ step: 2 })),
    );
  }

  function pick(chosen: string) {
    step.setMethod(chosen);
    // The chosen name is handed over because `method` still has the value of the current render.
    // While the number is incomplete the pick is only remembered, and the button has to be pressed
    // later.
    if (goesOnWithESim && chosen === TAKEAWAY && number.isComplete) submit(chosen);
  }

  return (
    <>
      <PurchaseMethodChooser number={number} hasOwnNumber={hasOwnNumber} />
      <View style={layout.block}>
        <DeliveryHeading />
        <DeliveryMethodsSelector
          deliveryOptions={step.options}
          selectedMethod={method}
          setSelectedMethod={pick}
        />
      </View>
      {method !== TAKEAWAY && (
        <DeliveryContactForm
          form={form}
          {...deliveryFormTexts}
          testKey="QMA12Migration"
          hasSelfEmployedSection
        />
      )}
      <ModalPrimaryButton
        title="onboarding_step_button_continue"
        disabled={!number.isComplete || !isDeliveryCompleted(method, isValid)}
        onPress={() => submit(method)}
        style={layout.button}
        testKey="onboarding_step_button_continue"
      />
    </>
  );
}

/** The number, the way in which the SIM comes and the address, on one page. */
export function DeliveryMethods({ shop, ...options }: Options & { shop: TariffShop }) {
  const step = useDeliveryStep(shop);
  return (
    <Step sources={step.sources}>
      <DeliveryMethodsContent step={step} {...options} />
    </Step>
  );
}
