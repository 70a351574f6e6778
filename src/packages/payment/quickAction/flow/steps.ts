/*
 * Joins the steps of all journeys into one table and decides where a flow begins and which
 * function confirms it. initialState builds the first state from the host, start picks the opening
 * screen, and onConfirmPayment hands over to the confirming function for the type. The steps
 * change nothing themselves: they return a Change, and start and onConfirmPayment merge their own
 * fields with those of the journey.
 */
import {
  isAutoBill,
  isAutoTopUp,
  PaymentScreenTypes as Screens,
  PaymentTypes,
  type PaymentType,
} from '../../paymentTypes';
import type { SavedCard } from '../../records';
import { amountScreenOf, amountSteps, selectedValueOf } from './amountSteps';
import { cardSteps } from './cardSteps';
import type { Change, Flow, FlowState, PaymentHost } from './contract';
import { confirmPayment, paymentSteps } from './paymentSteps';
import {
  confirmTopUpOfOther,
  recipientChoice,
  recipientSteps,
  startWithRecipient,
} from './recipientSteps';
import { confirmAutoBill, confirmAutoTopUp, scheduleSteps } from './scheduleSteps';
import { voucherSteps } from './voucherSteps';

export function startStatus({ type, selectedTab }: Pick<FlowState, 'type' | 'selectedTab'>) {
  if (isAutoBill(type)) return Screens.SETUP_AUTO_BILL;
  return type === PaymentTypes.VOUCHER_TOP_UP
    ? Screens.VOUCHER_INTIIAL_STATE
    : amountScreenOf(selectedTab);
}

/**
 * An empty array of method options still counts as a choice to be made, and start does nothing
 * until onChooseMethod ends it.
 */
export const initialState = (host: PaymentHost): FlowState => ({
  type: host.type,
  status: host.loadingError ? Screens.DEFAULT_ERROR : startStatus(host),
  isChoosingMethod: Array.isArray(host.paymentMethodOptions),
  hasStarted: false,
  error: {},
  customAmount: '',
  newBalance: {},
  newExtraOffer: {},
  hasExtraOfferFailed: false,
  autoBillDay: host.autoBillInitialDay,
  autoTopUpData: host.autoTopUpInitialData,
  autoTopUpSuccessPlaceholders: [],
  isSelectedFromContact: false,
  isValidTopupNumber: false,
  voucherTopupNumber: '',
  isValidVoucherTopupNumber: false,
  isTwoBtnVoucherError: false,
  voucherAmount: 0,
});

function firstScreen(flow: Flow): Change {
  const { type } = flow.state;
  if (isAutoTopUp(type)) return { options: { screen: Screens.SETUP_AUTO_TOP_UP } };
  return type === PaymentTypes.TOP_UP_SOMEONE_ELSE ? startWithRecipient(flow) : {};
}

/** Runs at the first show, after the choice of a mode and whenever loading fails or recovers. */
function start(flow: Flow): Change {
  const { state, host } = flow;
  if (state.isChoosingMethod) return {};
  if (host.loadingError) return { state: { status: Screens.DEFAULT_ERROR } };
  // The first screen is opened once, so a later recovery from a loading error does not reset the
  // chosen recipient. A loading error returns before hasStarted is set, so a flow that failed at
  // once still gets its first screen afterwards.
  const first = state.hasStarted ? {} : firstScreen(flow);
  return { ...first, state: { ...first.state, hasStarted: true, status: startStatus(state) } };
}

/**
 * Any type without a case of its own, undefined included, is confirmed as a plain payment.
 */
function confirmOf(type?: PaymentType): (flow: Flow, card?: SavedCard) => Change {
  if (isAutoBill(type)) return confirmAutoBill;
  if (isAutoTopUp(type)) return confirmAutoTopUp;
  return type === PaymentTypes.TOP_UP_SOMEONE_ELSE ? confirmTopUpOfOther : confirmPayment;
}

/** Everything that can happen in the flow, each a pure function of where the flow stands. */
export const steps = {
  ...amountSteps,
  ...paymentSteps,
  ...cardSteps,
  ...scheduleSteps,
  ...recipientSteps,
  ...voucherSteps,
  start,

  onChooseMethod(flow: Flow, type: PaymentType): Change {
    const chosen = { type, isChoosingMethod: false };
    // start must see the new type with isChoosingMethod already false, or it would return an empty
    // Change.
    const started = start({ ...flow, state: { ...flow.state, ...chosen } });
    return { ...started, state: { ...chosen, ...started.state } };
  },

  showRecipientChoice: (): Change => ({ options: recipientChoice }),

  onConfirmPayment(flow: Flow, card?: SavedCard): Change {
    const change = confirmOf(flow.state.type)(flow, card);
    // The journey's own fields come last and win: going back to the amount after a failed top-up
    // of another number sets withCustomTabAmount to true over the false given here.
    return {
      ...change,
      // A retry sends what the wheel showed at this moment, whatever amounts the host gives later.
      state: { selectedValue: selectedValueOf(flow), ...change.state },
      options: { isCardListOpend: false, withCustomTabAmount: false, ...change.options },
    };
  },
};
