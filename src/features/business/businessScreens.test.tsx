/*
 * Renders the business screens against a running operator and checks what the user gets to read.
 * Each test logs in first, adds a fault if it needs one, and then renders; a fault added before
 * rendering meets the first load, one added later meets a refresh or a retry. The operator and the
 * store are shared by all tests, so the faults are removed after each of them, while a login holds
 * until the next one replaces it.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { CustomerSegment } from '@/core/session/userModel';
import { setCustomerSegment } from '@/core/store/slices/currentAccount';
import { store } from '@/core/store/store';
import { renderHookWithProviders, renderWithProviders } from '@/testing/render';
import { BusinessOverviewLicencesScreen } from './licences/BusinessOverviewLicencesScreen';
import LicenceDetailsScreen from './marketplace/licenceDetails/LicenceDetailsScreen';
import BusinessOverviewScreen from './overview/BusinessOverviewScreen';
import { useOverviewHeader } from './overview/useOverviewHeader';
import { Usage } from './usage/Usage';
import UsersAndGroupsScreen from './usersAndGroups/UsersAndGroupsScreen';

let operator: RunningOperator;
// Starting the operator may take longer than Jest's usual five seconds, so this hook gets thirty.
beforeAll(async () => {
  operator = await startOperator();
}, 30_000);
afterAll(() => operator.stop());
// A fault without a count would otherwise reach into the next test.
afterEach(() => operator.removeFaults());

const logins = {
  company: ['pavla.kucerova@example.com', 'customer', '1000601'],
  payer: ['tereza.simkova@example.com', 'account', '20060103'],
  employee: ['radek.benda@example.com', 'product', '420609601005'],
  railway: ['ivana.prochazkova@example.com', 'customer', '1000603'],
} as const;

/**
 * Signs in with the operator first, then puts the matching segment into the store. Only the entity
 * type `customer` counts as business here: `company` and `railway` get BUSINESS, `payer` and
 * `employee` get CONSUMER.
 */
async function logIn(who: keyof typeof logins) {
  const [email, entityType, id] = logins[who];
  await operator.logIn(email, entityType, id);
  const segment = entityType === 'customer' ? CustomerSegment.BUSINESS : CustomerSegment.CONSUMER;
  act(() => void store.dispatch(setCustomerSegment(segment)));
}

const english = { language: 'en' } as const;
/**
 * Makes one operation answer 503. The tests pass a count of 1 where the second attempt has to
 * succeed, as after a press on the retry button.
 */
const fail = (operation: string, count?: number) =>
  operator.addFault({ operation, count, answer: { status: 503 } });
