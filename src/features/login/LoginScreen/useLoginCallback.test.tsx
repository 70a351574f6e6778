/*
 * Checks where a customer lands after a login, by running the hook's callback against the real
 * store while navigation is only recorded. Every test goes through one helper that sets the flags,
 * stores a user, runs both steps of the callback and lists the routes asked for. The store is
 * shared and only the mocks are cleared in between, so order matters: the test that finishes the
 * onboarding comes last, since earlier rows expect to end on OnBoardingScreen.
 */
import { render, renderHook } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';

import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { ModalEnum } from '@/core/modals/modalEnum';
import { ModalManagerContext } from '@/core/modals/modalManagerContext';
import { CloseHandlers } from '@/core/modals/closeHandlers';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { saveUser } from '@/core/store/slices/login';
import { finishOnBoarding, setIsStepUnsent } from '@/core/store/slices/onboarding';
import { store } from '@/core/store/store';
import { rememberPlace } from '../lastPlace';
import { useLoginCallback, type LoginPurpose } from './useLoginCallback';

jest.mock('@/api/chat/chatCall');
jest.mock('@/core/flags/isFeatureAllowed', () => ({ isFeatureAllowed: jest.fn() }));

const reset = jest.spyOn(navigationAdapter, 'reset').mockImplementation();
const navigateTo = jest.spyOn(navigationAdapter, 'navigateTo').mockImplementation();
const openModal = jest.fn();

const register = {
  [ModalEnum.TOP_UP]: { component: () => null },
  [ModalEnum.EXISTING_CREDENTIALS]: { component: () => null },
};
/**
 * The mock stands in for the context's dispatch, so what it records is the dispatched action, with
 * the modal's name and parameters in its first argument.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <ModalManagerContext.Provider
    value={{ register, dispatch: openModal, closeHandlers: new CloseHandlers() }}
  >
    {children}
  </ModalManagerContext.Provider>
);

const NEW_LAYOUT = 'BPU_230_QMA12';
const TARVO_ONLY = 'ZEPT_2121_QMA12_TARVO_PRODUCTS_ONLY';
const BLOCK_BIG = 'ZEPT_2296_BLOCK_BIG_USERS';

const account = { id: 'C1', role: 'owner' };
/**
 * The index keeps the ids distinct: numbers(2) gives 70 and 71.
 */
const numbers = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `7${index}`, assetType: 'mobile' }));

/**
 * Returns the routes of the reset first and the target of navigateTo after them, so a screen
 * opened above the dashboard shows up as the second entry.
 */
function logIn(userAssets: object[], flags: string[], purpose: LoginPurpose = {}) {
  jest.mocked(isFeatureAllowed).mockImplementation((flag) => flags.includes(flag));
  const { result } = renderHook(() => useLoginCallback(purpose), { wrapper });
  // The user is stored only after the hook has rendered, which proves that the callback reads the
  // store when it is called and not at render.
  store.dispatch(
    saveUser({ access_token: 'a', user_info: { sub: 'a@b.cz', userAssets } as never }),
  );
  const goOn = result.current();
  // The first call only chooses the way and hands it back; nothing may move until that function is
  // run.
  expect(reset).not.toHaveBeenCalled();
  goOn();
  return [...reset.mock.calls.flatMap(([, routes]) => routes), ...navigateTo.mock.calls.flat()];
}

// This empties the recorded calls but leaves the implementations, so navigation stays silenced.
beforeEach(() => jest.clearAllMocks());

