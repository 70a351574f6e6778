/*
 * Checks that a purchase event reaches the platform's logger only when marketing cookies are among
 * the accepted ones, with the consents set through the real store.
 */
import { ICookieConsentType } from '@/core/store/cookieConsents';
import { acceptSomeCookies } from '@/core/store/slices/cookies';
import { dispatch } from '@/core/store/store';
import { logAppEvent } from '@/platform/appEvents';
import { FB_EVENTS, logFBEvent } from './facebookEvents';

jest.mock('@/platform/appEvents');

const { REQUIRED, PERFORMANCE_AND_FUNCTIONAL, MARKETING } = ICookieConsentType;

it.each([
  [[], []],
  [[REQUIRED, PERFORMANCE_AND_FUNCTIONAL], []],
  [[REQUIRED, MARKETING], [['Purchase']]],
])('with the consents %j the advertising network hears %j', (consents, events) => {
  // The mock is shared by the rows, so calls from an earlier row would otherwise be counted again.
  jest.mocked(logAppEvent).mockClear();
  dispatch(acceptSomeCookies(consents));
  logFBEvent(FB_EVENTS.PAYMENT_SUCCESS);
  expect(jest.mocked(logAppEvent).mock.calls).toEqual(events);
});
