/*
 * Chooses and words the assistant's answers, with no state of its own. `answerTo` takes a message,
 * finds a topic by a button's value or else by words in the text, and lets that topic build its
 * contents from the `Talk`. Bills and plans need `reach` and else ask the customer to log in; the
 * other topics answer anyone. Buttons made by `reply` send their title back as an ordinary
 * message, so their wording has to lead `answerTo` to the topic they promise.
 */
import type { ChatButton, MessageContent } from '../../src/features/chat/protocol/records';
import { type Offering, findOffering, inLanguage, priceNow } from '../state/catalogue';
import type { Product } from '../state/customer';
import { unpaidBillsOf } from '../state/payments';
import type { Reach } from '../state/people';
import { type Language, crowns } from '../web/markup';
import { pictureAddress } from '../web/pictures';
import { phonePath, phones } from '../web/shopPages';

/** What the assistant knows when it answers; `reach` only of a customer who has proved who they are. */
export type Talk = {
  lang: Language;
  /**
   * Picks one of two texts by `lang`, so both are built at each call.
   */
  say: (cs: string, en: string) => string;
  origin: string;
  reach?: Reach;
  /**
   * The number that the request names; `lineOf` prefers the line that bears it.
   */
  serviceNumber?: string;
};

type Topic = {
  /**
   * Serves as the label in the menu and as what the conversation records when that button is
   * pressed.
   */
  title: [cs: string, en: string];
  /** Matched against what the customer wrote, in lower case and without accents. */
  words: RegExp;
  answer: (talk: Talk) => MessageContent[];
};

/**
 * The same words go out as plain text and as HTML, so markup such as `<b>` is in both. Without
 * buttons the field is left out altogether.
 */
export const text = (words: string, ...buttons: ChatButton[]): MessageContent => ({
  textMessage: { textPlain: words, textHTML: words },
  ...(buttons.length > 0 && { buttons }),
});

const link = (title: string, value: string, displayText?: string): ChatButton => ({
  title,
  displayText,
  action: { type: 'openUrl', value },
});

/**
 * The title is also the value, so what the customer reads is what `answerTo` gets to match.
 */
const reply = (value: string): ChatButton => ({
  title: value,
  action: { type: 'postBack', value },
});

/**
 * Has to keep "jiného" and "else" in its words: `answerTo` looks for them, without accents, to
 * show the menu again.
 */
const more = ({ say }: Talk) => reply(say('Něco jiného', 'Something else'));

const askToLogIn = (talk: Talk) => [
  text(
    talk.say('To vám povím, až se přihlásíte.', 'I can tell you that once you log in.'),
    link(talk.say('Přihlásit se', 'Log in'), 'tarvo://screen/Dashboard'),
    more(talk),
  ),
];

const noPhone = (talk: Talk) => [
  text(talk.say('Teď žádný nemáme.', 'There is none now.'), more(talk)),
];

/** The app puts the website's address before it. */
const picturePath = ({ picture }: Offering) => `/pictures/${picture}.png`;

/**
 * The order of the checks matters: first whether the customer is known, then whether there are
 * bills at all, and only then the debt. Otherwise somebody without bills would be thanked for
 * having paid.
 */
function bills(talk: Talk) {
  const { say, lang, reach } = talk;
  if (!reach) return askToLogIn(talk);
  // This also holds for a customer without any billing account, as `every` is true of an empty
  // list.
  if (reach.billingAccounts.every((account) => account.bills.length === 0)) {
    return [text(say('Žádné vyúčtování u vás nevidím.', 'I see no bills of yours.'), more(talk))];
  }
  // Adds up what remains on the unpaid bills of all accounts, so a bill paid in part counts only
  // with its rest.
  const debt = reach.billingAccounts
    .flatMap(unpaidBillsOf)
    .reduce((sum, { remaining }) => sum + remaining, 0);
  const amount = `<b>${crowns(debt, lang)}</b>`;
  return [
    text(
      debt > 0
        ? say(`Zbývá vám zaplatit ${amount}.`, `You have ${amount} left to pay.`)
        : say('Všechno máte zaplacené. Děkujeme!', 'Everything is paid. Thank you!'),
      link(say('Moje vyúčtování', 'My bills'), 'tarvo://screen/BillingScreenSecond'),
      more(talk),
    ),
  ];
}

/**
 * Prefers the mobile line with the number in question and falls back to the first mobile one. The
 * result is undefined for a customer who is unknown or has no mobile line.
 */
