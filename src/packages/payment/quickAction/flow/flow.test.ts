/*
 * Drives the flow through its public operations against a mocked host, and checks the resulting
 * screen, the state and above all what the host was asked to charge. `start` builds that host,
 * creates the flow and starts it, so each test begins on the first screen of its mode. Operations
 * take effect at once, while the host's answers arrive later and have to be awaited with
 * `answered`.
 */
import { User_Types } from '@/packages/foundation/services/userTypes';
import { validateCustomAmount } from '../../customAmount';
import type { PaymentHost, PaymentOptions } from './contract';
import { createFlow } from './createFlow';
import { initialState } from './steps';

/**
 * The third amount is both the one shown without a default and the one with a gift, which several
 * expectations below rely on.
 */
const wheelValues = [
  { value: '100' },
  { value: '200' },
  { value: '300', gift: true },
  { value: '500' },
];
const gift = { type: 'GIFT_AFTER_PAY' as const, defaultWheelValue: [{ value: '300', gift: true }] };
const someoneElse = { type: 'TOP_UP_SOMEONE_ELSE' as const, userType: User_Types.PAY_M };
const jana = { name: 'Jana', phone: '777123456' };
const refusal = { name: 'Refused', message: 'No money' };

/**
 * A timer runs after the pending promise callbacks, so by then a mocked answer has passed through
 * the flow and its change has been applied.
 */
const answered = () => new Promise((resolve) => setTimeout(resolve));

/**
 * `given` is spread last and can replace any default, including the confirmation, even with
 * undefined.
 */
function start(given: PaymentHost) {
  const confirm = jest.fn().mockResolvedValue({ balance: 1 });
  const host: PaymentHost = {
    wheelValues,
    onPressConfirmSelection: confirm,
    // The options are written to the same host object that the flow holds, so its next step reads
    // them without a call to `setHost`. Tests change `flow.host` in place for the same reason.
    setPaymentOptions(update) {
      host.paymentOptions =
        typeof update === 'function' ? update(host.paymentOptions ?? {}) : update;
    },
    ...given,
  };
  let state = initialState(host);
  const { operations } = createFlow(host, { onChange: (next) => (state = next) });
  operations.start();
  return {
    ...operations,
    host,
    confirm,
    state: () => state,
    options: (): PaymentOptions => host.paymentOptions ?? {},
    // Mirrors the rule of the flow that a screen set in the options covers the status.
    screen: () => host.paymentOptions?.screen ?? state.status,
  };
}

// Each row is started in three ways that must lead to the same screen: with its mode given, after
// a loading failure has been lifted, and with the mode chosen by the user.
it.each<[PaymentHost, string]>([
  [{ type: 'BILLING_PAYMENT' }, 'default'],
  [{ type: 'EDIT_AUTO_BILL' }, 'SETUP_AUTO_BILL'],
  [{ type: 'EDIT_AUTO_TOP_UP' }, 'SETUP_AUTO_TOP_UP'],
  [{ type: 'VOUCHER_TOP_UP' }, 'VOUCHER_INTIIAL_STATE'],
  [someoneElse, 'TOP_UP_SOMEONE_ELSE'],
  [
    { ...someoneElse, paymentScreenType: 'TOP_UP_SOMEONE_ELSE_LOADING' },
    'TOP_UP_SOMEONE_ELSE_LOADING',
  ],
  [{ ...someoneElse, userType: User_Types.PAY_G }, 'default'],
  [
    { ...someoneElse, userType: User_Types.PAY_G, isSelectRecipientPayGType: true },
    'TOP_UP_SOMEONE_ELSE',
  ],
])('starts %j on %s, also after a failed load and after a choice of mode', (host, screen) => {
  expect(start(host).screen()).toBe(screen);

  const failed = start({ ...host, loadingError: true });
  expect(failed.screen()).toBe('DEFAULT_ERROR');
  failed.host.loadingError = false;
  // Clearing the error is not enough: the flow leaves the error screen when `start` runs again.
  failed.start();
  expect(failed.screen()).toBe(screen);

  const chosen = start({ ...host, type: undefined, paymentMethodOptions: [] });
  chosen.onChooseMethod(host.type!);
  expect(chosen.screen()).toBe(screen);
});

