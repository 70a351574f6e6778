/*
 * Checks the usage tab through what a user sees and presses, then the graphs screen, and last the
 * plain functions for dates, units and bars. The tab tests share one helper that renders `Usage`
 * inside a `ScrollingBody` with sample periods, charts and two users. Expected texts are English,
 * so each render sets the language.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { charts, makeUsageUsers, usagePeriods } from '../sampleData';
import { ScrollingBody } from '../shared/ScrollingBody';
import { getChartData } from './chartData';
import { Usage, type UsageProps } from './Usage';
import { getFormattedDate, getPlaceholdersBasedOnUsageType } from './usageHelpers';
import { UsageUserGraphs } from './UsageUserGraphs';

// The chips are a list that goes on drawing by a timer.
jest.useFakeTimers();

/**
 * The given props are spread last, so a test can replace any of the sample data or leave it as it
 * is.
 */
const show = (props: UsageProps = {}) =>
  renderWithProviders(
    <ScrollingBody>
      <Usage
        usageCategories={{ unfiltered: usagePeriods, data: charts }}
        usageUsers={makeUsageUsers(2)}
        {...props}
      />
    </ScrollingBody>,
    { language: 'en' },
  );
/**
 * Filter chips are found by the checkbox role, which keeps them apart from cards that show the
 * same text, such as a user's name.
 */
const chip = (name: string) => screen.getByRole('checkbox', { name });

describe('the usage tab', () => {
  // The host hears of each press with the name and id of the category. See-all has no id, hence
  // the undefined.
  it('goes from the periods to the charts of a category and back, and tells its host', () => {
    const onUsageCategoriesTabChange = jest.fn();
    show({ onUsageCategoriesTabChange });
    expect(screen.getAllByText('2.5GB left of 10GB')).toHaveLength(3);
    fireEvent.press(chip('Data'));
    expect(screen.getAllByText('7.5GB')).toHaveLength(3);
    fireEvent.press(chip('See all'));
    expect(onUsageCategoriesTabChange.mock.calls).toEqual([
      ['Data', 1],
      ['See-All', undefined],
    ]);
  });

  // Nothing is pressed here: the host must be told of the first category on mount, so that it can
  // load it. The user comes as a third argument.
  it('begins with data, for the given user, where there is no see-all chip', () => {
    const onUsageCategoriesTabChange = jest.fn();
    show({ withSeeAll: false, user: { id: 'u' }, onUsageCategoriesTabChange });
    expect(onUsageCategoriesTabChange.mock.calls).toEqual([['Data', 1, { id: 'u' }]]);
    expect(chip('Data')).toBeChecked();
  });

  // The empty object in the `unfiltered` slot must not show as an error, while the real one
  // appears once SMS is chosen. The retry then names the view, the category and its id.
  it('keeps an error to its category, and retries that one', () => {
    const onTryAgainPress = jest.fn();
    show({
      usageCategoriesError: { unfiltered: {}, sms: new Error('No answer') },
      onTryAgainPress,
    });
    expect(screen.queryByText('Try again')).toBeNull();
    fireEvent.press(chip('SMS'));
    expect(screen.getByText('No answer')).toBeTruthy();
    fireEvent.press(screen.getByText('Try again'));
    expect(onTryAgainPress).toHaveBeenCalledWith('categories', 'SMS', 2);
  });

  it('leads from a user to the graphs of a period', () => {
    const onViewGraphsPress = jest.fn();
    show({ onViewGraphsPress });
    fireEvent.press(screen.getByText('Users'));
    fireEvent.press(chip('Petr Svoboda'));
    // Index 1 is the second period card of the user, which is why the host is expected to receive
    // 'Week'.
    fireEvent.press(screen.getAllByLabelText('Show details')[1]!);
    expect(onViewGraphsPress).toHaveBeenCalledWith({ id: 'u1', name: 'Petr Svoboda' }, 'Week');
  });

  // With users already at hand, loading or failing must replace the cards but leave the chips, so
  // the date label is gone while the name stays.
  it.each<UsageProps>([{ isUsageUsersLoading: true }, { usageUsersError: { message: 'No' } }])(
    'keeps the chips of the users that it has with %j',
    (state) => {
      show(state);
      fireEvent.press(screen.getByText('Users'));
      expect(chip('Petr Svoboda')).toBeTruthy();
      expect(screen.queryByText('1 Jan - 31 Jan, 2024')).toBeNull();
    },
  );

  // Each drawn user shows this date label once, so counting the labels tells how many cards were
  // mounted out of the 2,000.
  it('draws only the first of 2,000 users', () => {
    show({ usageUsers: makeUsageUsers(2000) });
    fireEvent.press(screen.getByText('Users'));
    expect(screen.getAllByText('1 Jan - 31 Jan, 2024').length).toBeLessThan(12);
  });
});

