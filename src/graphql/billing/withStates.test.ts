/*
 * Checks that withStates derives a missing state from the remaining amount, after a payment made
 * here has lowered that amount.
 */
import { answer } from '../testing/answer';
import { payments, withStates, type Bill } from './withStates';

// With 500 due, 500 remaining is sent and 200 is partiallyPaid; a named state is kept.
it.each([
  [null, 500, 'sent'],
  [null, 200, 'partiallyPaid'],
  [null, 0, 'settled'],
  [null, -50, 'settled'],
  [null, null, null],
  ['onHold', 500, 'onHold'],
] as const)('a bill for 500 in state %s with %s remaining is %s', (state, value, expected) => {
  const bill = answer<Bill>({ state, amountDue: { value: 500 }, remainingAmount: { value } });
  expect(withStates([bill])?.[0]?.state).toBe(expected);
});

it.each([
  [500, 200, { state: 'partiallyPaid', remainingAmount: { value: 200, unit: 'CZK' } }],
  [500, 0, { state: 'settled', remainingAmount: { value: 0, unit: 'CZK' } }],
  // By now the books know of this payment, and of another one.
  [100, 200, { state: 'sent', remainingAmount: { value: 100, unit: 'CZK' } }],
])(
  'of a bill with %d left in the books, %d are after a payment made here',
  (value, left, known) => {
    // In the third case 200 is not below the 100 in the books, so the bill stays as it was, state
    // included.
    payments.leftOf = (id) => (id === 'paid' ? left : undefined);
    const bill = {
      state: 'sent' as const,
      amountDue: { value: 500 },
      remainingAmount: { value, unit: 'CZK' },
    };
    const bills = [answer<Bill>({ id: 'paid', ...bill }), answer<Bill>({ id: 'other', ...bill })];
    expect(withStates(bills)).toMatchObject([known, bill]);
    // The payments object is shared by the whole module, so the stub must not outlive its case.
    payments.leftOf = undefined;
  },
);