function lineOf({ reach, serviceNumber }: Talk): Product | undefined {
  const lines = reach?.products.filter(({ type }) => type === 'mobile');
  return lines?.find((line) => line.serviceNumber === serviceNumber) ?? lines?.[0];
}

function plan(talk: Talk) {
  const { say, lang, reach } = talk;
  if (!reach) return askToLogIn(talk);
  const line = lineOf(talk);
  const tariff = findOffering(line?.tariff);
  // A line whose tariff isn't in the catalogue is treated like no line at all.
  if (!line || !tariff) {
    return [text(say('Mobilní číslo u nás nemáte.', 'You have no mobile number.'), more(talk))];
  }
  const name = `<b>${inLanguage(tariff.name, lang)}</b>`;
  // Main and extra credit are shown as one sum: 150 and 50 give 200. A line without a credit
  // object gets the link to the plan, but one whose credit is zero still gets the amount and the
  // button to top up.
  const credit =
    line.credit && `<b>${crowns(line.credit.main + (line.credit.extra ?? 0), lang)}</b>`;
  return [
    text(say(`Máte tarif ${name}.`, `Your plan is ${name}.`)),
    credit
      ? text(
          say(`Váš kredit je ${credit}.`, `Your credit is ${credit}.`),
          link(say('Dobít kredit', 'Top up'), 'tarvo://open/top-up'),
          more(talk),
        )
      : text(
          say('Kolik vám z něj zbývá, uvidíte v přehledu.', 'The overview shows what is left.'),
          link(say('Můj tarif', 'My plan'), 'tarvo://screen/MyPlanScreen'),
          more(talk),
        ),
  ];
}

/**
 * The order decides when several topics match, because `answerTo` takes the first. "Telefon v
 * akci" also fits `phones`, so `offer` and `best` have to stand before it. The patterns see text
 * in lower case and without accents, and must be written that way. A key is also the value of its
 * menu button and may be listed in `MENU`, so rename it in both places.
 */
export const topics: Record<string, Topic> = {
  bills: {
    title: ['Vyúčtování', 'Bills'],
    words: /vyuct|faktur|plat[bi]|dluh|\bbill|invoice|\bpay|\bowe/,
    answer: bills,
  },
  plan: {
    title: ['Tarif a kredit', 'Plan and credit'],
    words: /tarif|[kc]redit|dobi[jt]|\bdat|\bplan|top.?up/,
    answer: plan,
  },
  lost: {
    title: ['Ztracený telefon', 'Lost phone'],
    words: /ztra[ct]|ukrad|blo[kc]|\blost|stole/,
    // The second link holds a placeholder in place of an address; `configuration` in assistant.ts
    // sends the one for stores under `urls.stores`.
    answer: (talk) => [
      text(
        talk.say(
          'To mě mrzí. Zablokujte SIM, ať ji nikdo nezneužije.',
          'I am sorry to hear that. Block the SIM so that nobody can use it.',
        ),
        link(
          talk.say('Moje SIM', 'My SIM'),
          'tarvo://screen/MySIMScreen',
          talk.say('Blokace je zdarma', 'Blocking is free'),
        ),
        link(talk.say('Najít prodejnu', 'Find a store'), '{{stores}}'),
        more(talk),
      ),
    ],
  },
  roaming: {
    title: ['Cesta do zahraničí', 'Going abroad'],
    words: /roaming|zahranic|dovolen|abroad|travel|holiday/,
    answer: (talk) => [
      text(
        talk.say(
          'V <b>Evropské unii</b> voláte jako doma. Ceny pro ostatní země najdete <a href="{{roaming}}">na našem webu</a>.',
          'In the <b>European Union</b> you call as you do at home. Prices for other countries are <a href="{{roaming}}">on our website</a>.',
        ),
        more(talk),
      ),
    ],
  },
  esim: {
    title: ['Jak na eSIM', 'How eSIM works'],
    words: /e-?sim|video/,
    // Two contents: the video comes with the first, and the button that leads on with the second.
    answer: (talk) => [
      {
        ...text(talk.say('Podívejte se na krátké video.', 'Here is a short video.')),
        attachments: [{ contentType: 'video', url: `${talk.origin}/video/watch?v=esim` }],
      },
      text(talk.say('Mohu pomoci ještě s něčím?', 'Can I help with anything else?'), more(talk)),
    ],
  },
  offer: {
    title: ['Telefon v akci', 'Phone on offer'],
    words: /akc[ei]|slev|offer|discount|\bsale/,
    answer: (talk) => {
      // The first discounted phone wins, not the one with the largest discount. With no discount
      // at all, the first phone is shown, so only an empty list leaves nothing to offer.
      const phone = phones.find(({ discount }) => discount) ?? phones[0];
      if (!phone) return noPhone(talk);
      const name = inLanguage(phone.name, talk.lang);
      return [
        {
          ...text(`<b>${name}</b> ${talk.say('za', 'for')} ${crowns(priceNow(phone), talk.lang)}`),
          attachments: [{ contentType: 'image', url: picturePath(phone) }],
        },
        text(
          talk.say('Chcete vědět víc?', 'Would you like to know more?'),
          link(talk.say('Do e-shopu', 'To the shop'), talk.origin + phonePath(phone)),
          reply(talk.say('Nejlepší telefon', 'The best phone')),
          more(talk),
        ),
      ];
    },
  },
  best: {
    title: ['Nejlepší telefon', 'The best phone'],
    words: /nejlepsi|\bbest\b/,
    answer: (talk) => {
      // The best phone is simply the dearest at its present price. The list is copied first,
      // because `sort` works in place and would reorder the `phones` that other code shares.
      const [phone] = [...phones].sort((one, other) => priceNow(other) - priceNow(one));
      if (!phone) return noPhone(talk);
      const name = inLanguage(phone.name, talk.lang);
      return [
        text(
          talk.say(
            `Nejvíc toho umí <b>${name}</b>. Klepnutím na obrázek ho otevřete v e-shopu.`,
            `<b>${name}</b> can do the most. Tap its picture to see it in the shop.`,
          ),
          { ...link(name, talk.origin + phonePath(phone)), image: picturePath(phone) },
          more(talk),
        ),
      ];
    },
  },
  phones: {
    title: ['Nový telefon', 'A new phone'],
    words: /telefon|mobil|phone/,
    // The reply button on each card sends "Telefon v akci" or "Phone on offer". It reaches `offer`
    // only because that topic is tried before this one, whose pattern fits the same words.
    answer: ({ say, lang, origin }) => [
      text(say('Tyhle telefony máme skladem.', 'These phones are in stock.')),
      {
        cards: phones.map((phone) => ({
          title: inLanguage(phone.name, lang),
          subtitle: crowns(priceNow(phone), lang),
          image: { url: pictureAddress(origin, phone.picture ?? '') },
          tap: { type: 'openUrl', value: origin + phonePath(phone) },
          buttons: [
            link(say('Do e-shopu', 'To the shop'), origin + phonePath(phone)),
            reply(say('Telefon v akci', 'Phone on offer')),
          ],
        })),
      },
    ],
  },
};

