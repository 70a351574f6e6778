/*
 * Checks which address the web screen opens, what it refuses and how it reacts to what the page
 * reports. The native web view is replaced by a plain element, so a test reads the address from
 * its props and plays the page by calling its handlers. Share codes come from a counter, and a
 * single login made at the start serves the whole file, so a test that ends it has to log in
 * again.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { KRIDWebviewRoutes } from '@/api/identity/selfCarePages';
import { fetchShareCode } from '@/api/identity/useShareCode';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { loginHolder } from '@/core/session/loginEnd';
import { EMPTY_COOKIES_PARAMS } from '@/core/website/consentParameter';
import { shareText } from '@/platform/share';
import type { WebViewProps } from '@/platform/webView';
import { renderWithProviders } from '@/testing/render';
import type { WebViewScreenParams } from '../params';
import WebViewScreen from './WebViewScreen';

jest.mock('@/api/identity/useShareCode');
jest.mock('@/platform/share');
// A string serves as the component: React renders it as a bare element that keeps its props, which
// `findPage` then reads.
jest.mock('@/platform/webView', () => ({ WebView: 'Page' }));
// Gives the address back unchanged, so the tests can compare it in full.
jest.mock('@/packages/telemetry', () => ({
  QuilixAnalytics: { getInstance: () => ({ appendSession: async (url: string) => url }) },
}));

const { KRID_SELFCARE, PIMO, REWARDS_PLATFORM } = ShareCodeConsumer;
const HOST = 'http://localhost:3210';

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
  await operator.logIn('jana.malinova@example.com');
});
afterAll(() => operator.stop());
// Codes start anew at 'code1' for each test, so 'code2' in an address proves a second fetch. The
// reset also clears earlier calls, on which `not.toHaveBeenCalled` relies.
beforeEach(() => {
  let codes = 0;
  jest
    .mocked(fetchShareCode)
    .mockReset()
    .mockImplementation(async () => `code${(codes += 1)}`);
});

const open = (params: WebViewScreenParams) =>
  renderWithProviders(<WebViewScreen />, { route: { name: 'WebViewScreen', params } });

/**
 * `UNSAFE_getByType` throws while the page is not rendered, so `waitFor` repeats it until the
 * address has been worked out.
 */
const findPage = () =>
  waitFor(() => screen.UNSAFE_getByType('Page' as never).props as WebViewProps);

// By default the consents travel along, here as `funa:off|mktg:off` in encoded form; the empty
// cookie parameters leave them out. The last row names a consumer, yet a foreign host gets no
// code.
it.each<[WebViewScreenParams, string]>([
  [{ route: 'OUTAGES' }, `${HOST}/vypadky/?krconsents=funa%3Aoff%7Cmktg%3Aoff`],
  [{ route: 'OUTAGES', urlParams: EMPTY_COOKIES_PARAMS }, `${HOST}/vypadky/`],
  [{ url: 'https://partner.example/a', consumer: KRID_SELFCARE }, 'https://partner.example/a'],
])('opens %j without a share code', async (params, address) => {
  open(params);
  expect((await findPage()).uri).toBe(address);
  expect(fetchShareCode).not.toHaveBeenCalled();
});

// Two schemes that are not for web pages, and a consumer with neither a route nor an address.
it.each<WebViewScreenParams>([
  { url: 'javascript:alert(1)' },
  { url: 'file:///data/app' },
  { consumer: PIMO },
])('refuses %j', async (params) => {
  open(params);
  expect(await screen.findByTestId('errorScreen')).toBeTruthy();
});

it('opens a page again with a fresh share code', async () => {
  open({ route: 'MY_PROFILE' });
  const page = await findPage();
  expect(page.uri).toContain('/muj/auth/share?shareCode=code1&');
  // The failure is reported through the page's own handler, and the retry has to fetch a new code
  // instead of using 'code1' again.
  act(() => page.onOpenFailure?.());
  fireEvent.press(screen.getByTestId('retryButton'));
  expect((await findPage()).uri).toContain('shareCode=code2&');
});

