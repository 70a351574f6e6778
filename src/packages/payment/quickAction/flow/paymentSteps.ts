/*
 * Turns the presses of a payment, with its gift and extra offers, into Change records that patch
 * state and options. The steps that pay also carry a request: its send calls the host, and its
 * onDone or onRefused gives the next Change. confirmPayment is the entry and either pays at once,
 * shows a gift screen first, or repeats a refused extra offer. From the gift screens, completing
 * the purchase and rejecting the upgrade both end in the same pay helper.
 */
import { PaymentScreenTypes as Screens } from '../../paymentTypes';
import type { Failure, Offer, SavedCard } from '../../records';
import { totalWithOffer } from '../../totalWithOffer';
import { amountToPay, selectedValueOf } from './amountSteps';
import type { Balance, Change, ConfirmRequest, Flow } from './contract';

/**
 * The default of false also wipes the mark of an earlier refused extra offer, so the next retry is
 * not taken for one.
 */
const failed = (error: Failure, hasExtraOfferFailed = false): Change => ({
  state: { error, hasExtraOfferFailed, status: Screens.PAYMENTFAILD },
  options: { isConfirmPayment: false },
});

const pay = ({ host }: Flow, request: ConfirmRequest): Change => ({
  state: { status: Screens.PAYMENTREQUEST },
  request: {
    send: () => host.onPressConfirmSelection?.(request),
    onDone: (result) => ({
      state: {
        newBalance: (result ?? {}) as Balance,
        error: {},
        status: Screens.PAYMENTSUCCESSFULLY,
      },
      options: { isConfirmPayment: false },
      tell: () => host.setBillStatusToSettled?.(),
    }),
    onRefused: failed,
  },
});

/** The offer's panel always opens without the offer added, so the flow must hold none either. */
const offerGift = { status: Screens.OFFERGIFT, addedOffer: undefined };

export const paymentSteps = {
  /** Only changes the amount: it is charged once, when the purchase is completed. */
  onUpgradePayment: ({ host }: Flow): Change => ({
    state: { ...offerGift, selectedValue: host.defaultWheelValue?.[0] },
  }),

  onRejectUpgradePayment: (flow: Flow) => pay(flow, { selectedValue: amountToPay(flow) }),

  onAddOffer: (_: Flow, addedOffer?: Offer): Change => ({ state: { addedOffer } }),

  onCompletePurchaseOfferPress(flow: Flow) {
    // Only value is replaced by the total; the other fields of the amount reach the host
    // unchanged.
    const amount = amountToPay(flow);
    const value = totalWithOffer(amount, flow.state.addedOffer?.giftOfferPrice);
    return pay(flow, { selectedValue: { ...amount, value } });
  },

  onBackFromOffer: (): Change => ({ state: { status: Screens.DEFAULT } }),

  onBuyOffer: ({ host }: Flow, paymentCardData?: SavedCard): Change => ({
    state: { status: Screens.PAYMENTREQUEST },
    options: { screen: undefined, isCardListOpend: false },
    request: {
      send: () => host.onPressAddExtraOffer?.({ offerValue: host.offerValues, paymentCardData }),
      onDone: (result) => ({
        state: { newExtraOffer: (result ?? {}) as Balance, status: Screens.DATAADDED },
      }),
      onRefused: (error) => failed(error, true),
    },
  }),
};

/** Confirms a bill or a top-up of the user's own credit. */
export function confirmPayment(flow: Flow, paymentCardData?: SavedCard): Change {
  const { state, host } = flow;
  // The mark counts only together with the failed status, as a later success leaves it in the
  // state.
  if (state.status === Screens.PAYMENTFAILD && state.hasExtraOfferFailed) {
    return paymentSteps.onBuyOffer(flow, paymentCardData);
  }
  // One gift anywhere on the wheel holds the payment back: neither branch has a request, so
  // nothing is charged until a gift screen is answered.
  if (host.defaultWheelValue?.some(({ gift }) => gift)) {
    const hasGift = selectedValueOf(flow)?.gift === true;
    return { state: hasGift ? offerGift : { status: Screens.UPGRADETOOFFER } };
  }
  return {
    ...pay(flow, { selectedValue: amountToPay(flow), paymentCardData }),
    options: { isConfirmPayment: true },
  };
}
