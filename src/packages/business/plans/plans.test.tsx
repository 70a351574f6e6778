/*
 * Checks the plan cards, the grouping and date rules, and the journeys for adding and removing
 * users, mostly by rendering components and pressing what is on screen. `show` renders in English,
 * so the expectations use translated words rather than catalogue keys. Host callbacks are mocks,
 * and the calls they get are compared with the sample records.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { renderWithProviders } from '@/testing/render';
import { makeUsers, plan, plans, usageData } from '../sampleData';
import { SohoTestKeys } from '../testKeys';
import { PlanCard, type PlanCardProps } from './PlanCard';
import { canUpgrade, daysToRenewal, groupByStatus } from './planRecords';
import { Plans } from './Plans';
import { PlanScreen } from './PlanScreen';
import { PlanUsers, type PlanUsersProps } from './PlanUsers';

const show = (element: ReactElement) => renderWithProviders(element, { language: 'en' });
/**
 * Throws when no button or more than one has this name, so each press also asserts that the button
 * is there.
 */
const press = (text: string) => fireEvent.press(screen.getByRole('button', { name: text }));

describe('a plan card', () => {
  // Timers are faked for this group only; restoring them after each test keeps the rest of the
  // file on real time.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  // The full price is three times the single one, 3 × 249.5 = 748.50, and has two decimals, while
  // the price without users stays 249.5. A price that isn't a number gives a dash.
  it.each<[PlanCardProps, string]>([
    [{}, '748.50Kč'],
    [{ isCurrencyFirst: true }, 'Kč748.50'],
    [{ withUsers: false }, '249.5Kč'],
    [{ price: 'on request' }, '–'],
  ])('with %j costs %s', (props, text) => {
    show(<PlanCard {...plan} {...props} />);
    expect(screen.getByTestId(SohoTestKeys.PlanPriceValue)).toHaveTextContent(text);
  });

  it('keeps the third row of the contract and the summary until they are asked for', () => {
    show(
      <PlanCard
        {...plan}
        withInformationIcon
        usageData={usageData.map((item) => ({ ...item, isUnlimited: true }))}
      />,
    );
    // `queryByText` gives null where `getByText` would throw, so it can show that the row is
    // absent before the press.
    expect(screen.queryByText('Upgrade from')).toBeNull();
    press('Show more');
    expect(screen.getByText('Upgrade from')).toBeTruthy();
    press('Show details');
    expect(screen.getByText('Data, calls and SMS')).toBeTruthy();
  });

  it.each([true, false])(
    'offers more of what is limited and allowed, with bars: %s',
    (withPercentageView) => {
      const [onAddUsagePress, toggle] = [jest.fn(), jest.fn()];
      // The Data item carries its own false, which has to win over the true given to the whole
      // card.
      const items = usageData.map((item) =>
        item.usageType === 'Data' ? { ...item, shouldShowAddUsageButton: false } : item,
      );
      show(
        <PlanCard
          {...plan}
          usageData={items}
          withPercentageView={withPercentageView}
          shouldShowAddUsageButton
          onAddUsagePress={onAddUsagePress}
          toggleAddUsageModal={toggle}
        />,
      );
      // `getByText` throws on a second match, so this press also proves that just one item still
      // offers more.
      fireEvent.press(screen.getByText(/^Add /));
      expect(onAddUsagePress).toHaveBeenCalledWith(items[1], toggle, 'p1');
    },
  );
});

it('groups plans by the status that comes first', () => {
  // Active is seen at index 0 and terminated at index 1, so plan 2 moves ahead of plan 1.
  const rows = groupByStatus(
    ['active', 'terminated', 'active'].map((status, index) => ({ id: `${index}`, status })),
  );
  expect(rows.map(({ plan: { id }, isFirst }) => [id, isFirst])).toEqual([
    ['0', true],
    ['2', false],
    ['1', true],
  ]);
});

it('opens the plan that was pressed, and adds nothing to a terminated one', () => {
  const onViewPlanPress = jest.fn();
  show(<Plans plans={plans} shouldShowAddUsageButton onViewPlanPress={onViewPlanPress} />);
  expect(screen.getAllByText('Add data')).toHaveLength(1);
  fireEvent.press(screen.getByTestId('viewPlanInactivep2'));
  expect(onViewPlanPress).toHaveBeenCalledWith(plans[1]);
});

