import {
  app,
  beginAnew,
  buyElsewhere,
  enter,
  leave,
  moveToOtherDevice,
  operator,
  press,
  pressId,
  see,
} from './scene';

import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { setKRTVCartId } from '@/core/store/slices/krtvPurchase';
import { setShoppingCartID } from '@/core/store/slices/tariffPurchase';
import { store } from '@/core/store/store';
import { useCompletion } from '@/features/purchase/checkout/useCompletion';
import type { IntentKind } from '@/features/payments/transactions/intent';
import { usePurchaseCart, type PurchaseKind } from '@/features/purchase/shell/usePurchaseCart';
import { gql } from '@/graphql/client/operation';
import { postQuery } from '@/graphql/client/postQuery';
import { Translator } from '@/packages/foundation/services/translator';
import { queryClient } from '@/testing/render';

/** One way by which a customer pays or orders, through the app's own dialogs. */
export interface Road {
  name: string;
  /** Logs the customer in, with all that is there before the dialog. */
  prepare: () => Promise<void>;
  /** Opens the dialog and says yes. */
  go: () => Promise<unknown>;
  /** The same thing in another way, for a road over the payment page. */
  goAnotherWay?: () => Promise<unknown>;
  /** The call that orders, or makes the payment page ready. */
  operation: string;
  /** What its own dialog says of a success. */
  success: () => string | RegExp;
  /** The operator may want it paid on the page after all. */
  isPriced?: boolean;
  /** The operator's pending order tells that it is not needed again. */
  isSingle?: boolean;
}

const text = (key: string) => () => Translator.translate(key);
const open: typeof app.openModal = (...request) => act(() => app.openModal(...request));
const of = (customer: string) => () => enter(customer);

const SAVED_CARD = 'Payment_Modal_Cancel_Button';
const OTHER_CARD = 'Payment_Modal_Change_Card_Button';
const TEREZA = { baNumber: '2000301', serviceNumber: '420609100301' };

/** A dialog that asks which card, as a road for each. */
function withCards(road: Omit<Road, 'go'>, ask: () => unknown, onPage?: Partial<Road>) {
  const by = (card: string) => async () => {
    await ask();
    await pressId(card);
  };
  return {
    saved: { ...road, go: by(SAVED_CARD) },
    other: { ...road, go: by(OTHER_CARD), goAnotherWay: by(SAVED_CARD), ...onPage },
  };
}

export const DELIVER = gql<object, { id: string; type: string }>`
  mutation ($id: String!, $type: String!) {
    updateCartDeliveryInstructions(id: $id, deliveryInstructions: { type: $type }) {
      id
    }
  }
`;

export async function fillCart(kind: PurchaseKind) {
  const [root, offering] = kind === 'tv' ? ['PRKRTV', 'KRTV_PLUS'] : ['PRGSMSUB', 'TARVO_BASIC'];
  const { createCart } = await postQuery(
    gql<{ createCart: { id: string } }, object>`
      mutation {
        createCart(
          shoppingCartCreate: {
            cartItem: [
              {
                productOffering: { id: "${root}" }
                cartItem: [{ action: add, productOffering: { id: "${offering}" } }]
              }
            ]
          }
        ) {
          id
        }
      }
    `,
    {},
  );
  const { id } = createCart;
  // This delivery makes the cart that of an eSIM.
  if (kind === 'tariff') await postQuery(DELIVER, { id, type: 'TakeAway' });
  act(
    () =>
      void store.dispatch(
        kind === 'tv' ? setKRTVCartId({ KRTVCartId: id }) : setShoppingCartID(id),
      ),
  );
}

const withCart = (kind: PurchaseKind) => () => enter('tereza.lipova').then(() => fillCart(kind));

/** A wizard's last step, as far as its order goes. */
function Recap({ kind, onRead }: { kind: PurchaseKind; onRead?: () => void }) {
  const cart = usePurchaseCart(kind);
  const { complete, hasCard, sources } = useCompletion(cart, TEREZA.baNumber);
  const isRead = Boolean(cart.content);
  useEffect(() => void (isRead && onRead?.()), [isRead, onRead]);
  if (sources.some(({ isError }) => isError)) return <Text>It failed</Text>;
  return isRead && hasCard && <Text onPress={complete}>Complete the order</Text>;
}

function fromRecap(kind: PurchaseKind, onRead?: () => void) {
  act(() => app.setScreen(<Recap kind={kind} onRead={onRead} />));
}

const ORDER = 'CreateProductOrder';
const PAID = text('subscription_repay_modal_renewed_title');
const ORDERED = text('krtv_purchase_order_recap_success_order_completion_title');

