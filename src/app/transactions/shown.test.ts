import { isShown, operator, press, pressId } from './testing/scene';

import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { crowns } from '@/core/format/crowns';
import { getKRTVCartId } from '@/core/store/selectors/krtvPurchase';
import { getCartId } from '@/core/store/selectors/tariffPurchase';
import { store } from '@/core/store/store';
import { gql } from '@/graphql/client/operation';
import { postQuery } from '@/graphql/client/postQuery';
import { itemPath } from '@/graphql/cart/itemPath';
import { questions, type Question } from './testing/questions';

interface Order {
  items: { action: string; offering: string }[];
  price: number;
  agreed?: { deliveredTo?: string; portedNumber?: string };
}

const CHANGED = 'Your order has changed';
const REVIEW = 'Review the order';

/** Says yes until the operator has an order, and gives what was shown at the last press. */
async function confirm(question: Question) {
  const orders = () => operator.read<Order>('orders');
  for (let asked = 0; asked < 3; asked++) {
    const seen = await question.confirm();
    await waitFor(async () => expect(isShown(CHANGED) || (await orders()).length > 0).toBe(true));
    const [order] = await orders();
    if (order) return { seen, order, asked };
    if (isShown(REVIEW)) {
      await press(REVIEW);
      // A dialog that is opened again while its sheet slides away keeps its content.
      await waitFor(() => expect(isShown(REVIEW)).toBe(false));
    }
  }
  throw new Error('It is never ordered.');
}

/** What another tab of the customer's does to the cart. */
async function changeElsewhere({ cart }: Question, offering: string) {
  const id = (cart === 'tv' ? getKRTVCartId : getCartId)(store.getState());
  const { getCart } = await postQuery(
    gql<
      { getCart: { cartItem: [{ id: string; cartItem: { id: string; action: string }[] }] } },
      object
    >`
      query ($id: String!) {
        getCart(cartId: $id) {
          cartItem {
            id
            cartItem {
              id
              action
            }
          }
        }
      }
    `,
    { id },
  );
  const [root] = getCart.cartItem;
  const tariff = root.cartItem.find(({ action }) => action === 'add')?.id ?? '';
  await postQuery(
    gql<object, object>`
      mutation ($id: String!, $path: String!, $offering: String) {
        updateCartItem(id: $id, path: $path, cartItem: { productOffering: { id: $offering } }) {
          id
        }
      }
    `,
    { id, path: itemPath(root.id, tariff), offering },
  );
}

async function enterCode(code: string) {
  await pressId(
    screen.queryByTestId('discountVocherArea') ? 'discountVocherArea' : 'discountVoucherArea',
  );
  fireEvent.changeText(await screen.findByTestId('discountVoucherInput'), code);
  await pressId('Discount_Voucher_Modal_Apply_Button');
  await waitFor(() => expect(screen.queryByTestId('Discount_Voucher_Modal')).toBeNull());
}

/** What happens while the question is open. */
interface Upset {
  name: string;
  play: (question: Question) => Promise<unknown>;
  fits?: (question: Question) => unknown;
  /** Whether the order is then another one, so that the customer must be asked again. */
  changesOrder: boolean;
}

const upsets: Upset[] = [
  { name: 'nothing in between', play: async () => {}, changesOrder: false },
  {
    name: 'another price',
    play: ({ offering }) => operator.setPrices({ [offering]: 777 }),
    changesOrder: true,
  },
  {
    name: 'another choice in a second tab',
    play: (question) =>
      changeElsewhere(question, question.cart === 'tv' ? 'KRTV_MAX' : 'TARVO_PREMIUM'),
    fits: ({ cart }) => cart,
    changesOrder: true,
  },
  {
    name: 'an expired cart',
    play: () => operator.expireCarts(),
    fits: ({ cart }) => cart,
    changesOrder: true,
  },
  {
    name: 'a code that ends',
    async play() {
      await enterCode('KORIMO10');
      await operator.setCodes({ KORIMO10: 0 });
    },
    fits: ({ takesCodes }) => takesCodes,
    changesOrder: true,
  },
];

const flat = (text: string) => text.replace(/\s/g, '');

/** The operator's orders and ledger are held against the screen of the last press. */
describe.each(questions)('$name', (question) => {
  for (const { name, play, fits = () => true, changesOrder } of upsets) {
    if (!fits(question)) continue;
    test(`is ordered as it was last shown, with ${name}`, async () => {
      await question.open();
      await play(question);
      const { seen, order, asked } = await confirm(question);
      expect(asked).toBe(Number(changesOrder));

      // The button names the amount, or else the question does.
      const shown = flat(/\d/.test(seen.button) ? seen.button : seen.screen);
      const charges = await operator.read<{ amount: number }>('ledger');
      for (const price of [order.price, ...charges.map(({ amount }) => amount)])
        expect(shown).toContain(flat(crowns(price)));
      if (question.isDelivered) expect(seen.screen).toContain(order.agreed?.deliveredTo ?? '?');
    });
  }
});
