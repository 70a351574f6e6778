/*
 * Drives the modal manager through its hooks and the drawn sheet: the tests open modals by name,
 * press the cross or the back key, and read the body texts on screen. The registered modals share
 * one body and differ only in launch mode, configuration and opensByItself. Fake timers hold back
 * the sheet's leaving until settle runs them, and a new app is mounted before each test.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { useCallback, useEffect } from 'react';
import { Modal as NativeModal, Text } from 'react-native';

import { useSentDraft } from '@/core/session/draft';
import { announceLoginEnd } from '@/core/session/loginEnd';
import { createProviders } from '@/testing/render';
import { modalAdapter } from './modalAdapter';
import { ModalLaunchMode } from './modalDefinition';
import { ModalEnum, type RegisteredModal } from './modalEnum';
import type { ModalRegister } from './modalRegister';
import { useModal, useModalOpener, type ModalBodyProps } from './useModal';

interface Params {
  text: string;
  title?: string;
  withCloseButton?: boolean;
  buttons?: { onPress: () => void }[];
}

const begun = jest.fn();
const drawn = jest.fn();
const userClosed = jest.fn();

/** Configures itself whenever it is drawn, as modals may. */
function Body({ openModalParams, ...modal }: ModalBodyProps) {
  const { text, title, withCloseButton } = openModalParams as Partial<Params>;
  useSentDraft(useCallback(() => text === 'payment', [text]));
  // Runs once per mount, so its calls count how often a body started afresh.
  useEffect(begun, []);
  // Without a dependency list this runs after every render and passes a new config object each
  // time. It comes to rest only because the reducer returns the same stack for equal values.
  useEffect(() => {
    drawn();
    if (title) modal.setTitle(title);
    if (withCloseButton !== undefined) {
      modal.setConfig({ withCloseButton, contentContainerStyle: { padding: 1 } });
    }
    return modal.setOnCloseHandler(() => userClosed(text));
  });
  return <Text testID="body">{text}</Text>;
}

const { Billing, BIOMETRICS, COOKIES, ERROR_MODAL, Payment, SUCCESS_MODAL } = ModalEnum;
const launchMode = ModalLaunchMode.ReplaceTop;

const register: Partial<ModalRegister> = {
  [Billing]: { component: Body },
  [BIOMETRICS]: { component: Body, config: { title: 'Fingerprint' } },
  [COOKIES]: { component: Body, config: { withCloseButton: false }, opensByItself: true },
  [ERROR_MODAL]: { component: Body },
  [Payment]: { component: Body, launchMode },
  [SUCCESS_MODAL]: { component: Body, launchMode },
};

const wrapper = createProviders({ modals: register });
const useModals = () => ({ ...useModal(Billing), openByName: useModalOpener().openModal });

let app: { current: ReturnType<typeof useModals> };

// The manager treats all modals alike, so these stand under real names with parameters of their own.
const open = (name: RegisteredModal, params?: Params) =>
  act(() => app.current.openByName(name, params as never));
const pressCross = () => fireEvent.press(screen.getByRole('button'));
const pressBack = () => fireEvent(screen.UNSAFE_getByType(NativeModal), 'requestClose');
/**
 * Also finds a body in a sheet that is still leaving, which is why tests settle before they expect
 * an empty screen.
 */
const onScreen = () => screen.queryAllByTestId('body').map(({ props }) => props.children);
/** The sheet takes a moment to leave. */
const settle = () => act(() => jest.runOnlyPendingTimers());

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  app = renderHook(useModals, { wrapper }).result;
});

it('shows one modal at a time and comes back to the one below', () => {
  open(Billing, { text: 'bills' });
  open(BIOMETRICS, { text: 'biometrics' });
  expect(onScreen()).toEqual(['biometrics']);
  expect(app.current.isModalOpen).toBe(true);

  pressCross();
  expect(onScreen()).toEqual(['bills']);

  pressCross();
  settle();
  expect(onScreen()).toEqual([]);
  expect(app.current.isModalOpen).toBe(false);
});

it('never comes back to a modal that was replaced', () => {
  open(Billing, { text: 'bills' });
  open(BIOMETRICS, { text: 'biometrics' });
  open(Payment, { text: 'payment' });
  // Payment took the place of BIOMETRICS, and SUCCESS_MODAL now takes that of Payment, which
  // leaves SUCCESS_MODAL above Billing.
  open(SUCCESS_MODAL, { text: 'success' });
  expect(onScreen()).toEqual(['success']);
  pressCross();
  expect(onScreen()).toEqual(['bills']);
});

