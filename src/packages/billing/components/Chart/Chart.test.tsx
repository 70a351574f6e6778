/*
 * Tests the chart on two levels. The functions for data, bar heights and scrolling are called with
 * plain values, while the components are rendered, pressed and read once the fake clock has moved
 * on. A generated series of monthly bills serves both, so the expected ids and amounts follow from
 * the position in it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { renderWithProviders } from '@/testing/render';
import { billingTestIds as ids } from '../../testIds';
import { BarChart } from './BarChart';
import { Chart } from './Chart';
import { getBarPercents, getDataFormatted } from './chartData';
import { onBarAnimationEnd } from './chartMotion';

// The opening of the newest bar and the animations wait on timers, which settle moves by hand.
jest.useFakeTimers();

/** The first ends in March 2024. */
const bills = (count: number) =>
  Array.from({ length: count }, (_, id) => ({
    id,
    value: 100 + id,
    currency: 'CZK',
    startDate: dayjs('2024-02-05').add(id, 'month').format('YYYY-MM-DD'),
    endDate: dayjs('2024-03-04').add(id, 'month').format('YYYY-MM-DD'),
  }));

// The last two columns are the number of bars and the id of the first. Three bills with a minimum
// of 12 get nine empty months in front, which have no id. Thirty with a maximum of 24 lose the six
// oldest, so the first id is 6.
it.each([
  [3, 12, 24, 12, undefined],
  [15, 12, 24, 15, 0],
  [30, 12, 24, 24, 6],
  [30, 0, 0, 30, 0],
  [3, 0, 24, 3, 0],
])('makes of %d bills between %d and %d: %d bars', (count, min, max, length, firstId) => {
  const bars = getDataFormatted(bills(count), min, max);
  expect([bars.length, bars[0]?.id, bars.at(-1)?.id]).toEqual([length, firstId, count - 1]);
});

// Without an issue date the bill counts for March, the month of its end. The 31st of May is a hard
// start for counting back, since April and February are shorter, yet each month has to appear
// once.
it.each([
  [undefined, ['12/2023', '1/2024', '2/2024', '3/2024']],
  ['2024-05-31', ['2/2024', '3/2024', '4/2024', '5/2024']],
])('counts the empty months back from a bill issued on %s', (issueDate, months) => {
  const bars = getDataFormatted([{ ...bills(1)[0], issueDate }], 4);
  expect(bars.map(({ monthNumber, year }) => `${monthNumber}/${year}`)).toEqual(months);
});

// The second case has no amount to scale by and still has to give 0.
it.each([
  [
    [100, 50, -30, undefined],
    [100, 50, 28, 0],
  ],
  [
    [0, undefined],
    [0, 0],
  ],
])('fills the bars of %j to %j percent', (values, percents) => {
  expect(getBarPercents(values.map((value) => ({ value })))).toEqual(percents);
});

/**
 * act lets React apply the updates set off by the timers before the next expectation.
 */
const settle = () => act(() => void jest.advanceTimersByTime(1000));

function pressBar(index: number) {
  // The matches come in drawing order, so the index is that of the bar, with the oldest at 0.
  fireEvent.press(screen.getAllByTestId(ids.BarsTWF)[index]!);
  settle();
}

it('opens one bar at a time, with more room before a new year', () => {
  const [onBarPress, onEnd] = [jest.fn(), jest.fn()];
  renderWithProviders(
    <BarChart data={bills(1)} onBarPress={onBarPress} onBarAnimationEnd={onEnd} />,
    { language: 'en' },
  );
  const gapAfter = (index: number) => screen.getAllByTestId(ids.BarsAnimatedView)[index];
  expect(screen.getByTestId(ids.barsYearBillDetails)).toHaveTextContent('2024');

  // The one bill fills bar 11, March 2024. Bar 9 is January, so bar 8 is December 2023: it has no
  // bill, and the year label after it asks for 122 instead of 95.
  pressBar(8);
  expect(screen.getByText('No bill')).toBeTruthy();
  expect(screen.queryByText('See bill')).toBeNull();
  expect(gapAfter(8)).toHaveStyle({ marginRight: 122 });

  // Opening another bar has to bring the first back to its resting gap of 4.
  pressBar(11);
  expect(gapAfter(8)).toHaveStyle({ marginRight: 4 });
  expect(gapAfter(11)).toHaveStyle({ marginRight: 95 });
  expect(screen.getByText('5 Feb - 4 Mar')).toBeTruthy();
  fireEvent.press(screen.getByText('See bill'));
  expect(onBarPress).toHaveBeenCalledWith(expect.objectContaining({ id: 0, month: 'March' }));

  // A second press on the same bar closes it, so its bubble goes and the index moves to
  // previousActiveIndex.
  pressBar(11);
  expect(screen.queryByText('100 CZK')).toBeNull();
  expect(onEnd).toHaveBeenLastCalledWith(
    expect.objectContaining({
      finished: true,
      currentActiveIndex: undefined,
      previousActiveIndex: 11,
    }),
  );
});

// Needs settle, because the bar opens from a timer after mounting. The newest of three bills has
// id 2 and so the amount 102.
it('opens the newest bar by itself when asked to', () => {
  renderWithProviders(<Chart data={bills(3)} isLastBarExpanded />);
  settle();
  expect(screen.getByText('102 CZK')).toBeTruthy();
});

// Either of the last two bars scrolls to the end; bar 9 and a closing, with no current index, do
// not.
it.each([
  [11, 1],
  [10, 1],
  [9, 0],
  [undefined, 0],
])('after opening bar %s of twelve scrolls to the end %d times', (currentActiveIndex, times) => {
  // A stub with just the two scroll methods. The undefined offset in the call below is what the
  // chart has before its first scroll event.
  const list = { scrollTo: jest.fn(), scrollToEnd: jest.fn() };
  const end = {
    finished: true,
    currentActiveIndex,
    data: [],
    barsData: getDataFormatted(bills(12)),
  };
  onBarAnimationEnd(undefined, { current: list }, end);
  expect(list.scrollToEnd).toHaveBeenCalledTimes(times);
});
