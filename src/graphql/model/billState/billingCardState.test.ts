/*
 * Checks which card getBillingStateProps picks for a bill's state and amount, and how it presents
 * an overpayment.
 */
import { BillingCardState, BillingPriority, getBillingStateProps } from './billingCardState';

const { DO_NOT_PAY, NOT_PAID, OVER_PAID, PAID, PARTIALLY_PAID, PREPARING } = BillingCardState;

// The values 119.99 and 120 lie on either side of the minimum, below which even a settled bill
// becomes DO_NOT_PAY; 0 is exempt.
it.each([
  [undefined, undefined, DO_NOT_PAY],
  [null, null, NOT_PAID],
  ['sent', 0, NOT_PAID],
  ['sent', 119.99, DO_NOT_PAY],
  ['settled', 119.99, DO_NOT_PAY],
  ['sent', 120, NOT_PAID],
  ['onHold', 0, NOT_PAID],
  ['settled', 0, PAID],
  ['new', 0, PREPARING],
  ['partiallyPaid', 500, PARTIALLY_PAID],
  ['sent', -0.5, OVER_PAID],
])('shows a bill in state %s with %s to pay as %s', (state, value, shown) => {
  // Null and undefined pass through unchanged, because the first two rows expect different cards
  // for them.
  const amount = typeof value === 'number' ? { value, unit: 'CZK' } : value;
  expect(getBillingStateProps(state, amount).state).toBe(shown);
});

it('shows what was paid too much as a positive amount', () => {
  const paidTooMuch = { value: -300, unit: 'CZK' };
  expect(getBillingStateProps('settled', paidTooMuch)).toMatchObject({
    card: { stateText: OVER_PAID, priority: BillingPriority.OverPaid },
    amount: { value: 300, unit: 'CZK' },
  });
  // The sign is flipped on a copy, so the caller's amount stays negative.
  expect(paidTooMuch.value).toBe(-300);
});
