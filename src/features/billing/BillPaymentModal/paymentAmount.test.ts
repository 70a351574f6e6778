/*
 * Checks against a limit of 2000 which texts judgeAmount accepts and which fault the others get.
 */
import { judgeAmount } from './paymentAmount';

test.each([
  ['120', 120],
  ['150,50', 150.5],
  ['150.5', 150.5],
  ['150,', 150],
  ['1.500', 1500],
  ['1 500,25', 1500.25],
  ['2000', 2000],
])('"%s" pays %d', (typed, amount) => expect(judgeAmount(typed, 2000)).toEqual({ amount }));

// "150,500" is too high because three digits after the comma make it 150500.
test.each([
  [' ', 'empty'],
  ['119,99', 'low'],
  ['2000,01', 'high'],
  ['150,500', 'high'],
  ['1e3', 'invalid'],
  ['-150', 'invalid'],
  ['0.150', 'invalid'],
  ['15,0,5', 'invalid'],
])('"%s" is %s', (typed, fault) => expect(judgeAmount(typed, 2000)).toEqual({ fault }));
