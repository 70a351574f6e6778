/*
 * Makes four kinds of customer wish against a running test operator and checks that the screen and
 * the operator end up agreeing when an answer is lost, late, refused or delivered after the app
 * gave up. A Wish bundles a screen, the act itself and three probes: what is shown, what the
 * operator holds, and whether a failure was told. The shared suite logs in, sets a fault, makes
 * the wish, waits with rest() and compares the probes. The operator is started once and reset
 * before each test, while Dialogs hands the modal controls of the rendered tree to the tests. The
 * later tests cover overlapping consents, a change of customer, and outcomes that wait for an open
 * dialog.
 */
import { answerOf, startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, type ReactElement } from 'react';

import { getPrivacyManagementProfile } from '@/api/privacyManagement/privacyProfiles';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { SecondaryTileList } from '@/features/dashboard/secondaryTiles/SecondaryTileList';
import { endLogin } from '@/features/login/endLogin';
import QMA12MessagesScreen from '@/features/messages/QMA12MessagesScreen';
import { ProductDetail } from '@/features/products/ProductsAndServicesScreen/ProductDetail';
import QMA12PrivacySettings from '@/features/settings/privacy/QMA12PrivacySettings';
import { useGetBillingAccount } from '@/graphql/billing/billingAccount';
import { queryClient } from '@/graphql/client/queryClient';
import { useMessagesQuery } from '@/graphql/messages/messages';
import { setMessageRead } from '@/graphql/messages/setMessageRead';
import { hasPutOffPayment } from '@/graphql/model/billingAccount';
import { useGetHwResource } from '@/graphql/resources/hardwareResource';
import { showAlert } from '@/platform/alert';
import { renderWithProviders } from '@/testing/render';
import { modalsRegister } from './modals/modalsRegister';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/core/flags/isFeatureAllowed', () => ({ isFeatureAllowed: () => true }));
jest.mock('@/packages/foundation/hooks/useReducedMotion', () => ({ useReducedMotion: () => true }));
jest.setTimeout(60_000);

// rest() ends with a pause of 250 ms, so a dialog put off by these 100 ms still has time to appear
// before the probes are read.
jest.mock('@/core/config/domainConstants', () => ({
  ...jest.requireActual('@/core/config/domainConstants'),
  MODAL_ACTION_DELAY: 100,
}));

const LINE = '420609100202';
const TV = '80100506';
const PAYER = '2000202';
/**
 * An open dialog can hide what lies behind it from queries. Without this option an element that is
 * merely covered would count as gone.
 */
const hidden = { includeHiddenElements: true };

interface Wish {
  customer: string;
  operation: string;
  screen: ReactElement;
  /** A test id that shows once the screen is whole. */
  landmark: RegExp;
  /**
   * May return before the operator has answered, so the tests call rest() or wait for the screen
   * before they judge the result.
   */
  make: () => unknown;
  /**
   * Has to be false on a freshly opened screen. logIn() checks this, so that no test passes on a
   * wish that was already fulfilled.
   */
  isShown: () => boolean;
  isHeld: () => Promise<boolean>;
  /** Whether the customer has been told of a failure. */
  isRegretted: () => boolean;
}

const consent: Wish = {
  customer: 'petr.dvoracek',
  operation: 'ChangePrivacyProfileConsents',
  screen: <QMA12PrivacySettings />,
  landmark: /toggle_SubKRLocalData/,
  // A press flips the switch, so making this wish twice takes it back. The test of two wishes
  // relies on that.
  make: () => fireEvent.press(screen.getByTestId('toggle_SubKRLocalData')),
  isShown: () =>
    screen.queryByRole('switch', { name: 'Location data', checked: false, ...hidden }) !== null,
  async isHeld() {
    const { data } = await getPrivacyManagementProfile(LINE);
    const held = data[0]?.partyPrivacyProfileCharacteristic ?? [];
    return held.some(({ name, value }) => name === 'SubKRLocalData' && value === false);
  },
  isRegretted: () => jest.mocked(showAlert).mock.calls.length > 0,
};

const device: Wish = {
  customer: 'olga.novackova',
  operation: 'removeKRTVLinkedDevice',
  screen: <ProductDetail serviceNumber={TV} activeTab={3} />,
  landmark: /linked-devices-card-/,
  // The first press only opens the confirmation. The removal is sent by its submit button, which
  // has to be awaited.
  async make() {
    fireEvent.press(screen.getByText('Chalupa'));
    fireEvent.press(await screen.findByTestId('removeLinkedDeviceModal-submitButton'));
  },
  isShown: () => screen.queryByText('Chalupa', hidden) === null,
  async isHeld() {
    // With the cache emptied, the hook has to ask the operator again and can't repeat what the app
    // assumed.
    queryClient.clear();
    const { data } = await answerOf(() => useGetHwResource(TV));
    return !JSON.stringify(data).includes('Chalupa');
  },
  isRegretted: () => screen.queryByTestId('genericErrorModal', hidden) !== null,
};

