/*
 * Checks which marks a tile draws for a given set of props, and how wide the badge grows with its
 * count. The first table renders one base tile with a few props changed and compares subtitle and
 * marks in one go.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { SubTrayItemView, type SubTrayItemViewProps } from './SubTrayItemView';

const onPress = jest.fn();
const tile: SubTrayItemViewProps = {
  itemTitle: 'Top up',
  itemSubTitle: 'Add credit',
  itemSubtitleWithBadge: 'Credit is low',
  image: { uri: 'phone.png' },
  accessibilityID: 'topUp',
  onPress,
};

/**
 * Uses the query form, which gives null for a missing element where the get form would throw.
 */
const shown = (testId: string) => screen.queryByTestId(testId) !== null;

// Each row names just the marks it expects, since the comparison fills in false for the rest. The
// locked row also sets a count and withAdd, to prove that the lock wins over both; the last row
// proves that a count displaces the band.
it.each<[string, Partial<SubTrayItemViewProps>, object]>([
  ['plain', {}, { subTitle: 'Add credit' }],
  ['with a count', { notification: 5 }, { subTitle: 'Credit is low', count: true }],
  [
    'locked',
    { notification: 5, withLock: true, withAdd: true },
    { subTitle: 'Add credit', lock: true },
  ],
  ['to be added', { withAdd: true }, { subTitle: 'Add credit', add: true }],
  ['recommended', { badgeText: 'Best' }, { subTitle: 'Add credit', band: true }],
  [
    'recommended, with a count',
    { isRecommended: true, notification: 1 },
    { subTitle: 'Credit is low', count: true },
  ],
])('draws a tile that is %s', (_, props, expected) => {
  render(<SubTrayItemView {...tile} {...props} />);
  expect({
    subTitle: screen.getByTestId('topUp_SubTitle').props.children,
    count: shown('tray-badge'),
    lock: shown('topUp_LockView'),
    add: shown('topUp_AddView'),
    band: shown('tile-recommended'),
  }).toEqual({ count: false, lock: false, add: false, band: false, ...expected });
  fireEvent.press(screen.getByText('Top up'));
  expect(onPress).toHaveBeenCalled();
});

// One digit keeps the basic width of 20; two give 8 * 3 = 24 and three give 8 * 4 = 32.
it.each([
  [9, 20],
  [10, 24],
  [100, 32],
])('makes room for the count %d', (notification, width) => {
  render(<SubTrayItemView {...tile} notification={notification} />);
  expect(StyleSheet.flatten(screen.getByTestId('tray-badge').props.style)).toMatchObject({ width });
});
