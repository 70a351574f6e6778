/*
 * Checks what is left of a customer after her login ends by a logout, a lock, a 401 or a restart,
 * and what the next customer gets to see. Store, query client, navigation and login code are real;
 * the identity SDK's login, fetch, files and timers are replaced. beforeEach logs Eva in and
 * leaves her name in many places, a test ends the login, and traces lists the places where the
 * name is still found. Logging in again as Eva or as Jan then shows what was kept, and for whom.
 */
import jar from '@preeternal/react-native-cookie-manager';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';

import { askAssistant } from '@/api/chat/askAssistant';
import { CONVERSATIONS_URL } from '@/api/chat/chatCall';
import { BGWApiCall } from '@/api/gateway/bgwApiCall';
import { callApiOrMock } from '@/api/gateway/callApiOrMock';
import { _apiConfig } from '@/api/gateway/credentials';
import { buildMockMapper } from '@/api/gateway/mockMapper';
import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { KRIDClient } from '@/api/identity/kridClient';
import { fetchShareCode } from '@/api/identity/useShareCode';
import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { initLoggerManager } from '@/core/logger/initLoggerManager';
import { ModalEnum } from '@/core/modals/modalEnum';
import { ModalManagerProvider } from '@/core/modals/ModalManagerProvider';
import { useModal, type ModalControls } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { CMS_QUERY_KEY } from '@/core/remoteConfig/cmsConfig';
import { loginHolder } from '@/core/session/loginEnd';
import { selectUserId } from '@/core/session/loginSelectors';
import { UserAssetType } from '@/core/session/userModel';
import { setPickedItem } from '@/core/store/slices/currentAccount';
import { setResidenceDraft } from '@/core/store/slices/krtvPurchase';
import { deleteData, setIsSigningOut } from '@/core/store/slices/login';
import {
  clearStorage,
  finishOnBoarding,
  setIsStepUnsent,
  updateStep,
} from '@/core/store/slices/onboarding';
import { setCrashlyticsId } from '@/core/store/slices/privacyManagement';
import { detailsSliceAction } from '@/core/store/slices/productDetails';
import { setPaymentEstablishmentDT } from '@/core/store/slices/repay';
import { setSystemOutage } from '@/core/store/slices/systemOutage';
import { setHaveSIMInfo, setPickedTariff } from '@/core/store/slices/tariffPurchase';
import { changeData } from '@/core/store/slices/tealium';
import { setUserCredentials } from '@/core/store/slices/userCredentials';
import { dispatch, store } from '@/core/store/store';
import { getConfiguration, postMessage, requestConversations } from '@/features/chat/state/actions';
import { getOnLogout, renewLogin } from '@/features/login';
import { endLogin } from '@/features/login/endLogin';
import { logIn } from '@/features/login/logIn';
import { useLoginCallback, type LoginPurpose } from '@/features/login/LoginScreen/useLoginCallback';
import { gql } from '@/graphql/client/operation';
import { postQuery } from '@/graphql/client/postQuery';
import { queryClient } from '@/graphql/client/queryClient';
import { pushContact } from '@/platform/pushContact';
import { removeViewedDocuments } from '@/platform/viewedDocuments';
import { appInitialization } from './initializer/appInitialization';
import { useLogoutWhenAppInactive } from './observers/useLogoutWhenAppInactive';

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables whose names
 * begin with mock, hence the name. Whatever the path, the text ends up in this one string.
 */
let mockLogFile = '';
jest.mock('@/platform/files', () => ({
  documentPath: (name: string) => name,
  externalPath: (name: string) => name,
  appendText: async (_: string, text: string) => void (mockLogFile += text),
  writeText: async (_: string, text: string) => void (mockLogFile = text),
}));
jest.mock('@/platform/viewedDocuments', () => ({ removeViewedDocuments: jest.fn(async () => {}) }));
jest.mock('@/platform/randomUuid', () => ({ randomUuid: () => crypto.randomUUID() }));
jest.mock('@/platform/buildConfiguration', () => ({
  getBuildUrl: () => 'https://korimo.example.com',
  // A key that is not listed answers with its own name.
  getBuildValue: (key: string) =>
    ({ buildType: 'develop', bgwEnv: '', oauthTokenExchangePath: '/tokenExchange' })[key] ?? key,
}));
// No dialog is drawn, so the tests look at isModalOpen instead.
jest.mock('@/core/modals/ModalHost', () => ({ ModalHost: () => null }));
jest.mock('./initializer/firstScreen');
jest.mock('./telemetry/telemetry');

