/*
 * Decides which amount is on offer, which one is charged and which amount screen belongs to a tab.
 * The steps only record what the user picks; `selectedValueOf` and `amountToPay` work out the rest
 * from state and host at the moment they are called.
 */
import { TOPUP_TAB_TYPES, type TopUpTab } from '../../customAmount';
import { PaymentScreenTypes as Screens, PaymentTypes } from '../../paymentTypes';
import type { Amount } from '../../records';
import { wheelPosition } from '../../wheelPosition';
import type { Change, Flow } from './contract';

export const amountScreenOf = (tab?: TopUpTab) =>
  tab === TOPUP_TAB_TYPES.CUSTOM_AMOUNT_TOPUP ? Screens.CUSTOM_AMOUNT : Screens.DEFAULT;

/** While the wheel shows, this is the amount in its middle, also before it was ever turned. */
export function selectedValueOf({ state, host }: Flow): Amount | undefined {
  const { wheelValues = [], defaultWheelValue } = host;
  if (state.selectedValue && state.status !== Screens.DEFAULT) return state.selectedValue;
  const wanted = state.selectedValue ?? defaultWheelValue?.[0];
  const shown = wheelValues[wheelPosition(wheelValues, wanted)];
  // A match returns `wanted` itself, which keeps its other fields. If 7 is wanted from 100, 200,
  // 300 and 500, the wheel rests on 300, and that is returned.
  return !shown || shown.value === wanted?.value ? wanted : shown;
}

/** What a confirmation asks the host to charge. */
export function amountToPay(flow: Flow) {
  const { state, host } = flow;
  if (amountScreenOf(state.selectedTab) === Screens.CUSTOM_AMOUNT)
    return { value: state.customAmount };
  // A bill without a `value` is chosen on the wheel.
  const isFixed = host.singleValue || (state.type === PaymentTypes.BILLING_PAYMENT && host.value);
  return isFixed ? host.value : selectedValueOf(flow);
}

export const amountSteps = {
  onSelectWheelValue: (_: Flow, selectedValue: Amount): Change => ({ state: { selectedValue } }),
  onSelectTabChange: (_: Flow, selectedTab: TopUpTab): Change => ({
    state: { selectedTab, status: amountScreenOf(selectedTab) },
  }),
  onChangeCustomAmount: (_: Flow, customAmount: string): Change => ({ state: { customAmount } }),
};
