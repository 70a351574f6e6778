/*
 * Handles the choice and the confirmation of automatic bills and automatic top-ups. The selecting
 * steps store the day or the schedule in the state, and the confirming functions show a loading
 * status and send the stored choice to the host. The answer then leads to a success or an error
 * status. An automatic top-up passes through toAmount between schedule and confirmation, and comes
 * back to it after an error.
 */
import type { AutoTopUpData } from '../../components/Schedule/occurrences';
import { PaymentScreenTypes as Screens, PaymentTypes } from '../../paymentTypes';
import { amountToPay } from './amountSteps';
import type { BillDay, Change, Flow } from './contract';

const toAmount = ({ state }: Flow): Change => ({
  state: { status: Screens.DEFAULT },
  options: { screen: undefined, autoTopUpData: state.autoTopUpData },
});

export const scheduleSteps = {
  onSelectBillDay: (_: Flow, autoBillDay: string): Change => ({ state: { autoBillDay } }),
  onSelectAutoTopUpData: (_: Flow, autoTopUpData: AutoTopUpData): Change => ({
    state: { autoTopUpData },
  }),
  onAutoTopUpNext: toAmount,
  onAutoTopUpErrorReturn: toAmount,
};

/**
 * A press on the error screen only reopens the choice of a day; the request goes out with the next
 * press.
 */
export function confirmAutoBill({ state, host }: Flow): Change {
  if (state.status === Screens.SETUP_AUTO_BILL_ERROR)
    return { state: { status: Screens.SETUP_AUTO_BILL } };
  return {
    state: { status: Screens.SETUP_AUTO_BILL_LOADING },
    request: {
      send: () => host.onPressConfirmSelection?.({ selectedDay: state.autoBillDay }),
      onDone(result) {
        // An answer without a day keeps the chosen one: with '5' chosen, { month: 'May' } gives
        // day '5' and month 'May'.
        const { day = state.autoBillDay, month } = (result ?? {}) as BillDay;
        const isNew = state.type === PaymentTypes.SETUP_AUTO_BILL;
        return {
          state: {
            autoBillDay: day,
            autoBillMonth: month,
            status: Screens.SETUP_AUTO_BILL_SUCCESS,
          },
          options: isNew ? { title: 'auto_bill_quick_action_title' } : undefined,
        };
      },
      onRefused: (error) => ({ state: { error, status: Screens.SETUP_AUTO_BILL_ERROR } }),
    },
  };
}

export const confirmAutoTopUp = (flow: Flow): Change => ({
  state: { status: Screens.SETUP_AUTO_TOP_UP_LOADING },
  request: {
    // The amount is added last, so it replaces an autoTopUpValue already in the stored data.
    send: () =>
      flow.host.onPressConfirmSelection?.({
        autoTopUpData: { ...flow.state.autoTopUpData, autoTopUpValue: amountToPay(flow) },
      }),
    onDone: (result) => ({
      state: {
        autoTopUpSuccessPlaceholders: Array.isArray(result) ? result : [],
        status: Screens.SETUP_AUTO_TOP_UP_SUCCESS,
      },
    }),
    onRefused: (error) => ({ state: { error, status: Screens.SETUP_AUTO_TOP_UP_ERROR } }),
  },
});
