/*
 * Pins down which addresses count as the gateway's return page, and what is read from them. All
 * cases go through `read`, which sets the return page itself, so the build's own address plays no
 * part.
 */
import { isPaid, readGatewayResult } from './gatewayResult';

const read = (address: string) =>
  readGatewayResult(address, 'https://www.korimo.example/online-platba/');

// The name must follow a dot or be the whole host: `evilkorimo.example` ends in the right letters
// and still fails.
test.each([
  'https://pay.example/?back=https://www.korimo.example/online-platba/?paymentStatus=4',
  'https://evilkorimo.example/online-platba/?paymentStatus=4',
  'https://www.korimo.example.evil.example/online-platba/?paymentStatus=4',
  'http://www.korimo.example/online-platba/?paymentStatus=4',
  'https://www.korimo.example/jinde/online-platba/?paymentStatus=4',
  'about:blank',
  '',
])('"%s" is not the return page', (address) => expect(read(address)).toBeUndefined());

test.each([
  ['paymentStatus=4', true],
  ['paymentStatus=7', true],
  ['paymentStatus=8', true],
  ['paymentStatus=3', false],
  ['paymentStatus=6', false],
  ['paymentStatus=4&paymentStatus=4', false],
  ['', false],
])('the return page with "%s" is paid: %s', (query, expected) => {
  const result = read(`https://m.korimo.example/online-platba/?${query}`);
  // An empty query still gives a result, `{}`, which is truthy but not paid.
  expect([Boolean(result), isPaid(result)]).toEqual([true, expected]);
});

test('only the fields of a result are passed on, decoded', () => {
  expect(read('https://korimo.example/online-platba/?signature=a%2Bb%3D&paymentId=other')).toEqual({
    signature: 'a+b=',
  });
});
