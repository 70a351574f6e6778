/*
 * Tests the loader by the placeholders it draws: their sizes, their number and direction, and
 * their absence when nothing is loading.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { setLoadingConfigObject, type ShimmerShape } from './loadingConfig';
import { Shimmer, ShimmerWrapper } from './Shimmer';

/**
 * Reads the placeholders straight from the children of one part of the row.
 */
const shapes = (testID: string) => screen.getByTestId(testID).children as { props: object }[];
/**
 * The style may be a nested list; flattening leaves the values that win.
 */
const styleOf = (shape?: { props: { style?: never } }) => StyleSheet.flatten(shape?.props.style);

// Each case has a name, a shape and the sizes that must win. A circle of 48 gets the radius 24, a
// line's 120 beats the 50 in its style, and a square keeps the 30 of its style and ignores the 5.
it.each<[string, ShimmerShape, object]>([
  [
    'a circle',
    setLoadingConfigObject('circle', 1, 48),
    { width: 48, height: 48, borderRadius: 24 },
  ],
  [
    'a circle that has its size in its style',
    setLoadingConfigObject('circle', 1, undefined, { width: 9, height: 9, borderRadius: 4 }),
    { width: 9, height: 9, borderRadius: 4 },
  ],
  [
    'a line',
    setLoadingConfigObject('line', 1, 120, { width: 50, height: 8 }),
    { width: 120, height: 8 },
  ],
  ['a square', setLoadingConfigObject('square', 1, 5, { width: 30 }), { width: 30 }],
])('gives %s its size', (_, shape, size) => {
  render(<Shimmer config={[{ left: shape }]} />);
  expect(styleOf(shapes(testIds.shimmerShapeLeft)[0])).toMatchObject(size);
});

it('draws the copies of a shape in the direction that the side names', () => {
  // Three copies, listed twice, make 2 × 3 = 6 placeholders; the word 'row' sets the direction and
  // adds none.
  const line = setLoadingConfigObject('line', 3, 10);
  render(<Shimmer config={[{ main: ['row', line, line] }]} />);
  expect(shapes(testIds.shimmerShapeView)).toHaveLength(6);
  expect(screen.getByTestId(testIds.shimmerShapeView)).toHaveStyle({ flexDirection: 'row' });
  expect(shapes(testIds.shimmerShapeLeft)).toHaveLength(0);
});

it('draws nothing at all unless it is loading', () => {
  // `isLoading` is left out here, which must count as not loading.
  render(<ShimmerWrapper loadingConfig={[{}]} />);
  expect(screen.toJSON()).toBeNull();
});