/** Whatever is Eva's has her name in it. */
const EVA = 'eva-7f3a';
const JAN = 'jan';

/** The identity service's token is the name of whoever is at the phone. */
let atThePhone = EVA;
/**
 * The token bears the name that is set at the moment of the call. The exchange in answer gets it
 * back as subject_token and makes the login out of it.
 */
const authenticate = jest
  .spyOn(KRIDClient, 'authenticateImpl')
  .mockImplementation(async () => ({ code: 200, accessToken: `{"token":"${atThePhone}"}` }));
const resetSDK = jest.spyOn(KRIDClient, 'resetSDK').mockResolvedValue(null);
/**
 * Watched without being replaced, to show that the SDK is not asked for a share code after an end.
 */
const getSharedCode = jest.spyOn(KRIDClient, 'getSharedCode');

/** The subject of a login is the e-mail address of the day. */
let mailbox = 'example.com';

/**
 * The sub of the relationship stays the same while the outer one changes with mailbox, and
 * selectUserId is expected to give the former, the plain name without a domain. The two customers,
 * home and firm, leave an account to pick.
 */
const loginOf = (sub: string) => ({
  access_token: sub,
  token_type: 'Bearer',
  user_info: {
    sub: `${sub}@${mailbox}`,
    userinfoRelationship: [{ relationshipType: 'personalAccount', userinfo: { sub } }],
    userAssets: [
      { id: `${sub} home`, entityType: 'customer', role: 'owner' },
      { id: `${sub} firm`, entityType: 'customer', role: 'owner' },
      { id: '', entityType: 'session', assetType: UserAssetType.GOLD_MFA_KRID },
    ],
  },
});
const said = (words: string) => ({ from: { id: 'pimo' }, gtp: { words } });

/** The operator's side: the conversation of this phone, and whether it can be deleted. */
let conversation: object | undefined;
let canDelete = true;
/** The answers to calls that are made now wait for this. */
let delay: Promise<unknown> | undefined;

/** Returns what lets the answers to the calls of this work come. */
async function holdAnswersTo(work: () => unknown) {
  // Calls pick up delay when they reach fetch, so it is set before the work and cleared
  // afterwards. Later calls are answered at once, while those of the work wait for the release.
  let release = () => {};
  delay = new Promise<void>((resolve) => (release = resolve));
  work();
  // Gives the work time to get as far as fetch; a call that came there after the clearing would
  // not be held.
  await pass();
  delay = undefined;
  return release;
}

/**
 * Chooses by the end of the path. While canDelete is false, a deletion answers 503 and leaves the
 * conversation. A POST to conversations starts one, and where there is none the answer is an empty
 * 204. Messages and bills bear Eva's name whoever asks, so an answer that strays into another
 * login can be found.
 */
function answer(path: string, method: string, body: string) {
  if (path.endsWith('/tokenExchange')) {
    return Response.json(loginOf(new URLSearchParams(body).get('subject_token')!));
  }
  if (path.endsWith('/delete')) {
    if (canDelete) conversation = undefined;
    return Response.json([], { status: canDelete ? 200 : 503 });
  }
  if (path.endsWith('/conversations')) {
    if (method === 'POST') conversation = said(JSON.parse(body).topic);
    return conversation ? Response.json([conversation]) : new Response(null, { status: 204 });
  }
  if (path.endsWith('/messages')) return Response.json(said(EVA));
  if (path.endsWith('/graphql')) return Response.json({ data: { bills: EVA } });
  return Response.json({}, { status: path.endsWith('/refused') ? 401 : 200 });
}

jest.spyOn(global, 'fetch').mockImplementation(async (input, init) => {
  // Read before the first await, since delay may have been cleared by the time the body is read.
  const wait = delay;
  const request = input instanceof Request ? input : new Request(input, init);
  const body = await request.text();
  // The answer is worked out after the wait, so a held request acts on the server's state at its
  // release and not at its sending.
  await wait;
  return answer(new URL(request.url).pathname, request.method, body);
});

