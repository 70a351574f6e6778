import {
  app,
  holdAnswer,
  isShown,
  leave,
  lock,
  operator,
  press,
  pressId,
  see,
  UNKNOWN,
} from './testing/scene';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { selectCurrentAccountId } from '@/core/session/currentAccountSelectors';
import { selectLine } from '@/core/session/line';
import { getKRTVCartId } from '@/core/store/selectors/krtvPurchase';
import { getCartId } from '@/core/store/selectors/tariffPurchase';
import { setServiceNumberFromDashboard } from '@/core/store/slices/currentAccount';
import { store } from '@/core/store/store';
import { gql } from '@/graphql/client/operation';
import { postQuery } from '@/graphql/client/postQuery';
import { queryClient } from '@/graphql/client/queryClient';
import { itemPath } from '@/graphql/cart/itemPath';
import { Translator } from '@/packages/foundation/services/translator';
import {
  ALENA,
  choose,
  enterWizard,
  HOUSEHOLD,
  questions,
  STUDIO,
  typeAddress,
  ZDENEK,
  type Question,
  type Wizard,
} from './testing/questions';

interface Order {
  billingAccountId: string;
  /** Missing while a new line has none. */
  serviceNumber?: string;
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

const cartIdOf = ({ wizard }: Question) =>
  (wizard?.kind === 'tv' ? getKRTVCartId : getCartId)(store.getState());

/** Another device of the customer's sends the cart's content elsewhere. */
const moveElsewhere = (question: Question) =>
  postQuery(
    gql<object, object>`
      mutation ($id: String!, $type: String) {
        updateCartDeliveryInstructions(
          id: $id
          deliveryInstructions: {
            type: $type
            geographicSite: { place: [{ streetName: "Nová", streetNr: "9", city: "Zlín" }] }
          }
        ) {
          id
        }
      }
    `,
    { id: cartIdOf(question), type: question.wizard?.kind === 'tv' ? 'TakeAway' : 'CzechPost' },
  );

/** Another device of the customer's puts the dearest plan into the cart. */
async function changeElsewhere(question: Question) {
  const offering = question.wizard?.kind === 'tv' ? 'KRTV_MAX' : 'TARVO_PREMIUM';
  const id = cartIdOf(question);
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
  await see('Change');
}

const fail = (operation: string, answer: object) =>
  operator.addFault({ operation, answer, count: 1 });
const loseAnswer = (operation: string) => fail(operation, { afterActing: true, refuse: true });

const [NEW_NUMBER, OWN_NUMBER] = ['New phone number', 'Current phone number'];

/** From the recap: asks for another number than the cart has. */
async function changeNumber(row: string, tab: string) {
  await press(row);
  await press(Translator.translate(tab));
  if (!tab.includes('first')) {
    fireEvent.changeText(await screen.findByTestId('phone_number_input_field'), '777 123 456');
    fireEvent.changeText(screen.getByTestId('code_input_field'), '12345678901234');
    await pressId('date_input_field');
    fireEvent.press(screen.getAllByRole('radio', { name: /20\d\d$/, disabled: false })[0]!);
  }
  await waitFor(() => expect(screen.getByTestId('new_sim_modal_btn')).toBeEnabled());
  await pressId('new_sim_modal_btn');
}

/** The operator moves the number here, and the customer only hears that something went wrong. */
async function moveNumberUnanswered() {
  await loseAnswer('UpdateCartItem');
  await changeNumber(NEW_NUMBER, 'new_sim_modal_tabs_second_tab');
  const failure = Translator.translate('something_went_wrong');
  await see(failure);
  act(() => app.closeAll());
  await waitFor(() => expect(isShown(failure)).toBe(false));
}

/** Leaves the wizard, comes back to its plans, and goes as far as the recap with the usual one. */
async function pickAgain(wizard: Wizard) {
  await leave();
  enterWizard(wizard);
  await wizard.pick();
  if (wizard.kind === 'tv') await wizard.fill();
  await screen.findByTestId('orderDetail-0');
}

/** What happens while the question is open. */
interface Upset {
  name: string;
  play: (question: Question) => unknown;
  fits?: (question: Question) => unknown;
  /** The order is then another one than is shown, so that the customer must be asked again. */
  changesOrder?: boolean;
  /** What the customer has wished for by now, as the operator names it. */
  wish?: Order['agreed'];
}

/** Two accounts of those who have several. */
const accounts = new Map([
  [ALENA, [HOUSEHOLD, STUDIO]],
  [ZDENEK, ['2000110', '2000111']],
]);

function chooseOther({ customer }: Question) {
  const [first = '', second = ''] = accounts.get(customer) ?? [];
  choose(selectCurrentAccountId(store.getState()) === second ? first : second);
}

const hasOtherAccount = ({ customer }: Question) => accounts.has(customer);
const hasCart = ({ wizard }: Question) => wizard;
const takesCodes = ({ wizard }: Question) => wizard?.takesCodes;
const sendsSim = ({ wizard }: Question) => wizard?.kind === 'tariff';

/** The recap of a migration leads to no other number. */
const takesNumber = (question: Question) => sendsSim(question) && takesCodes(question);

const upsets: Upset[] = [
  { name: 'nothing in between', play: () => {} },
  {
    name: 'a turned phone, another account and another line in front of the home',
    play(question) {
      act(() => Dimensions.set({ window: { width: 844, height: 390, scale: 2, fontScale: 1 } }));
      chooseOther(question);
      act(() => void store.dispatch(setServiceNumberFromDashboard('420609100712')));
    },
    fits: hasOtherAccount,
  },
  {
    name: 'the lock, a new login and another account',
    async play(question) {
      await lock();
      chooseOther(question);
      enterWizard(question.wizard!);
      await screen.findByTestId('orderDetail-0');
    },
    fits: (question) => question.wizard && hasOtherAccount(question),
  },
  {
    name: 'another price',
    play: ({ offering }) => operator.setPrices({ [offering]: 777 }),
    changesOrder: true,
  },
  {
    name: 'another choice on another device',
    play: changeElsewhere,
    fits: hasCart,
    changesOrder: true,
  },
  {
    name: 'another address on another device',
    play: moveElsewhere,
    fits: hasCart,
    changesOrder: true,
    wish: { deliveredTo: 'Nová 9, Zlín' },
  },
  {
    name: 'an expired cart',
    play: () => operator.expireCarts(),
    fits: hasCart,
    changesOrder: true,
  },
  {
    name: 'a code that ends',
    async play() {
      await enterCode('KORIMO10');
      await operator.setCodes({ KORIMO10: 0 });
    },
    fits: takesCodes,
    changesOrder: true,
  },
  {
    name: 'a code whose removal is not answered',
    async play() {
      await enterCode('KORIMO10');
      await loseAnswer('RemoveFromCart');
      await press('Change');
      await pressId('Discount_Voucher_Modal_Remove_Button');
      await screen.findByRole('alert');
      act(() => app.closeAll());
    },
    fits: takesCodes,
  },
  {
    name: 'a transfer of the number that is not answered',
    play: moveNumberUnanswered,
    fits: takesNumber,
    wish: { portedNumber: '420777123456' },
  },
  {
    name: 'a transfer that is not answered, and a new number after all',
    async play() {
      await moveNumberUnanswered();
      await changeNumber(OWN_NUMBER, 'new_sim_modal_tabs_first_tab');
      await see(NEW_NUMBER);
    },
    fits: takesNumber,
  },
  {
    name: 'another plan whose saving is not answered, and the first one again',
    async play({ wizard }) {
      await pressId('orderDetail-0');
      await loseAnswer('UpdateCartItem');
      await wizard!.pick(true);
      await see('Try again');
      await pickAgain(wizard!);
    },
    fits: hasCart,
  },
  {
    name: 'another plan that is answered after the first one has been picked again',
    async play({ wizard }) {
      await pressId('orderDetail-0');
      const answer = holdAnswer('UpdateCartItem');
      await wizard!.pick(true);
      await answer.hasActed();
      await pickAgain(wizard!);
      answer.release();
    },
    fits: hasCart,
  },
  {
    name: 'a corrected address whose saving fails, and the same plan again',
    async play({ wizard }) {
      typeAddress('Dlouhá');
      await press('Czech post');
      await fail('CartBatchUpdates', { status: 503 });
      await wizard!.fill();
      await see('Try again');
      await pressId('tariffScreenBackButton');
      await wizard!.pick();
      await wizard!.fill();
      await screen.findByTestId('orderDetail-0');
    },
    fits: sendsSim,
    wish: { deliveredTo: 'Dlouhá 12/3, Brno' },
  },
];

const flat = (text: string) => text.replace(/\s/g, '');

/** The operator's orders and ledger are held against the screen of the last press. */
describe.each(questions)('$name', (question) => {
  for (const { name, play, fits = () => true, changesOrder = false, wish = {} } of upsets) {
    if (!fits(question)) continue;
    test(`is ordered as it was last shown, with ${name}`, async () => {
      await question.open();
      // Else the screen might follow the upset by itself.
      await waitFor(() => expect(queryClient.isFetching()).toBe(0));
      const { baNumber, serviceNumber } = selectLine(store.getState(), question.serviceNumber);
      await play(question);
      const { seen, order, asked } = await confirm(question);
      expect(asked).toBe(Number(changesOrder));
      expect(order.billingAccountId).toBe(baNumber);
      expect([undefined, serviceNumber]).toContain(order.serviceNumber);
      expect({ ...order.agreed }).toMatchObject(wish);

      // The button names the amount, or else the question does.
      const shown = flat(/\d/.test(seen.button) ? seen.button : seen.screen);
      const charges = await operator.read<{ amount: number }>('ledger');
      for (const price of [order.price, ...charges.map(({ amount }) => amount)])
        expect(shown).toContain(flat(crowns(price)));
      if (question.wizard) expect(seen.screen).toContain(order.agreed?.deliveredTo ?? '?');
      expect(seen.screen.includes(OWN_NUMBER)).toBe(Boolean(order.agreed?.portedNumber));
    });
  }
});

test('a migration that is taken up after its cart has expired gets a new one', async () => {
  const question = questions.find(({ name }) => name === 'a migration')!;
  const { fill } = question.wizard!;
  await question.open();
  await operator.expireCarts();
  await leave();
  // By then the preview of the order is forgotten, and has to be made again.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  enterWizard(question.wizard!);
  await press('Try again');
  await fill();
  await screen.findByTestId('orderDetail-0');
  expect(await confirm(question)).toMatchObject({ asked: 0 });
});

test('a cart that may have been ordered is not made anew', async () => {
  const question = questions.find(({ name }) => name === 'a TV')!;
  await question.open();
  await operator.setOrdering({ takesRepeats: false });
  await loseAnswer('CreateProductOrder');
  const answer = holdAnswer('CreateProductOrder');
  await question.confirm();
  await answer.hasActed();
  await operator.addFault({ operation: 'getBillingAccountOrders', answer: { status: 503 } });
  answer.release();
  await press('Order again');
  await see(UNKNOWN);
  act(() => app.closeAll());
  await waitFor(() => expect(isShown(UNKNOWN)).toBe(false));
  await question.confirm();
  await see(CHANGED);
  expect(await operator.read('orders')).toHaveLength(1);
});
