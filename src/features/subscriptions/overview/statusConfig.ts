/*
 * Turns the state of a mobile subscription or a TV product into plain data for a status box:
 * translation keys, importance, price, date, and the names of the actions on offer. Small builders
 * make the recurring shapes (active, changing, waiting), and the two map functions spread one of
 * them and override what differs, so the order of spreads and overrides matters. getConfig picks
 * the map function by the shape of the product. Nothing here translates a text or runs an action.
 */
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import type { SubscriptionViewModel } from '@/graphql/model/subscription/mapDigitalSubscription';
import { Status } from '@/graphql/model/subscription/status';
import type { KRTVTarvoRecord } from '@/graphql/model/tvSubscription/records';
import {
  KRTVTarvoBillingStatus,
  KRTVTarvoProductStatus,
} from '@/graphql/model/tvSubscription/status';
import type { ButtonType } from '@/packages/foundation/components/KRButton/KRButton';
import { ContentImportance } from '@/packages/framework/contentImportance';
import { getEndDayText } from '../endDayText';
import type { SubscriptionActions } from '../useSubscriptionActions';

/**
 * Configurations name their actions instead of holding callbacks, so they stay comparable data.
 * The two extra names are not among the subscription actions, so whoever carries out an action has
 * to handle them separately.
 */
export type ActionName = keyof SubscriptionActions | 'showPayments' | 'showTvApp';

export interface SubscriptionOption {
  /** Name of a picture in the theme's registry. */
  icon: string;
  title: string;
  action: ActionName;
}

interface BodyPart {
  key: string;
  bold?: boolean;
}

/**
 * The title, the labels and the body keys are catalogue keys, not finished texts. A missing button
 * means that the state offers no main action.
 */
export interface SubscriptionStatusBoxConfig {
  title: string;
  importance: ContentImportance;
  /** Crowns. */
  amount?: number;
  billingPeriodLabel?: string;
  /** One paragraph. */
  body: BodyPart[];
  /** What the paragraph puts in for its date. */
  date?: string;
  button?: { title: string; action: ActionName; type: ButtonType };
  statusBoxOptions: SubscriptionOption[];
  moreOptions: SubscriptionOption[];
}

/**
 * Everything is optional, and a flag left out counts as false: without changeSubscriptionAllowed,
 * for instance, an active subscription gets no button.
 */
export interface Circumstances {
  simStatus?: SimCardStatus;
  isEligibleForPayment?: boolean;
  changeSubscriptionAllowed?: boolean;
  renewSubscriptionAllowed?: boolean;
  isQMA12?: boolean;
  isEnglish?: boolean;
}

const { Ok, Warning, Critical } = ContentImportance;
const MONTHLY = 'subscription_status_box_billing_period_monthly';

/**
 * The options below are shared objects that appear in several configurations. Copy one before
 * altering it, as the tier-down case does.
 */
const option = (icon: string, title: string, action: ActionName) => ({ icon, title, action });
const card = option('icPayment', 'subscription_more_information', 'openCardDetailsModal');
const suspend = option(
  'icPause',
  'subscription_status_box_suspend_footer_link',
  'openSuspendSubscriptionModal',
);
const cancel = option(
  'icPower',
  'subscription_status_box_cancel_footer_link',
  'openCancelSubscriptionModal',
);
const payments = option('icMoveMoney', 'your_payments_title', 'showPayments');
const tvApp = option('icPlay', 'subscription_tv_app', 'showTvApp');

/** A text in numbered parts, by the key of the first; one of them may be bold. */
const parts = (firstKey: string, count: number, boldPart = 2): BodyPart[] =>
  Array.from({ length: count }, (_, index) => ({
    key: firstKey.replace(/1$/, String(index + 1)),
    bold: index + 1 === boldPart,
  }));

/**
 * The literal is checked against the button type only where it is put into a configuration, while
 * the parameter types keep the action and the look within their unions.
 */
const button = (title: string, action: ActionName, type: ButtonType = 'primary') => ({
  title,
  action,
  type,
});

/**
 * Serves both mobile and TV. The bold part is 0, which matches no part because they count from 1,
 * so the three parts stay plain.
 */
