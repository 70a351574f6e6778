/*
 * Checks what customers are told, and what is charged or ordered, when a purchase does not run
 * straight through: lost or late answers, pages that are left, ended logins, restarts, other
 * devices and books that lag. A test prepares a road, starts it with go and acts on the payment
 * page through its buttons. Faults and held answers are set up before the request they are meant
 * for. The outcome is read from the screen, from the app's records and from the operator's charges
 * and orders.
 */
import {
  AGAIN,
  app,
  buyElsewhere,
  charges,
  CHECK,
  count,
  enter,
  holdAnswer,
  isShown,
  leave,
  lock,
  moveToOtherDevice,
  operator,
  payLate,
  press,
  pressId,
  readScreen,
  records,
  restart,
  see,
  TOLD,
  UNKNOWN,
  UNSETTLED,
} from './testing/scene';

import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert, AppState, Text } from 'react-native';

import { logFBEvent } from '@/core/analytics/facebookEvents';
import { modalAdapter } from '@/core/modals/modalAdapter';
import { ModalEnum } from '@/core/modals/modalEnum';
import { goHome } from '@/core/navigation/goHome';
import { selectUserId } from '@/core/session/loginSelectors';
import { resetPaymentEstablishmentDT } from '@/core/store/slices/repay';
import { store } from '@/core/store/store';
import { beginLogin, endLogin } from '@/features/login/endLogin';
import { gateOf } from '@/features/payments/transactions/gate';
import { keyOf } from '@/features/payments/transactions/intent';
import { forgetOldJournals } from '@/features/payments/transactions/journal';
import { useGetCustomerBills } from '@/graphql/billing/customerBills';
import { postQuery } from '@/graphql/client/postQuery';
import { useKRTVTarvo } from '@/graphql/model/tvSubscription/useKRTVTarvo';
import { useSubscription } from '@/graphql/model/subscription/useSubscription';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { queryClient } from '@/testing/render';
import { RepaymentsObserver } from '../observers/RepaymentsObserver';
import {
  bill,
  CARD_DELIVERY,
  cardChange,
  change,
  DELIVER,
  equalBill,
  fillCart,
  newCard,
  pack,
  payNewest,
  payPart,
  prepareLikeBills,
  renewal,
  repayment,
  tariff,
  topUp,
  tv,
  tvRepayment,
  type Road,
} from './testing/roads';

const MAYBE_PAID = 'Have you paid this already?';
const PAY = 'No, pay now';

/** The app asks for what is under way every ten seconds. */
const SLOW = { timeout: 25_000 };

/**
 * Pays while the settlement fails, and then closes the dialog. The fault has no count, so later
 * attempts fail too until a test removes it, and the record stays open until then.
 */
async function leaveUnsettled(road: Road) {
  await road.prepare();
  await operator.addFault({ operation: 'settlePayment', answer: { graphqlError: 'Down' } });
  await road.go();
  await press('page: pay');
  await see(UNSETTLED);
  await leave();
}

test('a payment that never settles bars nothing else, and ends a day after it began', async () => {
  await leaveUnsettled(pack.other);
  // The starting time serves below to tell this record from the one that the card change adds.
  const { since } = records()[0]!;
  await cardChange.go();
  await see('page: pay');
  await leave();

  // An hour before the day is over the record must survive a restart. At exactly 24 hours it must
  // go, so the limit itself already counts as over.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(since + 23 * 3_600_000);
  restart();
  await waitFor(() => expect(records()).toContainEqual(expect.objectContaining({ since })));
  clock.mockReturnValue(since + 24 * 3_600_000);
  await waitFor(() => expect(records()).not.toContainEqual(expect.objectContaining({ since })));
  clock.mockRestore();
});

test('nothing is left of a customer who does not come back', async () => {
  await leaveUnsettled(topUp);
  const isKept = async () =>
    (await AsyncStorage.getAllKeys()).some((key) => key.startsWith('transactions'));
  act(() => endLogin('logout'));
  // The first sweep has to leave the journal alone, since it is not a day old. This shows that
  // logging out does not delete it and that age decides.
  await forgetOldJournals();
  expect(await isKept()).toBe(true);
  // The new spy still passes calls through while its argument is worked out, so this is the real
  // time plus 24 hours.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 24 * 3_600_000);
  await forgetOldJournals();
  clock.mockRestore();
  expect(await isKept()).toBe(false);
});

test('a clock that is put forward on the payment page changes nothing', async () => {
  await topUp.prepare();
  await topUp.go();
  await see('page: pay');
  // The real function is taken out first. Inside the replacement, Date.now would be the
  // replacement itself and would call itself without end. The 25 hours go beyond the day after
  // which a record ends.
  const { now } = Date;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 25 * 3_600_000);
  await press('page: pay');
  await see(topUp.success());
  clock.mockRestore();
});

