/*
 * Renders the chat view on the app's real store, with the network call, the share code hook and
 * the video component replaced, and checks what a user sees, hears and can press. The table
 * `answers` plays the service: the mocked `chatCall` looks up method and path there at the moment
 * of a call, so a test changes an entry before the step that should meet it. `show`, `send` and
 * `holdBack` drive the view under fake timers, and `calls` tells what was asked and in what order.
 * The store outlives a test, so `beforeEach` clears the login data and writes the table anew.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { chatCall, type ChatAnswer } from '@/api/chat/chatCall';
import { useShareCode } from '@/api/identity/useShareCode';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { UserAssetType } from '@/core/session/userModel';
import { deleteData, saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { passTime } from '@/testing/passTime';
import { renderWithProviders } from '@/testing/render';
import { asText, transformToUserMessage } from '../protocol/records';
import { PimoConversationView } from './PimoConversationView';

// Jest lifts these mocks above the imports, so the view's own imports get the replaced modules
// too.
jest.mock('@/api/chat/chatCall', () => ({
  CHAT_URL: '',
  CONVERSATIONS_URL: '/conversations',
  chatCall: jest.fn(),
}));
jest.mock('@/api/identity/useShareCode');
jest.mock('@/platform/EmbeddedVideo', () => ({ EmbeddedVideo: () => null }));

/**
 * The English wording, which is found only while `show` renders with the language 'en'.
 */
const SORRY = 'Sorry, something went wrong. Please try again later.';
const MINUTE = 60_000;

/**
 * A record in the assistant's form. `content` is spread after the text, so it can add buttons or
 * cards to the same item, and a `hint` in `metadata` can keep the record off the screen.
 */
const says = (text: string, content = {}, metadata = {}) => ({
  from: { id: 'pimo' },
  gtp: {
    messages: { message: [{ content: { textMessage: asText(text), ...content } }] },
    metadata,
  },
});
const ok = (data: unknown) => ({ status: 200, data });
const bills = { title: 'Bills', action: { type: 'imBack', value: 'topic:bills' } };

let answers: Record<string, ChatAnswer | Error | Promise<ChatAnswer>>;
const calls = () => jest.mocked(chatCall).mock.calls.map(([call]) => call);
/**
 * The query is cut off, so a call to '/conversations?x=1' still finds the entry for
 * '/conversations'.
 */
const nameOf = ({ method, url }: { method: string; url: string }) =>
  `${method} ${url.split('?')[0]}`;
const hidePimoModal = jest.fn();

const sendButton = () => screen.getByTestId('pimo-user-send-button');
const type = (text: string) => fireEvent.changeText(screen.getByTestId('pimo-user-input'), text);

async function show() {
  renderWithProviders(<PimoConversationView hidePimoModal={hidePimoModal} />, { language: 'en' });
  await passTime();
}

async function send(text: string) {
  type(text);
  fireEvent.press(sendButton());
  await passTime();
}

/**
 * Has to run before `show`, and replaces the empty hook result of `beforeEach`. Without a code the
 * hook reports an error, which is what makes the view give up waiting for one.
 */
function logIn(shareCode?: string) {
  const userAssets = [{ id: '', entityType: 'session', assetType: UserAssetType.GOLD_MFA }];
  store.dispatch(saveUser({ access_token: 'token', user_info: { sub: 'eva', userAssets } }));
  jest.mocked(useShareCode).mockReturnValue({ shareCode, isError: !shareCode } as never);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch(deleteData());
  jest.mocked(useShareCode).mockReturnValue({} as never);
  answers = {
    'GET /config': ok({}),
    'GET /conversations': { status: 204, data: [] },
    'POST /conversations': ok([
      says('Hello', { buttons: [bills] }),
      says('Hidden', {}, { hint: 'TOPIC' }),
    ]),
    'POST /api-qma/messages': ok(says('All paid')),
  };
  // As the function is async, a thrown `Error` reaches the caller as a rejected promise, and a
  // promise from the table keeps the caller waiting until it settles.
  jest.mocked(chatCall).mockImplementation(async (call) => {
    const answer = answers[nameOf(call)]!;
    if (answer instanceof Error) throw answer;
    return answer;
  });
});