const getActiveStateCommonConfig = (
  amount: number | undefined,
  isQMA12?: boolean,
): SubscriptionStatusBoxConfig => ({
  title: 'subscription_status_box_active',
  importance: Ok,
  amount,
  billingPeriodLabel: isQMA12 ? MONTHLY : undefined,
  body: parts('subscription_status_box_active_description_part1', 3, 0),
  statusBoxOptions: [card, suspend],
  moreOptions: [cancel, payments],
});

/**
 * For a state in which an order is under way or the line is not running: no button, no options in
 * the box, only the payments under more. The body keys derive from the title, so 'x' with a count
 * of 2 gives 'x_description_part1' and 'x_description_part2'. Callers whose texts are named
 * otherwise pass 0, which gives an empty body, and must set their own after the spread.
 */
const changing = (title: string, count: number, amount?: number, date?: string) => ({
  title,
  importance: Warning,
  amount,
  body: parts(`${title}_description_part1`, count),
  date: getEndDayText(date),
  statusBoxOptions: [],
  moreOptions: [payments],
});

/**
 * Leaves out suspending, cancelling and the payments, so that only the card details can be opened.
 */
const waiting = (title: string, amount: number | undefined, body: BodyPart[]) => ({
  title,
  importance: Ok,
  amount,
  body,
  statusBoxOptions: [card],
  moreOptions: [],
});

/**
 * Taking just these four fields lets a caller pass a small literal instead of a whole view model.
 */
type Mobile = Pick<
  SubscriptionViewModel,
  'nextPaymentPrice' | 'status' | 'suspendedDate' | 'tierDownDate'
>;

/** A SIM card that cannot be used yet says more than the status of its subscription. */
export function getDAVivadTariffStatusMap(
  { status, nextPaymentPrice: price, suspendedDate, tierDownDate }: Mobile,
  circumstances: Circumstances,
): SubscriptionStatusBoxConfig | undefined {
  const { simStatus, isEnglish, renewSubscriptionAllowed: canRenew } = circumstances;
  // Both SIM checks that return early must stay ahead of the switch. A line with a failed payment
  // whose SIM card is still on its way is therefore shown as waiting, without a payment button.
  if (simStatus === SimCardStatus.SIM_ON_THE_WAY) {
    return waiting('subscription_status_box_sim_on_the_way', price, [
      { key: 'subscription_status_box_sim_on_the_way_description' },
    ]);
  }
  const title = 'subscription_status_box_esim_profile_not_ready';
  // The emphasis depends on the language: the second part is bold in English, the first in any
  // other.
  const eSim = { title, body: parts(`${title}_description_part1`, 2, isEnglish ? 2 : 1) };
  if (simStatus === SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION) {
    return waiting(title, price, eSim.body);
  }

  // A profile that is ready for activation changes only the title and body; price, suspend and
  // cancel stay. In other SIM states the condition is false, and spreading false adds nothing. The
  // payment-failed cases below replace the body again but keep this title.
  const active = {
    ...getActiveStateCommonConfig(price, circumstances.isQMA12),
    ...(simStatus === SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION && eSim),
  };
  // Worked out once for the two failed-payment cases; undefined leaves their box without a button.
  const pay = circumstances.isEligibleForPayment
    ? button('subscription_status_box_payment_failed_button', 'openPaymentGateway')
    : undefined;
  switch (status) {
    // A payment in progress looks just like an active subscription. Only the permission to change
    // it decides on the button.
    case Status.ACTIVE:
    case Status.PAYMENT_IN_PROGRESS:
      return circumstances.changeSubscriptionAllowed
        ? {
            ...active,
            button: button(
              'subscription_status_box_change_subscription_button',
              'openChangeSubscriptionModal',
              'quaternary',
            ),
          }
        : active;
    case Status.PAYMENT_FAILED:
      return {
        ...active,
        body: [{ key: 'subscription_status_box_payment_failed_description' }],
        button: pay,
      };
    case Status.FIRST_PAYMENT_FAILED:
      return {
        ...active,
        body: [{ key: 'subscription_status_box_first_payment_failed_description' }],
        button: pay,
      };
    case Status.SUSPEND_ORDERED:
      return changing('subscription_status_box_suspended_order', 3, price, suspendedDate);
    // The texts are filed under 'suspend', not 'suspended', so the count is 0 and the body is set
    // here. The third part appears only together with the renew button: three parts when renewal
    // is allowed, otherwise two.
    case Status.SUSPENDED:
      return {
        ...changing('subscription_status_box_suspended', 0, price),
        body: parts('subscription_status_box_suspend_description_part1', canRenew ? 3 : 2),
        button: canRenew
          ? button(
              'subscription_status_box_renew_subscription_button',
              'openRenewSubscriptionModal',
            )
          : undefined,
      };
    case Status.TIER_UP_QUEUED:
      return changing('subscription_status_box_tier_up_order', 2, price);
    // Same texts as the queued state, but without an amount.
    case Status.TIER_UP_PROCESSING:
      return changing('subscription_status_box_tier_up_order', 2);
    // Cancelling stays possible while a cheaper tariff is pending, so it moves into the box
    // itself. The spread copies the shared option before giving it another icon.
    case Status.TIER_DOWN:
      return {
        ...changing('subscription_status_box_tier_down_order', 3, price, tierDownDate),
        statusBoxOptions: [{ ...cancel, icon: 'icBlock' }],
      };
    case Status.RENEW_PROCESSING:
      return changing('subscription_status_box_renew_processing_order', 2);
    // This title key already ends in '_title', so body keys derived from it would not fit; hence
    // the count of 0 and the explicit body. The importance has to follow the spread, which would
    // otherwise set it back to Warning.
    case Status.CANCEL_RAISED:
      return {
        ...changing('subscription_status_box_cancel_raised_title', 0, price, suspendedDate),
        body: parts('subscription_status_box_cancel_raised_description_part1', 3),
        importance: Critical,
      };
    case Status.OTHER:
      return {
        ...changing('subscription_status_box_other', 0, price),
        body: [{ key: 'subscription_status_box_other_description' }],
      };
    // A subscription without a status gets no configuration, so callers must cope with undefined.
    case undefined:
      return undefined;
  }
}

