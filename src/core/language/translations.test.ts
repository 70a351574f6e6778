/*
 * Checks how Translator.translate finds and fills a text, on small catalogues made up for the
 * purpose. Czech is the language throughout, so a key that only the English part has shows the
 * fallback at work. Plural forms go through czPlurals, which therefore has to be registered first.
 */
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { Translator, type TranslateOptions } from '@/packages/foundation/services/translator';
import { ContentManager } from '@/packages/foundation/services/contentManager';
import { czPlurals } from './czPlurals';

const { translate } = Translator;

beforeAll(() => {
  messageCatalogue.pluralization.register('cs', czPlurals);
  ContentManager.configureI18nTranslations({
    cs: {
      day: { one: '{{count}} den', few: '{{count}} dny', other: '{{count}} dní' },
      devices: { zero: 'žádné', one: 'jedno', other: '{{count}}' },
      unit: { one: 'MB', other: 'MB' },
      empty: '',
      months: { 11: 'prosinec' },
    },
    en: {
      empty: 'Something',
      paid: 'You have paid %1$s (%2$s remaining), %1$s.',
      left: 'of %{total}, {{date}}',
    },
  });
  messageCatalogue.locale = 'cs';
});

// A form that a text lacks falls through to "other": 0 days has no "zero" form and gives "0 dní",
// and 3 units have no "few" form and give "MB". 22 takes "other" as well, since only 2 to 4 count
// as few.
it.each([
  ['day', 1, '1 den'],
  ['day', 4, '4 dny'],
  ['day', 5, '5 dní'],
  ['day', 22, '22 dní'],
  ['day', 0, '0 dní'],
  ['devices', 0, 'žádné'],
  ['unit', 3, 'MB'],
])('gives %s for %s as %s', (key, count, text) => {
  expect(translate(key, [], { count })).toBe(text);
});

// The less obvious rows: "$&" would stand for the matched text if it were passed to replace() as a
// plain replacement string, and "constructor" is found on ordinary objects by inheritance, so a
// careless lookup would return a function. The Czech sentence is in no catalogue, yet its spaces
// are still bound.
it.each<[string, string, string, (string | number)[] | string, TranslateOptions?]>([
  ['a text that only English has', 'paid', 'You have paid 10 (5 remaining), 10.', [10, '5']],
  ['markers without values as they are', 'paid', 'You have paid %1$s (%2$s remaining), %1$s.', []],
  ['values with a special meaning', 'paid', 'You have paid $& ( remaining), $&.', '$&'],
  ['both forms of named values', 'left', 'of 10, 1.1.', [], { total: 10, date: '1.1.' }],
  [
    'a Czech sentence with its short words and dates bound',
    'Do 27. 12. a v tarifu (s daty) i u nás',
    'Do 27.\u00a012.\u00a0a\u00a0v\u00a0tarifu (s\u00a0daty) i\u00a0u\u00a0nás',
    [],
  ],
  ['an empty text', 'empty', '', []],
  ['a nested text', 'months.11', 'prosinec', []],
  ['an unknown key unchanged', '(15.5 %)', '(15.5 %)', []],
  ['a plural without a count unchanged', 'day', 'day', []],
  ['a word of the language itself unchanged', 'constructor', 'constructor', []],
])('shows %s', (_, key, text, placeHolders, options = {}) => {
  expect(translate(key, placeHolders, options)).toBe(text);
});
