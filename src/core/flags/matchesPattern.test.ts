/*
 * Compares the matcher with RegExp itself on short texts, then tries patterns that can make a
 * backtracking engine hang, and last those that it must refuse.
 */
import { matchesPattern } from './matchesPattern';

const texts = ['', 'a', 'jan.novak@korimo.cz', 'eva@example.com', 'xaab', 'AAA\n', '{2}^a-]'];

const patterns = [
  '@korimo\\.cz$',
  '^(jan|eva)[.\\w]*@',
  '^[^@]+@([a-z]+\\.)+cz$',
  '^(?!jan).*@',
  '(?=.*k)(?:ja|n)+',
  '(?<name>a)?b$',
  'a{2}b|^$',
  'a{1,}?x',
  '\\bnovak\\b',
  'o\\B',
  'a{,2}|\\{2}',
  '[\\]\\-]\\x5d?$',
  '(a*)*(|b)+$',
  '.\\u0041|()',
  '^.*$',
];

it.each(patterns)('matches %s as the language itself does', (pattern) => {
  const expected = texts.filter((text) => new RegExp(pattern).test(text));
  expect(texts.filter((text) => matchesPattern(pattern, text))).toEqual(expected);
});

/**
 * Sixty letters give nested repeats exponentially many ways to match. The matcher tracks only a
 * set of places, at most 63 for the 62 characters tested.
 */
const letters = 'a'.repeat(60);

it.each(['^(a+)+$', '^(a|a)*$', `^${'a?'.repeat(60)}${letters}!$`, '(.*){9}x'])(
  'does not hang on %s',
  (pattern) => {
    expect(matchesPattern(pattern, `${letters}!!`)).toBe(false);
  },
);

it.each([
  '(',
  'a**',
  '(a)\\1',
  '(?<=a)b',
  '(){999999999}',
  `${'(a?'.repeat(9)}${'){99999}'.repeat(9)}x`,
])('refuses %s', (pattern) => {
  expect(() => matchesPattern(pattern, letters)).toThrow();
});