const message: Wish = {
  customer: 'petr.dvoracek',
  operation: 'setMessageRead',
  screen: <QMA12MessagesScreen />,
  landmark: /messages_list/,
  make: () => void setMessageRead({ subscriberId: LINE, messageId: 'message-fraud' }),
  isShown: () => screen.queryByText(/fraudulent/, hidden) === null,
  async isHeld() {
    queryClient.clear();
    const { data } = await answerOf(() => useMessagesQuery(LINE));
    // The part [^}]* can't cross a closing brace, so the unread flag of a later message isn't
    // taken for this one's.
    return !/"message-fraud"[^}]*ReadFlag","value":"N"/.test(JSON.stringify(data));
  },
  // A failure to mark a message as read is not announced, which is why the out-of-order test
  // expects false here and true for the other wishes.
  isRegretted: () => false,
};

const postponement: Wish = {
  customer: 'petr.dvoracek',
  operation: 'upsertPtp',
  screen: (
    <SecondaryTileList
      activeConfigItem={{ baNumber: PAYER, item: {} }}
      place={0}
      onChange={() => undefined}
    />
  ),
  landmark: /highlightsCardTitle1/,
  async make() {
    fireEvent.press(screen.getByText('Pay later'));
    fireEvent.press(await screen.findByText('Postpone'));
    act(() => dialogs.closeAllModals());
  },
  isShown: () => screen.queryByText('Pay later', hidden) === null,
  async isHeld() {
    queryClient.clear();
    const { data } = await answerOf(() => useGetBillingAccount(PAYER));
    return hasPutOffPayment(data?.billingAccount);
  },
  isRegretted: () => screen.queryByTestId('genericErrorModal', hidden) !== null,
};

let operator: RunningOperator;
let dialogs: ReturnType<typeof useModal<ModalEnum.TERMS_CONDITIONS_CONTENT>>;

function Dialogs() {
  const controls = useModal(ModalEnum.TERMS_CONDITIONS_CONTENT);
  // Runs again whenever the controls change, so that dialogs.isModalOpen tells the present state
  // and not that of the first render.
  useEffect(() => void (dialogs = controls), [controls]);
  return null;
}

/**
 * Real time passes inside act, so state updates that arrive meanwhile are applied before the test
 * goes on.
 */
const pass = (time: number) => act(() => new Promise((resolve) => setTimeout(resolve, time)));

/** Until all that is under way has come to its end, and been told. */
async function rest() {
  // Gives the requests time to start. Without it both counts could still be zero and the wait
  // below would end too early.
  await pass(50);
  await waitFor(() => expect(queryClient.isMutating() + queryClient.isFetching()).toBe(0));
  await pass(250);
}

/**
 * Dialogs is rendered beside the screen, under the same providers, so it steers the same modals.
 * The promise resolves once the landmark is found.
 */
function open({ screen: element, landmark }: Wish) {
  const all = [element, <Dialogs key="dialogs" />];
  renderWithProviders(<>{all}</>, { language: 'en', modals: modalsRegister });
  return screen.findAllByTestId(landmark);
}

async function logIn(wish: Wish) {
  await operator.logIn(`${wish.customer}@example.com`);
  await open(wish);
  expect(wish.isShown()).toBe(false);
}

beforeAll(async () => {
  operator = await startOperator();
});
beforeEach(async () => {
  jest.mocked(showAlert).mockClear();
  await operator.reset();
});
afterAll(() => operator.stop());

describe.each(Object.entries({ consent, device, message, postponement }))('a %s', (name, wish) => {
  const { operation, make, isShown, isHeld, isRegretted } = wish;
  // The order matters: isHeld() may empty the query cache, so both probes of the screen are read
  // before it.
  const seeEnd = async () => [isShown(), isRegretted(), await isHeld()];

  it('is as wished when only the answer is lost', async () => {
    await logIn(wish);
    // The operator carries out the change and then refuses the answer. The app sees a failure, yet
    // must show the wish as fulfilled and report no error.
    await operator.addFault({ operation, count: 1, answer: { refuse: true, afterActing: true } });
    await make();
    await rest();
    expect(await seeEnd()).toEqual([true, false, true]);
  });

  it('stays as it was when the operator is out of order', async () => {
    await logIn(wish);
    await operator.failOnce(operation);
    await make();
    await rest();
    expect(await seeEnd()).toEqual([false, name !== 'message', false]);
  });

  it('is shown as the operator holds it, also when that comes after the lock', async () => {
    await logIn(wish);
    // The answer takes 2000 ms and the login lapses after about 200 ms, so the call is still under
    // way when the customer returns to a new screen.
    await operator.addFault({ operation, count: 1, answer: { delay: 2000 } });
    await make();
    await pass(200);
    act(() => endLogin('lapse'));
    screen.unmount();
    await operator.logIn(`${wish.customer}@example.com`);
    await open(wish);
    await waitFor(() => expect(isShown()).toBe(true));
    await rest();
    expect(await seeEnd()).toEqual([true, false, true]);
  });

  it('that takes effect after it was given up shows the next time', async () => {
    await logIn(wish);
    const reach = globalThis.fetch;
    let deliver = (): Promise<unknown> => Promise.resolve();
    globalThis.fetch = (input, init) => {
      if (!String(init?.body).includes(`mutation ${operation}`)) return reach(input, init);
      // Keeps the call unsent while the app is told that it failed. Calling deliver() later lets
      // the operator act on a wish that the app has given up.
      deliver = () => reach(input, init);
      return Promise.reject(new Error('Given up'));
    };
    await make();
    await rest();
    globalThis.fetch = reach;
    await deliver();
    screen.unmount();
    await open(wish);
    await waitFor(() => expect(isShown()).toBe(true));
  });
});

