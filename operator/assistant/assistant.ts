/*
 * Serves the assistant's chat and keeps each conversation in the operator's token store, where a
 * cookie finds it again. Starting a conversation creates its records and sets the cookie; each
 * message then appends the customer's words and the answer to the same list, which a GET returns
 * whole. Both go through `listen`, which turns the metadata of a request into the `Talk` that the
 * topics answer from. Once a share code has proved who the customer is, the conversation remembers
 * it, and later messages need no code.
 */
import type { BuildConfiguration } from '../../buildConfiguration';
import type { Metadata } from '../../src/features/chat/protocol/metadata';
import type { MessageContent, UserRecord } from '../../src/features/chat/protocol/records';
import { type Answer, type Request, json, readCookie, readJson, refuse } from '../http/messages';
import type { Service } from '../http/routes';
import type { Conversation, Operator } from '../state/operator';
import { customerOf, reachOf } from '../state/people';
import { speaking } from '../web/markup';
import { type Talk, answerTo, chosenTopic, menu, text } from './topics';

const BASE = '/web/pimo';
const COOKIE = 'conversation';

const noContent: Answer = { status: 204, headers: { 'Cache-Control': 'no-store' }, body: '' };

/**
 * Anything but "en", a missing language included, means Czech.
 */
const languageOf = (asked: unknown) => (asked === 'en' ? 'en' : 'cs');

/**
 * Numbers go on from the record that is answered: two contents that relate to record 3 get the ids
 * 4 and 5 and the sequence 1 and 2.
 */
const toItems = (contents: MessageContent[], relatesTo = 0) =>
  contents.map((content, index) => ({
    messageId: relatesTo + index + 1,
    relatesTo,
    sequence: index + 1,
    content,
  }));

const assistantRecord = (contents: MessageContent[], relatesTo: number) => ({
  from: { avatar: 'pimo', id: 'pimo' },
  gtp: { messages: { message: toItems(contents, relatesTo) }, metadata: { channel: 'QMA' } },
});

const userRecord = (words: string, hint: string): UserRecord => ({
  from: { avatar: 'user', id: 'user' },
  messages: { metadata: { hint }, messages: [{ textHTML: words, textPlain: words }] },
});

/** The assistant Pimo. A cookie ties a device to its conversation, a share code a customer. */
export function assistant(operator: Operator, build: BuildConfiguration): Service {
  const find = (request: Request) => operator.tokens.conversation.find(readCookie(request, COOKIE));

  // Changes the conversation as well as reading it: a valid share code sets its person. A code
  // issued to another client than Pimo leaves the person as it was.
  function listen(conversation: Conversation, request: Request, metadata: Partial<Metadata> = {}) {
    const proof = operator.tokens.shareCode.take(metadata.actions?.[0]?.input?.kridSharedCode);
    if (proof?.clientId === build.kridsdkClientIdPIMO) conversation.person = proof.person;
    // Read after the code is checked, so that a customer proved by this very request already gets
    // personal answers.
    const { person } = conversation;
    const lang = languageOf(metadata.language);
    // `reach` is looked up anew for each request, and stays undefined while the person is unknown.
    return {
      lang,
      say: speaking(lang),
      origin: request.url.origin,
      reach: person && reachOf(customerOf(operator.customers, person), person),
      serviceNumber: metadata.serviceNumber,
    } satisfies Talk;
  }

  function configuration({ url }: Request) {
    const say = speaking(languageOf(url.searchParams.get('lang')));
    // The `{{stores}}` in the link is sent as it stands; its address goes out beside it as
    // `urls.stores`.
    const apology = say(
      'Právě mám <b>odstávku</b>. Zkuste to prosím později, nebo <a href="{{stores}}">navštivte prodejnu</a>.',
      'I am <b>out of service</b> right now. Please try again later, or <a href="{{stores}}">visit a store</a>.',
    );
    // The outage text is a JSON string within the JSON answer, and an empty string while the
    // assistant works.
    return json({
      'urls.roaming': `${url.origin}/web/roaming`,
      'urls.stores': `${url.origin}/web/prodejny`,
      'texts.outage.app': operator.isAssistantOut ? JSON.stringify(toItems([text(apology)])) : '',
    });
  }

  function start(request: Request) {
    const metadata: Partial<Metadata> = readJson(request);
    const conversation: Conversation = { records: [] };
    const talk = listen(conversation, request, metadata);
    const greeting = [
      text(talk.say('Dobrý den, jsem Pimo.', 'Hello, I am Pimo.')),
      menu(talk, talk.say('S čím vám mohu pomoci?', 'What can I help you with?')),
    ];
    // The topic counts as record 1 even when it is empty, so the two greetings relate to 1 and get
    // the ids 2 and 3.
    conversation.records.push(
      userRecord(metadata.topic ?? '', 'TOPIC'),
      assistantRecord(greeting, 1),
    );
    const key = operator.tokens.conversation.issue(conversation);
    // The path limits the cookie to the assistant's own addresses, and `HttpOnly` hides it from
    // scripts of the page.
    const cookie = `${COOKIE}=${key}; Path=${BASE}; HttpOnly; SameSite=Lax`;
    return json(conversation.records, 201, { 'Set-Cookie': cookie });
  }

  function answerMessage(request: Request) {
    const conversation = find(request);
    // A deleted conversation ends here too, since its cookie no longer finds anything.
    if (!conversation) throw refuse(412, 'noConversation', 'Start a conversation first.');
    const { messages }: Partial<UserRecord> = readJson(request);
    const words = messages?.messages?.[0]?.textPlain;
    if (typeof words !== 'string') throw refuse(400, 'noMessage', 'The record holds no text.');

    const talk = listen(conversation, request, messages?.metadata);
    // A menu button posts a value such as "topic:bills". The record shows the title in its place,
    // "Bills" or "Vyúčtování", while `answerTo` still gets the raw value, which it needs to find
    // the topic.
    const title = chosenTopic(words)?.title;
    const { records } = conversation;
    records.push(userRecord(title ? talk.say(...title) : words, 'TEXT'));
    // The customer's record has to be pushed first, because the length then gives its number.
    // After a start with two records, the first message is record 3 and the answer's ids begin at
    // 4.
    const record = assistantRecord(answerTo(words, talk), records.length);
    records.push(record);
    return json(record);
  }

  const conversations = `${BASE}/api-qma/conversations`;
  return {
    name: 'assistant',
    routes: [
      { method: 'GET', path: `${BASE}/config`, operation: 'configuration', answer: configuration },
      {
        method: 'GET',
        path: conversations,
        operation: 'conversation',
        // Having no conversation is a normal state here and gives an empty 204, unlike the 412 for
        // a message.
        answer: (request) => {
          const conversation = find(request);
          return conversation ? json(conversation.records) : noContent;
        },
      },
      { method: 'POST', path: conversations, operation: 'startConversation', answer: start },
      {
        method: 'POST',
        path: `${conversations}/delete`,
        operation: 'deleteConversation',
        // The cookie stays in the browser, but its key is no longer valid.
        answer: (request) => {
          operator.tokens.conversation.revoke(readCookie(request, COOKIE));
          return json([]);
        },
      },
      {
        method: 'POST',
        path: `${BASE}/api-qma/messages`,
        operation: 'message',
        answer: answerMessage,
      },
    ],
  };
}
