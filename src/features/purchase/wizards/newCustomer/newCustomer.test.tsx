/*
 * Drives the new customer's wizard through its screens against a running test operator, with the
 * app's own store and query client. Before each case a customer is logged in, the stored purchase
 * is cleared, the contact is filled in and a tariff is picked, so a case starts at the delivery
 * step. The last case undoes this setup to begin as a visitor.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { KRIDClient } from '@/api/identity/kridClient';
import { removeUser } from '@/core/store/slices/login';
import { clearStorage, setContactDraft } from '@/core/store/slices/tariffPurchase';
import { store } from '@/core/store/store';
import type { Cart } from '@/graphql/cart/cart';
import { selectCartItems } from '@/graphql/cart/cartRecap';
import { Translator } from '@/packages/foundation/services/translator';
import { queryClient, renderWithProviders } from '@/testing/render';
import TariffPurchaseForNewCustomerScreen from './TariffPurchaseForNewCustomerScreen';

jest.mock('@/core/ui/LottieLoader/LottieLoader', () => ({ LottieLoader: () => null }));
// Each case passes through several screens and requests, for which Jest's default of five seconds
// is short.
jest.setTimeout(30_000);

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());

/**
 * Drafted beforehand so that the cases need to fill in only what they are about.
 */
const contact = {
  givenName: 'Jana',
  familyName: 'Malinová',
  phone: '777 123 456',
  streetName: 'Česká',
  houseNo: '12/3',
  city: 'Brno',
  postcode: '602 00',
};

/**
 * Waits for the element to appear, so a press may directly follow a change of step.
 */
const press = async (testID: string) => fireEvent.press(await screen.findByTestId(testID));
const purchase = () => store.getState().tariffPurchase;

/**
 * Waits for the button first, as pressing a disabled one does nothing. The first recap row then
 * proves that the next step was reached.
 */
async function goOn() {
  await waitFor(() => expect(screen.getByTestId('onboarding_step_button_continue')).toBeEnabled());
  await press('onboarding_step_button_continue');
  await screen.findByTestId('orderDetail-0');
}

/**
 * Reads the cached cart under the ID in the store. The root item comes before the SIM in the
 * string, so one pattern can check both in that order.
 */
function inCart() {
  const entry = queryClient.getQueryData<{ cart: Cart }>(['cart', purchase().shoppingCartID]);
  const { root, sim } = selectCartItems(entry?.cart);
  return JSON.stringify([root?.characteristic, sim?.characteristic]);
}

beforeEach(async () => {
  await operator.logIn('karel.sykora@example.com');
  // Clearing comes before the draft, so nothing of the former case remains and the form starts
  // from this contact.
  store.dispatch(clearStorage());
  store.dispatch(setContactDraft(contact));
  renderWithProviders(<TariffPurchaseForNewCustomerScreen />, { language: 'en' });
  await press('selectPlan-Tarvo Super');
});

it('takes the eSIM and the transfer out of the cart when the customer thinks better', async () => {
  await press('onPressPickDataCardArea-purchase_type-HAVE_SIM');
  await press('deliveryMethod-0');
  fireEvent.changeText(screen.getByTestId('phone_number_input_field'), '777 123 456');
  fireEvent.changeText(screen.getByTestId('code_input_field'), '12345678901234');
  await press('date_input_field');
  // The number and the code are not enough: the button stays disabled until a day is chosen.
  expect(screen.getByTestId('onboarding_step_button_continue')).toBeDisabled();
  // The days are the radios whose label ends in a year; the first that is not disabled is taken.
  fireEvent.press(screen.getAllByRole('radio', { name: /20\d\d$/, disabled: false })[0]!);
  await goOn();
  // The number typed as 777 123 456 is in the cart with the prefix 420 and without spaces.
  expect(inCart()).toMatch(/420777123456.*eSIM/);

  // The third recap row is the delivery, and pressing it leads back to that step.
  await press('orderDetail-2');
  await press('onPressPickDataCardArea-purchase_type-DONT_HAVE_SIM');
  await press('deliveryMethod-1');
  await goOn();
  expect(inCart()).toContain('uSIM Trio');
  // Adding the new SIM is not enough; the transfer and the eSIM must both be gone from the cart.
  expect(inCart()).not.toMatch(/portIn|eSIM/);
  expect(screen.getByText('New phone number')).toBeOnTheScreen();
});

it('still says what is wrong with an address after a look at the other tariffs', async () => {
  await press('deliveryMethod-1');
  // Four digits, where the postcode of the contact above has five.
  fireEvent.changeText(screen.getByTestId('deliveryAddressPostCode'), '1100');
  // Going back and picking the tariff again leaves the field untouched, so the message must come
  // from what was kept.
  await press('tariffScreenBackButton');
  await press('selectPlan-Tarvo Super');
  expect(
    await screen.findByText(Translator.translate('form_error_post_code_pattern')),
  ).toBeOnTheScreen();
});

it('does not let a cart that tells no price be ordered', async () => {
  await press('onPressPickDataCardArea-purchase_type-DONT_HAVE_SIM');
  await press('deliveryMethod-1');
  await goOn();
  // Leaves the total price out of the answer. Both cart operations get the fault, so neither can
  // supply the price.
  const holes = ['data.cart.cartItem.cartItem.itemTotalPrice'];
  for (const operation of ['GetCart', 'GetCarts'])
    await operator.addFault({ operation, answer: { holes } });
  // Makes the cart on screen be read again, now without its price.
  await act(() => queryClient.invalidateQueries({ queryKey: ['cart'] }));
  const retry = await screen.findByText(Translator.translate('button_try_again'));
  expect(screen.queryByTestId('orderDetail-0')).toBeNull();

  // The faults must go before the retry, which would otherwise get the same answer.
  await operator.removeFaults();
  fireEvent.press(retry);
  await screen.findByTestId('orderDetail-0');
});

it('offers no day for a code that is turned down', async () => {
  await press('onPressPickDataCardArea-purchase_type-HAVE_SIM');
  await press('deliveryMethod-0');
  fireEvent.changeText(screen.getByTestId('phone_number_input_field'), '777123456');
  fireEvent.changeText(screen.getByTestId('code_input_field'), '00000000000000');
  // Waiting for the message matters: before the code has been judged, a missing date field would
  // prove nothing.
  await screen.findByText(Translator.translate('code_input_error_text'));
  expect(screen.queryByTestId('date_input_field')).toBeNull();
  expect(screen.getByTestId('onboarding_step_button_continue')).toBeDisabled();
});

it('has a visitor log in before there is anything to fill in', async () => {
  // The screen is unmounted before the user is removed, so the old one does not react to the
  // logout.
  screen.unmount();
  store.dispatch(removeUser());
  store.dispatch(clearStorage());
  await operator.visit();
  // A promise that never settles holds the login open, so the screen can be examined while it
  // waits.
  const loginPage = jest.spyOn(KRIDClient, 'initialize').mockReturnValue(new Promise(() => {}));
  renderWithProviders(<TariffPurchaseForNewCustomerScreen />, { language: 'en' });
  await press('selectPlan-Tarvo Super');
  await waitFor(() => expect(loginPage).toHaveBeenCalled());
  // Checked only after the login page was asked for, when the delivery step would otherwise be
  // showing its button.
  expect(screen.queryByTestId('onboarding_step_button_continue')).toBeNull();
});
