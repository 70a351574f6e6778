/*
 * Checks which addresses the app builds for the website and how the cookie consents are carried in
 * them. The language, the chosen server and the store are shared by all the tests, so the language
 * and the server are set back before each one. Addresses are compared whole, or taken apart with
 * URL where the encoding is nested.
 */
import { store } from '@/core/store/store';
import { changeData } from '@/core/store/slices/developerSettings';
import { ICookieConsentType } from '@/core/store/cookieConsents';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import {
  acceptedConsentsToParam,
  consentUrlToTypes,
  EMPTY_COOKIES_PARAMS,
} from './consentParameter';
import { getServerUrl, getWebUrl, setServerUrl, setUseProductionUrl } from './website';
import { KRWebRoutes } from './webRoutes';

const site = 'https://www.korimo.example';

// The server is a variable of the website module and would otherwise stay as the environment test
// leaves it.
beforeEach(() => {
  messageCatalogue.locale = 'en';
  setUseProductionUrl(true);
});

// A language for which the website has no pages gets the Czech ones.
it.each([
  ['en', '/en/coverage-map/'],
  ['cs', '/mapa-pokryti/'],
  ['de', '/mapa-pokryti/'],
])('opens a page in the language %s', (locale, path) => {
  messageCatalogue.locale = locale;
  expect(getWebUrl(KRWebRoutes.COVERAGE_MAP)).toBe(site + path);
});

it('adds parameters behind those that a page has', () => {
  expect(getWebUrl(KRWebRoutes.COOKIES_CONSENT, { krconsents: 'funa:on|mktg:off' })).toBe(
    `${site}/en/about-korimo/privacy-protection/cookies/?myKorimo=AppConsents&krconsents=funa%3Aon%7Cmktg%3Aoff`,
  );
  // Parameters without a value leave nothing behind, not even a "?".
  expect(getWebUrl(KRWebRoutes.OUTAGES, EMPTY_COOKIES_PARAMS)).toBe(`${site}/vypadky/`);
});

it('reaches a page that needs the user through the login', () => {
  // The share code goes to the login itself and the other parameters to the page behind it. These
  // are encoded twice: "x:y" becomes "x%3Ay" inside "next" and "x%253Ay" in the whole address.
  // Reading searchParams undoes only the outer layer.
  const url = new URL(getWebUrl(KRWebRoutes.MY_PROFILE, { shareCode: 'a&b', krconsents: 'x:y' }));
  expect(url.origin + url.pathname).toBe(`${site}/muj/auth/share`);
  expect(Object.fromEntries(url.searchParams)).toEqual({
    shareCode: 'a&b',
    next: '/muj/en/profile?krconsents=x%3Ay',
  });
  expect(getWebUrl(KRWebRoutes.DASHBOARD)).toBe(
    `${site}/muj/auth/share?shareCode=&next=%2Fmuj%2Fen`,
  );
});

it('follows the gateway environment while the production website is not wanted', () => {
  // A change in the store does not move the server by itself. The environment is read when
  // setUseProductionUrl(false) is called, hence the call after each choice.
  const choose = (value: string) => store.dispatch(changeData({ key: 'selectedBGWEnv', value }));
  choose('int');
  setUseProductionUrl(false);
  expect(getServerUrl()).toBe('https://int.korimo.example');
  choose('');
  setUseProductionUrl(false);
  expect(getServerUrl()).toBe('https://pre.korimo.example');
  setServerUrl('sys');
  expect(getServerUrl()).toBe('https://sys.korimo.example');
});

const { REQUIRED, PERFORMANCE_AND_FUNCTIONAL, MARKETING } = ICookieConsentType;

// An empty list means that consents were read and none is accepted; undefined means that nothing
// could be read, as with the broken escape in the last case. Names count in either case of
// letters, unknown ones are skipped, and the types come in the order of the parameter.
it.each([
  ['funa:on|mktg:off', [PERFORMANCE_AND_FUNCTIONAL]],
  ['Mktg%3Aon%7CFUNA%3Aon', [MARKETING, PERFORMANCE_AND_FUNCTIONAL]],
  ['funa:on|mktg:on&page=2#top', [PERFORMANCE_AND_FUNCTIONAL, MARKETING]],
  ['funa|other:on', []],
  ['', undefined],
  ['%E0%A4%A', undefined],
])('reads the consents "%s" of the website', (value, types) => {
  expect(consentUrlToTypes(`${site}/cookies?krconsents=${value}`)).toEqual(types);
});

it('tells the website of both its categories', () => {
  expect(acceptedConsentsToParam([MARKETING])).toBe('funa:off|mktg:on');
  // The required cookies have no category on the website, so accepting them alone leaves both off.
  expect(acceptedConsentsToParam([REQUIRED])).toBe('funa:off|mktg:off');
});
