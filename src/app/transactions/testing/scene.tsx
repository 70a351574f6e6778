import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useState, type ReactNode } from 'react';

import { useModal, useModalOpener } from '@/core/modals/useModal';
import { goHome } from '@/core/navigation/goHome';
import { selectIsLoggedIn, selectUserId } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { rememberCustomer } from '@/core/store/slices/lastCustomer';
import { resetPaymentEstablishmentDT } from '@/core/store/slices/repay';
import { store } from '@/core/store/store';
import { gateOf, gates } from '@/features/payments/transactions/gate';
import { readGatewayResult } from '@/features/payments/gateway/gatewayResult';
import type { OrderAnswer } from '@/features/payments/transactions/request';
import { TransactionObserver } from '@/features/payments/transactions/TransactionObserver';
import { beginLogin, endLogin } from '@/features/login/endLogin';
import type { EstablishPaymentMutation } from '@/graphql/generated/operations';
import { getPaymentId } from '@/graphql/payments/establishPayment';
import { settlePayment } from '@/graphql/payments/settlePayment';
import { randomUuid } from '@/platform/randomUuid';
import { queryClient, renderWithProviders } from '@/testing/render';
import { modalsRegister } from '../../modals/modalsRegister';
import { visitPage } from './PageStandIn';

let mockRun = 0;
const mockKeychain = new Map<string, string>();
jest.mock('@/platform/secureStorage', () => ({
  secureStorage: {
    getItem: async (key: string) => mockKeychain?.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockKeychain?.set(key, value),
    removeItem: async (key: string) => void mockKeychain?.delete(key),
  },
}));
// No step of an app that has ended holds up the next.
jest.mock('@/platform/turns', () => {
  const { takeTurn } = jest.requireActual('@/platform/turns');
  return {
    takeTurn: (name: string, step: () => Promise<unknown>) => takeTurn(`${mockRun} ${name}`, step),
  };
});
jest.mock('@/platform/webView', () => jest.requireActual('./PageStandIn'));
jest.mock('@/core/analytics/facebookEvents');
jest.mock('@/core/navigation/goHome');
jest.mock('@/core/flags/isFeatureAllowed', () => ({ isFeatureAllowed: () => true }));
jest.mock('@/core/ui/LottieLoader/LottieLoader', () => ({ LottieLoader: () => null }));
jest.mock('@/core/config/domainConstants', () => ({
  ...jest.requireActual('@/core/config/domainConstants'),
  MODAL_ACTION_DELAY: 0,
}));
// A dialog's code is compiled when it first opens, which can take long on a busy machine.
jest.setTimeout(180_000);
configure({ asyncUtilTimeout: 8_000 });

export let operator: RunningOperator;
export let app: ReturnType<typeof useModalOpener> & {
  closeAll: () => void;
  setScreen: (screen: ReactNode) => void;
};

let view: ReturnType<typeof renderWithProviders>;
let held: { operation: string; hasActed: () => void; released: Promise<void> } | undefined;

function App() {
  const { openModal } = useModalOpener();
  const closeAll = useModal('').closeAllModals;
  const [shown, setScreen] = useState<ReactNode>();
  useEffect(() => void (app = { openModal, closeAll, setScreen }), [openModal, closeAll]);
  return (
    <>
      {shown}
      {useAppSelector(selectIsLoggedIn) && <TransactionObserver />}
    </>
  );
}

function start() {
  view = renderWithProviders(<App />, { language: 'en', modals: modalsRegister });
}

/** The app ends without a last word, and no answer reaches it any more. */
function kill() {
  mockRun += 1;
  const mute = async () => {};
  gates.forEach(({ journal }) =>
    Object.assign(journal, { put: mute, change: mute, remove: mute, open: mute }),
  );
  view.unmount();
  gates.clear();
  queryClient.clear();
}

export function restart() {
  kill();
  start();
}

/** The app goes on in another tab of the browser, which has none of the first one's secrets. */
export function moveToOtherTab() {
  mockKeychain.clear();
  restart();
}

/** Another device knows only what the operator tells. */
export async function moveToOtherDevice() {
  kill();
  await AsyncStorage.clear();
  mockKeychain.clear();
  forgetRepayments();
  start();
}

/** The operator acts on the next such call, and its answer waits. */
export function holdAnswer(operation: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  const acted = new Promise<void>((hasActed) => (held = { operation, hasActed, released }));
  return { hasActed: () => waitFor(() => acted), release };
}

/** The last call of each operation reaches the operator once more, or at last. */
export let deliver: (operation: string, headers?: object) => Promise<Response | undefined>;

beforeAll(async () => {
  operator = await startOperator();
  const reach = globalThis.fetch;
  const calls = new Map<string | undefined, (headers?: object) => Promise<Response>>();
  deliver = async (operation, headers) => calls.get(operation)?.(headers);
  globalThis.fetch = async (input, init) => {
    const begunIn = mockRun;
    const mutation = /mutation (\w+)/.exec(String(init?.body))?.[1];
    if (mutation) {
      calls.set(mutation, (headers) =>
        reach(input, { ...init, signal: undefined, headers: { ...init?.headers, ...headers } }),
      );
    }
    const isHeld = held && held.operation === mutation;
    const hold = isHeld ? held : undefined;
    if (hold) held = undefined;
    const answer = reach(input, init);
    await answer.catch(() => undefined);
    hold?.hasActed();
    await hold?.released;
    return begunIn === mockRun ? answer : new Promise(() => {});
  };
  // Answers and timers come when they like, as they do on a phone.
  const { error } = console;
  jest.spyOn(console, 'error').mockImplementation((message, ...rest) => {
    if (!/not wrapped in act|not configured to support act/.test(String(message)))
      error(message, ...rest);
  });
});
afterAll(() => operator.stop());

