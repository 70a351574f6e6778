/*
 * Renders the recaps of three wizards against a running test operator and reads the prices as a
 * customer would see them. Before each test a login and a new cart are made, and the cart's ID is
 * put into the store, from where the recaps learn which order to show. Amounts are found by the
 * title in the same row, which ties each price to its meaning and not just to the screen.
 */
import { mutate, startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { fireEvent, screen } from '@testing-library/react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { setShoppingCartID } from '@/core/store/slices/tariffPurchase';
import { store } from '@/core/store/store';
import { useCreateCart } from '@/graphql/cart/createCart';
import { useAddPromoCart } from '@/graphql/cart/promotion';
import { Translator } from '@/packages/foundation/services/translator';
import { renderWithProviders } from '@/testing/render';
import DiscountVoucherModal from '../voucher/DiscountVoucherModal';
import { OrderRecap as FirstGeneration } from '../wizards/firstGeneration/OrderRecap';
import { OrderRecap as Migration } from '../wizards/migration/OrderRecap';
import { OrderRecap as NewCustomer } from '../wizards/newCustomer/OrderRecap';
import { simTexts } from './priceTexts';

// The loader's animation plays no part here, so it draws nothing.
jest.mock('@/core/ui/LottieLoader/LottieLoader', () => ({ LottieLoader: () => null }));
jest.mock('@/platform/webView', () => ({}));

/**
 * One operator serves the whole file, while cartID is replaced before each test, so a code added
 * to one cart does not reach the next.
 */
let operator: RunningOperator;
let cartID: string;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());

// The tariff costs 449 crowns, and 360 for its first six months.
beforeEach(async () => {
  // Comes first, since the cart is created for an account of the customer who is logged in.
  await operator.logIn('jana.malinova@example.com');
  cartID = await mutate(useCreateCart, {
    baNumber: '2000101',
    productID: 'TARVO_SUPER',
    productName: 'Super',
    productPrice: 360,
    serviceNumber: '',
  });
  // The recaps are rendered without props, so the ID has to be in the store before that.
  store.dispatch(setShoppingCartID(cartID));
});

/** The amount in the row whose title is this. */
async function amountBeside(title: string | RegExp) {
  // Waits for the title, as the prices arrive from the operator only after the first rendering.
  // The amounts can then be read at once.
  const row = await screen.findByText(title);
  // Gives undefined when no amount shares the title's row, and the expectation on it fails.
  return screen.getAllByTestId('priceTitle').find((amount) => rowOf(amount) === rowOf(row));
}

type Element = ReturnType<typeof screen.getByText>;
/**
 * Climbs to the nearest native View, passing the components in between. Two texts stand in one row
 * when this yields the same element for both.
 */
const rowOf = ({ parent }: Element): Element | null =>
  !parent || String(parent.type) === 'View' ? parent : rowOf(parent);

/**
 * The first wizard heads the later price with a text of its own, so simTexts cannot supply it.
 */
const firstWizardsLater = 'intro_screen_order_price_modal_tariff_price_after_alteration_title';

// KORIMO10 takes a tenth off the first months, 360 less 36 making 324. The later price has to stay
// at 449 in every case.
test.each([
  ['new customer’s', NewCustomer, simTexts.afterwards, undefined, '360 Kč'],
  ['new customer’s', NewCustomer, simTexts.afterwards, 'KORIMO10', '324 Kč'],
  ['migration’s', Migration, simTexts.afterwards, undefined, '360 Kč'],
  ['first wizard’s', FirstGeneration, firstWizardsLater, undefined, '360 Kč'],
  ['first wizard’s', FirstGeneration, firstWizardsLater, 'KORIMO10', '324 Kč'],
])(
  'the %s recap tells the first months’ price from the later one',
  async (_, Recap, later, promotionID, price) => {
    // Added before the recap is rendered, so the first prices it fetches already include the code.
    if (promotionID) await mutate(useAddPromoCart, { cartID, promotionID });
    renderWithProviders(<Recap />, { language: 'cs' });
    // The title ends in the length of the promotion, here the six months of the tariff.
    expect(await amountBeside(/6 měsíců$/)).toHaveTextContent(price);
    expect(await amountBeside(Translator.translate(later))).toHaveTextContent('449 Kč');
  },
);

test('a code that has been applied stands in its field until it is removed', async () => {
  await mutate(useAddPromoCart, { cartID, promotionID: 'KORIMO10' });
  // The modal has to be registered here, or pressing the link would have no component to open.
  const modals = { [ModalEnum.DISCOUNT_VOUCHER_CODE]: { component: DiscountVoucherModal } };
  renderWithProviders(<NewCustomer />, { language: 'cs', modals });
  fireEvent.press(
    await screen.findByText(Translator.translate('discount_voucher_discount_update')),
  );
  // An applied code can be read but not overwritten; it has to be removed first.
  expect(await screen.findByDisplayValue('KORIMO10')).toBeDisabled();
  fireEvent.press(screen.getByTestId('Discount_Voucher_Modal_Remove_Button'));
  // Searched for with a wait, because the field is released only after the removal has gone
  // through.
  expect(await screen.findByDisplayValue('')).toBeEnabled();
});
