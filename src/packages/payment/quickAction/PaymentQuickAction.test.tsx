/*
 * Drives the whole payment sheet through its visible labels and checks what the user sees, what
 * the host is asked for and what analytics is told. A small stateful host lets the sheet really
 * close, and the helpers render, type and press under fake timers. After rendering or pressing,
 * time has to be passed on before the next expectation, because answers and transitions settle
 * asynchronously.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { AnalyticsManager } from '@/packages/foundation/analytics/analyticsManager';
import { User_Types } from '@/packages/foundation/services/userTypes';
import { testIds as kitIds } from '@/packages/foundation/testIds';
import { passTime } from '@/testing/passTime';
import { renderWithProviders } from '@/testing/render';
import { PaymentQuickAction, type PaymentQuickActionProps } from './PaymentQuickAction';

const card = { cardName: 'Mine', brand: 'Visa', lastFourDigits: '4242', expiry: '08/29' };
const confirm = jest.fn();
/**
 * `track` looks this variable up on each call, so giving it a new array before a test is enough,
 * and the one analytics instance registered below keeps working.
 */
let tracked: { name: string; data?: Record<string, unknown> }[] = [];
const track = (name: string, data?: Record<string, unknown>) => void tracked.push({ name, data });
AnalyticsManager.addAnalyticsInstance({ trackView: track, trackEvent: track });

/**
 * Holds the visibility itself, so `toggleModal` hides the sheet as a real host would. Props of a
 * test come last and replace the defaults, for example with an empty list of cards.
 */
function Host(props: Partial<PaymentQuickActionProps>) {
  const [isVisible, setVisible] = useState(true);
  return (
    <PaymentQuickAction
      isVisible={isVisible}
      toggleModal={() => setVisible(false)}
      wheelValues={[{ value: '10' }, { value: '20' }, { value: '30' }]}
      currency="€"
      paymentCards={[card]}
      defaultPayment={card}
      onPressConfirmSelection={confirm}
      {...props}
    />
  );
}

const button = (name: string) => screen.getByRole('button', { name });
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

/**
 * Passing time after the press lets the promise behind the button and the change of screen finish.
 */
async function press(name: string) {
  fireEvent.press(button(name));
  await passTime();
}

async function show(props: Partial<PaymentQuickActionProps>) {
  renderWithProviders(<Host {...props} />, { language: 'en' });
  await passTime();
}

// The reset also drops a one-time rejection that a test left unused, and then restores the default
// success. Fake timers have to be in place before anything is rendered.
beforeEach(() => {
  jest.useFakeTimers();
  confirm.mockReset().mockResolvedValue({ balance: 30 });
  tracked = [];
});

describe('a bill', () => {
  const bill = {
    type: 'BILLING_PAYMENT' as const,
    isBillingPayment: true,
    singleValue: true,
    value: { value: 250, paidValue: 100.5, currency: '€', isCurrencyFirst: true },
    billPaymentSuccessPlaceholders: ['May'],
  };
  // Prefers the event's label, and falls back to the event or view name where there is none.
  const journey = () => tracked.map(({ name, data }) => data?.event_label ?? name);

  // The rejection holds for one call, so the second attempt gets the default answer. The amount
  // shown is what is left to pay: 250 - 100.5 = 149.50.
  it('is refused, tried again and paid, and tells analytics each step once', async () => {
    const onClose = jest.fn();
    confirm.mockRejectedValueOnce({ name: 'Refused', message: 'No money' });
    await show({ ...bill, onClose });
    expect(screen.getByText('€149.50')).toBeOnTheScreen();
    await press('Confirm');
    expect(screen.getByText('No money')).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
    await press('Try again');
    await press('Done');
    expect(screen.getByText('May bill is paid!')).toBeOnTheScreen();
    // `onClose` is expected once the sheet has had time to leave, and only once over the whole
    // journey.
    await passTime(1000);
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(journey()).toEqual([
      'QA / Pay bill',
      'Confirm',
      'QA / Loading status',
      'QA / Error',
      'Try again',
      'QA / Loading status',
      'QA / Success',
      'Done',
    ]);
  });

  it('tells analytics of "Cancel"', async () => {
    await show(bill);
    await press('Cancel');
    await passTime(1000);
    expect(journey()).toEqual(['QA / Pay bill', 'Cancel']);
  });
});

