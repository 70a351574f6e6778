/*
 * Feeds links to `DeepLinkHandler` as the platform would and checks what comes of them:
 * navigation, modals opened and closed, language and theme. The navigator and the modal manager
 * are recorders that write to `routes`, `modals` and `closed`, so links lead to entries in lists
 * and not to real screens. `beforeEach` empties the lists, logs out and renders the handler anew;
 * a test then calls `follow`, after `logIn` where the session matters. The last test sends
 * thousands of generated links down the same path and compares the names they reach.
 */
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { act, fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { Text } from 'react-native';

import { DisplayContext } from '@/core/displayOptions/options';
import { getEnumLocale } from '@/core/language/languageEnum';
import { KorimoWebsiteActions } from '@/core/links/websiteLinks';
import { CloseHandlers } from '@/core/modals/closeHandlers';
import { ALLOWED_DEEP_LINK_MODALS_MAP } from '@/core/modals/linkModals';
import { ModalEnum } from '@/core/modals/modalEnum';
import { ModalManagerContext, ModalStackContext } from '@/core/modals/modalManagerContext';
import { INITAL_MODAL_STATE, modalReducer, type ModalAction } from '@/core/modals/modalStack';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { routeNames } from '@/core/navigation/routeNames';
import { UserAssetType } from '@/core/session/userModel';
import { deleteData, saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { onAppLink } from '@/platform/appLinks';
import { renderWithProviders } from '@/testing/render';
import { modalsRegister } from '../modals/modalsRegister';
import { DeepLinkHandler } from './DeepLinkHandler';

// The mock keeps the listener that the handler registers, which is how `follow` gets hold of it;
// the inner function takes the place of the unsubscriber.
jest.mock('@/platform/appLinks', () => ({ onAppLink: jest.fn(() => () => undefined) }));
// A promise that stays pending leaves the conversation waiting, so no answer changes it in the
// middle of a test.
jest.mock('@/api/chat/chatCall', () => ({ chatCall: () => new Promise(() => undefined) }));
jest.mock('@/platform/EmbeddedVideo', () => ({ EmbeddedVideo: () => null }));

type Opened = [name: string, params: any];

let routes: Opened[] = [];
let modals: Opened[] = [];
let closed: string[] = [];
/** What is open when a link comes; the customer has to answer the second. */
const stack = ([ModalEnum.MISSING_MSISDN, ModalEnum.TOP_UP] as const).reduce(
  (open, modalName) =>
    modalReducer(open, { type: 'openModal', modalName, definition: modalsRegister[modalName] }),
  INITAL_MODAL_STATE,
);
const changeTheme = jest.fn();

/** What the stack is told to show, lowest first. */
const navigator = {
  // A payload with `routes` adds a pair for each of them, in their order; a payload without is
  // itself the single pair.
  dispatch({ payload }: { payload: { name?: string; params?: object; routes?: [] } }) {
    const opened = (payload.routes ?? [payload]) as { name: string; params?: object }[];
    routes.push(...opened.map(({ name, params }): Opened => [name, params]));
  },
} as unknown as NavigationContainerRef<ParamListBase>;

const manager = {
  register: modalsRegister,
  closeHandlers: new CloseHandlers(),
  // Actions are recorded but not reduced, so `stack` still holds its two modals for the next link.
  dispatch(action: ModalAction) {
    if (action.type === 'openModal') modals.push([action.modalName, action.openModalParams]);
    if (action.type === 'closeModal') closed.push(action.modalName);
  },
};

const logIn = () =>
  store.dispatch(
    saveUser({
      access_token: 'token',
      user_info: {
        sub: 'eva@example.com',
        userAssets: [{ id: '', entityType: 'session', assetType: UserAssetType.GOLD_MFA }],
      },
    }),
  );
/**
 * The store outlives a test. A session left over would open the modal where the login screen is
 * expected.
 */
const logOut = () => store.dispatch(deleteData());

/**
 * The last registration belongs to the handler rendered for the current test. Its result is there
 * at once, except for the chat, whose code is loaded first.
 */
const follow = (link: string) => jest.mocked(onAppLink).mock.lastCall?.[0](link);

beforeEach(() => {
  routes = [];
  modals = [];
  closed = [];
  navigationAdapter.navigator = navigator;
  logOut();
  renderWithProviders(
    <DisplayContext.Provider value={{ option: 'auto', changeTheme }}>
      <ModalManagerContext.Provider value={manager}>
        <ModalStackContext.Provider value={stack}>
          <DeepLinkHandler>
            <Text>The app</Text>
          </DeepLinkHandler>
        </ModalStackContext.Provider>
      </ModalManagerContext.Provider>
    </DisplayContext.Provider>,
  );
});

// The query travels under `link`, as an empty object for `DashboardScreen`. Without a session
// `top-up` opens no modal: its name and `{ amount: '300' }` go to the login screen as parameters.
it.each<[string, Opened[]]>([
  ['tarvo://screen/AppSettings', [['SettingsScreen', undefined]]],
  ['tarvo://screen/Dashboard?x=1', [['Dashboard', { link: { x: '1' } }]]],
  ['tarvo://screen/DashboardScreen', [['Dashboard', { link: {} }]]],
  ['tarvo://screen/myaccountscreen', []],
  ['tarvo://rewards?a=b', [['JubilConsents', { link: { a: 'b' } }]]],
  ['tarvo://open/nothing-known', []],
  [
    'tarvo://open/top-up?amount=300',
    [
      [
        'LoginByEmailScreen',
        { signingSuccessfulModalName: ModalEnum.TOP_UP, params: { link: { amount: '300' } } },
      ],
    ],
  ],
])('%s leads a user who is not logged in to %j', (link, expected) => {
  follow(link);
  expect(routes).toEqual(expected);
  expect(modals).toEqual([]);
});

it('opens the modal of a link for a user who is logged in', () => {
  logIn();
  follow('tarvo://open/top-up?amount=300');
  expect(modals).toEqual([[ModalEnum.TOP_UP, { link: { amount: '300' } }]]);
  expect(routes).toEqual([]);
});

// With both modals open, a link to a screen closes `TOP_UP` but leaves `MISSING_MSISDN`. Links
// that name no screen close neither.
it.each([
  ['screen/MySIMScreen', [ModalEnum.TOP_UP]],
  ['open/top-up', []],
  ['email-confirmation?code=1', []],
])('%s closes %j, which would hide its screen', (link, expected) => {
  follow(`tarvo://${link}`);
  expect(closed).toEqual(expected);
});

// The segment after the screen picks the step, so `OrderRecap` gives 3 and a bare link gives 0.
// The intro is put below the purchase in each case.
it.each([
  ['screen/TariffPurchaseScreen/OrderRecap', 3],
  ['screen/TariffPurchaseScreen', 0],
  ['tarif', 0],
])('%s starts the purchase at step %s', (link, step) => {
  follow(`tarvo://${link}`);
  expect(store.getState().tariffPurchase.step).toBe(step);
  expect(routes.map(([name]) => name)).toEqual(['IntroScreen', 'TariffPurchaseScreen']);
});

// The language has to change in two places, the running locale and the store.
it('switches the language and the theme, whatever else the link asks for', () => {
  follow('https://www.korimo.example/reset-hesla?code=1&lang=en&theme=dark');
  expect(getEnumLocale()).toBe('en');
  expect(store.getState().appLanguage.storedLanguage).toBe('en');
  expect(changeTheme).toHaveBeenCalledWith('dark');
  expect(routes).toEqual([]);
});

it('opens the chat, also a second time, and keeps screen readers in it', async () => {
  await act(async () => follow('tarvo://open/pimo'));
  await screen.findByTestId('pimo-conversation');
  // The app is still mounted here. The query finds nothing because it leaves out elements that are
  // hidden from accessibility.
  expect(screen.queryByText('The app')).toBeNull();
  fireEvent.press(await screen.findByTestId('PimoModalCloseBtn'));
  await waitForElementToBeRemoved(() => screen.queryByTestId('pimo-conversation'), {
    timeout: 3000,
  });
  expect(screen.getByText('The app')).toBeTruthy();
  // Closing leaves the handler's counter at 1. The second link makes it 2, and that change shows
  // the window again, whose code is loaded by now.
  await act(async () => follow('tarvo://open/pimo'));
  expect(screen.getByTestId('pimo-conversation')).toBeTruthy();
});

describe('links from anywhere', () => {
  let seed = 1;
  // A fixed seed gives the same links in each run, so a failure can be repeated. The products stay
  // far below 2^53 and are therefore exact, and the result lies strictly between 0 and 1, so an
  // index made from it stays within its list.
  const random = () => {
    seed = (seed * 48271) % 0x7fffffff;
    return seed / 0x7fffffff;
  };
  const pick = (values: readonly string[]) => values[Math.floor(random() * values.length)] ?? '';
  // Joins between zero and `most` pieces: for `most` 3 a draw of 0.6 gives floor(2.4), which is
  // two.
  const upTo = (most: number, make: () => string) =>
    Array.from({ length: Math.floor(random() * (most + 1)) }, make).join('');

  const linkWords = `Subscription SubscriptionHistory MySIMScreen QrCodeReader Dashboard IntroScreen
    TariffPurchaseScreen AccountAssociationOTPScreen MyAccountScreen AppSettings EndContract
    QMATermsAndConditions AppPermissions PrivacySettings MessagesScreen MessageDetailScreen
    BillingScreenSecond BillingScreenThird DashboardScreen QMA12PreLoginScreen MyPlanScreen
    Marketplace UsersAndGroups BusinessOverview OrderRecap`.split(/\s+/);
  // Besides real names there are names that plain objects inherit, keys with a meaning in the
  // query, broken escapes and a lone surrogate, on which a lookup or a decoder could trip.
  const words = [
    ...linkWords,
    ...routeNames,
    ...Object.values(ModalEnum),
    ...Object.values(KorimoWebsiteActions),
    ...[...ALLOWED_DEEP_LINK_MODALS_MAP.keys()].map(String),
    ...['__proto__', 'constructor', 'toString', 'hasOwnProperty', 'params', 'onAuthenticate'],
    ...['signingSuccessfulRoute', 'signingSuccessfulModalName', 'code', 'lang', 'theme'],
    ...['..', '%2e%2e', '%00', '%', '%E0%A4%A', '\ud800', '\u202e', '\n', '\\', '"', '<script>'],
  ];
  const noise = () => upTo(12, () => String.fromCharCode(Math.floor(random() * 0xffff)));
  // Nine words in ten are known ones. Noise alone would hardly reach a target, and the test needs
  // every expected name to turn up.
  const word = () => (random() < 0.9 ? pick(words) : noise());

  const schemes = ['tarvo://', 'tarvo://', 'TARVO://', 'tarvo:', 'javascript://', 'https://', ''];
  const hosts = ['screen', 'screen', 'open', 'tarif', 'rewards', 'OPEN', 'user@open:80'];
  const anyLink = () =>
    [
      pick(schemes),
      random() < 0.9 ? pick(hosts) : word(),
      upTo(3, () => `/${word()}`),
      upTo(4, () => `${pick(['?', '&', '#'])}${word()}${pick(['=', '=', ''])}${word()}`),
    ].join('');

  // Random links come in no useful order, so names are sorted to match the alphabetical lists they
  // are compared with.
  const unique = (names: string[]) => [...new Set(names)].sort();
  const names = (opened: Opened[]) => unique(opened.map(([name]) => name));

  it('open only what links may open, and never fail', () => {
    // Made beforehand, so that the very same links are followed without and then with a session.
    // The sets are compared exactly, so a missing name fails the test as an extra one does.
    const links = Array.from({ length: 20000 }, anyLink);
    const allowedModals = unique(
      [...ALLOWED_DEEP_LINK_MODALS_MAP.values()].map(({ modal }) => modal),
    );

    links.forEach(follow);
    expect(names(routes)).toEqual(
      `AccountAssociationOTPScreen AppPermissions BillingScreenSecond BillingScreenThird
      BusinessOverview Dashboard IntroScreen JubilConsents LoginByEmailScreen MarketplaceScreen
      MySIMScreen ProductsAndServicesScreen QMA12EndContract QMA12MessageDetailScreen
      QMA12MessagesScreen QMA12MyAccountScreen QMA12PreLoginScreen QMA12PrivacySettings
      QMA12TermsConditions QrCodeReader SettingsScreen Subscription SubscriptionHistory
      TariffPurchaseScreen UsersAndGroupsScreen`.split(/\s+/),
    );
    // Without a session an allowed modal shows only as a parameter of the login screen, while
    // `modals` stays empty.
    const logins = routes.filter(([name]) => name === 'LoginByEmailScreen');
    expect(unique(logins.map(([, params]) => params.signingSuccessfulModalName))).toEqual(
      allowedModals,
    );
    expect(modals).toEqual([]);

    // `modals` is still empty here, so its names come from the second pass alone.
    logIn();
    links.forEach(follow);
    expect(names(modals)).toEqual(allowedModals);
  });
});
