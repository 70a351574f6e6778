/*
 * Checks the tab list and the tab states as plain functions first, then the rendered overview, a
 * host's own tab and the last-updated label. The small builders at the top supply default
 * properties, and each test overrides only what it is about. The label tests run on a fake clock
 * that is set before each of them, so time moves there only through `pass`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { renderWithProviders } from '@/testing/render';
import { TABS_LABELS } from '../constants';
import { BusinessOverview, type BusinessOverviewProps } from './BusinessOverview';
import { BusinessOverviewTab } from './BusinessOverviewTab';
import { LastUpdatedLabel } from './LastUpdatedLabel';
import { getHeaderTabsProps, getTabState, type CustomTab, type TabsProps } from './tabs';

/**
 * `rest` is spread last and can replace any field. By default there is no `index` or `platform`,
 * so the tab goes last and shows on every platform.
 */
const custom = (key: string, rest?: Partial<CustomTab>): CustomTab => ({
  key,
  tab_key: `Tab ${key}`,
  renderTabContent: () => <KRText>{`Content ${key}`}</KRText>,
  ...rest,
});
/**
 * Gives the keys to exclude so that just `kept` remain. Without arguments it lists every built-in
 * tab, which leaves the custom ones alone.
 */
const allBut = (...kept: string[]) =>
  Object.values(TABS_LABELS).filter((key) => !kept.includes(key));
/**
 * Zero users and a fixed bill are the defaults; `props` comes after them and may replace both.
 */
const overview = (props: Partial<BusinessOverviewProps>) => (
  <BusinessOverview
    usersProps={{ numberOfUsers: 0, isLoading: false }}
    billingProps={{ currentBillValue: '90 Kč', isLoading: false }}
    {...props}
  />
);

// Tabs are spliced in one by one, so a later one pushes earlier ones back: `a` at 0 gives a,
// PLANS, then `b` at 0 gives b, a, PLANS. An index past the end, such as 9, lands last, and -1
// lands before the last tab. The third case drops the Android tab, so it counts on the tests not
// running as Android.
it.each<[CustomTab[], string[]]>([
  [
    [custom('a', { index: 0 }), custom('b', { index: 0 })],
    ['b', 'a', 'PLANS'],
  ],
  [
    [custom('a'), custom('b', { index: 9 })],
    ['PLANS', 'a', 'b'],
  ],
  [
    [custom('a', { platform: 'android' }), custom('b', { index: -1 })],
    ['b', 'PLANS'],
  ],
])('places the tabs of the owner, case %#', (customTabs, keys) => {
  expect(
    getHeaderTabsProps({ customTabs, tabsToExclude: allBut('PLANS') }).map(({ key }) => key),
  ).toEqual(keys);
});

// With category 2 chosen, the `sms` flag makes USAGE load, while the `data` flag does not. USAGE
// and ADDONS are not reported as failed even with an error. For BUDGET an error with a message
// counts as a failure and an empty object does not; the loading flag of PLANS must not leak into
// it.
it.each<[string, TabsProps, boolean, boolean]>([
  ['USAGE', { usageProps: { isUsageCategoriesLoading: { sms: true } } }, true, false],
  ['USAGE', { usageProps: { isUsageCategoriesLoading: { data: true }, error: {} } }, false, false],
  ['ADDONS', { addOnsProps: { isRequestedAddOnsLoading: true } }, true, false],
  ['ADDONS', { addOnsProps: { error: { message: 'No answer' } } }, false, false],
  [
    'BUDGET',
    { budgetProps: { error: new Error('No') }, plansProps: { isLoading: true } },
    false,
    true,
  ],
  ['BUDGET', { budgetProps: { error: {} } }, false, false],
])('tells the state of %s with SMS chosen from %j', (key, props, isLoading, isFailed) => {
  expect(getTabState(key, props, 2)).toEqual({ isLoading, isFailed });
});