describe('a payment', () => {
  // A default of 7 is not on the wheel, so the third amount, 300, is charged. A wheel of two has
  // no third, so its last, 200, is. The fixed amount stays the number 250.
  it.each<[string, PaymentHost, string | number]>([
    ['the third amount without a default', {}, '300'],
    ['the default', { defaultWheelValue: [{ value: '100' }] }, '100'],
    ['the third where the wheel lacks the default', { defaultWheelValue: [{ value: '7' }] }, '300'],
    ['the last of a short wheel', { wheelValues: wheelValues.slice(0, 2) }, '200'],
    ['a fixed amount', { singleValue: true, value: { value: 250 } }, 250],
  ])('charges what is shown: %s', (_, host, value) => {
    const flow = start({ type: 'BALANCE_TOP_UP', ...host });
    flow.onConfirmPayment();
    expect(flow.confirm.mock.calls[0][0].selectedValue.value).toBe(value);
  });

  it('is sent once however often it is confirmed, and repeated alike after a refusal', async () => {
    const setBillStatusToSettled = jest.fn();
    const flow = start({ type: 'BALANCE_TOP_UP', setBillStatusToSettled });
    flow.confirm.mockRejectedValueOnce(refusal);
    flow.onSelectWheelValue({ value: '500' });
    // The second confirmation and the close both fall into the wait for the first answer and are
    // ignored, so the progress screen stays.
    flow.onConfirmPayment();
    flow.onConfirmPayment();
    flow.onClosePayment();
    expect(flow.screen()).toBe('paymentRequest');
    await answered();
    expect(flow.state()).toMatchObject({ status: 'PaymentFaild', error: refusal });
    expect(setBillStatusToSettled).not.toHaveBeenCalled();

    // Confirming on the failure screen means trying again. The two requests must be equal, and the
    // bill is reported as settled for the successful one alone.
    flow.onConfirmPayment();
    await answered();
    expect(flow.confirm.mock.calls.flat()).toEqual(
      Array(2).fill({ selectedValue: { value: '500' } }),
    );
    expect(flow.state()).toMatchObject({
      status: 'paymentSuccessfully',
      newBalance: { balance: 1 },
    });
    expect(setBillStatusToSettled).toHaveBeenCalledTimes(1);
  });

  // None of these hosts gives a usable reason: a missing call returns no promise, a thrown error
  // is caught while sending, and the last rejects with undefined. Each must still end on the
  // failure screen instead of leaving the flow waiting.
  it.each([
    ['has no call for it', undefined],
    [
      'throws',
      () => {
        throw new Error('Broken');
      },
    ],
    ['rejects with nothing', () => Promise.reject()],
  ])('fails where the host %s', async (_, onPressConfirmSelection) => {
    const flow = start({ type: 'BILLING_PAYMENT', onPressConfirmSelection });
    flow.onConfirmPayment();
    await answered();
    expect(flow.screen()).toBe('PaymentFaild');
  });
});