// 13/01 begins 2.5 days after the noon used as now, which is cut down to 2, and 11/01 is half a
// day away and gives 0. 08/01 lies 2.5 days back, so there is no count, but the upgrade is open. A
// text that isn't a date gives neither.
it.each([
  ['13/01/2024', 2, false],
  ['11/01/2024', 0, false],
  ['08/01/2024', undefined, true],
  ['soon', undefined, false],
])(
  'at noon of 10 January reads the date %s as %s days to go, upgrade: %s',
  (value, days, upgrade) => {
    // Months count from 0 in `Date`, so this is January, in local time.
    const now = new Date(2024, 0, 10, 12).getTime();
    // The same date stands under both types, so each row of the table tests both rules at once.
    const entry = {
      contractData: ['renewal-date', 'eligible-upgrade-from'].map((type) => ({
        key: '',
        type,
        value,
      })),
    };
    expect([daysToRenewal(entry, now), canUpgrade(entry, now)]).toEqual([days, upgrade]);
  },
);

describe('the screen of a plan', () => {
  it('removes a user at the second try, and tells why the first failed', async () => {
    // The first call rejects and later ones resolve, so the retry succeeds without a change to the
    // mock.
    const onRemovePress = jest
      .fn()
      .mockRejectedValueOnce(new Error('Locked'))
      .mockResolvedValue(undefined);
    const onReturnToPlanPress = jest.fn();
    show(
      <PlanScreen
        plan={plan}
        onRemovePress={onRemovePress}
        onReturnToPlanPress={onReturnToPlanPress}
      />,
    );
    // Index 1 is the second user's link, which is why both recorded calls must carry
    // `plan.users[1]`.
    fireEvent.press(screen.getAllByText('Remove')[1]!);
    press('Remove user');
    await screen.findByText('Locked');
    press('Try again');
    await screen.findByText('The user is no longer on Business Red 10.');
    press('Back to the plan');
    expect(onRemovePress.mock.calls).toEqual([
      [{ user: plan.users[1] }],
      [{ user: plan.users[1] }],
    ]);
    expect(onReturnToPlanPress).toHaveBeenCalledTimes(1);
  });

  it('offers no change of a terminated plan', () => {
    // A function, because the screen has to be searched anew after the rerender.
    const offers = () => screen.queryAllByText(/^(Add user|Add data|Upgrade plan|Remove)$/);
    show(<PlanScreen plan={plan} shouldShowAddUsageButton onRemovePress={jest.fn()} />);
    expect(offers()).toHaveLength(6);
    screen.rerender(
      <PlanScreen
        plan={{ ...plan, status: 'terminated' }}
        shouldShowAddUsageButton
        onRemovePress={jest.fn()}
      />,
    );
    expect(offers()).toHaveLength(0);
  });
});

describe('the users of a plan', () => {
  // Seven users are two more than the list shows at first, so the tests also cover hidden rows.
  const others = makeUsers(7);
  const view = (props: Partial<PlanUsersProps>) => (
    <PlanUsers
      name="Red"
      priceInfo={{ price: '12.5', currency: 'Kč' }}
      unassignedUsers={others}
      onRemovePress={jest.fn()}
      onAddUsersPress={jest.fn()}
      {...props}
    />
  );

  it('adds all of them after showing the cost', async () => {
    const onAddUsersPress = jest.fn();
    show(view({ onAddUsersPress }));
    expect(screen.getAllByRole('checkbox')).toHaveLength(5);
    expect(screen.getByRole('button', { name: 'Confirm selection' })).toBeDisabled();
    press('Select all');
    // Selecting all reaches the hidden users too: five boxes were on screen before, and now seven
    // are ticked.
    expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(7);
    press('Confirm selection');
    // 7 × 12.5 = 87.50, shown before the host is called.
    expect(screen.getByText('87.50Kč')).toBeTruthy();
    expect(onAddUsersPress).not.toHaveBeenCalled();
    press('Confirm');
    await screen.findByText('The users are now on Red.');
    expect(onAddUsersPress.mock.calls).toEqual([[{ users: others }]]);
  });

  it('forgets a ticked user who has left the list, also when the user comes back', () => {
    show(view({}));
    screen
      .getAllByRole('checkbox')
      .slice(0, 2)
      .forEach((box) => fireEvent.press(box));
    // The first user leaves the list and comes back. Of the two ticks only the second survives, so
    // the sheet then asks about a single user.
    screen.rerender(view({ unassignedUsers: others.slice(1) }));
    screen.rerender(view({}));
    expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
    press('Confirm selection');
    expect(screen.getByText('Add this user to the plan?')).toBeTruthy();
  });
});