it('shows users, bill and the chosen tab, and reports a change once', () => {
  const onActiveTabChange = jest.fn();
  renderWithProviders(
    overview({
      tabsToExclude: allBut(),
      customTabs: [custom('a'), custom('b')],
      onActiveTabChange,
    }),
    { language: 'en' },
  );
  for (const text of ['0 users', '90 Kč', 'Content a']) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('Refresh')).toBeNull();
  fireEvent.press(screen.getByText('Tab b'));
  fireEvent.press(screen.getByText('Tab b'));
  expect(screen.getByText('Content b')).toBeTruthy();
  // The second press falls on the tab that is already active and must not be reported. The index
  // is the place in the finished list, and `renderTabContent` is not passed on.
  expect(onActiveTabChange.mock.calls).toEqual([[1, { key: 'b', tab_key: 'Tab b', index: 1 }]]);
});

it('shows the banner of a built-in tab, but not over its error', async () => {
  const plansProps = {
    withPageBanner: true,
    numberToReview: 1,
    tabLabelProps: { key: 'PLANS', tab_key: 'Ours' },
  };
  const title = 'Eva, you have 1 plan to review';
  renderWithProviders(overview({ userName: 'Eva', plansProps }), { language: 'en' });
  // The header title is renamed to "Ours", so finding "Plans" shows that the tab's own content has
  // arrived. Its module is imported on first use, which can outlast the default time limits; hence
  // the longer ones here and on the test.
  expect(await screen.findByText('Plans', {}, { timeout: 20_000 })).toBeTruthy();
  expect(screen.getByText(title)).toBeTruthy();
  // The tab is already loaded, so the error can be looked for at once, without waiting.
  screen.rerender(
    overview({ userName: 'Eva', plansProps: { ...plansProps, error: { message: 'No answer' } } }),
  );
  expect(screen.getByText('No answer')).toBeTruthy();
  expect(screen.queryByText(title)).toBeNull();
}, 30_000);

it("draws a host's own tab with its properties, under the banner only when that is asked for", () => {
  const Own = ({ name }: { name: string }) => <KRText>{name}</KRText>;
  // The banner's texts are there in both renders, so its absence in the first is due to
  // `withPageBanner` alone.
  const props = {
    TabComponent: Own,
    name: 'Cars',
    pageBannerProps: { title: 'Review', description: '' },
  };
  renderWithProviders(<BusinessOverviewTab {...props} />);
  expect(screen.getByText('Cars')).toBeTruthy();
  expect(screen.queryByText('Review')).toBeNull();
  screen.rerender(<BusinessOverviewTab {...props} withPageBanner />);
  expect(screen.getByText('Review')).toBeTruthy();
});

describe('the last-updated label', () => {
  // Months count from 0, so this is 31 January, half an hour before midnight; the day can change
  // within a few steps.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 0, 31, 23, 30) }));
  afterEach(() => jest.useRealTimers());
  // Advancing inside an async `act` lets promises and state updates settle too. `pass(0)` moves no
  // time and only does that.
  const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));
  const label = () => screen.getByRole('button');

  it('counts minutes, then tells the time, and on the next day the date too', async () => {
    renderWithProviders(<LastUpdatedLabel />, { language: 'en' });
    // 14 is the last count told in minutes; at 15 the label turns to the time. The further 20 make
    // it 00:05 on 1 February, another day than the update, so the date is added.
    await pass(14);
    expect(label()).toHaveTextContent('Updated 14min ago');
    await pass(1);
    expect(label()).toHaveTextContent('Last updated 23:30');
    await pass(20);
    expect(label()).toHaveTextContent('Last updated 31. 1. 2024 23:30');
  });

  // Only an answer of `true` counts as an update. After `false` or a rejection the five minutes
  // passed before the press must still stand.
  it.each([
    ['succeeds', () => Promise.resolve(true), 'Updated now'],
    ['says no', () => Promise.resolve(false), 'Updated 5min ago'],
    ['fails', () => Promise.reject(new Error('offline')), 'Updated 5min ago'],
  ])('asks once, and after a refresh that %s reads the truth', async (_, refresh, text) => {
    const onRefresh = jest.fn(refresh);
    renderWithProviders(<LastUpdatedLabel onRefresh={onRefresh} />, { language: 'en' });
    await pass(5);
    fireEvent.press(label());
    // This press comes while the first refresh is still pending and must not start another.
    fireEvent.press(label());
    expect(label()).toHaveTextContent('Updating…');
    await pass(0);
    expect(label()).toHaveTextContent(text);
    expect(onRefresh).toHaveBeenCalledTimes(1);
  });
});