/**
 * Only chooses which topics appear; they are shown in the order of `topics`, so `lost` comes
 * before `roaming`. A name that is no key there is dropped without an error. `offer` and `best`
 * are left to typed words and reply buttons.
 */
const MENU = ['bills', 'plan', 'roaming', 'phones', 'lost', 'esim'];

/** A question with the topics as its answers. */
export const menu = ({ say }: Talk, question: string) =>
  text(
    question,
    ...Object.entries(topics)
      .filter(([name]) => MENU.includes(name))
      .map(([name, { title }]) => ({
        title: say(...title),
        action: { type: 'imBack', value: `topic:${name}` },
      })),
  );

/** The topic that a button of the menu has posted. */
export const chosenTopic = (message: string) =>
  Object.entries(topics).find(([name]) => message === `topic:${name}`)?.[1];

export function answerTo(message: string, talk: Talk): MessageContent[] {
  // Brings the text into the form that the patterns expect: "Moje VYÚČTOVÁNÍ" becomes "moje
  // vyuctovani", which `bills` finds by "vyuct".
  const words = message.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
  // The exact value of a menu button goes before any matching by words, and is compared with the
  // message as it came.
  const topic = chosenTopic(message) ?? Object.values(topics).find((one) => one.words.test(words));
  if (topic) return topic.answer(talk);
  // Thanks are looked for only after the topics, so "Thanks, and my bill?" is answered with the
  // bills.
  if (/dek|dik|thank/.test(words)) return [text(talk.say('Rádo se stalo.', 'You are welcome.'))];
  // A greeting or a wish for something else gets the plain question; whatever is left, an empty
  // message included, is told that it wasn't understood. Both bring the menu. The bounds around
  // "hi" keep a word like "this" from passing for a greeting.
  const question = /jineho|else|ahoj|dobry|hello|\bhi\b/.test(words)
    ? talk.say('S čím vám mohu pomoci?', 'What can I help you with?')
    : talk.say('Tomu nerozumím. Jde o něco z tohoto?', 'I did not get that. Is it one of these?');
  return [menu(talk, question)];
}
