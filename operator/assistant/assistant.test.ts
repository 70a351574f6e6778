/*
 * Checks the assistant in two ways: over HTTP against a started operator, for the life of a
 * conversation, and by calling `answerTo` directly with a hand-made `Talk`, for what the answers
 * contain.
 */
import { jsonRequest, startForTest } from '../testing';
import { postpaidFamily, postpaidUnpaidBill } from '../state/customers/postpaid';
import { type Talk, answerTo, topics } from './topics';

test('each device has a conversation of its own, until it is deleted', async () => {
  const { call, close } = await startForTest();
  const conversations = '/web/pimo/api-qma/conversations';
  // No such code was issued, so the conversation starts without a known customer, and the question
  // about bills is met with a request to log in.
  const actions = [{ input: { kridSharedCode: 'made-up' } }];
  const started = await call(conversations, jsonRequest('POST', { language: 'en', actions }));
  // Only the name and value of the cookie go back, without its attributes.
  const headers = { Cookie: started.headers.get('set-cookie')?.split(';')[0] ?? '' };
  const say = (textPlain: string) => {
    const messages = { metadata: { language: 'en' }, messages: [{ textPlain }] };
    return call('/web/pimo/api-qma/messages', jsonRequest('POST', { messages }, headers));
  };

  expect(await (await say('Moje VYÚČTOVÁNÍ')).text()).toContain('once you log in');
  // Four records: the topic and the greeting from the start, then the message and its answer.
  expect(await (await call(conversations, { headers })).json()).toHaveLength(4);
  // Without the cookie there is no conversation to find.
  expect((await call(conversations)).status).toBe(204);

  await call(`${conversations}/delete`, { method: 'POST', headers });
  expect((await call(conversations, { headers })).status).toBe(204);
  expect((await say('Hello')).status).toBe(412);
  await close();
});

test.each(['cs', 'en'] as const)('the answers in %s use every kind of content', (lang) => {
  const talk: Talk = { lang, say: (cs, en) => (lang === 'cs' ? cs : en), origin: '' };
  // The titles are sent as typed text, not as `topic:` values, so this exercises the matching by
  // words as well. "Hello" brings the menu, the source of `imBack`.
  const contents = [
    'Hello',
    ...Object.values(topics).map(({ title }) => talk.say(...title)),
  ].flatMap((message) => answerTo(message, talk));
  // Parts that an answer lacks give false or undefined, which the filter below removes.
  const kinds = contents.flatMap(({ textMessage, buttons = [], attachments = [], cards }) => [
    textMessage?.textPlain.includes('<a href=') && 'link',
    cards && 'cards',
    ...buttons.map(({ image, action }) => (image ? `picture ${action.type}` : action.type)),
    ...attachments.map(({ contentType }) => contentType),
  ]);
  expect(new Set(kinds.filter(Boolean))).toEqual(
    new Set([
      'link',
      'cards',
      'openUrl',
      'imBack',
      'postBack',
      'picture openUrl',
      'image',
      'video',
    ]),
  );
});

// The dot in the first pattern accepts whatever separator stands between the thousands and the
// hundreds.
test.each([
  [postpaidUnpaidBill, /You have .*1.648/],
  // Her latest bill is still being prepared.
  [postpaidFamily, /Everything is paid/],
])('of the bills only those that are to be paid count as a debt', (customer, words) => {
  const talk: Talk = { lang: 'en', say: (_, en) => en, origin: '', reach: customer() };
  expect(answerTo('My bills', talk)[0]?.textMessage?.textPlain).toMatch(words);
});
