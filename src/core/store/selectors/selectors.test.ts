/*
 * Checks the outage and cookie selectors against hand-made states that hold just the slice being
 * read, hence the casts to `RootState`.
 */
import { ICookieConsentType } from '../cookieConsents';
import type { RootState } from '../store';
import { selectAcceptedInParamsForm, selectIsCookiesAccepted } from './cookies';
import { selectISFullOutage, selectISReadOnlyOutage, selectOutageEndTime } from './systemOutage';

const outage = (impact: string, endDateTime?: string) => ({ impact, validFor: { endDateTime } });

// In the second row the first full outage has no end, so the read-only one supplies 14:00; the
// later full outage with 16:00 is not looked at. In the third row the full outage wins with 12:00
// although it is listed last.
it.each([
  [[], [false, false, '']],
  [
    [outage('FULL_OUTAGE'), outage('READ_ONLY', '14:00'), outage('FULL_OUTAGE', '16:00')],
    [true, true, '14:00'],
  ],
  [
    [outage('READ_ONLY', '14:00'), outage('FULL_OUTAGE', '12:00')],
    [true, true, '12:00'],
  ],
])('reads the outages %j', (outages, expected) => {
  const state = { systemOutage: { outages } } as unknown as RootState;
  const read = [selectISFullOutage, selectISReadOnlyOutage, selectOutageEndTime];
  expect(read.map((select) => select(state))).toEqual(expected);
});

it('takes cookies for accepted only with the required ones', () => {
  const { REQUIRED, MARKETING } = ICookieConsentType;
  const accepted = (...acceptedCookies: ICookieConsentType[]) =>
    ({ cookies: { acceptedCookies } }) as RootState;
  expect(selectIsCookiesAccepted(accepted(MARKETING))).toBe(false);
  expect(selectIsCookiesAccepted(accepted(MARKETING, REQUIRED))).toBe(true);
  // `funa` stays off although the required consent is accepted; marketing turns `mktg` on.
  expect(selectAcceptedInParamsForm(accepted(MARKETING, REQUIRED))).toBe('funa:off|mktg:on');
});
