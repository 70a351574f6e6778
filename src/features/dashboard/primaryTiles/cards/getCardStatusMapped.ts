/*
 * Chooses texts, colours and icon of the main subscription card. A table built on each call holds
 * a row for subscription and SIM statuses alike, and the SIM card's row goes before the
 * subscription's. Most texts leave here as keys for SingleCard to translate; those with a date are
 * translated here.
 */
import { getShortDateWithFullYearUnified } from '@/core/language/dates';
import { Colors } from '@/core/theme';
import type { SimCard } from '@/graphql/model/simCard/simCards';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import type { SubscriptionViewModel } from '@/graphql/model/subscription/mapDigitalSubscription';
import { Status } from '@/graphql/model/subscription/status';
import { translate } from '../model/tileTexts';
import type { ByStatus } from '../tileConfig';
import type { SingleCardProps } from './SingleCard';

const activeLook: SingleCardProps = {
  bgColors: [Colors.digitalGreen, Colors.digitalLightGreen],
  icon: 'icPaymentCvvWhite',
  textColor: Colors.greyEB,
  titleTextColor: Colors.whiteSmoke,
};

/**
 * Keeps the icon and text colours of the active look and swaps only the gradient.
 */
const failedLook = { ...activeLook, bgColors: [Colors.darkRed, Colors.critical, Colors.lightRed] };

/**
 * The look of each row that does not bring another, which includes all rows for SIM cards.
 */
const warningLook: SingleCardProps = {
  bgColors: [Colors.warning, Colors.yellow],
  icon: 'icPaymentCvvBlack',
  textColor: Colors.black,
  titleTextColor: Colors.black,
};

/** The name of the tariff family is set small and raised behind the rest. */
export const formatTitle = (tariffName?: string) =>
  tariffName && /tarvo/i.test(tariffName)
    ? { title: tariffName.replace(' Tarvo', ''), titleSuperScript: 'tariff_postfix_name' }
    : { title: tariffName, titleSuperScript: '' };

/**
 * canRenew affects the suspended row alone: its footer text is given only when renewing is
 * possible.
 */
export function getCardStatusMapped(
  canRenew: boolean,
  subscription: Partial<SubscriptionViewModel> = {},
  simCard?: Pick<SimCard, 'status'>,
): SingleCardProps {
  const { renewalDate, suspendedDate, tierDownDate } = subscription;
  // Builds three keys from one stem: "suspended_" gives "dashboard_suspended_body_title",
  // "dashboard_suspended_body_subtitle" and "dashboard_suspended_footer". The changes are spread
  // last and so replace title, look or texts. An explicit undefined counts as a change: it removes
  // the raised suffix where a fixed title takes the place of the tariff name.
  const row = (texts: string, changes?: SingleCardProps): SingleCardProps => ({
    ...formatTitle(subscription.tariffName),
    ...warningLook,
    bodyTitle: `dashboard_${texts}body_title`,
    bodySubTitle: `dashboard_${texts}body_subtitle`,
    footerText: `dashboard_${texts}footer`,
    ...changes,
  });
  // Translated at once because the date must be filled in, and SingleCard passes on a key without
  // values. The finished sentence then goes through its translate call as it is.
  const dated = (key: string, date?: string) => ({
    footerText: translate(key, { date: getShortDateWithFullYearUnified(date) }),
  });
  // The footer is the speed itself, such as "50 Mb/s", not a key.
  const active = row('active_', { ...activeLook, footerText: subscription.speed });
  const tierUp = row('tier_up_', { footerText: 'dashboard_tier_up_body_footer' });

  const rows: ByStatus<Status, SingleCardProps> = {
    [Status.ACTIVE]: active,
    [Status.PAYMENT_IN_PROGRESS]: active,
    [Status.OTHER]: active,
    [Status.PAYMENT_FAILED]: row('payment_failed_', {
      ...failedLook,
      ...dated('dashboard_payment_failed_footer', renewalDate),
    }),
    [Status.FIRST_PAYMENT_FAILED]: row('payment_failed_', {
      ...failedLook,
      title: 'dashboard_first_payment_title',
      footerText: 'dashboard_first_payment_failed_footer',
    }),
    [Status.SUSPENDED]: row('suspended_', {
      title: 'dashboard_first_payment_title',
      footerText: canRenew ? 'dashboard_suspended_footer' : '',
    }),
    [Status.SUSPEND_ORDERED]: row(
      'suspend_ordered_',
      dated('dashboard_suspend_ordered_footer', suspendedDate),
    ),
    [Status.TIER_UP_QUEUED]: tierUp,
    [Status.TIER_UP_PROCESSING]: {
      ...tierUp,
      title: 'dashboard_tier_up_your_subscription',
      titleSuperScript: undefined,
    },
    [Status.TIER_DOWN]: row('tier_down_', dated('dashboard_suspend_ordered_footer', tierDownDate)),
    [Status.RENEW_PROCESSING]: row('renew_processing_', {
      title: 'dashboard_renew_processing_your_subscription',
      titleSuperScript: undefined,
      footerText: 'dashboard_renew_processing_body_footer',
    }),
    [Status.CANCEL_RAISED]: row(
      'cancel_raised_',
      dated('dashboard_cancel_raised_body_footer', suspendedDate),
    ),
    [SimCardStatus.SIM_ON_THE_WAY]: row('not_active_'),
    [SimCardStatus.SIM_BLOCKED]: row('blocked_sim_'),
    [SimCardStatus.ESIM_BLOCKED]: row('blocked_esim_'),
    [SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION]: row('esim_on_the_way_'),
    [SimCardStatus.ESIM_ACTIVATION_PROCESSING]: row('esim_activation_in_progress_'),
    [SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION]: row('esim_profile_not_ready_'),
    [SimCardStatus.ESIM_SWAP_NOT_READY_FOR_ACTIVATION]: row('esim_swap_not_ready_'),
    [SimCardStatus.ESIM_SWAP_READY_FOR_ACTIVATION]: row('esim_swap_ready_'),
    [SimCardStatus.SIM_SWAP_NOT_READY_FOR_ACTIVATION]: row('sim_swap_not_ready_'),
    [SimCardStatus.SIM_SWAP_READY_FOR_ACTIVATION]: row('physical_sim_ready_', {
      bodyTitle: 'dashboard_physical_sim_swap_ready_body_title',
    }),
    [SimCardStatus.SIM_SWAP_ACTIVATION_PROCESSING]: row('physical_sim_swap_activation_in_progres_'),
  };
  // A SIM status without a row falls through to the subscription: an active SIM with a failed
  // payment gives the red card, a blocked SIM with the same payment gives the blocked card.
  // Without a subscription status the active row is taken, and the last fallback covers a status
  // that the table does not know.
  return (simCard && rows[simCard.status]) ?? rows[subscription.status ?? Status.ACTIVE] ?? active;
}
