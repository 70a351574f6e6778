/*
 * Drives the developer screens by presses and typing, and checks what reaches the store, the
 * website module, navigation and the file functions. The tests share the app's single store, so
 * the developer settings are reset before each of them. Time is faked, and passTime lets timers
 * and waiting promises run before the next check. File access is mocked throughout, while other
 * modules are spied on in single tests.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import * as buildType from '@/core/config/buildType';
import { UnleashFF } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { LOG_FILE_PATH } from '@/core/logger/logFileListener';
import { ModalEnum } from '@/core/modals/modalEnum';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { resetData } from '@/core/store/slices/developerSettings';
import { saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { getServerUrl, KR_WEB_PRODUCTION_URL } from '@/core/website/website';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { readText, writeText } from '@/platform/files';
import { simManager } from '@/platform/simManager';
import { passTime } from '@/testing/passTime';
import { renderWithProviders, type Surroundings } from '@/testing/render';
import DeveloperSettings from './DeveloperSettings/DeveloperSettings';
import EnvSelectModal from './EnvSelectModal';
import FeaturesSettingsScreen from './FeaturesSettingsScreen';
import LoggerScreen from './LoggerScreen/LoggerScreen';

// Jest hoists this call above the imports, so the modules under test receive these functions from
// the start. The path helpers return the bare name.
jest.mock('@/platform/files', () => ({
  documentPath: (name: string) => name,
  externalPath: (name: string) => name,
  readText: jest.fn(),
  writeText: jest.fn(),
}));

/**
 * A function, because a change gives the store a new state object and a reference kept from before
 * would still show the old one.
 */
const settings = () => store.getState().developerSettings;

/**
 * Waits after the press, so that work begun by it in promises or timers has run before the test
 * goes on.
 */
async function press(testID: string) {
  fireEvent.press(screen.getByTestId(testID));
  await passTime();
}

// Resets this one slice; a test that needs a user saves one itself.
beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(resetData());
});

// Puts back what spyOn replaced. Otherwise the pretended production build would hide the log links
// from later tests.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('the developer settings', () => {
  async function show(surroundings?: Surroundings) {
    renderWithProviders(<DeveloperSettings />, surroundings);
    await passTime();
  }

  it('move web pages with the environment and with their own switch', async () => {
    // The modal is registered with its real component, so pressing Choose opens it and its rows
    // can be pressed.
    await show({ modals: { [ModalEnum.ENV_SELECT]: { component: EnvSelectModal } } });
    fireEvent.press(screen.getByText('Choose'));
    await press('LinkENV_INT');
    expect(getServerUrl()).toContain('//int.');
    // The first press leaves the address on the chosen environment; it takes the second to bring
    // the production address.
    await press('toggle_Production_WSC');
    expect(getServerUrl()).toContain('//int.');
    await press('toggle_Production_WSC');
    expect(getServerUrl()).toBe(KR_WEB_PRODUCTION_URL);
  });

  it('store choices, start the debugging of analytics and end the login', async () => {
    store.dispatch(saveUser({ access_token: 'token' }));
    await show();
    await press('DS-2');
    await press('toggle_Debug_tealium_data');
    await press('DSresetLogin');
    fireEvent.changeText(screen.getByTestId('json_text_representation_input'), '420777');
    // Typing changes only the field. The number reaches the store with DSSave.
    expect(settings().serviceNumberMock).toBe('');
    await press('DSSave');

    expect(settings()).toMatchObject({
      selectedDashboardError: 'dashboard_failed',
      tealiumDebug: true,
      isPreOnboardingTutorial: false,
      serviceNumberMock: '420777',
    });
    // The setting above and this value belong to different slices, and the one press has to change
    // both.
    expect(store.getState().tealium.debug).toBe(true);
    // The word token is also part of the key access_token, so this passes only if that key is gone
    // from the text along with its value.
    expect(JSON.stringify(store.getState().login)).not.toContain('token');
  });

  it('tell of an eSIM whose installation breaks', async () => {
    // Makes the installation fail without a server, so that the row's handling of a rejection can
    // be seen.
    jest.spyOn(simManager, 'setupEsim').mockRejectedValue(new Error('no server'));
    await show();
    await press('DSinstallProfile');
    expect(screen.getByText('failed')).toBeTruthy();
  });

  it('offer no logs in a production build', async () => {
    jest.spyOn(buildType, 'isProdBuild').mockReturnValue(true);
    await show();
    expect(screen.queryByText(/^Log - /)).toBeNull();
    // This row stands in the same section as the log links, so finding it shows that the section
    // was drawn and only the links are absent.
    expect(screen.getByText('Features')).toBeTruthy();
  });

  it('close towards the login when they were opened from it', async () => {
    // The empty implementation stops the real navigation and leaves the call to be checked.
    const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
    await show({ route: { name: 'DeveloperSettingsScreen', params: { fromLogin: true } } });
    await press('DScloseIcon');
    expect(reset).toHaveBeenCalledWith('LoginByEmailScreen');
  });
});