// The last two rows each miss one half of the size check: 99 numbers with the flag stay below the
// limit of 100, although the account makes it 100 assets, and 100 numbers without the flag are let
// through. Both lack the new layout, so home is the dashboard.
it.each([
  ['to the onboarding', [account], [NEW_LAYOUT], {}, [{ name: 'OnBoardingScreen' }]],
  ['home in the old layout', [account], [], {}, [{ name: 'Dashboard' }]],
  ['home with Tarvo alone', [account], [NEW_LAYOUT, TARVO_ONLY], {}, [{ name: 'Dashboard' }]],
  [
    'to the screen that asked',
    [account],
    [NEW_LAYOUT],
    { signingSuccessfulRoute: 'MySIMScreen', params: { a: 1 } },
    [{ name: 'Dashboard' }, { name: 'MySIMScreen', params: { a: 1 } }],
  ],
  [
    'there too with a billing account alone',
    [{ id: 'B1', role: 'admin', assetType: 'billingAccount' }],
    [NEW_LAYOUT],
    { signingSuccessfulRoute: 'UsersAndGroupsScreen' },
    [{ name: 'Dashboard' }, { name: 'UsersAndGroupsScreen', params: undefined }],
  ],
  [
    'to one dashboard when that asked',
    [account],
    [NEW_LAYOUT],
    { signingSuccessfulRoute: 'Dashboard' },
    [{ name: 'Dashboard' }, { name: 'Dashboard', params: undefined }],
  ],
  [
    'to account creation first of all',
    [],
    [NEW_LAYOUT],
    { signingSuccessfulRoute: 'MySIMScreen' },
    [{ name: 'KRIDCreateAccountQMA12' }],
  ],
  ['to the old account creation', [], [], {}, [{ name: 'KRIDCreateAccountDAVivad' }]],
  ['with 99 numbers', [account, ...numbers(99)], [BLOCK_BIG], {}, [{ name: 'Dashboard' }]],
  ['with 100 numbers unless blocked', [account, ...numbers(100)], [], {}, [{ name: 'Dashboard' }]],
] as const)('goes %s', (_, assets, flags, purpose, expected) => {
  expect(logIn([...assets], [...flags], purpose as LoginPurpose)).toEqual(expected);
  expect(openModal).not.toHaveBeenCalled();
});

it.each([
  ['home to a question that comes again', true, ['Dashboard'], ['OnBoardingScreen']],
  ['home back there without one', false, ['Dashboard'], ['Dashboard']],
  ['a screen back to it', true, ['Dashboard', 'MySIMScreen'], ['Dashboard', 'MySIMScreen']],
])('leads whom the lock found at %s', (_, isUnsent, open, expected) => {
  // An unsent step sends the customer to the onboarding only if nothing but the dashboard was
  // open. With MySIMScreen above it, the remembered screens win.
  store.dispatch(setIsStepUnsent({ id: 1, isUnsent }));
  const routes = open.map((name) => ({ key: name, name }));
  navigationAdapter.navigator = { getRootState: () => ({ routes }) } as never;
  // The place is given out once and then emptied, so each row has to remember its own before
  // logging in.
  rememberPlace();
  expect(logIn([account], [NEW_LAYOUT]).map(({ name }) => name)).toEqual(expected);
});

it('opens the modal that asked, over the dashboard', () => {
  const purpose: LoginPurpose = { signingSuccessfulModalName: ModalEnum.TOP_UP, params: { a: 1 } };
  expect(logIn([account], [NEW_LAYOUT], purpose)).toEqual([{ name: 'Dashboard' }]);
  expect(openModal.mock.lastCall?.[0]).toMatchObject({
    modalName: ModalEnum.TOP_UP,
    openModalParams: { a: 1 },
  });
});

it('turns an account away that is too large, with or without owned accounts', () => {
  // These assets hold no owned account, which would otherwise lead to account creation, so this
  // also shows that the size is checked first.
  expect(logIn(numbers(100), [BLOCK_BIG])).toMatchObject([{ name: 'LoadingScreen' }]);
  const { ChildComponent } = reset.mock.lastCall![1][0]!.params as {
    ChildComponent: ComponentType;
  };
  // The notice opens its modal in an effect on mount, and navigation is mocked, so the component
  // handed to LoadingScreen has to be rendered by hand.
  render(<ChildComponent />, { wrapper });
  expect(store.getState().login.data).toBeNull();
  expect(openModal.mock.lastCall?.[0]).toMatchObject({
    modalName: ModalEnum.EXISTING_CREDENTIALS,
    openModalParams: { isLargeAccount: true },
  });
});

it('goes home when the onboarding is done, and remembers the number', () => {
  store.dispatch(finishOnBoarding());
  expect(logIn([account, ...numbers(2)], [NEW_LAYOUT])).toEqual([{ name: 'Dashboard' }]);
  // No place was remembered, so no earlier choice of line counts and the login's own number, 70 of
  // 70 and 71, is stored.
  expect(store.getState().currentAccount.serviceNumberFromDashboard).toBe('70');
});
