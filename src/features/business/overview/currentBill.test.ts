/*
 * Checks that a latest bill for nothing gives way to the one before, and that accounts without
 * amounts add 0.
 */
import { getCurrentBillValueForCaBa } from './currentBill';

const bill = (id: string, value?: number) => ({ billingAccount: { id }, amountDue: { value } });
/**
 * Latest first within an account: A counts 250, B 100.
 */
const bills = [bill('A', 0), bill('A', 250), bill('B', 100), bill('B', 900), bill('C')];

it.each([
  [['A', 'B'], 350],
  [['B'], 100],
  [['C', 'D'], 0],
])('adds up the current bills of %j', (ids, sum) => {
  expect(getCurrentBillValueForCaBa(bills, ids)).toBe(sum);
});