describe('a gift offer', () => {
  it('charges the higher amount and the offer once, at the end', async () => {
    const flow = start(gift);
    // 100 is below the 300 that the offer proposes, so the confirmation leads to the upgrade
    // question and nothing is charged yet.
    flow.onSelectWheelValue({ value: '100' });
    flow.onConfirmPayment();
    expect(flow.screen()).toBe('upgradeToOffer');
    flow.onUpgradePayment();
    expect(flow.screen()).toBe('offerGift');
    flow.onAddOffer({ giftOfferPrice: 99 });
    flow.onCompletePurchaseOfferPress();
    await answered();
    // 300 for the amount plus 99 for the offer makes 399, added as numbers although the wheel
    // holds texts. Comparing the whole list of calls also proves that there was a single one.
    expect(flow.confirm.mock.calls).toEqual([[{ selectedValue: { value: 399, gift: true } }]]);
  });

  it('charges the chosen amount when it is declined', () => {
    const flow = start(gift);
    flow.onSelectWheelValue({ value: '100' });
    flow.onConfirmPayment();
    flow.onRejectUpgradePayment();
    // No wait is needed here, as the request goes out within the step that confirms.
    expect(flow.confirm.mock.calls).toEqual([[{ selectedValue: { value: '100' } }]]);
  });

  // Going back from the panel drops the 99 added there, so the second passage charges 300 and not
  // 399.
  it('forgets an added offer that its panel no longer shows', () => {
    const flow = start(gift);
    flow.onConfirmPayment();
    flow.onAddOffer({ giftOfferPrice: 99 });
    flow.onBackFromOffer();
    flow.onConfirmPayment();
    flow.onCompletePurchaseOfferPress();
    expect(flow.confirm.mock.calls[0][0].selectedValue.value).toBe(300);
  });

  it('tries refused extra data again, and no top-up in its place', async () => {
    const onPressAddExtraOffer = jest.fn().mockRejectedValueOnce(refusal).mockResolvedValue({});
    const flow = start({ type: 'BALANCE_TOP_UP', onPressAddExtraOffer });
    flow.onBuyOffer();
    await answered();
    // The same operation that confirms a top-up must repeat the purchase of data here, because
    // that is what failed.
    flow.onConfirmPayment();
    await answered();
    expect(flow.screen()).toBe('dataAdded');
    expect(flow.confirm).not.toHaveBeenCalled();
  });
});

it('returns to the day after a refused automatic bill payment', async () => {
  const flow = start({ type: 'SETUP_AUTO_BILL', autoBillInitialDay: 5 });
  flow.confirm.mockRejectedValueOnce(refusal).mockResolvedValue({ day: 12, month: 'May' });
  flow.onConfirmPayment();
  await answered();
  // This confirmation only leads from the error back to the choice of day. The next one sends the
  // request, which is why two calls are expected from three confirmations.
  flow.onConfirmPayment();
  expect(flow.screen()).toBe('SETUP_AUTO_BILL');
  flow.onSelectBillDay('12');
  flow.onConfirmPayment();
  await answered();
  expect(flow.confirm.mock.calls.flat()).toEqual([{ selectedDay: 5 }, { selectedDay: '12' }]);
  expect(flow.state()).toMatchObject({ status: 'SETUP_AUTO_BILL_SUCCESS', autoBillMonth: 'May' });
});

it('sets an automatic top-up, and pays nothing for a gift on the way', () => {
  const autoTopUpInitialData = {
    occurrence: 'amount',
    selectedIndex: 0,
    selectedValue: 1,
  } as const;
  // The type written after the spread replaces the gift mode, but the default amount with its gift
  // remains. Confirming it must send the automatic top-up directly, without passing through the
  // gift panel.
  const flow = start({ ...gift, type: 'EDIT_AUTO_TOP_UP', autoTopUpInitialData });
  flow.onAutoTopUpNext();
  flow.onConfirmPayment();
  expect(flow.confirm).toHaveBeenCalledWith({
    autoTopUpData: { ...autoTopUpInitialData, autoTopUpValue: wheelValues[2] },
  });
});

