/*
 * Opens the modals by name through the modal opener and checks what a press does to the store, to
 * navigation and to the screen. Links, navigation and the reset of the identity client are mocked,
 * so their calls can be read without leaving the test. The store outlives a single test:
 * beforeEach sets back the onboarding flag, the recorded calls and the timers, but not a user that
 * a test has saved.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { KRIDClient } from '@/api/identity/kridClient';
import { ModalEnum, type RegisteredModal } from '@/core/modals/modalEnum';
import type { ModalArguments } from '@/core/modals/modalParams';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { acceptPermission } from '@/core/store/slices/settings';
import { set2FADone } from '@/core/store/slices/onboarding';
import { saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { openLinkingURL } from '@/platform/openLinkingURL';
import { renderHookWithProviders } from '@/testing/render';
import ExistingCredentialsModal from './ExistingCredentialsModal';
import LoginMigrationInfoModal from './LoginMigrationInfoModal';
import MissingMSISDNModal from './MissingMSISDNModal';
import SecondFANotMatchingMSISDNModal from './SecondFANotMatchingMSISDNModal';

jest.mock('@/platform/openLinkingURL', () => ({ openLinkingURL: jest.fn(async () => true) }));

/**
 * An empty mockImplementation returns undefined, so no navigator has to be mounted.
 */
const navigate = jest.spyOn(navigationAdapter, 'navigate').mockImplementation();
const pop = jest.spyOn(navigationAdapter, 'pop').mockImplementation();
const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
jest.spyOn(KRIDClient, 'resetSDK').mockResolvedValue(null);

/**
 * The opener finds the component by its name here, so a modal needs an entry before show can open
 * it.
 */
const register = {
  [ModalEnum.EXISTING_CREDENTIALS]: { component: ExistingCredentialsModal },
  [ModalEnum.MISSING_MSISDN]: { component: MissingMSISDNModal },
  [ModalEnum.SECOND_FA_NOT_MATCH_MSISDN]: { component: SecondFANotMatchingMSISDNModal },
  [ModalEnum.LOGIN_MIGRATION_INFO]: { component: LoginMigrationInfoModal },
};

/**
 * The type parameter ties the parameters to the modal, so isLargeAccount is accepted for
 * EXISTING_CREDENTIALS. Because of act, the modal is on the screen when this returns.
 */
function show<Name extends RegisteredModal>(name: Name, ...params: ModalArguments<Name>) {
  const { result } = renderHookWithProviders(useModalOpener, { modals: register });
  act(() => result.current.openModal(name, ...params));
}

const press = (testId: string) => fireEvent.press(screen.getByTestId(testId));
/**
 * Runs the waiting timers first, so a modal that is removed with a delay has left the tree before
 * the search.
 */
const isGone = (testId: string) => {
  act(() => jest.runOnlyPendingTimers());
  return screen.queryByTestId(testId) === null;
};

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the recorded calls but keeps the mocked implementations, which is why those are set
  // just once above.
  jest.clearAllMocks();
  store.dispatch(set2FADone(false));
});

it('sends a user without a number to where they add one', () => {
  show(ModalEnum.MISSING_MSISDN);
  press('missingMSISDNModalButton');
  expect(navigate.mock.lastCall).toEqual([
    'WebViewScreen',
    expect.objectContaining({
      route: 'CHANGE_MSISDN',
      consumer: 'KRID_SELFCARE',
      webviewNavigation: false,
    }),
  ]);
  expect(isGone('missingMSISDNModalButton')).toBe(true);
});

