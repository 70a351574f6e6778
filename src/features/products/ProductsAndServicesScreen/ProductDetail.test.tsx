/*
 * Renders ProductDetail, and the business profile around it, against a running operator, and
 * checks what the customer reads on the screen. One operator serves the whole suite and is reset
 * before each test; open logs a customer in and only then renders, since the screen needs that
 * customer's data. Faults added to the operator make answers fail or come late. A missing text
 * proves something only after another one has appeared, because a screen that is still loading
 * lacks it too.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ModalLaunchMode } from '@/core/modals/modalDefinition';
import { ModalEnum } from '@/core/modals/modalEnum';
import { ErrorModal } from '@/core/ui/BasicModalView/ErrorModal';
import { SuccessModal } from '@/core/ui/BasicModalView/SuccessModal';
import { queryClient } from '@/graphql/client/queryClient';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { renderWithProviders } from '@/testing/render';
import KRTVRemoveLinkedDeviceModal from '../devices/KRTVRemoveLinkedDeviceModal';
import KRTVResetPasswordModal from '../password/KRTVResetPasswordModal';
import BusinessEUProfileManagementScreen from './BusinessEUProfileManagementScreen';
import { ProductDetail } from './ProductDetail';

// Switches on each feature that is asked for through this module, so the cases don't depend on
// flags.
jest.mock('@/core/flags/isFeatureAllowed', () => ({ isFeatureAllowed: () => true }));
jest.setTimeout(30_000);

const launchMode = ModalLaunchMode.ReplaceTop;
const modals = {
  [ModalEnum.RESET_PASSWORD]: { component: KRTVResetPasswordModal },
  [ModalEnum.KRTV_REMOVE_LINKED_DEVICE]: { component: KRTVRemoveLinkedDeviceModal },
  [ModalEnum.SUCCESS_MODAL]: { component: SuccessModal, launchMode },
  [ModalEnum.ERROR_MODAL]: { component: ErrorModal, launchMode },
};

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
beforeEach(() => operator.reset());
afterAll(() => operator.stop());

/**
 * The language is fixed to English because the tests look for the shown words; activeTab may be a
 * number or text, and ProductDetail parses both.
 */
async function open(name: string, serviceNumber: string, activeTab?: number | string) {
  await operator.logIn(`${name}@example.com`);
  renderWithProviders(<ProductDetail serviceNumber={serviceNumber} activeTab={activeTab} />, {
    language: 'en',
    modals,
  });
}

// The empty service number finds no product and leads to the empty view. The tab given as text
// must open just as a number does.
test.each([
  ['jana.malinova', '420609100101', 0, ['Korimo Karta', 'Low credit']],
  ['karel.sykora', '50100501', 0, ['500 Mb/s', '50 Mb/s']],
  ['karel.sykora', '90100504', 0, ['Bastionix Security', 'Monthly']],
  ['olga.novackova', '80100505', 0, ['Sport pack', '149 CZK', '0 CZK']],
  ['tereza.lipova', '420609100301', 0, ['Korimo Tarvo Super', 'Is active']],
  ['tereza.lipova', '420609100301', '2', ['Next payment']],
  ['tereza.lipova', '420609100301', 3, ['Included in the tariff', '99 CZK per day']],
  ['lucie.hruskova', '420609100303', 0, ['Subscription', 'Is suspended']],
  ['lucie.hruskova', '420609100303', 1, ['There is no usage to show']],
  ['hana.vrbova', '80100402', 0, ['Korimo TV Plus', 'Is active']],
  ['jana.malinova', '', 0, ['There is no service to show']],
])('%s sees product %s on tab %p', async (name, serviceNumber, tab, texts) => {
  await open(name, serviceNumber, tab);
  for (const text of texts) expect(await screen.findAllByText(text)).not.toHaveLength(0);
});

test.each([
  ['olga.novackova', '80100506', 0, 'Film pack', 'Sport pack'],
  ['tereza.lipova', '420609100301', 3, '30 minutes to the EU', /USA/],
])(
  '%s does not see a cancelled pack among those of %s',
  async (name, number, tab, held, cancelled) => {
    await open(name, number, tab);
    // Waits for the held pack first; while the list is loading, the cancelled one would be absent
    // too.
    await screen.findByText(held);
    expect(screen.queryByText(cancelled)).toBeNull();
  },
);

test.each([
  'GetSubscriberUsageConsumption',
  'GetProducts',
  'getBillingAccounts',
  'GetProducts and getBillingAccounts',
])(
  'a subscription shows no figures after a failure of %s, and comes with the retry',
  async (operations) => {
    // The last case fails both operations at once; the others hold a single name, which split
    // leaves whole.
    for (const operation of operations.split(' and '))
      await operator.addFault({ operation, answer: { status: 503 } });
    await open('tereza.lipova', '420609100301');
    await screen.findByTestId('productsScreenErrorView');
    // Must come before the retry, or the same fault would answer again.
    await operator.removeFaults();
    fireEvent.press(await screen.findByText('Try again'));
    expect(await screen.findByText('Is active')).toBeOnTheScreen();
  },
);

