/*
 * Runs the whole home screen against a started test operator and checks what various customers
 * see. Each test logs a customer in, renders the screen and waits for Czech texts or test ids to
 * appear. Some tests first make an operation fail or cut a field out of its answer, then check
 * that the rest of the home still serves and that a retry recovers. The operator and the store are
 * shared by the tests, so a fault without a count has to be removed again.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { store } from '@/core/store/store';
import { renderWithProviders } from '@/testing/render';
import QMA12DashboardScreen from './QMA12DashboardScreen';

// Each test waits for several answers in turn, which can exceed Jest's default of five seconds.
jest.setTimeout(30_000);

/**
 * The stub does nothing, so the home stays rendered after a choice and can be examined further.
 */
const navigate = jest.spyOn(navigationAdapter, 'navigate').mockImplementation();
let operator: RunningOperator;

beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());

/**
 * The login comes before the render, so that the screen's first render already finds the session.
 */
async function showHome(name: string) {
  await operator.logIn(`${name}@example.com`);
  renderWithProviders(<QMA12DashboardScreen />, { language: 'cs' });
}

/**
 * Limits later searches to the small tiles: findByText fails on more than one match, and other
 * sections can show the same retry text.
 */
const tiles = async () => within(await screen.findByTestId('secondary_tile_list'));
/**
 * queryAll gives an empty list instead of throwing, so waitFor can compare until the tiles are
 * there. The order of the titles counts too.
 */
const titles = () =>
  screen.queryAllByTestId(/^highlightsCardTitle/).map(({ props }) => String(props.children));

it.each([
  ['jana.malinova', ['Kredit', 'Dobití', 'Korimo TV', 'Nabídky Jubil']],
  ['petr.dvoracek', ['Vyúčtování', 'Zaplatit později', 'Korimo TV', 'Nabídky Jubil']],
  ['zdenek.halir', ['Vyúčtování', 'Korimo TV']],
  ['renata.kubickova', ['Předplatné', 'SIM', 'Změna tarifu', 'Korimo TV']],
  ['jiri.tesar', ['Předplatné', 'Mobilní data', 'Korimo TV', 'Nabídky Jubil']],
  ['oto.vymetal', ['Vyúčtování', 'Korimo TV']],
  ['radek.benda', ['Vyúčtování', 'Korimo TV']],
])('shows %s the small tiles %j', async (name, expected) => {
  await showHome(name);
  await waitFor(() => expect(titles()).toEqual(expected));
});

it.each([
  ['tereza.lipova', false],
  ['petr.dvoracek', false],
  ['karel.sykora', true],
])('offers a tariff only where the purchase lets in: %s, %s', async (name, isOffered) => {
  await showHome(name);
  // Waiting for this banner first makes the missing tariff below a result, not a banner row that
  // is still loading.
  await screen.findByText('Korimo TV Sport');
  expect(screen.queryByText('Mobilní tarify') !== null).toBe(isOffered);
});

it('shows a failed tile with a retry beside the others', async () => {
  // With count 1 a single request fails, so the retry gets a proper answer without the fault being
  // removed.
  await operator.addFault({ operation: 'getBillingAccount', count: 1, answer: { status: 503 } });
  await showHome('petr.dvoracek');
  const list = await tiles();
  await list.findByText('1 248 Kč');
  fireEvent.press(await list.findByText('Zkusit znovu'));
  await list.findByText('Zaplaťte o 14 dnů později');
});

it('holds the place of bills that have failed, and asks for them again', async () => {
  await operator.addFault({ operation: 'getCustomerBills', count: 1, answer: { status: 503 } });
  await showHome('petr.dvoracek');
  const list = await tiles();
  fireEvent.press(await list.findByText('Zkusit znovu'));
  await list.findByText('1 248 Kč');
});

it.each([
  ['jana.malinova', 'getBillingAccounts'],
  ['petr.dvoracek', 'GetProductList'],
  ['tereza.lipova', 'GetProductOfferingQualification'],
  ['tereza.lipova', 'GetSubscriberOrders'],
  ['tereza.lipova', 'GetPaymentInstruction'],
  ['ivana.prochazkova', 'GetProductList'],
])('%s keeps the home without %s, and only what needs it says so', async (name, operation) => {
  // Without a count the fault lasts until removeFaults, so repeated requests fail as well.
  await operator.addFault({ operation, answer: { status: 503 } });
  await showHome(name);
  await screen.findAllByText('Vaše služby se nepodařilo načíst.');
  await screen.findByText('Dobít kredit');
  // A failed answer leads to the product sections and not to the offers, since it does not prove
  // that the customer has nothing.
  expect(screen.queryByTestId(/^selectPlan/)).toBeNull();

  // The fault has to go before the retry is pressed, or the new request would fail like the first.
  await operator.removeFaults();
  fireEvent.press(screen.getAllByText('Zkusit znovu')[0]!);
  await waitFor(() => expect(screen.queryByText('Vaše služby se nepodařilo načíst.')).toBeNull());
});

it('offers nothing that has no price', async () => {
  const item = 'productOfferingQualificationItem';
  // Index 0 cuts the price out of the first item alone, so Korimo TV Start disappears while Korimo
  // TV Plus is still offered.
  const holes = [`data.${item}s.${item}.${item}.0.productOffering.productOfferingPrice`];
  await operator.addFault({ operation: 'GetProductOfferingQualification', answer: { holes } });
  await showHome('filip.novotny');
  await screen.findByTestId('selectPlan-Korimo TV Plus');
  expect(screen.queryByTestId('selectPlan-Korimo TV Start')).toBeNull();
  // The next test logs in the same customer and needs Korimo TV Start with its price.
  await operator.removeFaults();
});

it('offers plans to somebody with nothing, and takes the choice into the purchase', async () => {
  await showHome('filip.novotny');
  fireEvent.press(await screen.findByTestId('selectPlan-Korimo TV Start'));
  expect(store.getState().krtvPurchase.KRTVCard).toEqual({
    name: 'Korimo TV Start',
    price: 199,
  });
  // The spy is not cleared between tests, so only the last call is compared.
  expect(navigate).toHaveBeenLastCalledWith('KRTVPurchase3Screen');
  expect(screen.getByTestId('pickedPlan')).toHaveTextContent(/Korimo TV Start/);

  fireEvent.press(screen.getByText('Mobilní tarif'));
  fireEvent.press(await screen.findByTestId('selectPlan-Tarvo Basic'));
  expect(navigate).toHaveBeenLastCalledWith('TariffPurchaseNewCustomer');
});
