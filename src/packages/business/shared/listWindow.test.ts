/*
 * Checks getWindow on rows that start at 0, 10, 30 and 60 and end at 100, for stretches within,
 * before and behind them.
 */
import { getWindow } from './listWindow';

it.each([
  ['its beginning', -50, 15, { first: 0, end: 2, above: 0, below: 70 }],
  ['its middle', 30, 60, { first: 2, end: 3, above: 30, below: 40 }],
  ['a stretch before it', -90, -10, { first: 0, end: 0, above: 0, below: 100 }],
  ['a stretch behind it', 200, 300, { first: 4, end: 4, above: 100, below: 0 }],
])('finds the rows of a list for %s', (_, from, to, window) => {
  expect(getWindow([10, 20, 30, 40], from, to)).toEqual(window);
});