describe('the feature toggles', () => {
  async function find(text: string) {
    renderWithProviders(<FeaturesSettingsScreen />);
    fireEvent.changeText(screen.getByPlaceholderText('Search'), text);
    // Matches the search delay of the screen; after less time the list would still be unfiltered.
    await passTime(300);
  }

  it('overrule a flag for an hour', async () => {
    const flag = UnleashFF.BPU_1170_QMA12_ANONYMOUS_PIMO;
    await find('pimo');
    // One switch left means that the search has narrowed the list to the flag under test.
    expect(screen.getAllByRole('switch')).toHaveLength(1);
    await press(`toggle_${flag}`);
    expect(screen.getByText(`Turn ON the ${flag}.`)).toBeTruthy();
    // The flag starts on, so the press has turned it off. After 59 minutes that still holds; the
    // further minute completes the hour and the flag's own value returns.
    jest.setSystemTime(Date.now() + 59 * 60_000);
    expect(isFeatureAllowed(flag)).toBe(false);
    jest.setSystemTime(Date.now() + 60_000);
    expect(isFeatureAllowed(flag)).toBe(true);
  });

  it('leave a fixed flag alone', async () => {
    await find('230');
    const before = settings();
    await press('toggle_BPU_230_QMA12');
    expect(screen.getByText('This value is fixed.')).toBeTruthy();
    // Compares identity, not content: the slice must be the very same object, so not even an equal
    // copy may have been stored.
    expect(settings()).toBe(before);
  });
});

describe('the log viewer', () => {
  it('adds the state of the store to the log, without its secrets', async () => {
    const debug = jest.spyOn(LoggerManager, 'debug');
    // Both values end in -secret, so a single search at the end covers the two.
    store.dispatch(saveUser({ access_token: 'first-secret', refresh_token: 'second-secret' }));
    renderWithProviders(<LoggerScreen />);
    await passTime();
    expect(readText).toHaveBeenLastCalledWith(LOG_FILE_PATH);
    // Proves that the state was logged at all; without it the next check would also pass on a text
    // that lacks the state.
    expect(debug.mock.lastCall?.[1]).toContain('developerSettings');
    expect(debug.mock.lastCall?.[1]).not.toContain('-secret');
  });

  it('reads again after a failure, and keeps the text until it is really cleared', async () => {
    // The first read and the first write fail. Later reads give the entry, and later writes fall
    // back to the bare mock, which succeeds.
    jest.mocked(readText).mockRejectedValueOnce(new Error('busy')).mockResolvedValue('An entry');
    jest.mocked(writeText).mockRejectedValueOnce(new Error('busy'));
    renderWithProviders(<LoggerScreen />, {
      route: { name: 'LoggerScreen', params: { filePath: 'other.txt' } },
    });
    await passTime();
    await press('retryButton');
    // This clearing meets the failing write, so the entry has to stay on screen. The second one
    // goes through and removes it.
    await press('clearIcon');
    expect(screen.getByText('An entry')).toBeTruthy();
    await press('clearIcon');
    expect(screen.queryByText('An entry')).toBeNull();
    expect(writeText).toHaveBeenLastCalledWith('other.txt', '');
  });
});