it('starts afresh with a modal that is opened again', () => {
  open(BIOMETRICS, { text: 'first', title: 'Face', withCloseButton: false });
  open(Billing, { text: 'bills' });
  // The older BIOMETRICS entry is dropped, so two modals are open, not three. The new entry has no
  // runtime title or config, hence the registered title and a cross to press.
  open(BIOMETRICS, { text: 'second' });
  expect(onScreen()).toEqual(['second']);
  expect(screen.getByText('Fingerprint')).toBeTruthy();
  pressCross();
  pressCross();
  settle();
  expect(onScreen()).toEqual([]);
});

it('can be left by the back key only where it has a close button', () => {
  open(Billing, { text: 'bills' });
  open(COOKIES, { text: 'cookies' });
  // Has no effect, as COOKIES is registered without a close button; the last check of this test
  // finds it still open.
  pressBack();
  open(ERROR_MODAL, { text: 'error', withCloseButton: false });
  pressBack();
  expect(onScreen()).toEqual(['error']);
  expect(screen.queryByRole('button')).toBeNull();

  // Replaces the entry of the same name, so a single press of the back key leads to COOKIES.
  open(ERROR_MODAL, { text: 'error', withCloseButton: true });
  pressBack();
  expect(onScreen()).toEqual(['cookies']);
});

it('lets a modal configure itself whenever it is drawn', () => {
  open(BIOMETRICS, { text: 'biometrics', title: 'Face', withCloseButton: true });
  expect(screen.getByText('Face')).toBeTruthy();
  // The title and the config each cause another render; the bound shows that the renders stop
  // after these.
  expect(drawn.mock.calls.length).toBeLessThan(5);
});

it('tells a modal once that the user has closed it, and not when the app has', () => {
  open(ERROR_MODAL, { text: 'first' });
  pressCross();
  // Presses the cross of the sheet on its way out. No modal is on the stack by then, so the host's
  // close returns before it runs a handler.
  pressCross();
  expect(userClosed.mock.calls).toEqual([['first']]);

  open(ERROR_MODAL, { text: 'second' });
  // Empties the stack without running the close handlers, so the count below stays at 1.
  act(() => app.current.closeAllModals());
  settle();
  expect(onScreen()).toEqual([]);
  expect(userClosed).toHaveBeenCalledTimes(1);
});

it('reopens below what is open by now, and only what nothing else would open', () => {
  open(Billing, { text: 'bills' });
  open(BIOMETRICS, { text: 'biometrics' });
  open(COOKIES, { text: 'cookies' });
  open(ERROR_MODAL, { text: 'error', buttons: [{ onPress: jest.fn() }] });
  // Keeps BIOMETRICS and Billing: COOKIES opens by itself, and the parameters of ERROR_MODAL hold
  // a function inside an array.
  const lasting = modalAdapter.getLasting();
  act(announceLoginEnd);

  open(BIOMETRICS, { text: 'new' });
  // BIOMETRICS is open again already, so its new entry stays and only Billing is added, at the
  // bottom.
  act(() => modalAdapter.reopen(lasting));
  expect(onScreen()).toEqual(['new']);
  pressCross();
  expect(onScreen()).toEqual(['bills']);
  pressCross();
  settle();
  expect(onScreen()).toEqual([]);
});

it('reopens no payment, and nothing above its news', () => {
  open(BIOMETRICS, { text: 'biometrics' });
  open(Billing, { text: 'payment' });
  // The sent draft is on top here, which empties the whole list, BIOMETRICS included. Under
  // ERROR_MODAL, only the sent entry itself is left out.
  expect(modalAdapter.getLasting()).toEqual([]);
  open(ERROR_MODAL, { text: 'above' });
  const names = modalAdapter.getLasting().map(({ modalName }) => modalName);
  expect(names).toEqual([ERROR_MODAL, BIOMETRICS]);
});

it('holds nothing that was typed when a login is quicker than its sheet', () => {
  open(BIOMETRICS, { text: 'biometrics' });
  const lasting = modalAdapter.getLasting();
  act(announceLoginEnd);
  // The stack is empty, but no timer has run, so the leaving sheet still draws the old body.
  expect(onScreen()).toEqual(['biometrics']);
  act(() => modalAdapter.reopen(lasting));
  // The second start is the reopened body: its key contains the number of ended logins, so React
  // mounts a new one although the modal's name is the same.
  expect(begun).toHaveBeenCalledTimes(2);
});