const dayPass = {
  id: 'DASCOUNTTARVO01',
  name: 'Day pass',
  price: { value: 99, unit: 'czk' },
  isDASPackage: true,
  features: [],
};

export const openPack = () =>
  open(ModalEnum.ADDONS_BUY_ACTIVE_PAYMENT, {
    addOnsProduct: dayPass,
    line: { ...TEREZA, caNumber: '1000301' },
    rootId: '1',
    countryCode: 'US',
    pieces: 2,
  });

export const pack = withCards(
  { name: 'a pack', prepare: of('tereza.lipova'), operation: ORDER, success: PAID, isPriced: true },
  openPack,
);

export const tvRepayment = withCards(
  {
    name: 'the repayment of a TV',
    prepare: of('jiri.tesar'),
    operation: 'patchPaymentInstruction',
    success: PAID,
  },
  () =>
    open(ModalEnum.REPAY_KRTV_TARVO, { billingAccountId: '2000410', serviceNumber: '80100411' }),
  { operation: 'establishPayment' },
);

export const tv = withCards(
  { name: 'a new TV', prepare: withCart('tv'), operation: ORDER, success: ORDERED, isPriced: true },
  () => fromRecap('tv', () => app.openModal(ModalEnum.KRTV_ORDER_PAYMENT, TEREZA)),
);

export const tariff = withCards(
  {
    name: 'a new tariff',
    prepare: withCart('tariff'),
    operation: ORDER,
    success: () => /^(Successfully paid|Verification payment was successful)$/,
    isPriced: true,
  },
  () => {
    fromRecap('tariff', () => app.openModal(ModalEnum.VERIFICATION_PAYMENT, TEREZA));
    return pressId('one_czk_confirmation_modal_btn');
  },
);

export const atOnce: Road = {
  name: 'a tariff straight from its recap',
  prepare: withCart('tariff'),
  go() {
    fromRecap('tariff');
    return press('Complete the order');
  },
  operation: ORDER,
  success: () => new RegExp(`^(${ORDERED()}|Your order went through)$`),
  isPriced: true,
};

export const renewal: Road = {
  name: 'a renewal',
  prepare: of('lucie.hruskova'),
  go() {
    open(ModalEnum.RENEW_PLAN);
    return pressId('PlanSelection-Btn');
  },
  operation: 'RenewProductOrder',
  success: text('subscription_renew_modal_renewed'),
  isPriced: true,
  isSingle: true,
};

/** The operator wants a card first. */
export const renewalOnPage: Road = {
  ...renewal,
  name: 'a renewal on the page',
  async prepare() {
    await renewal.prepare();
    await operator.setOrdering({ asksForCard: true });
  },
  async goAnotherWay() {
    open(ModalEnum.RENEW_PLAN);
    await press(/^300 Mb/);
    await pressId('PlanSelection-Btn');
  },
};

const changeTo = (speed: RegExp) => async () => {
  open(ModalEnum.CHANGE_SUBSCRIPTION);
  await press(speed);
  await pressId('confirmPickDataButton');
};

export const change: Road = {
  name: 'a change of tariff',
  prepare: of('tereza.lipova'),
  go: changeTo(/^300 Mb/),
  operation: ORDER,
  success: text('tariff_change_ok_title'),
  isSingle: true,
};

export const changeBack: Road = {
  ...change,
  name: 'a plan chosen again on the same day',
  async prepare() {
    await change.prepare();
    for (const go of [change.go, changeTo(/^50 Mb/)]) {
      await go();
      await see(change.success());
      await leave();
      // A cheaper plan begins with the next payment.
      await operator.skip(13 * 24 * 3600);
      queryClient.clear();
    }
    await beginAnew();
  },
};

export const suspension: Road = {
  name: 'a suspension',
  prepare: of('tereza.lipova'),
  async go() {
    open(ModalEnum.SUSPEND_SUBSCRIPTION);
    const name = Translator.translate('subscription_status_box_suspend_footer_link');
    fireEvent.press(await screen.findByRole('button', { name }));
  },
  operation: 'SuspendProductOrder',
  success: text('subscription_suspended'),
  isSingle: true,
};

const cancelling = (serviceNumber: string) => () => {
  open(ModalEnum.CANCEL_SUBSCRIPTION, { serviceNumber });
  return pressId('cancel_subscription_modal_cancel_button');
};

export const cancellation: Road = {
  ...suspension,
  name: 'a cancellation',
  go: cancelling(TEREZA.serviceNumber),
  // The code for taking the number elsewhere.
  success: () => /^\d{14}$/,
};