// The rerender keeps the same usage and adds an empty error; the card title 'Eva' must then
// vanish, since an error takes the place of the charts.
it('shows the graphs of a user with what is left, and an empty error as an error', () => {
  const usage = { user: { name: 'Eva' }, userUsageInfo: charts.slice(0, 1) };
  renderWithProviders(<UsageUserGraphs usage={usage} />, { language: 'en' });
  expect(screen.getByText('2.5GB left of 10GB')).toBeTruthy();
  screen.rerender(<UsageUserGraphs usage={usage} error={{}} />);
  expect(screen.queryByText('Eva')).toBeNull();
});

// The rows cover a week within one month and across two, and a month within one year and across
// two. 31 February can't be read and gives an empty label, whereas an unknown period gives
// 'invalid date' although its dates are fine.
it.each([
  ['Day', '03/01/2024', undefined, 'Wednesday, 3rd Jan'],
  ['Week', '03/01/2024', '09/01/2024', '3-9 Jan'],
  ['Week', '28/12/2023', '03/01/2024', '28 Dec - 3 Jan'],
  ['Month', '01/01/2024', '31/01/2024', '1 Jan - 31 Jan, 2024'],
  ['Month', '15/12/2023', '14/01/2024', '15 Dec, 2023 - 14 Jan, 2024'],
  ['Month', '31/02/2024', '14/03/2024', ''],
  ['Year', '01/01/2024', '31/12/2024', 'invalid date'],
])('labels a %s from %s to %s', (period, startDate, endDate, label) => {
  // The empty render is there for its language setting: the function under test is called outside
  // any component.
  renderWithProviders(<></>, { language: 'en' });
  expect(getFormattedDate({ period, startDate, endDate })).toBe(label);
});

// Data has units on both values, calls on the total alone, and messages on neither.
it.each([
  ['Data', ['2x', '9x']],
  ['Calls', ['2', '9x']],
  ['SMS', ['2', '9']],
])('gives %s its units', (usageType, texts) => {
  expect(
    getPlaceholdersBasedOnUsageType({
      usageType,
      amount: 2,
      units: 'x',
      totalAmount: 9,
      totalUnits: 'x',
    }),
  ).toEqual(texts);
});

it('labels five hours of a day', () => {
  // Bars without a label give an empty array, which `flatMap` drops, so just the labelled hours
  // remain.
  expect(getChartData(charts[0]?.usage).flatMap(({ startDate }) => startDate ?? [])).toEqual([
    '00:00',
    '06:00',
    '12:00',
    '18:00',
    '23:00',
  ]);
});

// In the first row the largest amount is 4, so '1' becomes 25 and the missing amount 0. The second
// row has no largest amount above 0 and must not yield NaN.
it.each([
  [
    ['1', 4, undefined],
    [25, 100, 0],
  ],
  [
    [0, 0],
    [0, 0],
  ],
])('makes of the amounts %j bars of %j', (amounts, heights) => {
  expect(
    getChartData({ usage: amounts.map((value) => ({ usage: { value } })) }).flatMap(
      ({ values }) => values,
    ),
  ).toEqual(heights);
});
