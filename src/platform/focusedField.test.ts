/*
 * Checks how far the page is scrolled for a focused field. Plain objects play the views: they have
 * edges, a parent and, where they scroll, a `scrollTo`. The test puts one of them in focus and
 * compares the calls that the page's scroller has received.
 */
import { TextInput, type HostInstance } from 'react-native';

import { revealFocusedField } from './focusedField';

const view = (top: number, bottom: number, parentElement?: object, more?: object) => ({
  tagName: 'RN:View',
  parentElement,
  getBoundingClientRect: () => ({ top, bottom, height: bottom - top }),
  ...more,
});

const scrollTo = jest.fn();
/**
 * The scroller shows 100 to 500 and its content starts at 30, so it has already been scrolled by
 * 70.
 */
const page = view(30, 2000, view(100, 500, undefined, { scrollTo }));
/**
 * Its content is no higher than itself, so the search goes on to the page.
 */
const row = view(600, 700, view(600, 700, page, { scrollTo: jest.fn() }));
const sheet = view(0, 800, page, { tagName: 'RN:ModalHostView' });

// First case: 650 + 32 - 500 is 182 too low, and 70 + 182 gives 252. For the high field the top
// decides: 300 - 12 - 100 is 188, which gives 258.
it.each([
  ['a field under the keyboard, with its note', view(600, 650, page), 500, 252],
  ['further in a page that reaches under the keyboard', view(600, 650, page), 452, 300],
  ['the page, not a row of it that scrolls sideways', view(600, 650, row), 500, 252],
  ['no further than to the top of a high field', view(300, 900, page), 500, 258],
  ['back to a field above the view', view(60, 110, page), 500, 18],
  ['nothing for a field in view', view(200, 250, page), 500, undefined],
  ['nothing behind a sheet', view(600, 650, sheet), 500, undefined],
  ['nothing when a web page has the focus', null, 500, undefined],
])('scrolls %s', (_, field, keyboardTop, y) => {
  scrollTo.mockClear();
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as HostInstance);
  revealFocusedField(keyboardTop);
  expect(scrollTo.mock.calls).toEqual(y === undefined ? [] : [[{ y }]]);
});
