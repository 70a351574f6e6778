/*
 * Lays out the address and contact fields of a form that the caller creates and owns. The `form`
 * object is handed down to the inputs, which write into it through its `control`, and this
 * component reads back nothing but whether the whole form is valid. That validity decides whether
 * the closing button can be pressed. What happens with the values is left to the caller, since
 * `onButtonPress` is called without them by this code's contract.
 */
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { ModalPrimaryButton } from '@/core/ui/Buttons/Buttons';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { FormInput } from '@/core/ui/forms/FormInput';
import { FormInputPhone } from '@/core/ui/forms/readyInputs';
import { MOCK_DELIVERY_METHODS_DATA } from '@/graphql/model/deliveryMethods';
import { DeliveryMethodCard } from '../delivery/DeliveryMethodCard';
import { Heading } from '../shell/Heading';
import { layout } from '../shell/layout';
import { Panel } from '../shell/Panel';
import { AddressBlock } from './AddressBlock';
import { SelfEmployedToggle } from './SelfEmployedToggle';
import type { ContactForm } from './useContactForm';

/**
 * The texts are catalogue keys, and the optional parts stay away unless their props are given.
 */
interface DeliveryContactFormProps {
  form: ContactForm;
  /** Shown above the form, with a way back to the choice. */
  selectedMethod?: string;
  /**
   * Typed to take nothing but `false`: from here the details can be left, not opened.
   */
  setShowDeliveryDetails?: (isShown: false) => void;
  /** Catalogue keys. */
  addressTitle: string;
  addressDescription: string;
  contactTitle: string;
  contactDescription: string;
  /**
   * Prefix for the test keys of both headings: `example` gives `exampleAddressTitle` and
   * `exampleContactDesc`.
   */
  testKey?: string;
  /**
   * With `false` the name inputs go, but the schema behind `ContactForm` still has rules for the
   * names. They must then come with the form's starting values, or the form cannot become valid.
   */
  withFullName?: boolean;
  hasSelfEmployedSection?: boolean;
  /** The button shows only with both. */
  onButtonPress?: () => void;
  /**
   * Serves as the button's test key, too.
   */
  buttonTitle?: string;
}

/**
 * A component of its own because it is needed both with and without the name fields.
 */
const PhoneField = ({ control }: Pick<ContactForm, 'control'>) => (
  <FormInputPhone
    control={control}
    name="phone"
    label="contact_data_form_phone_number"
    testID="contactDataFormPhoneNumber"
  />
);

const NameAndPhoneFields = ({ control }: Pick<ContactForm, 'control'>) => (
  <>
    <FormInput
      control={control}
      name="givenName"
      label="contact_data_form_first_name"
      autoComplete="given-name"
      testID="contactDataFormFirstName"
    />
    <FormInput
      control={control}
      name="familyName"
      label="contact_data_form_surname"
      autoComplete="family-name"
      testID="contactDataFormSurname"
    />
    <PhoneField control={control} />
  </>
);

/** An address, and who is to be found there. */
export function DeliveryContactForm({
  form,
  testKey = 'example',
  withFullName = true,
  ...props
}: DeliveryContactFormProps) {
  const { control } = form;
  // Reading `isValid` here subscribes this component to it, so the button follows the validity
  // while the customer types.
  const { isValid } = useFormState({ control });
  // A name that matches no entry gives `undefined`, and the card is then left out.
  const method = MOCK_DELIVERY_METHODS_DATA.find(({ name }) => name === props.selectedMethod);
  return (
    <View style={styles.form}>
      {method && (
        <DeliveryMethodCard
          data={method}
          selected
          confirmed
          onPress={() => props.setShowDeliveryDetails?.(false)}
          testID="selectedDeliveryMethod"
        />
      )}
      <View style={layout.block}>
        <Heading
          title={props.addressTitle}
          text={props.addressDescription}
          titleKey={`${testKey}AddressTitle`}
          textKey={`${testKey}AddressDesc`}
        />
        <Panel style={layout.fields}>
          <AddressBlock form={form} />
        </Panel>
      </View>
      <View style={layout.block}>
        <Heading
          title={props.contactTitle}
          text={props.contactDescription}
          titleKey={`${testKey}ContactTitle`}
          textKey={`${testKey}ContactDesc`}
        />
        <Panel style={layout.fields}>
          {withFullName ? (
            <NameAndPhoneFields control={control} />
          ) : (
            <PhoneField control={control} />
          )}
        </Panel>
      </View>
      {props.hasSelfEmployedSection && (
        <View style={layout.block}>
          <SelfEmployedToggle />
          <DividerLine />
        </View>
      )}
      {props.onButtonPress && !!props.buttonTitle && (
        <ModalPrimaryButton
          title={props.buttonTitle}
          onPress={props.onButtonPress}
          disabled={!isValid}
          style={layout.button}
          testKey={props.buttonTitle}
        />
      )}
    </View>
  );
}

/**
 * Takes its gap from the page, so the blocks in the form stand as far apart as those of the page.
 */
const styles = StyleSheet.create({ form: { gap: layout.page.gap } });
