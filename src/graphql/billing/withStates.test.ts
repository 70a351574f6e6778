import { answer } from '../testing/answer';
import { withStates, type Bill } from './withStates';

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
