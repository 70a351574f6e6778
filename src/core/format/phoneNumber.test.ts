/*
 * Checks how phone numbers are grouped, lose or get their prefix, and are masked.
 */
import {
  formatPhoneNumberForContactUpdate,
  hideAndFormatPhoneNumber,
  krPhoneNumberFormatter,
  krPhoneNumberFormatterProductsAndServices,
} from './phoneNumber';

// Only nine digits that begin with 6 or 7, with or without 420, are grouped; others keep even
// their prefix.
it.each([
  ['+420 601 234 567', undefined, '601 234 567'],
  [420701234567, undefined, '701 234 567'],
  ['601234567', '', '601234567'],
  ['+420 234 567 890', undefined, '420234567890'],
  ['+421 601 234 567', undefined, '421601234567'],
  ['', undefined, ''],
])('groups %s with %j as %s', (number, separator, text) => {
  expect(krPhoneNumberFormatter(number, separator)).toBe(text);
});

it('takes the prefix off and puts it on', () => {
  expect(krPhoneNumberFormatterProductsAndServices('+420 234 567 890')).toBe('234567890');
  expect(formatPhoneNumberForContactUpdate('601 234 567')).toBe('420601234567');
  expect(formatPhoneNumberForContactUpdate('+420 601 234 567')).toBe('420601234567');
});

// Five characters in front and two at the end stay. Blanks need at least thirteen characters, so
// the twelve of '420601234567' stay in one piece.
it.each([
  ['+420601234567', '+420 6** *** *67'],
  ['+4206012345678', '+420 6** *** **78'],
  ['420601234567', '42060*****67'],
  ['123456', '123456'],
])('hides %s as %s', (number, text) => {
  expect(hideAndFormatPhoneNumber(number)).toBe(text);
});