const Stack = createStackNavigator();
const routes = ['LoginByEmailScreen', 'Dashboard', 'PdfFileScreen', 'MySIMScreen'];
const Empty = () => null;
const modals = {
  [ModalEnum.TOP_UP]: { component: Empty },
  [ModalEnum.ACCOUNT_SWITCHER]: { component: Empty },
};
/** What the next login is asked for. */
let purpose: LoginPurpose = {};
/**
 * Shell renews these at each render, so a test that wants to call an outdated function has to take
 * it out beforehand.
 */
const app = {} as { modal: ModalControls<ModalEnum.TOP_UP>; goOn: () => () => void };

function Shell() {
  useLogoutWhenAppInactive();
  // The purpose is read as Shell renders, so a test sets it before the login that it is meant for.
  Object.assign(app, { modal: useModal(ModalEnum.TOP_UP), goOn: useLoginCallback(purpose) });
  return (
    <NavigationContainer ref={(navigator) => void (navigationAdapter.navigator = navigator)}>
      <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
        {routes.map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const appState = jest.spyOn(AppState, 'addEventListener');
/**
 * Calls the recorded listeners, even those of components that are gone, so beforeEach has to clear
 * the record before it renders anew.
 */
const become = (state: AppStateStatus) =>
  appState.mock.calls.forEach(([, listener]) => listener(state));
/**
 * Without an argument it moves no time, but runs what is due and lets promises go on.
 */
const pass = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));
const stack = () => navigationAdapter.navigator?.getRootState()?.routes ?? [];
const askForBills = () =>
  postQuery(
    gql`
      query Bills {
        bills
      }
    `,
    {},
  );

async function openChat(topic = 'a visitor') {
  await dispatch(getConfiguration());
  await dispatch(requestConversations({ topic } as never));
}

/**
 * goOn is taken from app after logIn has finished inside act, so it belongs to the latest render.
 * It carries the user on from the login to the next screen.
 */
async function logInAs(who: string) {
  atThePhone = who;
  await act(() => logIn({}));
  act(() => app.goOn()());
}

const endings = {
  logout: getOnLogout(undefined, dispatch),
  async lock() {
    become('background');
    // One second beyond the 300 that the last table of this suite still allows.
    await jest.advanceTimersByTimeAsync(301_000);
    become('active');
  },
  '401': () => BGWApiCall.get({ url: '/refused' }).catch(() => undefined),
  /** What a start finds is what was stored, so all but the login and the screens. */
  async restart() {
    dispatch(deleteData());
    app.modal.closeAllModals();
    navigationAdapter.navigateWithResetAction('LoginByEmailScreen');
    await appInitialization({ screenProps: {} });
  },
};
type Ending = keyof typeof endings;

async function end(ending: Ending) {
  await act(async () => void (await endings[ending]()));
  // Lets work finish that the ending has set off without awaiting it.
  await pass();
}

/** Where something of Eva's is. */
async function traces() {
  // The slices are spread, so each is a place under its own name, and a new slice is searched
  // without a change here.
  const places = {
    ...store.getState(),
    credential: _apiConfig,
    cache: queryClient.getQueriesData({}),
    screens: stack(),
    // The next login is still asked for under the phone's old name at crash reporting.
    logFile: mockLogFile.replaceAll(`"x-kr-user-session-id": "${EVA}"`, ''),
    pushContact: await pushContact.getUserId(),
    conversation,
  };
  // JSON.stringify gives undefined for an undefined place, such as a missing conversation, hence
  // the optional call. Sorting puts capitals first, which is why Repay leads the expected lists.
  return Object.entries(places)
    .filter(([, held]) => JSON.stringify(held)?.includes(EVA))
    .map(([place]) => place)
    .sort();
}

beforeAll(() => {
  // These two stay real, so work that is queued through them runs without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
  (['log', 'info', 'debug', 'warn'] as const).forEach((level) =>
    jest.spyOn(console, level).mockImplementation(),
  );
  initLoggerManager();
  // Gives the holder the real end of a login, which one test below also calls directly.
  loginHolder.lapse = () => endLogin('lapse');
});

beforeEach(async () => {
  [canDelete, delay, mailbox] = [true, undefined, 'example.com'];
  purpose = {};
  // Ends the login that the previous test may have left. The minute that follows lets pending
  // timers run before a new tree is drawn.
  await endLogin('logout');
  await pass(60_000);
  dispatch(setIsSigningOut(false));
  appState.mockClear();
  render(
    <Provider store={store}>
      <ModalManagerProvider register={modals}>
        <Shell />
      </ModalManagerProvider>
    </Provider>,
  );
  become('active');

  await logInAs(EVA);
  // Not the home account, which is the one found after a fresh login, so that a restored choice
  // can be told from a new one.
  dispatch(setPickedItem({ id: `${EVA} firm`, entityType: 'customer' }));
  dispatch(setPickedTariff({ tariffId: 'Basic' }));
  dispatch(setHaveSIMInfo({ phoneNumber: EVA, date: '', code: '' }));
  dispatch(setResidenceDraft({ city: EVA } as never));
  dispatch(setUserCredentials({ email: EVA }));
  dispatch(detailsSliceAction.fetchDataSuccess({ key: EVA, data: 1 }));
  dispatch(setPaymentEstablishmentDT({ serviceNumber: EVA, dateTime: '' }));
  dispatch(setSystemOutage([{ id: EVA }]));
  dispatch(setCrashlyticsId(EVA));
  dispatch(changeData({ visitorIdAccount: EVA }));
  TealiumHelper.trackView('Bill');
  queryClient.setQueryData(['bills'], await askForBills());
  // Belongs to no customer and has to survive the clearing of the cache.
  queryClient.setQueryData(CMS_QUERY_KEY, 'settings');
  await pushContact.identify(EVA);
  await openChat(EVA);
  act(() => {
    navigationAdapter.navigate('PdfFileScreen', { billingAccountId: EVA, billNo: '1' });
    app.modal.openModal();
  });
  // The setup has itself ended one login and begun another, and those calls must not count.
  jest.mocked(jar.clearAllStores).mockClear();
  [jest.mocked(removeViewedDocuments), resetSDK].forEach((call) => call.mockClear());
});

/** They outlive every end: a number that was paid for is not to be paid for again. */
const repaid = ['Repay'];
/**
 * Still hold her name after an end that is not a logout, until somebody logs in.
 */
const waitingForHer = ['lastCustomer', 'logFile', 'privacyManagement', 'pushContact'];
/**
 * Without a trace of her after such an end, and filled again once she is back.
 */
const belongings = ['currentAccount', 'krtvPurchase', 'tariffPurchase'];

describe.each<Ending>(['logout', 'lock', '401', 'restart'])('after a %s', (ending) => {
  const isFinal = ending === 'logout';

  it('nothing of the customer is within reach', async () => {
    // Shows first that the setup has reached its places, since a short list after the end would
    // otherwise prove little. One more slice with her name in it changes this number.
    const placesInUse = 18;
    expect(await traces()).toHaveLength(placesInUse);
    await end(ending);

    expect(await traces()).toEqual([...repaid, ...(isFinal ? ['logFile'] : waitingForHer)]);
    expect(stack().map(({ name }) => name)).toEqual(['LoginByEmailScreen']);
    expect(app.modal.isModalOpen).toBe(false);
    expect(jar.clearAllStores).toHaveBeenCalled();
    expect(removeViewedDocuments).toHaveBeenCalled();
    // The SDK is reset at a logout alone.
    expect(resetSDK).toHaveBeenCalledTimes(isFinal ? 1 : 0);
    expect(queryClient.getQueryData(CMS_QUERY_KEY)).toBe('settings');
    // Without a login the request for a share code fails before it gets to the SDK.
    await expect(fetchShareCode(ShareCodeConsumer.WSC)).rejects.toThrow();
    expect(getSharedCode).not.toHaveBeenCalled();
  });

  it('the same customer gets back what was kept, and reads the rest anew', async () => {
    await end(ending);
    await logInAs(EVA);

    const found = await traces();
    expect(store.getState().currentAccount.id).toBe(`${EVA} ${isFinal ? 'home' : 'firm'}`);
    // After a logout the one that is found is currentAccount, whose home id bears her name; the
    // two purchases are gone.
    expect(belongings.filter((slice) => found.includes(slice))).toHaveLength(isFinal ? 1 : 3);
    // The restart has closed the dialog and reset the screens, so there is no place to return to.
    const isPlaceKept = ending === 'lock' || ending === '401';
    expect(found.includes('screens')).toBe(isPlaceKept);
    expect(app.modal.isModalOpen).toBe(isPlaceKept);
    expect(found).not.toContain('cache');
  });

  it('another customer finds nothing of hers, and keeps what he picked as a visitor', async () => {
    await end(ending);
    // Picked between the two logins, when nobody is logged in. Jan's login has to keep it,
    // although Eva's choice of Basic is gone.
    dispatch(setPickedTariff({ tariffId: 'Super' }));
    await logInAs(JAN);

    expect(app.modal.isModalOpen).toBe(false);
    expect(await traces()).toEqual(repaid);
    expect(store.getState().tariffPurchase.tariffId).toBe('Super');
  });

  it('the chat stays shut until her conversation is deleted', async () => {
    // The server refuses the deletion, so opening the chat has to end in an error instead of
    // showing her conversation.
    canDelete = false;
    await end(ending);
    await openChat();
    expect(store.getState().pimo.conversations.error).not.toBeNull();
    expect(await traces()).not.toContain('pimo');

    canDelete = true;
    // With the deletion possible again, a visitor gets a conversation of his own after the next
    // start.
    await end('restart');
    await openChat();
    expect(store.getState().pimo.conversations.response.data).toEqual([said('a visitor')]);
  });
});

describe.each<Ending>(['logout', 'lock', '401'])('what is under way at a %s', (ending) => {
  it('changes nothing for the next customer', async () => {
    // Taken before the end, like a function that some old component still holds. Called after
    // Jan's login, it must not open a dialog for him.
    const { openModal } = app.modal;
    let calls: Promise<unknown> | undefined;
    // Four requests hang at once: a query, a call that will get a 401, a renewal of the login and
    // a chat message.
    const release = await holdAnswersTo(() => {
      calls = Promise.allSettled([
        askForBills(),
        BGWApiCall.get({ url: '/refused' }),
        renewLogin(),
      ]);
      void dispatch(postMessage({ messageData: {}, displayMessageData: {} } as never));
    });
    expect(authenticate.mock.lastCall?.[0]).toMatchObject({ isShowBiometricOnAppLaunch: false });

    await end(ending);
    await pass(60_000);
    await logInAs(JAN);
    await openChat();
    // Released when Jan is logged in and his chat is open, so the late answers meet his session.
    release();
    const outcomes = await calls;
    await pass();
    act(() => openModal());

    const failure = { status: 'rejected', reason: { name: 'LoginEndedError' } };
    // The query and the refused call are rejected. The renewal ends without an error, yet it must
    // not put Eva's login in the place of Jan's.
    expect(outcomes).toMatchObject([failure, failure, { status: 'fulfilled' }]);
    expect(selectUserId(store.getState())).toBe(JAN);
    expect(store.getState().pimo.conversations.response.data).toEqual([said('a visitor')]);
    expect(app.modal.isModalOpen).toBe(false);
    expect(await traces()).toEqual(repaid);
  });
});

it('a call that the end overtakes is not sent, since its 401 would ask for a login', async () => {
  const call = callApiOrMock('/refused', buildMockMapper({})).catch((error: unknown) => error);
  // Ends the login right after the call was made, before it has got as far as sending.
  act(() => loginHolder.lapse());
  expect(await call).toMatchObject({ name: 'LoginEndedError' });
  // An answered 401 leaves nothing but the login screen, as the endings above show, so two routes
  // mean that there was none.
  expect(stack()).toHaveLength(2);
});

it('a conversation that starts after the logout is deleted too', async () => {
  const start = {
    method: 'POST',
    url: CONVERSATIONS_URL,
    data: { topic: EVA },
    whenEmpty: [],
  } as const;
  // The held POST takes effect at its release, so on the server the conversation comes into being
  // after the logout and needs a deletion of its own.
  const release = await holdAnswersTo(() => askAssistant(start));
  await end('logout');
  release();
  await pass();
  expect(conversation).toBeUndefined();
});

// The third column lists what lies above Dashboard; asking for the home drops the PdfFileScreen
// that was open. The dialog from before the lock stays closed when a screen is asked for, although
// a login without a purpose brings it back.
it.each<[string, LoginPurpose, string[], boolean]>([
  ['a screen', { signingSuccessfulRoute: 'MySIMScreen' }, ['PdfFileScreen', 'MySIMScreen'], false],
  ['the home', { signingSuccessfulRoute: 'Dashboard' }, [], false],
  ['a dialog', { signingSuccessfulModalName: ModalEnum.ACCOUNT_SWITCHER }, ['PdfFileScreen'], true],
])(
  '%s that is asked for after the lock lies above what was open',
  async (_, asked, above, isOpen) => {
    purpose = asked;
    await end('lock');
    await logInAs(EVA);
    expect(stack().map(({ name }) => name)).toEqual(['Dashboard', ...above]);
    expect(app.modal.isModalOpen).toBe(isOpen);
  },
);

it('an answer that the end has cut off is asked for again, of nobody but its owner', async () => {
  const isAsked = () => !store.getState().onboarding.isDone;
  dispatch(updateStep({ id: 1, status: 'COMPLETED' }));
  dispatch(finishOnBoarding());
  dispatch(setIsStepUnsent({ id: 1, isUnsent: true, by: EVA }));
  // A renewal for the same customer does not bring the question back; that takes an end and a new
  // login.
  await act(renewLogin);
  expect(isAsked()).toBe(false);
  // Jan comes first, to show that the mark outlives his login and still waits for Eva.
  for (const name of [JAN, EVA]) {
    await end('logout');
    await logInAs(name);
    expect(isAsked()).toBe(name === EVA);
  }
  // Leaves the slice empty for the tests that follow.
  dispatch(clearStorage());
});

it('a customer who has changed her e-mail address is still the same', async () => {
  mailbox = 'example.org';
  await act(renewLogin);
  expect(store.getState().login.data?.user_info?.sub).toBe(`${EVA}@example.org`);

  // Changed once more before the lock, so the login that ends and the one that follows have
  // different addresses. She is recognised by the sub of the relationship, which stays the same.
  mailbox = 'example.net';
  await end('lock');
  await logInAs(EVA);
  expect(await traces()).toEqual(expect.arrayContaining([...belongings, 'screens']));
});

it('somebody else who answers a repeated login ends hers, and begins at the login screen', async () => {
  let call: Promise<unknown> | undefined;
  const release = await holdAnswersTo(() => (call = askForBills().catch((error) => error)));
  // No ending comes first: Jan answers while Eva is still logged in and her query is held, so the
  // login itself has to notice the change of user.
  atThePhone = JAN;
  await act(() => logIn({}));
  release();

  expect(await call).toMatchObject({ name: 'LoginEndedError' });
  expect(stack().map(({ name }) => name)).toEqual(['LoginByEmailScreen']);
  expect(app.modal.isModalOpen).toBe(false);
  await logInAs(JAN);
  expect(await traces()).toEqual(repaid);
});

it('a slow login does not replace one that has overtaken it', async () => {
  await end('logout');
  let slow: Promise<boolean> | undefined;
  // The phone has already answered as Eva, so the exchange of her token is what hangs while Jan
  // logs in.
  const release = await holdAnswersTo(() => (slow = logIn({})));
  await logInAs(JAN);
  release();
  // An overtaken login reports false instead of throwing.
  expect(await slow).toBe(false);
  expect(selectUserId(store.getState())).toBe(JAN);
});

// The columns are the seconds away, the shift of the clock in seconds and the user who is left.
// 300 seconds keep the login and 301 end it. Setting the clock back by an hour does not hide an
// hour, a jump of a day ends the login even after a minute, and a correction of two seconds is
// tolerated.
it.each([
  ['300 seconds', 300, 0, EVA],
  ['301 seconds', 301, 0, undefined],
  ['an hour with the clock set back by as much', 3600, -3600, undefined],
  ['a minute with the clock set back by a day', 60, -86_400, undefined],
  ['a night that the phone slept through', 5, 30_000, undefined],
  ['a minute in which the phone corrected its clock', 60, -2, EVA],
])('back from %s', async (_, seconds, clockChange, user) => {
  become('inactive');
  // Half of the time passes as inactive and half as background: 301 seconds are 150.5 and 150.5.
  // The login would outlast that if the count began at background.
  await pass(seconds * 500);
  become('background');
  await pass(seconds * 500);
  // Shifts the date without running timers, which is how a changed clock or a sleeping phone looks
  // to the app.
  jest.setSystemTime(Date.now() + clockChange * 1000);
  await act(async () => become('active'));
  expect(selectUserId(store.getState())).toBe(user);
});