describe('two different numbers', () => {
  // A function, because the state has to be read afresh before and after the callback.
  const isSettled = () => store.getState().onboarding.is2FAdone;

  it('are settled once the page for the change has finished', async () => {
    // The login that follows the page is refused here, which shows that the flag does not depend
    // on its success.
    const login = jest.spyOn(KRIDClient, 'authenticateImpl').mockRejectedValue(400);
    show(ModalEnum.SECOND_FA_NOT_MATCH_MSISDN);
    press('2FANotMatchModalPrimaryButton');
    // Opening the page alone settles nothing.
    expect(isSettled()).toBe(false);

    // No web view runs in the test, so the success callback is taken from the navigation
    // parameters and called by hand.
    const { onWebviewSuccess } = navigate.mock.lastCall?.[1] as { onWebviewSuccess: () => void };
    await act(async () => onWebviewSuccess());
    expect(isSettled()).toBe(true);
    expect(navigate).toHaveBeenLastCalledWith('LoadingScreen');
    expect(login.mock.lastCall?.[0]).toMatchObject({ isShowBiometricOnAppLaunch: false });
    expect(pop).toHaveBeenCalledWith(2);
  });

  it('can stay as they are', () => {
    // This user has a service number but no phone number for the codes. The angle brackets in the
    // text below make the empty value visible as <>.
    const userAssets = [{ id: '420777000102', assetType: 'mobile' }];
    store.dispatch(saveUser({ access_token: 'a', user_info: { sub: 'a@b.cz', userAssets } }));
    messageCatalogue.store({
      en: { second_FA_not_match_MSISDN_modal_paragraph_1: '<{{secondFA}}> <{{MSISDN}}>' },
    });
    show(ModalEnum.SECOND_FA_NOT_MATCH_MSISDN);
    // 420777000102 is shown without its prefix and in groups of three. The groups are joined by
    // no-break spaces, but Testing Library turns whitespace into plain spaces before it compares.
    expect(screen.getByText('<> <777 000 102>')).toBeTruthy();
    press('2FANotMatchModalSecondaryButton');
    expect(isSettled()).toBe(true);
    expect(navigate).not.toHaveBeenCalled();
    expect(isGone('2FANotMatchModalSecondaryButton')).toBe(true);
  });
});

describe('an account that belongs elsewhere', () => {
  it.each([
    ['ios', ['AppStoreBtn']],
    ['android', ['GooglePlayBtn', 'AppGalleryBtn']],
  ])('is shown the stores of %s', (platform, stores) => {
    jest.replaceProperty(Platform, 'OS', platform as 'ios');
    show(ModalEnum.EXISTING_CREDENTIALS);
    // Compares the whole list, so a badge too many or a different order fails as well.
    expect(screen.getAllByRole('link').map(({ props }) => props.testID)).toEqual(stores);
    stores.forEach(press);
    expect(openLinkingURL).toHaveBeenCalledTimes(stores.length);
    // Set back by hand, because clearAllMocks does not restore a replaced property.
    jest.replaceProperty(Platform, 'OS', 'ios');
  });

  it('is logged out, without its fingerprint, when the user closes the notice', async () => {
    store.dispatch(acceptPermission('BIOMETRIC'));
    store.dispatch(saveUser({ access_token: 'a' }));
    show(ModalEnum.EXISTING_CREDENTIALS, { isLargeAccount: true });
    expect(screen.getByTestId('IsLargeAccountText')).toBeTruthy();
    // The permission is gone as soon as the modal is open, before anybody closes it.
    expect(store.getState().settings.acceptedPermissions).toEqual([]);

    // The large account notice has no button of its own, so the single one found is the control
    // that closes the modal.
    await act(async () => fireEvent.press(screen.getByRole('button')));
    // The close handler makes one of these resets itself; the other comes from the logout that it
    // starts.
    expect(reset.mock.calls).toEqual([['IntroScreen'], ['IntroScreen']]);
    expect(store.getState().login.data).toBeNull();
  });
});

it('explains the new login in numbered steps and closes', () => {
  show(ModalEnum.LOGIN_MIGRATION_INFO);
  // The third step has index 2, and its number comes before its title in the text.
  expect(screen.getByTestId('migrationInfoStep3')).toHaveTextContent(/^3/);
  press('primaryBtn');
  expect(isGone('MigrationInfoModal')).toBe(true);
});