it('of two wishes for a consent the last counts', async () => {
  await logIn(consent);
  // Only the first call is slow. The second press comes while it is pending, so the late answer to
  // the first must not overrule the second wish.
  await operator.addFault({ operation: consent.operation, count: 1, answer: { delay: 800 } });
  consent.make();
  // The second press has to find the switch already off, or it would not be the opposite wish.
  await waitFor(() => expect(consent.isShown()).toBe(true));
  consent.make();
  await rest();
  expect([consent.isShown(), await consent.isHeld()]).toEqual([false, false]);
});

const FOUR = [
  'SubKROperData',
  'SubKRLocalData',
  'SubKR3rdPartyCommunication',
  'SubPersonalIdentification',
];
/**
 * Calls three and later are refused, yet no consent may remain. That works only if two calls carry
 * all four: the presses take about 200 ms, while the first call is held for 600 ms.
 */
const isLaterThanTwo = (_: string, count: number) => count > 2;
/**
 * Refuses each call that names this consent, also one that carries others. The other three are
 * withdrawn only if they reach the operator in a call without it.
 */
const isAboutOffers = (call: string) => call.includes('"SubKR3rdPartyCommunication"');

it.each([
  ['none, though the page is closed after two calls', isLaterThanTwo, []],
  ['only the one that is refused', isAboutOffers, ['SubKR3rdPartyCommunication']],
])('of four consents withdrawn in a row the operator keeps %s', async (_, comesToNothing, kept) => {
  await logIn(consent);
  await operator.addFault({ operation: consent.operation, count: 1, answer: { delay: 600 } });
  const reach = globalThis.fetch;
  let count = 0;
  globalThis.fetch = async (input, init) => {
    const call = String(init?.body);
    const isChange = call.includes(`mutation ${consent.operation}`);
    // The count goes up only for consent changes, since the first condition cuts the expression
    // short for other requests.
    if (!isChange || !comesToNothing(call, (count += 1))) return reach(input, init);
    // The refusal comes as an ordinary successful response with a status in its data, and the
    // operator never sees the call.
    return Response.json({ data: { changePrivacyProfileConsents: { status: 'Rejected' } } });
  };
  for (const name of FOUR) {
    fireEvent.press(screen.getByTestId(new RegExp(`^toggle_?${name}$`)));
    await pass(50);
  }
  await rest();
  globalThis.fetch = reach;
  const { data } = await getPrivacyManagementProfile(LINE);
  const held = data[0]?.partyPrivacyProfileCharacteristic ?? [];
  const isHeld = (id: string) => held.some(({ name, value }) => name === id && value === true);
  expect(FOUR.filter(isHeld)).toEqual(kept);
  expect(consent.isRegretted()).toBe(kept.length > 0);
});

it('the next customer hears nothing of the last one’s failure', async () => {
  await logIn(consent);
  const answer = { delay: 800, status: 503 };
  await operator.addFault({ operation: consent.operation, count: 1, answer });
  consent.make();
  await pass(100);
  act(() => endLogin('logout'));
  await operator.logIn('jana.malinova@example.com');
  // The failure is due 800 ms after the press, so this wait goes well past it, with the next
  // customer already logged in.
  await pass(1500);
  expect(showAlert).not.toHaveBeenCalled();
});

it.each([
  ['genericSuccessModal', {}],
  ['genericErrorModal', { status: 503 }],
])('%s about a password waits until no other dialog is open', async (outcome, answer) => {
  await logIn(device);
  const operation = 'resetKRTVPassword';
  await operator.addFault({ operation, count: 1, answer: { delay: 800, ...answer } });
  fireEvent.press(screen.getByText('Change password'));
  fireEvent.changeText(await screen.findByLabelText('New password'), 'Tajne123');
  fireEvent.changeText(screen.getByLabelText('Confirm new password'), 'Tajne123');
  const submit = screen.getByTestId('newPasswordModal-submitButton');
  // The button doesn't react to a press while it is disabled, so the form must first accept both
  // entries.
  await waitFor(() => expect(submit).toBeEnabled());
  fireEvent.press(submit);
  await pass(100);

  act(() => dialogs.closeAllModals());
  // Another dialog is open before the answer arrives at 800 ms. After the wait of 1500 ms the
  // outcome is known but must not have replaced that dialog, and closing it lets the outcome
  // appear.
  act(() => dialogs.openModal());
  await pass(1500);
  expect(dialogs.isModalOpen).toBe(true);
  expect(screen.queryByTestId(outcome)).toBeNull();
  act(() => dialogs.closeModal());
  expect(await screen.findByTestId(outcome)).toBeOnTheScreen();
});
