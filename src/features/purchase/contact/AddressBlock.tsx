/*
 * Asks for a delivery address, first by a search with suggestions and then in four plain inputs.
 * The form is the one holder of the address: a picked suggestion is written into it, and
 * `AddressBlock` watches the same fields to choose between search and inputs. Local state
 * remembers only that the inputs were asked for while they are still empty.
 */
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme';
import { FormInput } from '@/core/ui/forms/FormInput';
import { getOKInputProps } from '@/core/ui/forms/inputColors';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import {
  SearchableSelect,
  type SearchableSelectProps,
  type SelectItem,
} from '@/packages/foundation/components/SearchableSelect/SearchableSelect';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { layout } from '../shell/layout';
import { addressValues } from './contactValues';
import { useAddressSearch } from './useAddressSearch';
import type { ContactForm } from './useContactForm';

/**
 * The names must be those of the contact form and of the result of `addressValues`; `as const`
 * keeps them literal so that the type checker can compare them.
 */
const fields = [
  {
    name: 'streetName',
    label: 'delivery_address_form_street',
    autoComplete: 'address-line1',
    testID: 'deliveryAddressStreet',
  },
  { name: 'houseNo', label: 'delivery_address_form_houseNo', testID: 'deliveryAddressHouseNumber' },
  { name: 'city', label: 'delivery_address_form_city', testID: 'deliveryAddressCity' },
  {
    name: 'postcode',
    label: 'delivery_address_form_post_code',
    keyboardType: 'numeric',
    autoComplete: 'postal-code',
    testID: 'deliveryAddressPostCode',
  },
] as const;

const names = fields.map(({ name }) => name);

const AddressFields = ({ form }: { form: ContactForm }) =>
  fields.map((field) => <FormInput key={field.name} control={form.control} {...field} />);

/**
 * `settings` is spread last, so a caller can replace the defaults set before it.
 */
function FormDropdown<Item extends SelectItem>(settings: SearchableSelectProps<Item>) {
  const theme = useTheme();
  return (
    <View testID="form-dropdown-wrapper">
      <SearchableSelect
        {...getOKInputProps(theme)}
        isSearchable
        borderColor={theme.colors.textInput.default.baseColor}
        containerStyle={styles.select}
        placeholderStyle={[styles.hint, { color: theme.colors.textInput.default.labelTextColor }]}
        {...settings}
      />
    </View>
  );
}

interface AddressAutocompleteProps {
  setValue: ContactForm['setValue'];
  setShowAddressDetails: (isShown: true) => void;
}

function AddressAutocomplete({ setValue, setShowAddressDetails }: AddressAutocompleteProps) {
  const theme = useTheme();
  const { suggestions, search } = useAddressSearch();

  function pick(picked: string) {
    // The dropdown hands over only the value, so the whole address is looked up among the current
    // suggestions; with no match `addressValues` receives undefined.
    const address = addressValues(suggestions.find(({ value }) => value === picked)?.item);
    names.forEach((name) => setValue(name, address[name], { shouldValidate: true }));
    // Needed for an address that fills none of the fields: `isFilled` would stay false and the
    // search would remain.
    setShowAddressDetails(true);
  }

  return (
    <View style={styles.search}>
      <FormDropdown
        items={suggestions}
        placeholder={{ label: 'delivery_address_form_auto_complete' }}
        showArrow={false}
        autoScrollToDefaultValue
        onSearchInputChange={search}
        onValueChange={pick}
      />
      <Touchable
        role="button"
        onPress={() => setShowAddressDetails(true)}
        style={[layout.row, layout.target]}
      >
        <KRGText
          i18nKey="delivery_address_form_enter_manually"
          regular
          color={theme.colors.alert.critical}
          testKey="enterAddressManually"
        />
      </Touchable>
    </View>
  );
}

/** The look-up while there is no address, and the fields once there is one or they are asked for. */
export function AddressBlock({ form }: { form: ContactForm }) {
  // One filled field is enough: a city alone already shows all four inputs.
  const isFilled = useWatch({ control: form.control, name: names }).some(Boolean);
  const [isManual, setIsManual] = useState(false);
  // Reset during rendering, and only while it is true, or React would render without end. Typing
  // one letter in the street clears it, so erasing that letter brings the search back.
  if (isFilled && isManual) setIsManual(false);

  if (!isFilled && !isManual) {
    return <AddressAutocomplete setValue={form.setValue} setShowAddressDetails={setIsManual} />;
  }
  return <AddressFields form={form} />;
}

const styles = StyleSheet.create({
  search: { marginTop: 12, marginBottom: -10 },
  // The kit's field keeps a margin of its own at the sides.
  select: { marginHorizontal: '-3.2%' },
  hint: { fontSize: 18.7 },
});
