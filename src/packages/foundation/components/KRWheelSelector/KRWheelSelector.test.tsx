/*
 * Drives the wheel with scroll offsets, presses and screen reader actions under fake timers, and
 * records the values it tells. Rows are 50 high and the wheel starts at index 2, so offset 100 is
 * its starting place.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { testIds } from '@/packages/foundation/testIds';
import { renderWithProviders } from '@/testing/render';
import { KRWheelSelector } from './KRWheelSelector';

jest.useFakeTimers();

const amounts = ['100', '200', '300', '400', '500'].map((value) => ({ value }));
const wheel = () => screen.getByTestId(testIds.wheel);
const scroll = (y: number) => fireEvent.scroll(wheel(), { nativeEvent: { contentOffset: { y } } });
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

function start(wheelValues = amounts) {
  const told: string[] = [];
  renderWithProviders(
    <KRWheelSelector
      wheelValues={wheelValues}
      defaultSelectedIndex={2}
      onValueChange={({ value }) => told.push(value)}
    />,
  );
  return told;
}

// Offset 55 rounds to row 1 but stays only 20 ms, less than the settling time. Offset -60 rounds
// to -1, which is held at row 0, so only 100 is told.
it('tells the row it settles on, and none that it starts at or passes', () => {
  const told = start();
  wait(500);
  scroll(55);
  wait(20);
  scroll(-60);
  wait(500);
  expect(told).toEqual(['100']);
});

// Offset 150 is row 3, passed on the way to row 4 and ignored. Offset 200 reaches row 4, which has
// been told already.
it('tells a pressed row at once, and none on the way to it', () => {
  const told = start();
  fireEvent.press(screen.getByText('500'));
  expect(told).toEqual(['500']);
  scroll(150);
  wait(200);
  scroll(200);
  wait(500);
  expect(told).toEqual(['500']);
});

// From index 2 the turns reach 3 and 4, and the third stays at 4 without telling it again. An
// empty wheel stays at index 0 and tells nothing.
it.each([
  [amounts, ['400', '500']],
  [[], []],
])('is turned by a screen reader as far as it goes', (values, expected) => {
  const told = start(values);
  for (let turns = 0; turns < 3; turns += 1) {
    fireEvent(wheel(), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  }
  expect(told).toEqual(expected);
});
