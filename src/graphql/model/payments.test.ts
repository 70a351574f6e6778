/*
 * Checks how payments are split into history and reservations, and how they are summed by month.
 * The split depends on name and amount together, the sums on date and status.
 */
import { answer } from '../testing/answer';
import {
  groupPaymentsByMonth,
  selectHistoricalPayments,
  selectReservationPayments,
} from './payments';

// An amount must be above 1 for the history and exactly 1 for a reservation, so a recharge of 1
// and a reservation of 500 appear in neither list.
test.each([
  ['PrepaidRecharge', 1.5, 1, 0],
  ['PrepaidRecharge', 1, 0, 0],
  ['ReservePayment', 1, 0, 1],
  ['RegistrationReservePayment', 1, 0, 1],
  ['ReservePayment', 500, 0, 0],
])('%s of %d: %d in the history, %d reserved', (name, value, historical, reserved) => {
  const payments = [{ name, amount: { value } }];
  expect(selectHistoricalPayments(answer(payments))).toHaveLength(historical);
  expect(selectReservationPayments(answer(payments))).toHaveLength(reserved);
});

test('months are summed, newest first, of what was really paid', () => {
  const payment = (day: string, value: number, status = 'completed') => ({
    paymentDate: day && `${day}T12:00:00`,
    amount: { value },
    status,
  });
  // January adds 200 and 50 to make 250; the entry without a date is skipped.
  const months = groupPaymentsByMonth(
    answer([
      payment('2024-12-31', 100),
      payment('2025-01-01', 200, 'Completed'),
      payment('2025-01-20', 50, 'WaitForSettlement'),
      payment('2025-01-21', 1000, 'error'),
      payment('2025-01-22', 1000, 'refunded'),
      payment('2025-02-10', 1000, 'planned'),
      payment('', 1000),
    ]),
  );
  expect(
    months.map((month) => [month.paymentDateMoment.format('YYYY-MM'), month.amount.value]),
  ).toEqual([
    ['2025-01', 250],
    ['2024-12', 100],
  ]);
});