afterEach(() => jest.useRealTimers());

it('starts a conversation, and posts the value of a button while showing its title', async () => {
  await show();
  expect(screen.queryByText('Hidden')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Bills' }));
  await passTime();

  // Keys come back in the order in which they were written, so the table in `beforeEach` is also
  // the expected order of calls: settings, stored conversation, start, message.
  expect(calls().map(nameOf)).toEqual(Object.keys(answers));
  expect(calls()[2]?.data).toMatchObject({ hint: 'TOPIC', topicSource: 'USER', actions: [] });
  expect(calls()[3]?.data).toMatchObject({ messages: { messages: [asText('topic:bills')] } });
  expect(screen.getByText('Bills')).toBeTruthy();
  expect(screen.getByText('All paid')).toBeTruthy();
  // The answer is now the last shown record, so 'Hello' has lost its buttons.
  expect(screen.queryByRole('button', { name: 'Bills' })).toBeNull();
});

it('speaks each answer as it comes, once', async () => {
  // Shadows the outer `calls`: here it lists the texts handed to the screen reader.
  const calls = () =>
    jest
      .mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
      .mock.calls.map(([text]) => text);
  answers['POST /api-qma/messages'] = ok(says('<b>All</b> paid'));
  await show();
  await passTime(MINUTE);
  await send('My bills');
  await passTime(MINUTE);
  // 'My bills' is missing because the user's own items are not announced, and the tags of the
  // answer are stripped first.
  expect(calls()).toEqual(['Hello', 'All paid']);
});

it('follows a picture button that is a link, and no other', async () => {
  const navigate = jest.spyOn(navigationAdapter, 'navigate').mockImplementation();
  const url = 'https://shop.example/phone';
  const phone = { title: 'Phone', action: { type: 'openUrl', value: url } };
  const buttons = [bills, phone].map((button) => ({ ...button, image: '/picture.png' }));
  answers['POST /conversations'] = ok(says('Hello', { buttons }));
  await show();
  // With a picture, the title serves as the accessible name and is not drawn as text.
  expect(screen.queryByText('Phone')).toBeNull();
  expect(screen.getByRole('button', { name: 'Bills' })).toBeDisabled();

  fireEvent.press(screen.getByRole('button', { name: 'Phone' }));
  expect(hidePimoModal).toHaveBeenCalled();
  expect(navigate).toHaveBeenCalledWith('WebViewScreen', { url });
});

it('goes on with a known conversation, whatever nonsense stands among its records', async () => {
  const broken = says('Still here', { buttons: 7, cards: 'x', attachments: [null] });
  answers['GET /conversations'] = ok([null, { from: 1, gtp: { messages: [] } }, broken]);
  await show();
  expect(screen.getByText('Still here')).toBeTruthy();
  expect(calls().map(nameOf)).not.toContain('POST /conversations');
});

it('writes in the name of a customer, and stores no share code', async () => {
  logIn('secret-code');
  // Plays a service that sends the customer's code back inside a record, which would reach the
  // store if it were not removed on the way.
  const echoed = transformToUserMessage('Hi', { input: { kridSharedCode: 'secret-code' } });
  answers['POST /conversations'] = ok([echoed, says('Hello')]);
  await show();
  await send('My bills');
  // The first two calls read the settings and the stored conversation. The start and the message
  // remain, with the code once in each.
  expect(JSON.stringify(calls().slice(2)).match(/secret-code/g)).toHaveLength(2);
  expect(JSON.stringify(store.getState().pimo)).not.toContain('secret-code');
});

it('shows an outage in place of a conversation, and takes no message', async () => {
  const items = says('Out of service').gtp.messages.message;
  answers['GET /config'] = ok({ 'texts.outage.app': JSON.stringify(items) });
  await show();
  await send('Anybody there?');
  expect(screen.getByText('Out of service')).toBeTruthy();
  expect(calls()).toHaveLength(1);
});

it.each([
  ['GET /config', new Error('down')],
  ['GET /config', ok('<html>')],
  ['GET /conversations', new Error('down')],
  ['POST /conversations', ok([])],
])('says that %s has failed (%j), and asks again only when told to', async (name, failure) => {
  const sound = answers[name]!;
  answers[name] = failure;
  await show();
  // The sound answer is back before the minute passes, so a retry that the view made by itself
  // would clear the error and fail the test.
  answers[name] = sound;
  await passTime(MINUTE);
  // Without text the button would be disabled anyway, and the check below would prove nothing.
  type('Hi');
  expect(screen.getByText(SORRY)).toBeTruthy();
  expect(sendButton()).toBeDisabled();

  fireEvent.press(screen.getByTestId('pimo-retry-button'));
  await passTime();
  expect(screen.queryByText(SORRY)).toBeNull();
  expect(sendButton()).toBeEnabled();
});

it('starts nothing for a customer whose share code does not come', async () => {
  logIn();
  await show();
  expect(screen.getByText(SORRY)).toBeTruthy();
  // The one call is the one for the settings.
  expect(calls()).toHaveLength(1);
});

it.each([new Error('down'), ok({})])('lets the user write again after %j', async (failure) => {
  answers['POST /api-qma/messages'] = failure;
  await show();
  await send('Hi');
  // Sending has emptied the field, and an empty field disables the button whatever the state of
  // the conversation.
  type('Again');
  expect(screen.getByText('Hi')).toBeTruthy();
  expect(screen.getByText(SORRY)).toBeTruthy();
  expect(sendButton()).toBeEnabled();
});

/** Holds a call back until the function that it gives is called. */
function holdBack(name: string) {
  const answer = answers[name] as ChatAnswer;
  let release = () => {};
  // The executor runs at once, so `release` is the real one before `holdBack` returns. The answer
  // was read above, so later changes to the table do not alter what is released.
  answers[name] = new Promise((resolve) => (release = () => resolve(answer)));
  return () => {
    release();
    return passTime();
  };
}

it('waits for an answer, and shows it once though the chat was closed meanwhile', async () => {
  const answer = holdBack('POST /api-qma/messages');
  await show();
  await send('Hi');
  type('More');
  expect(screen.getByTestId('pimo-typing-indicator')).toBeTruthy();
  expect(sendButton()).toBeDisabled();

  screen.unmount();
  // The stored conversation already contains the answer that is still held back, so adding the
  // late one without a check would show it twice.
  answers['GET /conversations'] = ok([says('Hello'), says('All paid')]);
  await show();
  await answer();
  type('More');
  expect(screen.getAllByText('All paid')).toHaveLength(1);
  expect(sendButton()).toBeEnabled();
});

it('takes no message before the greeting of this showing, and starts one conversation', async () => {
  const greet = holdBack('POST /conversations');
  await show();
  screen.unmount();
  await show();
  // Has to come before `holdBack`, which takes the entry as it stands at that moment.
  answers['GET /conversations'] = ok([says('Hello')]);
  const read = holdBack('GET /conversations');
  await greet();
  type('Hi');
  expect(sendButton()).toBeDisabled();

  await read();
  await send('Hi');
  screen.getByText('All paid');
  expect(calls().filter((call) => nameOf(call) === 'POST /conversations')).toHaveLength(1);
});

it('closes 15 minutes after the last record', async () => {
  await show();
  await passTime(14 * MINUTE);
  // The new records restart the countdown: about 29 minutes after opening, the chat is still
  // there.
  await send('Hi');
  await passTime(15 * MINUTE - 1000);
  expect(hidePimoModal).not.toHaveBeenCalled();
  await passTime(MINUTE);
  expect(hidePimoModal).toHaveBeenCalledTimes(1);
});
