/*
 * Chooses title, price and footer of the payment card. A SIM card that is still on its way to
 * first use settles the answer at once; otherwise the subscription's status picks a row. The
 * result is spread into a SingleCard.
 */
import { translateUnit, UsageTypeUnits } from '@/core/format/units';
import { getShortDateWithFullYearUnified } from '@/core/language/dates';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { Status } from '@/graphql/model/subscription/status';
import type { SingleCardProps } from './SingleCard';

const beforeFirstPayment = [
  SimCardStatus.SIM_ON_THE_WAY,
  SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION,
  SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION,
];

export function getSecondaryCardProps(
  status = Status.ACTIVE,
  simStatus?: SimCardStatus,
  renewalDate?: string,
  nextPaymentPrice?: number,
): SingleCardProps {
  // 360 becomes "360". Without a price the field stays undefined, and SingleCard then hides the
  // currency as well.
  const amount = {
    price: nextPaymentPrice?.toString(),
    currency: translateUnit(UsageTypeUnits.Czk, 1),
  };
  // Must come before the table, as it holds whatever the subscription's status is. These cards
  // carry no chevron, unlike the rows below.
  if (simStatus && beforeFirstPayment.includes(simStatus)) {
    return { ...amount, title: 'payment_first_payment', footerText: 'payment_will_take_place' };
  }

  // Changes go last. Rows that put a text in place of the price also set the currency to
  // undefined, or the unit would stand behind the sentence.
  const row = (footerText: string, changes?: SingleCardProps): SingleCardProps => ({
    ...amount,
    title: 'subscription_next_payment',
    footerText,
    chevronIcon: 'icChevronRightRed',
    ...changes,
  });
  const onRenewal = { extraFooterText: getShortDateWithFullYearUnified(renewalDate) };
  const automatic = row('payment_next_place_automatically', onRenewal);
  // The full Record makes the compiler ask for a row when a status is added, so the lookup needs
  // no fallback.
  const rows: Record<Status, SingleCardProps> = {
    [Status.ACTIVE]: automatic,
    [Status.PAYMENT_IN_PROGRESS]: automatic,
    [Status.TIER_DOWN]: automatic,
    [Status.OTHER]: automatic,
    [Status.PAYMENT_FAILED]: row('payment_pay_till', onRenewal),
    [Status.FIRST_PAYMENT_FAILED]: row('secondary_card_first_payment_failed_footer', {
      title: 'secondary_card_first_payment_failed_title',
    }),
    [Status.SUSPENDED]: row('payment_suspended'),
    [Status.CANCEL_RAISED]: row('payment_suspended'),
    [Status.SUSPEND_ORDERED]: row('payment_will_be_suspended'),
    [Status.TIER_UP_QUEUED]: row('payment_processed_in_few_minutes'),
    [Status.TIER_UP_PROCESSING]: row('payment_processed_in_few_minutes', {
      price: 'payment_will_be_changed',
      currency: undefined,
    }),
    [Status.RENEW_PROCESSING]: row('payment_will_take_place_upon_activation', {
      price: 'payment_will_be_renewed',
      currency: undefined,
    }),
  };
  return rows[status];
}