test('the device tab of an internet line does not offer the password of the TV', async () => {
  await open('karel.sykora', '50100501', 2);
  await screen.findByText('No device is linked to this service');
  expect(screen.queryByText('Change password')).toBeNull();
});

test('a refresh keeps the tab', async () => {
  await open('jana.malinova', '420609100101');
  fireEvent.press(await screen.findByText('Usage'));
  fireEvent.press(screen.getByText('Refresh'));
  // The tabs vanish while the reload shows the loading view, which proves that it has begun; the
  // usage content then comes back without another press.
  await waitFor(() => expect(screen.queryByText('Usage')).not.toBeOnTheScreen());
  expect(await screen.findByTestId('data-usage-content')).toBeOnTheScreen();
});

test('what the app reads anew by itself leaves the screen as it is', async () => {
  await open('jana.malinova', '420609100101');
  // Keeps the very element: had the loading view replaced the screen, this one would be gone even
  // if the same words came back.
  const shown = await screen.findByText('Low credit');
  await operator.addFault({ service: 'gateway', answer: { delay: 100 } });
  await act(() => void queryClient.invalidateQueries());
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(shown).toBeOnTheScreen();
});

test('the profile of a user bears their name and has a way back', async () => {
  await operator.logIn('alena.bartosova@example.com');
  const params = { subscriberId: '420609100211', subscriberName: 'Jan Novák' };
  renderWithProviders(<BusinessEUProfileManagementScreen />, {
    language: 'en',
    route: { name: 'BusinessEUProfileManagementScreen', params },
  });
  await screen.findByText('Number 609100211');
  expect(screen.getByText('Jan Novák')).toBeOnTheScreen();
  expect(screen.getByTestId('Products_And_Services_Screen_Back_Button')).toBeOnTheScreen();
});

describe('the second TV of a customer', () => {
  const openDevices = () => open('olga.novackova', '80100506', 3);

  it('loses the device that was chosen', async () => {
    await openDevices();
    fireEvent.press(await screen.findByText('Chalupa'));
    const confirm = await screen.findByTestId('removeLinkedDeviceModal-submitButton');
    fireEvent.press(confirm);
    // A second press while the removal is under way must not end in an error modal.
    fireEvent.press(confirm);
    await screen.findByText('Device removed');
    // Searches what a modal covers too; without it, the device could seem gone while merely
    // hidden.
    const hidden = { includeHiddenElements: true };
    await waitFor(() => expect(screen.queryByText('Chalupa', hidden)).not.toBeOnTheScreen());
    expect(screen.getByText('Podkroví', hidden)).toBeTruthy();
    expect(screen.queryByTestId('genericErrorModal')).toBeNull();
  });

  // An error reported by the operator is certain, so the old password stands; with a 503 or an
  // answer lost after acting, the change may have happened, and the text must say so.
  it.each([
    ['Password changed successfully', {}],
    [/has not been changed/, { graphqlError: 'The password breaks the rules.' }],
    [/We don’t know whether/, { afterActing: true, refuse: true }],
    [/We don’t know whether/, { status: 503 }],
  ])('gets a password that reaches no log, on the way to %s', async (outcome, answer) => {
    const log: unknown[] = [];
    LoggerManager.addListener((_, ...values) => {
      // An Error usually turns into an empty object in JSON, which would hide its message from the
      // last check, so its stack is kept instead.
      log.push(...values.map((value) => (value instanceof Error ? value.stack : value)));
    });
    await operator.addFault({ operation: 'resetKRTVPassword', count: 1, answer });
    await openDevices();
    fireEvent.press(await screen.findByText('Change password'));
    fireEvent.changeText(await screen.findByLabelText('New password'), 'Tajne12');
    // Differs from the first field by one character, so the mismatch shows; correcting the first
    // field must clear it and enable the button.
    fireEvent.changeText(screen.getByLabelText('Confirm new password'), 'Tajne123');
    await screen.findByText('Passwords must match.');
    fireEvent.changeText(screen.getByLabelText('New password'), 'Tajne123');
    const submit = screen.getByTestId('newPasswordModal-submitButton');
    await waitFor(() => expect(submit).toBeEnabled());
    expect(screen.queryByText('Passwords must match.')).toBeNull();
    fireEvent.press(submit);

    await screen.findByText(outcome);
    // Shows that the request does reach the log, so the missing password in the last check means
    // something.
    const request = log.find((entry) => String(entry).includes('mutation resetKRTVPassword'));
    expect(request).toContain('80100506');
    expect(JSON.stringify(log)).not.toContain('Tajne123');
  });
});