export const tvCancellation: Road = {
  ...suspension,
  name: 'the cancellation of a TV',
  prepare: of('hana.vrbova'),
  go: cancelling('80100402'),
  success: text('cancel_KRTV_subscription_modal_success_title'),
};

export const newESim: Road = {
  name: 'a new eSIM',
  prepare: of('stepan.urban'),
  go() {
    open(ModalEnum.REISSUE_ESIM);
    return pressId('Reissue_eSim_Modal_View_Cta_Primary');
  },
  operation: ORDER,
  success: text('reissue_esim_modal_success_title'),
  isSingle: true,
};

export const CARD_DELIVERY = {
  serviceNumber: TEREZA.serviceNumber,
  selectedMethod: 'CzechPost',
  givenName: 'Tereza',
  familyName: 'Lipová',
  phone: TEREZA.serviceNumber,
  streetName: 'Česká',
  streetNr: '12',
  streetNrLast: '3',
  city: 'Brno',
  postcode: '602 00',
};

export const newCard: Road = {
  ...newESim,
  name: 'a new SIM card',
  prepare: of('tereza.lipova'),
  go: async () => open(ModalEnum.REISSUE_SIM, { ...CARD_DELIVERY }),
  success: text('reissue_sim_success_title'),
};

export const activation: Road = {
  name: 'the activation of a SIM card',
  prepare: of('lukas.benes'),
  go: async () => open(ModalEnum.ACTIVATE_SIM, { serviceNumber: undefined }),
  operation: ORDER,
  success: text('activate_sim_success_modal_title'),
  isSingle: true,
};

export async function payPart(amount: string) {
  open(ModalEnum.Payment, { id: '2000202' });
  await press('Other amount');
  fireEvent.changeText(screen.getByTestId('amount_input'), amount);
  await press('Pay bill now');
}

export const bill: Road = {
  name: 'a bill',
  prepare: of('petr.dvoracek'),
  go() {
    open(ModalEnum.Payment, { id: '2000202' });
    return press('Pay bill now');
  },
  goAnotherWay: () => payPart('700'),
  operation: 'establishPayment',
  success: () => /bill is paid!$/,
};

const payBill = (billId: string) => async () => {
  open(ModalEnum.Payment, { id: '2000202', billId });
  await press('Pay bill now');
};

export const payNewest = payBill('770020207');

async function payElsewhere(pay: () => Promise<unknown>) {
  await pay();
  await see('page: pay');
  await buyElsewhere(bill.operation);
  await moveToOtherDevice();
  await beginAnew();
}

/** As much is left of the newest bill as of an older one. */
export async function prepareLikeBills() {
  await bill.prepare();
  await payElsewhere(() => payPart('1159'));
}

export const equalBill: Road = {
  ...bill,
  name: 'a bill like another one that was paid elsewhere',
  async prepare() {
    await prepareLikeBills();
    await payElsewhere(payNewest);
  },
  go: payBill('770020204'),
  goAnotherWay: undefined,
};

export const topUp: Road = {
  ...bill,
  name: 'a top-up',
  prepare: of('jana.malinova'),
  async go() {
    open(ModalEnum.TOP_UP);
    fireEvent.changeText(await screen.findByLabelText('Mobile phone number'), '609 100 101');
    await press('Confirm');
    await press('Continue');
  },
  goAnotherWay: undefined,
  success: text('topup_recharge_success_title'),
};

export const cardChange: Road = {
  ...bill,
  name: 'a change of card',
  prepare: of('tereza.lipova'),
  go() {
    open(ModalEnum.CARD_DETAILS);
    return pressId(OTHER_CARD);
  },
  goAnotherWay: undefined,
  success: text('change_card_details_success_title'),
};

export const repayment: Road = {
  ...bill,
  name: 'a repayment',
  prepare: of('ondrej.kosina'),
  go: async () => open(ModalEnum.REPAY_SUBSCRIPTION),
  goAnotherWay: undefined,
  success: PAID,
};

/** By the kind of intent. Each test file crosses one group, whole. */
export const roadsOfLines = {
  renewal: [renewal],
  change: [change, changeBack],
  suspension: [suspension],
  cancellation: [cancellation],
  tvCancellation: [tvCancellation],
  newSim: [newESim, newCard],
  activation: [activation],
};
export const roadsOfPayments = {
  bill: [bill, equalBill],
  topUp: [topUp],
  card: [cardChange],
  repayment: [repayment],
};
export const roadsOfPurchases = { pack, tariff, tv };

// A kind without a road does not compile.
({ ...roadsOfLines, ...roadsOfPayments, ...roadsOfPurchases }) satisfies Record<
  Exclude<IntentKind, 'block' | 'unblock'>,
  object
>;