// The save is refused once, and the second "Done" succeeds with the fields as they were, without
// typing anything again.
it('brings a refused card back as typed, and tells analytics nothing of it', async () => {
  const onPressSaveCard = jest.fn().mockRejectedValueOnce({ message: 'Card blocked' });
  await show({
    type: 'GIFT_AFTER_PAY',
    paymentCards: [],
    onPressSaveCard,
    // Returns its argument unchanged, so this hook removes nothing from the record before it is
    // tracked.
    getAdditionalTrackingInfo: (record) => record,
  });
  // Without a card there is nothing to pay with, so the button stays disabled.
  expect(button('Top-up now')).toBeDisabled();
  await press('Add new');
  type('Card number', '4111 1111 1111 1111');
  type('Name on card', 'Jana');
  type('Expiry date', '0829');
  type('CVV', '987');
  type('Name this card', 'Mine');
  await press('Done');
  expect(screen.getByText('Card blocked')).toBeOnTheScreen();
  // Typed with spaces, the number comes back as bare digits.
  expect(screen.getByLabelText('Card number')).toHaveDisplayValue('4111111111111111');
  // A refused save does not count as a finished form. The event appears once, after the card has
  // been accepted.
  expect(tracked.map(({ name }) => name)).not.toContain('form_end');

  await press('Done');
  expect(screen.getByText('Select the amount')).toBeOnTheScreen();
  expect(onPressSaveCard).toHaveBeenCalledTimes(2);
  expect(tracked.filter(({ name }) => name === 'form_end')).toHaveLength(1);
  // Searches the tracked names and data as one string, so a card detail would be found however
  // deeply it was nested.
  expect(JSON.stringify(tracked)).not.toMatch(/4111|987|Jana/);
});

// Both the amount and the title have to survive the detour: the wheel still stands at 10, and the
// title returns to that of the top-up.
it('shows the chosen amount and its own title again after the card form', async () => {
  await show({ type: 'BALANCE_TOP_UP', paymentCards: [] });
  fireEvent.press(screen.getAllByText('10')[0]!);
  await press('Add new');
  fireEvent.press(screen.getByTestId(kitIds.QAMModalContainerTWF));
  await passTime();
  expect(screen.getByText('Top-up my phone')).toBeOnTheScreen();
  expect(screen.getByRole('adjustable')).toHaveAccessibilityValue({ text: '10 €' });
});

it('lets no edited number go on as the one before it', async () => {
  await show({
    type: 'TOP_UP_SOMEONE_ELSE',
    userType: User_Types.PAY_M,
    withTopUpSomeOneElseTitle: true,
    // Nine characters make a valid number here, whatever they are.
    phoneNumberValidation: (text) => text.length === 9,
  });
  type('Mobile number', '777123456');
  await passTime(800);
  expect(button('Next')).toBeEnabled();

  // The button must be disabled right after the edit, before the 800 ms have passed, or the
  // earlier valid number could still be submitted. Of the three texts only the one with eight
  // digits brings up the message: "777" is refused silently and "608000111" is valid.
  for (const text of ['777', '77712345', '608000111']) {
    type('Mobile number', text);
    expect(button('Next')).toBeDisabled();
    await passTime(800);
    expect(!!screen.queryByText('Invalid phone number')).toBe(text.length === 8);
  }
  await press('Next');
  await press('Top-up now');
  // The host has to receive the last number typed and not the one validated first.
  expect(confirm.mock.calls[0][0].selectedTopupData.phone).toBe('608000111');
  expect(screen.getByText('Top-up 608000111')).toBeOnTheScreen();
});

// Fifteen digits are a whole code. The rejected inputs have 14 digits, 14 digits with a letter,
// and 16 digits. `isLoading` is set as well, to show that a voucher does not wait for it.
it.each([
  ['NON_EXISTENT_CODE', true],
  ['EXPIRED_CODE', false],
])('redeems only a whole voucher code; after %s a second try is %s', async (cause, hasRetry) => {
  const onPressConfirmVoucherCode = jest.fn().mockRejectedValue({ name: 'No', cause });
  await show({ type: 'VOUCHER_TOP_UP', isLoading: true, onPressConfirmVoucherCode });
  const enter = (code: string) =>
    fireEvent.changeText(screen.getByTestId('VoucherTopupInputText'), code);
  for (const code of ['12345678901234', '12345678901234x', '1234567890123456']) {
    enter(code);
    expect(button('Top-up')).toBeDisabled();
  }
  enter('123456789012345');
  await press('Top-up');
  expect(onPressConfirmVoucherCode).toHaveBeenCalledWith('123456789012345');
  expect(!!screen.queryByRole('button', { name: 'Try again' })).toBe(hasRetry);
});

// With a limit of 28 days the 31st cannot be preselected, so "Monthly" starts without a day and
// cannot go on, whereas "Weekly" finds its Sunday. An undefined day is filtered out, which leaves
// the occurrence as the only checked radio.
it.each([
  ['Weekly', 'SU', true],
  ['Monthly', undefined, false],
  ['Amount', undefined, false],
])('on Sunday the 31st, of 28 days, "%s" preselects %s', async (occurrence, day, canGoOn) => {
  // The clock is set before rendering, because the preselection follows the current date.
  jest.setSystemTime(new Date(2027, 0, 31));
  await show({ type: 'SETUP_AUTO_TOP_UP', autoTopUpMonthDaysLimit: 28 });
  fireEvent.press(screen.getByRole('radio', { name: occurrence }));
  expect(screen.getAllByRole('radio', { checked: true })).toEqual(
    [occurrence, day].filter(Boolean).map((name) => screen.getByRole('radio', { name })),
  );
  expect(!!screen.queryByRole('button', { name: 'Next', disabled: false })).toBe(canGoOn);
});