test('nothing is ordered before its record is written', async () => {
  await pack.saved.prepare();
  const storage = jest.mocked(AsyncStorage.setItem);
  // The storage is a mock already. Its own implementation is kept, so that the entries are still
  // written and it can be put back at the end.
  const write = storage.getMockImplementation()!;
  const ordered: number[] = [];
  // Each write of a record is held up for half a second, and then the operator's orders are
  // counted. An order sent without waiting for the write would have arrived by then. Only the
  // first count matters, as later writes may follow the order.
  storage.mockImplementation(async (...entry) => {
    if (entry[0].startsWith('transactions')) {
      await new Promise((resolve) => setTimeout(resolve, 500));
      ordered.push((await operator.read('orders')).length);
    }
    return write(...entry);
  });
  await pack.saved.go();
  await see(pack.saved.success());
  storage.mockImplementation(write);
  expect(ordered[0]).toBe(0);
});

test.each([bill, repayment])(
  'what another device has just paid is not paid again unasked: $name',
  async (road) => {
    await road.prepare();
    // With late books the operator's bills do not show the first payment yet, so on the second
    // device the app can only ask whether it was for the same thing.
    await operator.setOrdering({ booksLate: true });
    await road.go();
    await press('page: pay');
    await see(road.success());
    await leave();
    await moveToOtherDevice();
    await road.go();
    await see(MAYBE_PAID);
    await press(PAY);
    await see('page: pay');
  },
);

test('a bill that may have been paid elsewhere can be paid on its open page, until the books know', async () => {
  await bill.prepare();
  await operator.setOrdering({ booksLate: true });
  await bill.go();
  await see('page: pay');
  // The bill is paid on another device while the page here is open. The app notices it after the
  // restart and has to ask before it shows the page again.
  await buyElsewhere(bill.operation);
  restart();
  await see(MAYBE_PAID);
  await press(PAY);
  await see('page: pay');
  // The answer must outlast a restart: the page comes back without the question. Once the books
  // have caught up, the bill counts as paid, whatever the customer has answered.
  restart();
  await see('page: pay');
  await operator.skip(60);
  await see('This is paid already');
});

test('a subscription is repaid unasked after another device has repaid a cheaper one', async () => {
  const line = { baNumber: '2000712', serviceNumber: '420609100712', caNumber: '1000711' };
  await enter('alena.brozova');
  act(() => app.openModal(ModalEnum.REPAY_SUBSCRIPTION, line));
  await see('page: pay');
  await buyElsewhere('establishPayment');
  await moveToOtherDevice();
  // The same account as before but another service number, so the repayment made elsewhere was for
  // something else and must not raise a question.
  const tv = { billingAccountId: line.baNumber, serviceNumber: '80100713' };
  act(() => app.openModal(ModalEnum.REPAY_KRTV_TARVO, tv));
  await pressId('Payment_Modal_Change_Card_Button');
  await see('page: pay');
});

/**
 * Pays in this app and closes the dialog, so that the app has its own record of the payment.
 */
const here = async (pay: () => Promise<unknown>) => {
  await pay();
  await press('page: pay');
  await see(bill.success());
  await leave();
};
/**
 * Opens the page here but has the payment made on another device, so that the app knows of it only
 * through the operator.
 */
const elsewhere = async (pay: () => Promise<unknown>) => {
  await pay();
  await see('page: pay');
  await buyElsewhere(bill.operation);
  await leave();
};

// Two bills of the same amount cannot be told apart by a payment that was made elsewhere, so the
// app has to ask. A payment made here is known to be for the other bill and raises no question. In
// the third case the payment made elsewhere decides, although there is one from here as well.
test.each([
  ['the other one was paid elsewhere', true, () => elsewhere(payNewest)],
  ['the other one was paid here', false, () => here(payNewest)],
  [
    'the other one was paid here and this one elsewhere',
    true,
    async () => {
      await here(payNewest);
      await elsewhere(equalBill.go);
    },
  ],
])('of two like bills, while the books lag and %s: asked %s', async (_, isAsked, pay) => {
  await prepareLikeBills();
  await operator.setOrdering({ booksLate: true });
  await pay();
  await equalBill.go();
  if (isAsked) {
    await see(MAYBE_PAID);
    await press(PAY);
  }
  await see('page: pay');
});

test('whoever has said that a payment was for another bill is not asked again after a refused card', async () => {
  await prepareLikeBills();
  await operator.setOrdering({ booksLate: true });
  await elsewhere(payNewest);
  await equalBill.go();
  await see(MAYBE_PAID);
  // The answer holds for the whole attempt. After the refused card, trying again has to lead
  // straight to a new page.
  await press(PAY);
  await press('page: refuse');
  await press('Try again');
  await see('page: pay');
});

test('a question about another payment leads back to the page on which the bank still decides', async () => {
  await bill.prepare();
  await operator.setOrdering({ booksLate: true });
  // The bank is slow over this one charge, which leaves time to close the dialog and to pay on
  // another device before it decides.
  await operator.addFault({ operation: 'payCard', answer: { delay: 6_000 }, count: 1 });
  await bill.go();
  await press('page: pay');
  await leave();
  await buyElsewhere(bill.operation);
  await bill.go();
  await see(MAYBE_PAID);
  await press(PAY);
  await see('page: pay');
  // The page that comes back belongs to the first payment. A second record would mean that another
  // payment had been started beside it.
  expect(records()).toHaveLength(1);
});

