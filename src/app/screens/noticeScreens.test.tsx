/*
 * Renders the outage and the upgrade notice on their own, with the real store but with navigation
 * and link opening replaced. The outage is put into the store before each rendering and the route
 * is mocked, so the tests steer the screens through the same inputs that the app uses. What a
 * button does is read from the calls that reach the replaced functions.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { KRIDClient } from '@/api/identity/kridClient';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectISFullOutage } from '@/core/store/selectors/systemOutage';
import { OUTAGE_TYPE, setSystemOutage } from '@/core/store/slices/systemOutage';
import { store } from '@/core/store/store';
import { openLinkingURL } from '@/platform/openLinkingURL';
import { createProviders } from '@/testing/render';
import ForcedUpgradeScreen from './ForcedUpgradeScreen';
import OutageScreen from './OutageScreen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Focus is fixed to true, so that in a full outage the back action is switched on as it is on a
  // visible screen.
  useIsFocused: () => true,
  useRoute: jest.fn(),
}));
jest.mock('@/platform/openLinkingURL', () => ({ openLinkingURL: jest.fn(async () => true) }));

const navigate = jest.spyOn(navigationAdapter, 'navigate').mockImplementation();
const goBack = jest.spyOn(navigationAdapter, 'goBack').mockImplementation();
const resetTo = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
jest.spyOn(KRIDClient, 'resetSDK').mockResolvedValue(null);

const wrapper = createProviders();
/**
 * The async act lets the promises that a press sets off, such as those of a logout, settle before
 * the test goes on.
 */
const press = (testId: string) => act(async () => void fireEvent.press(screen.getByTestId(testId)));

// Clears the recorded calls but keeps the replacements, so counts such as the single goBack below
// start from zero in each test.
beforeEach(() => jest.clearAllMocks());

it.each(['screen_close_button', 'BoxView-primaryButton-OutageScreen'])(
  'logs out whoever leaves a full outage by %s',
  async (testId) => {
    store.dispatch(setSystemOutage([{ impact: OUTAGE_TYPE.FULL_OUTAGE }]));
    render(<OutageScreen />, { wrapper });
    await press(testId);
    expect(resetTo).toHaveBeenCalledWith('LoginByEmailScreen');
    // Logging out must also take the outage out of the store, besides leading to the login.
    expect(selectISFullOutage(store.getState())).toBe(false);
  },
);

it('leads back from an outage during which the app can still be read', async () => {
  store.dispatch(setSystemOutage([{ impact: OUTAGE_TYPE.READ_ONLY }]));
  render(<OutageScreen />, { wrapper });
  await press('screen_close_button');
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(resetTo).not.toHaveBeenCalled();
});

// The end lies one second ahead or one second back, and the last column is the number of titles
// that then name it.
it.each([
  ['is to come', 1000, 1],
  ['has passed', -1000, 0],
])('names the end of an outage that %s', (_, fromNow, count) => {
  const validFor = { endDateTime: new Date(Date.now() + fromNow).toISOString() };
  store.dispatch(setSystemOutage([{ impact: OUTAGE_TYPE.READ_ONLY, validFor }]));
  render(<OutageScreen />, { wrapper });
  // The pattern fits the title for today and the one for a later day, so a run just before
  // midnight passes as well. The apology ends in _description and does not count.
  expect(screen.queryAllByText(/first_term.*_title$/)).toHaveLength(count);
});

it('lets the user put an update off only while that is allowed', async () => {
  jest.mocked(useRoute).mockReturnValue({ key: 'a', name: 'a' });
  render(<ForcedUpgradeScreen />, { wrapper });
  // No parameters means no canSkip, so the button to the store is the only one.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await press('BoxView-primaryButton-ForcedUpgradeScreen');
  expect(openLinkingURL).toHaveBeenCalledWith(expect.stringContaining('apps.apple.com'));

  jest.mocked(useRoute).mockReturnValue({ key: 'a', name: 'a', params: { canSkip: true } });
  // The same screen is drawn again without a new mounting, so canSkip has to be read from the
  // route on each render.
  screen.rerender(<ForcedUpgradeScreen />);
  await press('BoxView-secondaryButton-ForcedUpgradeScreen');
  expect(navigate).toHaveBeenCalledWith('IntroScreen');
});