it('takes the way back to the website for the end of an identity page, and only once', async () => {
  const onWebviewSuccess = jest.fn();
  open({ consumer: KRID_SELFCARE, route: KRIDWebviewRoutes.CHANGE_EMAIL, onWebviewSuccess });
  const page = await findPage();
  const reach = (url: string, navigationType?: string) =>
    act(() => page.onNavigationStateChange?.({ url, navigationType, title: '', canGoBack: false }));

  // None of these four may count as the way back: the page's own address, a foreign site with the
  // website in its query, a host that merely begins like the website's, and the right address with
  // the navigation type 'other'.
  reach(page.uri);
  reach(`https://evil.example/?next=${HOST}/web/`);
  reach(`${HOST}.evil.example/web/`);
  reach(`${HOST}/web/`, 'other');
  expect(onWebviewSuccess).not.toHaveBeenCalled();
  reach(`${HOST}/web/osobni`);
  // The same address again, as a page may report it more than once; the callback must still have
  // run a single time.
  reach(`${HOST}/web/osobni`);
  expect(onWebviewSuccess).toHaveBeenCalledTimes(1);
});

it('reads anew what the login names once an identity page is left', async () => {
  const renewToken = jest.spyOn(loginHolder, 'renewToken');
  open({ route: 'MY_PROFILE' });
  await findPage();
  // Leaving the profile page renews nothing, while leaving an identity page does, so the login
  // names what the customer may have changed there.
  screen.unmount();
  expect(renewToken).not.toHaveBeenCalled();
  open({ consumer: KRID_SELFCARE, route: KRIDWebviewRoutes.HOMEPAGE });
  await findPage();
  screen.unmount();
  expect(renewToken).toHaveBeenCalledTimes(1);
});

describe('the rewards platform', () => {
  const platform = { consumer: REWARDS_PLATFORM, serviceNumber: '420609100101' };

  it('learns who the customer is from the app, never from a link', async () => {
    // Tries to pass off identity parameters as part of a link, in other spellings too, beside a
    // harmless `gift` and an empty `no`.
    const urlParams = {
      acr: 'x',
      STKN: 'x',
      ln: 'x',
      txid: 'x',
      shareCode: 'x',
      gift: '7',
      no: '',
    };
    open({ ...platform, urlParams });
    const query = new URL((await findPage()).uri).searchParams;
    // `gift` survives, while `no`, `shareCode` and the upper-case `STKN` are gone. The remaining
    // names are there with the app's values, which the next line shows by finding no 'x'.
    expect([...query.keys()]).toEqual(['ln', 'txid', 'acr', 'gift', 'stkn']);
    expect([...query.values()]).not.toContain('x');
    expect(atob(query.get('acr')!)).toMatch(/^CZ-/);
  });

  it('is not opened without a reference', async () => {
    // One answer comes without the reference, so the first opening ends in an error. It has used
    // up 'code1' by then, hence 'code2' after the retry.
    await operator.addFault({ operation: 'shortAcr', count: 1, answer: { body: {} } });
    open(platform);
    fireEvent.press(await screen.findByTestId('retryButton'));
    expect((await findPage()).uri).toContain('stkn=code2');
  });

  it('may share and lead home, which no other site may', async () => {
    const navigate = jest.spyOn(navigationAdapter, 'navigate');
    open(platform);
    const { onMessage } = await findPage();
    const post = (data: string, url = `${HOST}/rewards/dashboard`) =>
      onMessage?.({ nativeEvent: { data, url } });
    const back = '{"type":"backToKestrel","data":null}';

    // Broken JSON, a bare null and an empty text to share must be passed over without throwing.
    ['{', 'null', '{"type":"openShareContent","data":""}'].forEach((text) => post(text));
    // The message is the right one, but it comes from a foreign site; the same text from the
    // platform's address leads home further down.
    post(back, 'https://evil.example/');
    expect(navigate).not.toHaveBeenCalled();
    post('{"type":"openShareContent","data":"abc"}');
    post(back);
    expect(jest.mocked(shareText).mock.calls).toMatchObject([[{ message: 'abc' }]]);
    expect(navigate).toHaveBeenCalledWith('Dashboard');
  });
});

it('takes a page of the customer away when the login ends, and asks for the login', async () => {
  // The mock does nothing, so the page can vanish through the end of the login alone and not
  // through a change of screen.
  const navigate = jest.spyOn(navigationAdapter, 'navigateIfNotThere').mockImplementation();
  open({ consumer: KRID_SELFCARE, route: KRIDWebviewRoutes.HOMEPAGE });
  await findPage();
  await act(() => operator.visit());
  expect(screen.queryByTestId('WebViewScreen')).toBeNull();
  // The third argument carries the route to come back to after the login.
  expect(navigate.mock.lastCall?.[2]).toMatchObject({ signingSuccessfulRoute: 'WebViewScreen' });
  // Unmounted before the new login, so the old screen takes no part in it; the login is there for
  // tests that follow.
  await act(async () => screen.unmount());
  await operator.logIn('jana.malinova@example.com');
});