/**
 * Waits for the text to appear, and throws if it never does or if several elements carry it.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

describe('the overview', () => {
  it('shows an employee what is left of their own plan, and nothing of the company', async () => {
    await logIn('employee');
    renderWithProviders(<BusinessOverviewScreen />, english);
    // The dot in the pattern stands for any one character between number and unit, so a
    // non-breaking space matches too.
    await screen.findByText(/min \/ 300.min/);
    expect(screen.getAllByText('199 CZK')).toHaveLength(2);
    screen.getByText('Add data');
    expect(screen.queryByText(/View plan|on this plan|^Billing$/)).toBeNull();
  });

  it('sums the plans of a company that has no active billing account', async () => {
    await logIn('company');
    // This fault names a path inside the answer instead of failing the request: without their
    // `state`, no billing account counts as active.
    const holes = ['data.billingAccounts.state'];
    await operator.addFault({ operation: 'getBillingAccounts', answer: { holes } });
    renderWithProviders(<BusinessOverviewScreen />, english);
    await screen.findByText('15 652 CZK');
  });

  it('shows a failed load as a failure, not as no users', async () => {
    await logIn('company');
    await fail('GetProductList', 1);
    renderWithProviders(<BusinessOverviewScreen />, english);
    await screen.findByTestId('failureView');
    // Checked while the failure is on screen, since an empty list would be the wrong reading of a
    // failed load. The retry then brings the 48 users.
    expect(screen.queryByText('0 users')).toBeNull();
    fireEvent.press(screen.getByTestId('retryButton'));
    await screen.findByText('48 users');
    await screen.findByText('Unlimited Mobile Data');
  });

  it('reports a refresh only once it has succeeded', async () => {
    await logIn('company');
    const { result } = renderHookWithProviders(() => useOverviewHeader());
    // The first load has to be over before the fault is added, or it could use up the single
    // failure meant for the refresh.
    await waitFor(() => expect(result.current.billingProps.isLoading).toBe(false));
    await fail('getCustomerBills', 1);
    // The first refresh meets the fault and gives false; the second finds it spent and gives true.
    expect(await act(() => result.current.onRefresh())).toBe(false);
    expect(await act(() => result.current.onRefresh())).toBe(true);
  });

  it('keeps all that it shows when a refresh fails', async () => {
    await logIn('employee');
    renderWithProviders(<BusinessOverviewScreen />, english);
    await screen.findByText(/min \/ 300.min/);
    // The whole gateway fails here, without a count, so no repeated request can succeed and what
    // stays on screen must be what was loaded before.
    await operator.addFault({ service: 'gateway', answer: { status: 503 } });
    fireEvent.press(screen.getByTestId('manualRefreshTO'));
    // Proves that the refresh has started. Without this line the wait below could pass at once,
    // before anything had failed.
    expect(screen.getByTestId('manualRefreshTO')).toBeBusy();
    await waitFor(() => expect(screen.getByTestId('manualRefreshTO')).not.toBeBusy());
    screen.getByText(/min \/ 300.min/);
    expect(screen.getAllByText('199 CZK')).toHaveLength(2);
  });

  it('leads the administrator of a billing account straight to its bills', async () => {
    await logIn('payer');
    const navigate = jest.spyOn(navigationAdapter, 'navigate');
    renderWithProviders(<BusinessOverviewScreen />, english);
    await screen.findByText('12 users');
    await press('Billing');
    // The expected `ba` is the id that `payer` logged in with, so no choice of account comes in
    // between.
    expect(navigate).toHaveBeenCalledWith('BillingScreenSecond', { ba: '20060103' });
  });

  it('never calls usage that has failed unlimited', async () => {
    await logIn('payer');
    await fail('GetGroupAllowances', 1);
    renderWithProviders(<Usage />, english);
    await press('Usage overview');
    await screen.findByTestId('usageFailure');
    expect(screen.queryByText('Unlimited')).toBeNull();
    await press('Try again');
    await screen.findByText(/left of 720.min/);
  });

  it.each([
    ['company', 'Lipa Office Business Standard'],
    ['payer', 'You cannot manage licenses'],
    ['employee', 'You cannot manage licenses'],
    ['railway', 'Register to Marketplace'],
  ] as const)('tells the %s of its licences once that is known', async (who, text) => {
    await logIn(who);
    renderWithProviders(<BusinessOverviewLicencesScreen />, english);
    // Runs right after rendering, before any answer can have come, so the offer must not flash up
    // while the reason is still unknown.
    expect(screen.queryByText('Show offer')).toBeNull();
    await screen.findByText(text);
  });
});

it('narrows the users by group and by number, and keeps an opened list open', async () => {
  await logIn('company');
  renderWithProviders(<UsersAndGroupsScreen />, english);
  // Counts the user cards on screen. `queryAllByTestId` gives an empty list when there are none,
  // so the count is then 0 and nothing throws.
  const shown = () => screen.queryAllByTestId('users_and_groups_item_card_description').length;
  await press('PRODEJNY');
  expect(shown()).toBe(5);
  await press('Show more');
  expect(shown()).toBe(11);
  await press('ÚČTÁRNA');
  // 11 cards were open and the second group adds 4. Had the first list closed again at its 5, the
  // sum would be lower.
  expect(shown()).toBe(15);

  // The digits are the end of the employee's number 420609601005, typed with a space. Nothing is
  // found while the two groups are still chosen; `See all` lifts that limit but keeps the search,
  // which leaves one card.
  fireEvent.changeText(screen.getByTestId('searchbar_text_field'), '601 005');
  await screen.findByText('No results found');
  await press('See all');
  screen.getByText('Radek Benda');
  expect(shown()).toBe(1);
});

it('calls a department by its name, also where that is the code of a country', async () => {
  await logIn('railway');
  renderWithProviders(<UsersAndGroupsScreen />, english);
  await screen.findByText('IT');
  screen.getByText('HR');
});

it('keeps the title of a tab that failed, and loads both tabs again', async () => {
  await logIn('company');
  await fail('GetProductList', 1);
  renderWithProviders(<UsersAndGroupsScreen />, english);
  // `getByRole` throws if the error screen has no heading, so this line is the check of the title.
  within(await screen.findByTestId('error_screen')).getByRole('heading');
  await press('Try again');
  await screen.findByText('PRODEJNY');
});

it('tells an application that is gone from one that could not be loaded', async () => {
  await logIn('company');
  // The first answer fails and offers a retry. The second arrives but holds no application with
  // the id `gone`, which must read differently from a failure.
  await fail('getIt', 1);
  renderWithProviders(<LicenceDetailsScreen />, {
    ...english,
    route: { name: 'LicencesDetailsScreen', params: { id: 'gone' } },
  });
  await press('Try again');
  await screen.findByText('This application is no longer on offer');
});