describe('the top-up of another number', () => {
  it('keeps a picked contact only with its own number', () => {
    const flow = start(someoneElse);
    flow.validateContactNumber(jana);
    flow.onTopUpRecipientNumberSubmit();
    expect(flow.options().selectedTopupData).toEqual(jana);
    // Typing a different number breaks the link to the contact, so the name is emptied and Jana's
    // name is not attached to it.
    flow.setPhoneNo('608000111');
    flow.onTopUpRecipientNumberSubmit();
    expect(flow.options().selectedTopupData).toEqual({ name: '', phone: '608000111' });
  });

  // The wheel changes twice: before the confirmation, where the 500 chosen for the first recipient
  // must give way to 50, and after the refusal, where the retry must stay at 50 although 900 is
  // now on the wheel.
  it('tries the confirmed amount again, whatever the wheel held before or holds now', async () => {
    const flow = start(someoneElse);
    flow.confirm.mockRejectedValue(refusal);
    flow.onSaveTopUpSomeOneCard({ phone: '608000111' });
    flow.onSelectWheelValue({ value: '500' });
    flow.onSaveTopUpSomeOneCard(jana);
    flow.host.wheelValues = [{ value: '50' }];
    flow.onConfirmPayment();
    await answered();
    flow.host.wheelValues = [{ value: '900' }];
    flow.onConfirmPayment();
    expect(flow.confirm.mock.calls.map(([sent]) => sent.selectedValue.value)).toEqual(['50', '50']);
  });

  // `start` and `showRecipientChoice` follow the host and work during a call, whereas the second
  // confirmation is ignored. The answer that arrives afterwards must not take the screen away from
  // the recipient choice.
  it('follows its host while a call is awaited, and still sends no second one', async () => {
    const flow = start(someoneElse);
    flow.onSaveTopUpSomeOneCard(jana);
    flow.onConfirmPayment();
    flow.host.loadingError = true;
    flow.start();
    expect(flow.screen()).toBe('DEFAULT_ERROR');
    flow.host.loadingError = false;
    flow.start();
    flow.onConfirmPayment();
    flow.showRecipientChoice();
    await answered();
    expect(flow.screen()).toBe('TOP_UP_SOMEONE_ELSE');
    expect(flow.confirm).toHaveBeenCalledTimes(1);
  });

  it('comes back to the own amount after a new card and after a refusal', async () => {
    const toggleModal = jest.fn();
    const flow = start({ ...someoneElse, toggleModal });
    flow.confirm.mockRejectedValue(refusal);
    flow.onSaveTopUpSomeOneCard(jana);
    flow.onSelectTabChange('CUSTOM_AMOUNT_TOPUP');
    flow.onChangeCustomAmount('42');
    flow.onAddCard();
    // This host has no call for saving cards, which counts as saved, so the flow returns to the
    // tab that was selected.
    flow.onSaveNewCard({});
    await answered();
    expect(flow.screen()).toBe('CUSTOM_AMOUNT');

    flow.onConfirmPayment();
    await answered();
    expect(flow.confirm).toHaveBeenCalledWith({
      selectedValue: { value: '42' },
      selectedTopupData: jana,
    });
    // On the error screen of this mode, closing leads back to the amount and does not hide the
    // quick action, hence the untouched `toggleModal`.
    flow.onClosePayment();
    expect(flow.screen()).toBe('CUSTOM_AMOUNT');
    expect(flow.options()).toMatchObject({
      withCustomTabAmount: true,
      isTopupSomeoneElseTitleVisible: true,
    });
    expect(toggleModal).not.toHaveBeenCalled();
  });
});

// The maximum itself is allowed. The pattern is tested before the maximum: 50000 exceeds 5000 as
// well, yet is reported as `REGEX_ERROR`, as are a leading zero, a decimal point and an empty
// text.
it.each([
  ['5000', 'VALID'],
  ['5001', 'MAX_ERROR'],
  ['50000', 'REGEX_ERROR'],
  ['0123', 'REGEX_ERROR'],
  ['1.5', 'REGEX_ERROR'],
  ['', 'REGEX_ERROR'],
])('finds the own amount "%s" %s', (text, verdict) =>
  expect(validateCustomAmount(text, 5000)).toBe(verdict),
);
