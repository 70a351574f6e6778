/*
 * Runs the agreement hooks against the real store and the real modals, with only the tracking
 * permission mocked and the clock faked. The launch helper prepares the store and the system's
 * answer before it renders the hook, because the hook asks for that answer as soon as it mounts.
 * The tests then read both the stored choices and the text on screen. The last table checks the
 * age limit of stored credentials.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { ModalLaunchMode } from '@/core/modals/modalDefinition';
import { useModal } from '@/core/modals/useModal';
import { ICookieConsentType } from '@/core/store/cookieConsents';
import { clearStorage } from '@/core/store/onboardingCache';
import { acceptSomeCookies } from '@/core/store/slices/cookies';
import { setUserCredentials } from '@/core/store/slices/userCredentials';
import { dispatch, store } from '@/core/store/store';
import { requestTrackingPermission, type TrackingStatus } from '@/platform/tracking';
import { renderHookWithProviders } from '@/testing/render';
import CookiesConsentModal from './CookiesConsentModal';
import TermsAndConditionsModal from './TermsAndConditionsModal';
import { useAgreementModals } from './useAgreementModals';
import { useCheckUserCredentials } from './useCheckUserCredentials';

jest.mock('@/platform/tracking');
// Makes the delay before a question pass at once, and lets the last test set the system time.
jest.useFakeTimers();

const { REQUIRED, MARKETING, PERFORMANCE_AND_FUNCTIONAL } = ICookieConsentType;
const modals = {
  [ModalEnum.COOKIES]: { component: CookiesConsentModal },
  [ModalEnum.TERMS_AND_CONDITIONS]: { component: TermsAndConditionsModal },
};

/**
 * Longer than the base delay of 3000 ms on iOS. The async variant also lets promises settle
 * between timers.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(4000));

/**
 * The first wait lets the answer arrive and the hook render with it; the timer which that render
 * sets may only run out in the second.
 */
async function launch(answer: TrackingStatus, stored: ICookieConsentType[]) {
  dispatch(clearStorage());
  dispatch(acceptSomeCookies(stored));
  jest.mocked(requestTrackingPermission).mockResolvedValue(answer);
  renderHookWithProviders(useAgreementModals, { modals, language: 'en' });
  await wait();
  await wait();
}

// The second row shows that a repeated 'authorized' leaves a narrower stored choice alone. The
// third shows that a refusal does cut an earlier choice down, from REQUIRED and MARKETING to
// REQUIRED. The order within each list matters to toEqual.
it.each<[TrackingStatus, ICookieConsentType[], ICookieConsentType[], boolean]>([
  ['authorized', [], [REQUIRED, PERFORMANCE_AND_FUNCTIONAL, MARKETING], false],
  ['authorized', [REQUIRED], [REQUIRED], false],
  ['denied', [REQUIRED, MARKETING], [REQUIRED], true],
  ['restricted', [], [REQUIRED], true],
])('tracking that is %s turns %j into %j', async (answer, stored, after, hasNotice) => {
  await launch(answer, stored);
  expect(store.getState().cookies.acceptedCookies).toEqual(after);
  expect(screen.getByText('Agree')).toBeTruthy();
  expect(Boolean(screen.queryByText(/functional cookies/))).toBe(hasNotice);
});

it('asks for cookies where there is no tracking question, and then for the terms', async () => {
  await launch('unavailable', []);
  expect(screen.queryByText('Agree')).toBeNull();
  fireEvent.press(screen.getByText('Allow necessary'));
  await wait();
  await wait();
  fireEvent.press(screen.getByText('Agree'));
  expect(store.getState()).toMatchObject({
    cookies: { acceptedCookies: [REQUIRED] },
    termsAndConditions: { accepted: true },
  });
});

// The other modal replaces the cookie question instead of lying over it, so closing it leaves the
// stack empty with the choice still missing. The hook has asked before, so it asks again without
// the first delay and one wait is enough.
it('asks again after another modal has taken the place of its question', async () => {
  const other = { component: () => null, launchMode: ModalLaunchMode.ReplaceTop };
  dispatch(clearStorage());
  dispatch(acceptSomeCookies([]));
  jest.mocked(requestTrackingPermission).mockResolvedValue('unavailable');
  const { result } = renderHookWithProviders(
    () => {
      useAgreementModals();
      return useModal(ModalEnum.MISSING_MSISDN);
    },
    { modals: { ...modals, [ModalEnum.MISSING_MSISDN]: other }, language: 'en' },
  );
  await wait();
  await wait();
  act(() => result.current.openModal());
  await wait();
  expect(screen.queryByText('Allow necessary')).toBeNull();

  act(() => result.current.closeModal());
  await wait();
  expect(screen.getByText('Allow necessary')).toBeTruthy();
});

// The limit itself counts as too old: 23.9 hours keep the password, 24 do not. Minus 24 stands for
// a clock that was set back, where only the distance counts.
it.each([
  [23.9, 'secret'],
  [24, ''],
  [-24, ''],
])('a password stored %d hours ago is "%s"', (hours, password) => {
  dispatch(setUserCredentials({ email: 'jana@example.com', password: 'secret' }));
  // The faked clock stands still between storing and this line, so the age is exactly the given
  // number of hours.
  jest.setSystemTime(Date.now() + hours * 3_600_000);
  renderHookWithProviders(useCheckUserCredentials);
  expect(store.getState().userCredentials.password).toBe(password);
});