test('whoever pays twice all the same reads both amounts', async () => {
  await bill.prepare();
  await operator.setOrdering({ booksLate: true });
  await operator.addFault({ operation: 'payCard', answer: { delay: 6_000 }, count: 1 });
  await bill.go();
  await press('page: pay');
  await leave();
  // The first charge is still being decided when the customer picks another way to pay the same
  // bill, so the app has to warn of both amounts.
  await bill.goAnotherWay!();
  // The dots stand for whatever separates the digits and the currency, and the s flag lets the
  // pattern run over line breaks.
  await see(/^Bill of account 2000202, 1.248.CZK \(.*both amounts/s);
  await press(AGAIN);
  await press('page: pay');
  await see(/^Thank|bill is/);
  await leave();
  await see(/1.248.CZK \(.* 700.CZK \(/);
  // Both payments were wanted, so neither may be given back or dropped.
  expect(await charges()).toEqual(['Completed', 'Completed']);
});

test('whoever goes back to a payment page is asked anew before paying in another way', async () => {
  await bill.prepare();
  await bill.go();
  await press('page: wait');
  // This answer belongs to the first visit to the page. It must not silence the question further
  // down, when a charge may be on its way and another way to pay is chosen.
  await press('Don’t pay again');
  await leave();
  await bill.go();
  await see('page: pay');
  await operator.addFault({ operation: 'payCard', answer: { delay: 8_000 }, count: 1 });
  await press('page: pay');
  await leave();
  await bill.goAnotherWay!();
  await see(UNKNOWN);
});

test('an older bill is paid unasked after another device has paid the newest', async () => {
  await bill.prepare();
  await bill.go();
  await press('page: pay');
  await see(bill.success());
  await leave();
  await moveToOtherDevice();
  // The bill is named by its id here. The payment on the other device was for the newest bill of
  // the account, so this one opens its page without a question.
  act(() => app.openModal(ModalEnum.Payment, { id: '2000202', billId: '770020206' }));
  await press('Pay bill now');
  await see('page: pay');
});

test('a bill whose rest another device has just paid is not paid again unasked', async () => {
  await bill.prepare();
  await operator.setOrdering({ booksLate: true });
  await payPart('500');
  await press('page: pay');
  // The bill is 1,248 CZK, and after a part of 500 there are 748 left.
  await see(/^The remaining 748.CZK/);
  await leave();
  await payPart('748');
  await see('page: pay');
  await buyElsewhere(bill.operation);
  await see(/already/);
  await leave();
  // The same rest once more: the books do not show the payment from the other device yet, so the
  // app may not go straight to the page.
  await payPart('748');
  await see(MAYBE_PAID);
});

test('an order that was refused without a saved card is not sent again after the lock', async () => {
  await tv.saved.prepare();
  // An empty list of cards makes the checkout go on as for a customer without a saved card.
  const noCard = { body: { data: { bankCard: [] } } };
  await operator.addFault({ operation: 'GetBankCard', answer: noCard });
  await operator.setOrdering({ rejects: true });
  act(() => app.openModal(ModalEnum.KRTV_ORDER_PAYMENT, { baNumber: '2000301' }));
  await see('Payment failed');
  // Nothing may be left in the list of lasting modals, or the checkout would open again after the
  // lock and send the refused order once more.
  expect(modalAdapter.getLasting()).toEqual([]);
});

test('a payment that settles by itself is told by name, once', async () => {
  await leaveUnsettled(topUp);
  await operator.removeFaults();
  await see(/^Top-up of 609.100.101, 300.CZK/);
  expect(await charges()).toEqual(['Completed']);
  // The record goes once the customer has been told, so the message cannot come a second time.
  await waitFor(() => expect(records()).toEqual([]));
});

test.each([
  ['its dialog has gone', () => {}],
  ['a restart', restart],
])('a purchase that is settled after %s finishes as its checkout would', async (_, goOn) => {
  // Takes away the events of earlier tests, because the whole list is compared at the end.
  jest.mocked(logFBEvent).mockClear();
  await leaveUnsettled(tariff.other);
  goOn();
  // The settlement can succeed only now, when the checkout is gone. What the checkout would have
  // done must still happen: the cart is let go, the eSIM is offered and the purchase is logged
  // exactly once.
  await operator.removeFaults();
  await see(/^New subscription .*Basic/);
  await waitFor(() => expect(store.getState().tariffPurchase.shoppingCartID).toBeUndefined());
  await press('Done');
  await screen.findByTestId('esim_activation_cta');
  expect(goHome).toHaveBeenCalledTimes(1);
  expect(jest.mocked(logFBEvent).mock.calls).toEqual([['Purchase']]);
  expect(records()).toEqual([]);
});

test('a success waits for its own login', async () => {
  await repayment.prepare();
  // Taken while the first customer is logged in, so that the test can look into that customer's
  // journal after somebody else has logged in.
  const owner = gateOf(selectUserId(store.getState()));
  const answer = holdAnswer('settlePayment');
  await repayment.go();
  await press('page: pay');
  await answer.hasActed();
  await leave();
  await operator.logIn('petr.dvoracek@example.com');
  answer.release();
  await waitFor(() => expect(owner.journal.all()).toMatchObject([{ outcome: 'done' }]));
  // The second customer may see neither the record nor the repayment, although the payment has
  // been settled meanwhile.
  expect([records(), store.getState().Repay.paymentEstablishmentDT]).toEqual([[], []]);

  // Back in the first login, the success is told and the repayment enters the store once.
  await operator.logIn('ondrej.kosina@example.com');
  await see(TOLD);
  await waitFor(() => expect(store.getState().Repay.paymentEstablishmentDT).toHaveLength(1));
});

test('a repayment is not made again after a new login, while the books lag', async () => {
  await repayment.prepare();
  await repayment.go();
  await press('page: pay');
  await see(repayment.success());
  await leave();
  const [repaid] = store.getState().Repay.paymentEstablishmentDT;
  // Takes the repayment out of the store, so that the notice after the restart has to come from
  // the app's own record.
  act(() => void store.dispatch(resetPaymentEstablishmentDT(repaid!)));
  restart();
  await repayment.go();
  await see('We already have this payment');
});

test('a payment page that the end of a login has closed comes back with the customer', async () => {
  await topUp.prepare();
  await topUp.go();
  await see('page: pay');
  // Kept so that the very same login can begin again after it has lapsed. The page must then come
  // back by itself and lead to a single charge.
  const login = store.getState().login.data!;
  await act(() => endLogin('lapse'));
  await waitFor(() => expect(isShown('page: pay')).toBe(false));

  act(() => beginLogin(login));
  await press('page: pay');
  await waitFor(async () => expect(await charges()).toHaveLength(1));
});

test('a bill is not paid twice unasked while the operator’s bills lag', async () => {
  await bill.prepare();
  await operator.setOrdering({ booksLate: true });
  await bill.go();
  await see('page: pay');
  // The bills as they were before the payment, for putting them back below.
  const stale = queryClient.getQueriesData({});
  await press('page: pay');
  await see(bill.success());
  await leave();
  // A request that is still running would write its answer over the old bills that are put back
  // next.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // A screen that knows of the payment asks for the next bill.
  stale.forEach(([key, data]) => queryClient.setQueryData(key, data));
  // The dialog now offers the paid bill once more, and only the app's own record can tell that it
  // has been paid. It names account, amount and time, and leaves the decision to the customer.
  await bill.go();
  await see('We already have this payment');
  await see(/^Bill of account 2000202, 1.248.CZK \(\d+.\w+,.\d+:\d\d\)/);
  await press(AGAIN);
  await see('page: pay');
});

test('the last part of a bill pays it, though the operator’s bills lag', async () => {
  await bill.prepare();
  await operator.setOrdering({ booksLate: true });
  // Three parts of 416 make up 1,248. They leave 832, then 416, then nothing, so the third one
  // gets the words for a paid bill. As the books lag, the app has to subtract its own payments.
  for (const [part, words] of [
    ['416', /^The remaining 832.CZK/],
    ['416', /^The remaining 416.CZK/],
    ['416', bill.success()],
  ] as const) {
    await payPart(part);
    await press('page: pay');
    await see(words);
    await leave();
  }
});

test('a bill paid before a restart shows so, though the operator’s bills come first and lag', async () => {
  const Bills = () => (
    <Text>{useGetCustomerBills(['2000202']).data?.customerBills?.[0]?.state ?? 'none yet'}</Text>
  );
  await bill.prepare();
  await operator.setOrdering({ booksLate: true });
  await bill.go();
  await press('page: pay');
  await see(bill.success());
  await leave();

  // Reads from the storage are held back until open is called, so the operator's bills arrive
  // before the app knows of its own payment. The bill first shows as sent, and it must turn to
  // settled as soon as the records are read.
  const storage = jest.mocked(AsyncStorage.getItem);
  const read = storage.getMockImplementation()!;
  let open = () => {};
  // Takes the resolver out of the promise, so that the test itself decides when the reads go on.
  const opened = new Promise<void>((resolve) => (open = resolve));
  storage.mockImplementation((...entry) => opened.then(() => read(...entry)));
  restart();
  act(() => app.setScreen(<Bills />));
  await see('sent');
  open();
  await see('settled');
  storage.mockImplementation(read);
});

test('a settlement is a success in other words too, while the books lag', async () => {
  await bill.prepare();
  await operator.setOrdering({ booksLate: true });
  // The settlement does take place, and only its answer is replaced by one that holds nothing but
  // the status. The app must not depend on further fields to call it a success.
  const answer = { afterActing: true, body: { data: { settlePayment: { status: 'Completed' } } } };
  await operator.addFault({ operation: 'settlePayment', answer });
  await bill.go();
  await press('page: pay');
  await see(bill.success());
});

test.each([null, 'Pending', 'Failed'])(
  'a settlement with the status %s is none',
  async (status) => {
    await topUp.prepare();
    // The answer arrives without an error but does not say that the payment is completed. It must
    // count as unsettled, and a later check without the fault has to finish the payment.
    const body = { data: { settlePayment: { status } } };
    await operator.addFault({ operation: 'settlePayment', answer: { body } });
    await topUp.go();
    await press('page: pay');
    await see(UNSETTLED);
    await operator.removeFaults();
    await press(CHECK);
    await see(topUp.success());
  },
);

test('a page that was left beside an equal payment runs out without a word', async () => {
  await topUp.prepare();
  await topUp.go();
  await press('page: pay');
  await see(topUp.success());
  await leave();
  await topUp.go();
  await see('page: pay');
  await leave();
  // The paid top-up has left no record behind, so the one that remains belongs to the page that
  // was left.
  expect(records()).toHaveLength(1);
  // The page no longer exists. As nothing was paid on it, its record goes quietly, and no dialog
  // may open for it.
  await operator.addFault({ operation: 'paymentPage', answer: { status: 404 } });
  await waitFor(() => expect(records()).toEqual([]));
  expect(screen.queryByLabelText('Close')).toBeNull();
});

test('a success that nobody has seen is told after the lock', async () => {
  const active = AppState.currentState;
  await topUp.prepare();
  await topUp.go();
  await see('page: pay');
  // While the app is in the background nobody sees the success, so the record has to stay, marked
  // as done, instead of being dropped as told.
  AppState.currentState = 'background';
  await press('page: pay');
  await waitFor(() => expect(records()).toMatchObject([{ outcome: 'done' }]));
  const login = store.getState().login.data!;
  await act(() => endLogin('lapse'));
  // Set back before the login begins, so that the message finds a customer who can read it.
  AppState.currentState = active;
  act(() => beginLogin(login));
  await see(TOLD);
});

test.each([pack.saved, renewal])(
  'the success of $name that comes under a message box is seen, and told, after it',
  async (road) => {
    // Spied on to get at the button of the message box: the third argument of the last call holds
    // the buttons, and the first one closes the box.
    const alert = jest.spyOn(Alert, 'alert');
    await road.prepare();
    const answer = holdAnswer(road.operation);
    await road.go();
    await answer.hasActed();
    act(() => showAlert('You’re offline'));
    answer.release();
    await waitFor(() => expect(records()).toMatchObject([{ outcome: 'done' }]));
    // Under the box the success must not count as seen. It is shown, and its record dropped, only
    // after the button has been pressed.
    expect(isShown(road.success())).toBe(false);
    act(() => alert.mock.lastCall![2]![0]!.onPress!());
    await see(road.success());
    await waitFor(() => expect(records()).toEqual([]));
  },
);

test('the question of an order that was taken does not come back after the lock', async () => {
  await renewal.prepare();
  await renewal.go();
  await see(renewal.success());
  // A modal that remained in this list would come back after the lock, with a question about an
  // order that has already been taken.
  expect(modalAdapter.getLasting()).toEqual([]);
});

test('a card to a corrected address is ordered at once, a second one after a question', async () => {
  await newCard.prepare();
  await newCard.go();
  await see(newCard.success());
  await leave();
  await newCard.go();
  await press(AGAIN);
  await see(newCard.success());
  await leave();
  // Another city makes this a different order, so no question comes before it. The second card to
  // the unchanged address had to be confirmed. Together that makes three orders.
  act(() => app.openModal(ModalEnum.REISSUE_SIM, { ...CARD_DELIVERY, city: 'Praha' }));
  await see(newCard.success());
  expect(await count()).toBe(3);
});

test('whoever has said that they want no other is not asked again', async () => {
  await pack.saved.prepare();
  // The first order never reaches the operator, so the app asks whether to send another. After the
  // customer has declined, a new start orders without asking again, and the count stays at one.
  await operator.addFault({ operation: pack.saved.operation, answer: { refuse: true }, count: 1 });
  await pack.saved.go();
  await press('Don’t order again');
  await leave();
  await pack.saved.go();
  await see(pack.saved.success());
  expect(await count()).toBe(1);
});

test('a return with a false signature leaves the page to be paid', async () => {
  await topUp.prepare();
  await topUp.go();
  await see('page: pay');
  const gate = gateOf(selectUserId(store.getState()));
  const key = keyOf(records()[0]!.intent);
  // Hands the gate a return whose signature was not made by the page. It has to stay at the page
  // and keep no result, so that the real payment can still follow.
  const { stage, record } = await gate.resume(key, undefined, {
    paymentStatus: '4',
    signature: 'false',
  });
  expect([stage, record?.result]).toEqual(['page', undefined]);
  await press('page: pay');
  await see(topUp.success());
});

test('a return that the operator refuses is called neither paid nor unpaid', async () => {
  await bill.prepare();
  const body = { data: { settlePayment: { status: 'Error' } } };
  await operator.addFault({ operation: 'settlePayment', answer: { body } });
  await bill.go();
  await press('page: pay');
  await see(UNKNOWN);
  await see(/^Bill of account 2000202, 1.248.CZK/);
  // The operator's refusal does not prove whether money has moved, so the message may not speak of
  // a charge in either direction.
  expect(isShown(/charged/)).toBe(false);
});

test('what a page has signed is not kept in the clear', async () => {
  await leaveUnsettled(bill);
  const kept = String(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
  // The page's id shows that the record really is in the storage. Without this line the missing
  // signature could just as well come from an empty storage.
  expect(kept).toContain(records()[0]!.page!.id);
  expect(kept).not.toContain(records()[0]!.result!.signature);
});

// Both cases pay first and then meet old bills on the screen. A whole bill is reported as paid,
// and after a part of 500 the app points to what is left instead of charging the full amount.
test.each([
  ['a bill', async () => {}, 'This is paid already', 'Got it'],
  [
    'a part of a bill',
    async () => {
      await press('Other amount');
      fireEvent.changeText(screen.getByTestId('amount_input'), '500');
    },
    'There is less left to pay',
    'See what is left',
  ],
])('%s that was paid elsewhere is not paid again', async (_, choose, words, wayOn) => {
  await bill.prepare();
  act(() => app.openModal(ModalEnum.Payment, { id: '2000202' }));
  await see('Pay bill now');
  const stale = queryClient.getQueriesData({});
  await choose();
  await press('Pay bill now');
  await press('page: pay');
  await see(/bill is (partially )?paid!$/);
  await leave();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // Puts the bills from before the payment back on the screen. The app has to ask the operator
  // again before it opens a page.
  stale.forEach(([key, data]) => queryClient.setQueryData(key, data));
  await bill.go();
  await see(words);
  await press(wayOn);
  await waitFor(() => expect(isShown(words)).toBe(false));
  expect(isShown(/^1.248/)).toBe(false);
  expect(await charges()).toHaveLength(1);
});

test.each([
  ['tv', ModalEnum.KRTV_ORDER_PAYMENT, /^Pay 349.CZK$/],
  ['tariff', ModalEnum.VERIFICATION_PAYMENT, /299.CZK/],
] as const)(
  'a checkout of a %s that is open before its cart is read waits for it and its price',
  async (kind, checkout, price) => {
    await enter('tereza.lipova');
    await fillCart(kind);
    act(() => app.openModal(checkout, { baNumber: '2000301' }));
    await see(price);
    // The word boundary keeps prices that merely end in 0, such as 300, from matching. Only a
    // price of zero fails the test.
    expect(isShown(/\b0.CZK/)).toBe(false);

    await leave();
    // Empties the cache, so that the checkout has to read the cart anew and meets the fault that
    // is set next.
    queryClient.clear();
    // The cart arrives without its total price. The checkout has to offer another try rather than
    // show an amount that it does not know.
    const holes = ['data.cart.cartItem.cartItem.itemTotalPrice'];
    for (const operation of ['GetCart', 'GetCarts'])
      await operator.addFault({ operation, answer: { holes } });
    act(() => app.openModal(checkout, { baNumber: '2000301' }));
    await see('Try again');
    await operator.removeFaults();
    await press('Try again');
    await see(price);
  },
);

describe('once its page is over, the books decide', () => {
  const FAILED = /^Your (payment|order) did not go through$/;
  // Makes the payment page answer that it does not exist, as it does when it is over.
  const endPage = () => operator.addFault({ operation: 'paymentPage', answer: { status: 404 } });

  test.each([topUp, repayment, pack.other])('$name whose charge went back', async (road) => {
    await road.prepare();
    await operator.addFault({ operation: 'settlePayment', answer: { status: 503 } });
    await road.go();
    await press('page: pay');
    await see(UNSETTLED);
    // Lets enough time pass on the operator's side for the charge to go back, as the last line of
    // the test confirms. With the page over, the app must report a failure instead of waiting on.
    await operator.skip(3700);
    restart();
    await see(FAILED);
    expect(await charges()).toEqual(['Refunded']);
  });

  test('a settlement whose answer never comes', async () => {
    await bill.prepare();
    // The settlement is carried out but its answer is lost. The success can then come only from
    // the books, and no second charge may arise.
    const answer = { afterActing: true, status: 504 };
    await operator.addFault({ operation: 'settlePayment', answer });
    await bill.go();
    await press('page: pay');
    await see(bill.success());
    expect(await charges()).toEqual(['Completed']);
  });

  test('a page on which nothing was paid', async () => {
    await topUp.prepare();
    await topUp.go();
    await see('page: pay');
    await endPage();
    restart();
    await see(FAILED);
  });
});

test('a success that comes while its sheet slides away is told afterwards', async () => {
  await topUp.prepare();
  const answer = holdAnswer('settlePayment');
  await topUp.go();
  await press('page: pay');
  await answer.hasActed();
  // The sheet is told to close just before the answer comes. A success written into the vanishing
  // sheet would go unread, so it has to be told separately.
  act(() => app.closeAll());
  answer.release();
  await see(TOLD);
});

// The last column is what the screen holds after the way on: nothing for a paid bill, and the
// remaining 748 CZK for one that was paid in part.
describe.each([
  ['paid', { state: 'settled' }, 'This is paid already', 'Got it', /^\s*$/],
  [
    'paid in part',
    { state: 'sent', remainingAmount: { value: 748, unit: 'CZK' } },
    'There is less left to pay',
    'See what is left',
    /748 CZK/,
  ],
])('a bill that was %s elsewhere meanwhile', (_, rest, words, wayOn, next) => {
  async function payElsewhere() {
    // Answers with the very bill that the open record is about, in its new state, so that the
    // app's next look at the bill finds it changed.
    const body = { data: { customerBill: [{ id: records()[0]!.intent.billId, ...rest }] } };
    await operator.addFault({ operation: 'getCustomerBill', answer: { body } });
  }
  beforeEach(async () => {
    await bill.prepare();
    await bill.go();
    await see('page: pay');
  });

  test('is not paid again by a question from before', async () => {
    await operator.addFault({ operation: 'paymentPage', answer: { status: 503 } });
    await press('page: wait');
    // The question is on the screen before the bill is paid elsewhere. Its answer is therefore out
    // of date when it is given, and the bill has to be looked at again before a page opens.
    await see(UNKNOWN);
    await payElsewhere();
    await press(AGAIN);
    await see(words);
  });

  test('is not said to be unpaid after the lock', async () => {
    await payElsewhere();
    // After the lock the open page would normally return. Here the changed bill has to take its
    // place.
    await lock();
    await see(words);
    expect(isShown('page: pay')).toBe(false);
    await press(wayOn);
    await waitFor(() => expect(readScreen()).toMatch(next));
  });
});

// Without a known amount there is no rest to reckon with, so both payments get plain thanks and
// never the words for a paid bill. The second one equals the first and has to be confirmed.
test('of a bill without an amount no payment is said to be the last', async () => {
  await enter('zuzana.mezerova');
  for (const isSecond of [false, true]) {
    act(() => app.openModal(ModalEnum.Payment, { id: '2000804' }));
    await press('Other amount');
    fireEvent.changeText(screen.getByTestId('amount_input'), '150');
    await press('Pay bill now');
    if (isSecond) await press(AGAIN);
    await press('page: pay');
    await see('Thank you for your payment!');
    await leave();
  }
});

test('a changed cart is not paid on the page of its earlier order', async () => {
  async function deliverBy(type: string) {
    // Changes the delivery at the operator directly, past the app. The cache is then emptied, so
    // that the checkout reads the changed cart.
    await postQuery(DELIVER, { id: store.getState().tariffPurchase.shoppingCartID ?? '', type });
    queryClient.clear();
  }
  await tariff.other.prepare();
  await deliverBy('CzechPost');
  await tariff.other.go();
  await see('page: pay');
  const [{ page: first } = {}] = records();
  await leave();
  await deliverBy('Courier');
  await tariff.other.go();
  await see('page: pay');
  // The first page was made for the order with the old delivery. Using it again would charge for a
  // cart that no longer exists in that form.
  expect(records().at(-1)!.page!.id).not.toBe(first!.id);
});

test('the saved card does not wait for a page that was left, whose charge is told too', async () => {
  await pack.other.prepare();
  await pack.other.go();
  await see('page: pay');
  // Holds back the bank's decision on the open page until decide is called, so that the saved card
  // can be used in between.
  const decide = payLate();
  await leave();
  await pack.saved.go();
  await see(pack.saved.success());
  expect(await count()).toBe(1);

  await leave();
  await decide();
  await see(TOLD);
  // Both purchases were paid for, so both charges stand, and the late one is told although its
  // page was left long ago.
  expect(await charges()).toEqual(['Completed', 'Completed']);
  await waitFor(() => expect(records()).toEqual([]));
});

test('a late success leaves the next purchase as it is', async () => {
  await tariff.other.prepare();
  await tariff.other.go();
  await see('page: pay');
  const decide = payLate();
  await leave();
  // A new cart takes the place of the one whose payment is still open. The late success may clear
  // only its own cart, so the id must be the same afterwards.
  await fillCart('tariff');
  const { shoppingCartID } = store.getState().tariffPurchase;
  await decide();
  await see(TOLD);
  expect(store.getState().tariffPurchase.shoppingCartID).toBe(shoppingCartID);
});

test('a dialog that was closed before its page was ready stays closed', async () => {
  await topUp.prepare();
  // Holds the answer that brings the payment page, so that the dialog can be closed while the page
  // is still being made. When it arrives, the record is marked as left and nothing opens.
  const answer = holdAnswer('establishPayment');
  await topUp.go();
  await answer.hasActed();
  await leave();
  answer.release();
  await waitFor(() => expect(records()).toMatchObject([{ isLeft: true }]));
});

test('a record that cannot be read at the start is not lost', async () => {
  await leaveUnsettled(topUp);
  await operator.removeFaults();
  // Only one read fails. The app must not take that for an empty journal, and has to find the
  // record when the customer next starts the same payment.
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('Busy'));
  restart();
  await topUp.go();
  await see(TOLD);
});

test('an order that broke the service is not sent again while its trace is missing', async () => {
  await pack.saved.prepare();
  // The operator shows no orders, although the order below is carried out and then answered with
  // an error. The app cannot tell what happened, so it has to ask instead of sending it again.
  const noOrders = { body: { data: { productOrder: [] } } };
  await operator.addFault({ operation: 'getBillingAccountOrders', answer: noOrders });
  const answer = { afterActing: true, status: 500 };
  await operator.addFault({ operation: pack.saved.operation, answer, count: 1 });
  await pack.saved.go();
  await see(UNKNOWN);
  await operator.removeFaults();
  // With the faults gone the check finds the first order, so the count stays at one.
  await press(CHECK);
  await see(pack.saved.success());
  expect(await count()).toBe(1);
});

test('an order that is refused after its dialog has gone is told as that', async () => {
  await pack.saved.prepare();
  await operator.setOrdering({ rejects: true });
  // Held until the dialog is closed, so that the refusal has no dialog in which it could show.
  const answer = holdAnswer(pack.saved.operation);
  await pack.saved.go();
  await answer.hasActed();
  await leave();
  answer.release();
  await see('Your order did not go through');
});

test('a card that is declined after its page was left is told as that', async () => {
  await topUp.prepare();
  // The delay leaves time to close the dialog before the bank declines the card.
  await operator.addFault({ operation: 'payCard', answer: { delay: 2_000 } });
  await topUp.go();
  await press('page: refuse');
  await leave();
  await see('Your payment did not go through');
});

test('a change to a tariff is not taken for the purchase of it that never arrived', async () => {
  await tariff.saved.prepare();
  // The purchase never reaches the operator. The change of tariff that follows does, and it must
  // not be mistaken for the missing purchase.
  await operator.addFault({
    operation: tariff.saved.operation,
    answer: { refuse: true },
    count: 1,
  });
  await tariff.saved.go();
  await see(UNKNOWN);
  await leave();

  act(() => app.openModal(ModalEnum.CHANGE_SUBSCRIPTION));
  await press(/^10 Mb/);
  await pressId('confirmPickDataButton');
  await see(change.success());
  expect((await gateOf(selectUserId(store.getState())).resume('tariff')).stage).not.toBe('done');
});

test('a checkout whose order went through under another dialog does not ask again', async () => {
  await tv.saved.prepare();
  const answer = holdAnswer(tv.saved.operation);
  await tv.saved.go();
  await answer.hasActed();
  // Another dialog covers the checkout before the answer comes. After it has been dealt with, the
  // customer must read of the success instead of a question, and there must be only one order.
  act(() => app.openModal(ModalEnum.ESIM_ACTIVATION));
  answer.release();
  await waitFor(() => expect(records()).toMatchObject([{ isFollowed: true }]));
  await pressId('esim_activation_cta');
  await see(TOLD);
  expect(await count()).toBe(1);
});

test('a stolen card is blocked while orders cannot be read, also if the answer is lost', async () => {
  await enter('tereza.lipova');
  act(() => app.openModal(ModalEnum.SIM_SERVICE_OPERATIONS));
  const button = 'Sim_Service_Operations_Modal_View_Button';
  await screen.findByTestId(button);
  await operator.addFault({ operation: 'getBillingAccountOrders', answer: { status: 503 } });
  // The block is carried out but its answer is lost, and the orders cannot be read to look for it.
  // The customer must be told of the success all the same.
  const answer = { afterActing: true, status: 504 };
  await operator.addFault({ operation: 'CreateServiceOrder', answer });
  await pressId(button);
  await see(Translator.translate('sim_service_operations_success_title', [], { simType: 'SIM' }));
});

test('a repaid subscription is shown anew once the books know', async () => {
  const Status = () => <Text>{`It is ${useSubscription().subscriptionData?.status}`}</Text>;
  await repayment.prepare();
  act(() =>
    app.setScreen(
      <>
        <RepaymentsObserver />
        <Status />
      </>,
    ),
  );
  await repayment.go();
  await press('page: pay');
  await see('It is paymentInProgress');
  await operator.skip(60);
  await screen.findByText('It is active', {}, SLOW);
});

test('a repaid TV gets its new date once the books know', async () => {
  const Billing = () => (
    <Text testID="tv">{JSON.stringify(useKRTVTarvo().products.map((one) => one.billingInfo))}</Text>
  );
  await tvRepayment.saved.prepare();
  act(() =>
    app.setScreen(
      <>
        <RepaymentsObserver />
        <Billing />
      </>,
    ),
  );
  await tvRepayment.saved.go();
  await see(tvRepayment.saved.success());
  act(() => app.closeAll());
  // The comparison begins only when the payment is finished and no request is running. Otherwise a
  // change caused by the payment itself could pass for the new date from the books.
  await waitFor(() => expect(records()).toEqual([]));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  const shown = () => screen.getByTestId('tv').props.children;
  const before = shown();
  await operator.skip(60);
  await waitFor(() => expect(shown()).not.toBe(before), SLOW);
});