export function getKRTVTarvoStatusMap(
  { productInfo, billingInfo }: Pick<KRTVTarvoRecord, 'billingInfo' | 'productInfo'>,
  { isQMA12 }: Circumstances,
): SubscriptionStatusBoxConfig | undefined {
  if (!productInfo.status) return undefined;
  // Unlike a mobile line, a TV has no suspend option, and the link to the app comes first under
  // more.
  const active = {
    ...getActiveStateCommonConfig(billingInfo.nextPaymentPrice, isQMA12),
    statusBoxOptions: [card],
    moreOptions: [tvApp, cancel, payments],
  };
  // Checked before the product status, so a failed payment wins: a cancelled TV with an unpaid
  // bill shows the payment button, not the cancellation.
  if (billingInfo.status === KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_FAILED) {
    return {
      ...active,
      body: parts('subscription_KRTV_Tarvo_status_box_payment_failed_description_part1', 3),
      button: {
        title: 'subscription_status_pay',
        action: 'openPayKRTVTarvoSubscriptionModal',
        type: 'primary',
      },
    };
  }
  // After cancellation the amount is a fixed 0 instead of the next payment, shown per month
  // whatever isQMA12 says. Cancel drops out of the options, since it has already been asked for.
  if (productInfo.status === KRTVTarvoProductStatus.KRTV_TARVO_CANCEL_RAISED) {
    return {
      ...active,
      title: 'subscription_status_box_cancel_raised_title',
      importance: Critical,
      amount: 0,
      billingPeriodLabel: MONTHLY,
      body: parts('subscription_krtv_tarvo_status_box_cancel_raised_description_part1', 3),
      date: getEndDayText(billingInfo.suspendedDate),
      moreOptions: [tvApp, payments],
    };
  }
  if (productInfo.status === KRTVTarvoProductStatus.KRTV_TARVO_WAITING_FOR_ACTIVATION) {
    return waiting('product_selector_krtv_tarvo_inactive_details', billingInfo.nextPaymentPrice, [
      { key: 'product_selector_krtv_tarvo_inactive_footer' },
    ]);
  }
  return active;
}

/** What the status box says of a mobile line or a TV; nothing for a state that it does not know. */
export function getConfig(
  product: SubscriptionViewModel | KRTVTarvoRecord | undefined,
  circumstances: Circumstances,
) {
  if (!product) return undefined;
  // The test is for the presence of the key, not its value. Adding a field named billingInfo to
  // the mobile view model would send mobile lines to the TV function.
  return 'billingInfo' in product
    ? getKRTVTarvoStatusMap(product, circumstances)
    : getDAVivadTariffStatusMap(product, circumstances);
}
