/*
 * Checks the choice of pieces and the total to pay, at the edges of the limits.
 */
import { setUpWheel, totalOf } from './pieces';

// A lower limit of 0 is raised to 1, and a usual number outside the range, such as 9, gives way to
// the smallest. Reversed or missing limits leave the wheel empty.
test.each([
  ['1', '4', '3', '4321', '3'],
  ['2', '4', '9', '432', '2'],
  ['0', '2', undefined, '21', '1'],
  ['5', '2', '3', '', undefined],
  [undefined, undefined, '3', '', undefined],
])(
  'from %s to %s, usually %s: the wheel is "%s" and starts on %s',
  (offerLowerLimit, offerUpperLimit, offerDefault, wheel, first) => {
    const { entries, firstIndex } = setUpWheel({ offerLowerLimit, offerUpperLimit, offerDefault });
    expect(entries.map(({ value }) => value).join('')).toBe(wheel);
    expect(entries[firstIndex]?.value).toBe(first);
  },
);

test('the total is that of all pieces, to the heller', () => {
  expect(totalOf({ price: { value: 33.3 } }, 3)).toBe(99.9);
  expect(totalOf({ price: { value: 99 } })).toBe(99);
});
