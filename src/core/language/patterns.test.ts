/*
 * Holds examples of right and wrong input for the form patterns and for isScriptInjection, which
 * is built on one of them. The tables cover the edges that are easily broken by a change: empty
 * input, optional spaces and prefixes, and lengths just past a limit.
 */
import { EPatterns } from './patterns';
import { isScriptInjection } from './text';

it.each<[keyof typeof EPatterns, string[], string[]]>([
  ['PHONE_NUMBER', ['', '777 123 456', '601123456'], ['577 123 456', '777-123-456']],
  ['PHONE_NUMBER_WITH_OPTIONAL_PREFIX', ['+420 777 123 456', '421777123456'], ['+430777123456']],
  ['EMAIL_ADDRESS', ['jan.novak+app@mail.example.cz', 'a@bc.cz'], ['jan@', '.jan@bc.cz', 'jan@b']],
  ['EMAIL_ADDRESS_OR_EMPTY', ['', 'jan@example.cz'], ['jan+app@example.cz']],
  ['PASSWORD', ['Ab1', 'ab1!', 'AB1?'], ['Ab', 'abc1', 'Ab1 x', 'Ab1$']],
  ['RESET_PASSWORD', ['abc123'], ['123456', 'mojeheslo1', 'abc12']],
  ['EMAIL_CODE', ['ABCD-2345-WXAB'], ['ABCI-2345-WXAB', 'ABCD23456789']],
  [
    'LOGIN_EMAIL_OR_NUMBER',
    ['jan.novak@example.cz', '"jan novak"@example.cz', 'jan@[10.0.0.1]'],
    ['jan..novak@example.cz', 'jan@example', '777123456'],
  ],
  ['HOUSE_NUMBER', ['12', '12a', '12 a', '1234/5', '12-3b'], ['012', '12ab', 'a']],
  ['POST_CODE', ['110 00', '11000'], ['1100', '1 1000']],
  ['NAMES', ['Jan', 'Šárka Ďurišová', "O'Neil"], ['', 'Jan 1', 'Jan Karel Novák']],
  ['GEOGRAPHICAL_NAMES', ['Ústí nad Labem', 'Brno-město'], ['', 'a'.repeat(51), 'Brno!']],
  ['SERVICE_NUMBER', ['7771234'], ['0777123', '777123']],
  ['ALL_TYPES_LOGIN', ['+420 777 123 456', '00421777123456', '12', 'a@b.cz'], ['0', 'jan']],
])('%s tells right from wrong', (name, right, wrong) => {
  // Both lists are filtered down to the texts that were judged wrongly, so a failure shows those
  // very texts and not a bare false.
  const accepts = (text: string) => EPatterns[name].test(text);
  expect(right.filter((text) => !accepts(text))).toEqual([]);
  expect(wrong.filter(accepts)).toEqual([]);
});

// A long run of letters without an @ makes a pattern with nested repetition try a vast number of
// splits before it gives up. The time limit catches an edit that brings such repetition in.
it('answers at once while a long address is being typed', () => {
  const start = performance.now();
  expect(EPatterns.EMAIL_ADDRESS.test('a'.repeat(200))).toBe(false);
  expect(EPatterns.EMAIL_ADDRESS_OR_EMPTY.test('a'.repeat(200))).toBe(false);
  expect(performance.now() - start).toBeLessThan(500);
});

it.each([
  ['<script', true],
  ['a &gt b', true],
  ['Jan & Marie', false],
])('sees markup in "%s": %s', (text, isMarkup) => {
  expect(isScriptInjection(text)).toBe(isMarkup);
});