function forgetRepayments() {
  for (const { serviceNumber } of store.getState().Repay.paymentEstablishmentDT) {
    store.dispatch(resetPaymentEstablishmentDT({ serviceNumber }));
  }
}

let customer = '';
let past: string[] = [];

export async function enter(name: string) {
  customer = name;
  past = [];
  await operator.reset();
  await operator.setOrdering({ takesRepeats: true });
  await operator.logIn(`${name}@example.com`);
  forgetRepayments();
  jest.mocked(goHome).mockClear();
  start();
}

afterEach(async () => {
  kill();
  await AsyncStorage.clear();
  mockKeychain.clear();
  held = undefined;
});

/** Five minutes away: nothing is left of the login, and the same customer comes back. */
export async function lock() {
  act(() => {
    store.dispatch(rememberCustomer(selectUserId(store.getState())));
    app.setScreen(undefined);
    endLogin('lapse');
  });
  const login = await operator.logIn(`${customer}@example.com`);
  act(() => beginLogin(login));
}

export const see = (text: string | RegExp) => screen.findAllByText(text);
export const isShown = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

/**
 * A button that has just taken the place of another is deaf for a moment. Gives what was on it and
 * on the whole screen when it was pressed.
 */
async function pressFound(find: () => ReturnType<typeof screen.getByText>) {
  const seen = { button: '', screen: '' };
  await waitFor(() => {
    const found = find();
    for (let node: typeof found | null = found; node; node = node.parent) {
      expect(JSON.stringify(node.props.style) ?? '').not.toContain('"pointerEvents":"none"');
    }
    Object.assign(seen, { button: readText(found), screen: readScreen() });
    // At once: a moment later a loader may stand in its place, and the press would be lost.
    fireEvent.press(found);
  });
  return seen;
}

export const press = (text: string | RegExp) => pressFound(() => screen.getAllByText(text).at(-1)!);
export const pressId = (testID: string) => pressFound(() => screen.getByTestId(testID));

type Drawn = ReturnType<typeof screen.toJSON> | string;

const textOf = (drawn: Drawn): string =>
  typeof drawn === 'string'
    ? drawn
    : [drawn]
        .flat()
        .flatMap((one) => one?.children ?? [])
        .map(textOf)
        .join(' ');

export const readText = (found: ReturnType<typeof screen.getByText>): string =>
  found.children.map((one) => (typeof one === 'string' ? one : readText(one))).join(' ');

/** All that the app shows at this moment. */
export const readScreen = () => textOf(screen.toJSON()).replaceAll('\u00a0', ' ');

/** Closes the dialog, or leaves the screen. */
export async function leave() {
  act(() => {
    app.closeAll();
    app.setScreen(undefined);
  });
  await waitFor(() =>
    expect(screen.queryAllByLabelText('Close', { includeHiddenElements: true }).length).toBe(0),
  );
}

/** What the app still keeps of the customer's payments and orders. */
export const records = () =>
  gateOf(selectUserId(store.getState()))
    .journal.all()
    .filter(({ isTold }) => !isTold);

/** For a bank that accepts the card only when nobody looks at the page any more. */
export function payLate() {
  const { url } = records()[0]!.page!;
  return () => visitPage(url, 'pay');
}

/** Another device of the customer's orders the same on a page of its own, and pays it. */
export async function buyElsewhere(operation: string) {
  const { data } = (await (await deliver(operation, {
    'kr-trace-transaction-id': randomUuid(),
  }))!.json()) as { data: OrderAnswer } & {
    data: EstablishPaymentMutation;
  };
  const [ordered] = data.createProductOrder?.payment ?? [];
  const paymentId = ordered?.id ?? getPaymentId(data)?.value;
  const page = ordered?.href ?? data.establishPayment?.details?.redirectionURL ?? '';
  const end = (await visitPage(page, 'pay')).headers.get('location') ?? '';
  const { dttm, ...result } = readGatewayResult(new URL(end, 'http://localhost:3210').href)!;
  await settlePayment({ ...result, pgwDttm: dttm, paymentId });
}

const readBook = async <Entry,>(book: 'ledger' | 'orders') =>
  (await operator.read<Entry & { id: string }>(book)).filter(({ id }) => !past.includes(id));

/** What has been charged and ordered until now doesn't count. */
export async function beginAnew() {
  past.push(...[...(await readBook('ledger')), ...(await readBook('orders'))].map(({ id }) => id));
}

/** What the operator has charged, by state. */
export const charges = async () =>
  (await readBook<{ status: string }>('ledger')).map(({ status }) => status);

/** How often the thing was charged or ordered. */
export async function count() {
  const orders = await readBook<{ state: string; categories: string[] }>('orders');
  // A cancellation is kept as two orders, and one that waits for its payment is none yet.
  const taken = orders.filter(
    ({ state, categories }) =>
      !['paying', 'cancelled'].includes(state) && !categories.includes('portout'),
  );
  // A renewal on the page is two charges: the crown that proves the card, and the month.
  const purposes = (await readBook<{ purpose: string }>('ledger')).map(({ purpose }) => purpose);
  const repeats = purposes.map((one) => purposes.filter((other) => other === one).length);
  return Math.max(taken.length, ...repeats);
}

export const UNKNOWN = /^We don’t know yet whether/;
export const CHECK = 'Check again';
export const AGAIN = /^(Pay|Order) again$/;
export const UNSETTLED = 'The payment is not finished yet';
export const TOLD = /^Your (earlier payment|order) went through$/;
