/*
 * Renders the payment panel from what the real adapters return, so the expectations cover adapters
 * and panel together. One table drives issued bills through paymentInfoDataAdapter, another drives
 * the running period through currentPaymentInfoDataAdapter. Both go through show, which renders in
 * English because the assertions match English text.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { answer } from '@/graphql/testing/answer';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { showAlert } from '@/platform/alert';
import { renderWithProviders } from '@/testing/render';
import {
  currentPaymentInfoDataAdapter,
  paymentInfoDataAdapter,
  type PaymentInfo,
} from '../model/paymentInfo';
import type { Bill } from '../model/records';
import { BillDetailPaymentInfo } from './BillDetailPaymentInfo';

// Replaces the alert with a mock whose recorded arguments the credit note test reads.
jest.mock('@/platform/alert');

const crowns = (value: number) => ({ value, unit: 'CZK' });

const show = (info: PaymentInfo) =>
  renderWithProviders(<BillDetailPaymentInfo {...info} billingAccountId="A" />, { language: 'en' });

/**
 * The transferred amount is not part of the bill: it goes to the adapter as a second argument, and
 * is 0 unless a row gives it.
 */
const showBill = (state: Bill['state'], due: number, remaining: number, transferred = 0) =>
  show(
    paymentInfoDataAdapter(
      answer({
        state,
        amountDue: crowns(due),
        remainingAmount: crowns(remaining),
        customerBillCharacteristic: [
          { name: 'bankAccountNumber', value: '1000' },
          { name: 'variableSymbol', value: '7701' },
        ],
      }),
      crowns(transferred),
    ),
  );

// Each row holds the arguments of showBill, the expected message or undefined for none, and
// whether the pay button shows. With 300.5 of 500 remaining the message keeps the decimals, while
// 150.9 transferred is worded as 150 CZK.
it.each<[Parameters<typeof showBill>, RegExp | undefined, boolean]>([
  [['settled', 500, 0], /paid successfully/, false],
  [['settled', -150, 0], /deduct the overpayment/, false],
  [['settled', 500, -150], /deduct the overpayment/, false],
  [['settled', 89, 0], /paid successfully/, false],
  [['sent', 89, 89], /transfer it to you next bill/, false],
  [['partiallyPaid', 500, 20], /transfer it to you next bill/, false],
  [['sent', 500, 500], undefined, true],
  [['sent', 500, 500, 150.9], /Contains 150 CZK/, true],
  [['partiallyPaid', 500, 300.5], /300.5 CZK left to pay/, true],
  [['partiallyPaid', 500, 0], undefined, true],
])('says of the bill %j: %s', (bill, message, isPayable) => {
  showBill(...bill);
  expect(screen.getByText('7701')).toBeTruthy();
  expect(Boolean(screen.queryByTestId('payBillButton'))).toBe(isPayable);
  if (message) expect(screen.getByText(message)).toBeTruthy();
  else expect(screen.queryByTestId('MessageView')).toBeNull();
});

it('says that credit notes cannot be shown yet', () => {
  showBill('settled', 500, 0);
  fireEvent.press(screen.getByText('Download credit note (PDF)'));
  expect(jest.mocked(showAlert).mock.calls[0]?.[0]).toMatch(/not yet available/);
});

const periodUntil = (endDateTime?: string) =>
  currentPaymentInfoDataAdapter(
    answer({
      id: 'A',
      billStructure: { cycleSpecification: { validFor: { endDateTime } } },
    }),
  );

// Whole days are counted: 36 hours give 1, 5 hours give 0, and a period that ended 50 hours ago
// stays at 0 and does not go negative.
it.each([
  [36, '1 day left'],
  [5, '0 days left'],
  [-50, '0 days left'],
])('counts a period that ends in %d hours as %s, with nothing to pay yet', (hours, text) => {
  show(periodUntil(dayjs().add(hours, 'hour').format()));
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.getByTestId('payBillButton')).toBeDisabled();
  expect(screen.queryByTestId('downloadBillButton')).toBeNull();
});

it('names no date for a period without an end', () => {
  show(periodUntil());
  expect(screen.queryByText(/Invalid|NaN|left/)).toBeNull();
});
