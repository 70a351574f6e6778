/** @jest-environment jsdom */
import { Platform } from 'react-native';

import { rewrite } from './rewrite';

/**
 * Drops what is no digit and sets a space between groups of four, so `1234a56` becomes `1234 56`.
 * A text without digits has no match and gives an empty one.
 */
const inFours = (text: string) =>
  text
    .replace(/\D/g, '')
    .match(/.{1,4}/g)
    ?.join(' ') ?? '';

it.each([
  ['1234 599|78 90', '1234 599|7 890'],
  ['1234a|56', '1234| 56'],
  ['12345|', '1234 5|'],
])('leaves the caret of %s where it was typed', (typed, expected) => {
  // `rewrite` returns at once on other platforms.
  jest.replaceProperty(Platform, 'OS', 'web');
  const field = document.createElement('input');
  field.value = typed.replace('|', '');
  // The bar marks the caret and is no part of the value.
  field.setSelectionRange(typed.indexOf('|'), typed.indexOf('|'));
  rewrite(field, inFours);
  const { value, selectionStart } = field;
  expect(`${value.slice(0, selectionStart ?? 0)}|${value.slice(selectionStart ?? 0)}`).toBe(
    expected,
  );
});
