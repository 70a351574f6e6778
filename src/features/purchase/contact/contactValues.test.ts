/*
 * Checks the contact rules field by field, and then the shape in which a house number and a phone
 * number leave the form.
 */
import { firstError } from '@/core/ui/forms/checks';
import { contactDataSchema, deliveryFormAdaptor, emptyContact } from './contactValues';

// `undefined` stands for a value without fault. An empty phone must give the message of the
// required rule although the pattern rule comes first in the schema, and a number with its country
// prefix is refused.
it.each<[keyof typeof contactDataSchema, string, string | undefined]>([
  ['givenName', 'J', 'form_error_name_required'],
  ['givenName', 'Jan2', 'form_error_name_pattern'],
  ['givenName', 'Ľuboš Jiří', undefined],
  ['familyName', 'de la Cruz', 'form_error_surname_pattern'],
  ['phone', '', 'phone_number_input_error_text'],
  ['phone', '420777123456', 'form_error_phone_pattern'],
  ['streetName', '', 'form_error_street_pattern'],
  ['streetName', 'A', 'form_error_street_required'],
  ['streetName', 'A'.repeat(51), 'form_error_general'],
  ['houseNo', '12/5b', undefined],
  ['houseNo', '012', 'form_error_houseNo_pattern'],
  ['postcode', '11000', undefined],
  ['postcode', '110-00', 'form_error_post_code_pattern'],
])('judges the %s "%s": %s', (field, value, message) => {
  expect(firstError(contactDataSchema[field], value)).toBe(message);
});

// Spaces around the slash are dropped, and a number without a slash gives an empty second part.
it.each([
  ['245/16', '245', '16'],
  ['245 / 16', '245', '16'],
  ['12', '12', ''],
])('sends the house number %s as two', (houseNo, streetNr, streetNrLast) => {
  expect(deliveryFormAdaptor({ ...emptyContact, houseNo, phone: '777 123 456' })).toMatchObject({
    streetNr,
    streetNrLast,
    phone: '420777123456',
  });
});
