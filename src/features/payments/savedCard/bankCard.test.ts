/*
 * Checks what a raw card turns into when it is usable, and which defects make it undefined.
 */
import { normalizeBankCardData } from './bankCard';

const card = { brand: 'Visa', cardNumber: '1234567890123456', expirationDate: '2027-05-31' };

// Existing spaces go before the grouping, so ' 12 345678 **** 34 56' first becomes
// 12345678****3456; a masked digit counts like any other.
test.each([
  ['1234567890123456', '1234 5678 9012 3456'],
  ['123456789012345', '1234 5678 9012 345'],
  [' 12 345678 **** 34 56', '1234 5678 **** 3456'],
])('"%s" is printed in fours', (cardNumber, printed) => {
  expect(normalizeBankCardData({ ...card, cardNumber })).toEqual({
    brand: 'Visa',
    cardNumber: printed,
    expirationDate: '05/27',
  });
});

// 'VISA' fails because the brand must equal an enum value in exact case.
test.each([
  [undefined],
  [{ ...card, brand: 'VISA' }],
  [{ ...card, cardNumber: '' }],
  [{ ...card, expirationDate: 'soon' }],
  [{ ...card, expirationDate: null }],
])('%j is no card', (raw) => expect(normalizeBankCardData(raw)).toBeUndefined());
