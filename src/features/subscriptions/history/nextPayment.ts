/*
 * Decides what the next payment card says. One function maps the status of a mobile subscription,
 * the other the billing and product status of a TV one, and both return ready card props, or
 * undefined where there is no next payment to show. Labels are translated here, while footers stay
 * descriptions: a label key, a picture name and the key of an action that the card resolves.
 */
import { FeatureFlagEnum, type FeatureFlag } from '@/core/flags/featureFlags';
import { getShortDate } from '@/core/language/dates';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import type { SubscriptionViewModel } from '@/graphql/model/subscription/mapDigitalSubscription';
import type { getPaymentStatus } from '@/graphql/model/subscription/lineStatus';
import { Status } from '@/graphql/model/subscription/status';
import type { KRTVTarvoRecord } from '@/graphql/model/tvSubscription/records';
import {
  KRTVTarvoBillingStatus,
  KRTVTarvoProductStatus,
} from '@/graphql/model/tvSubscription/status';
import { Translator } from '@/packages/foundation/services/translator';
import { ContentImportance } from '@/packages/framework/contentImportance';
import type { SubscriptionActions } from '../useSubscriptionActions';

export interface PaymentFooter {
  label: string;
  /** Name of a picture in the theme's registry. */
  icon: string;
  /**
   * Typed as a key of the actions, so a renamed action fails to compile here.
   */
  action: keyof SubscriptionActions;
  /** The footer shows only while this is on. */
  flag?: FeatureFlag;
}

export interface NextPaymentCardProps {
  /** Crowns. */
  amount?: number;
  /**
   * The card shows its year and month; the exact day, where there is one, stands in the status
   * label.
   */
  date?: string;
  /** A catalogue key or a finished text. */
  statusLabel: string;
  importance: ContentImportance;
  footer?: PaymentFooter;
}

const { Ok, Warning, Critical } = ContentImportance;

const footer = (
  label: string,
  icon: string,
  action: PaymentFooter['action'],
  flag?: FeatureFlag,
): PaymentFooter => ({ label, icon, action, flag });

const cardInfo = footer(
  'subscription_payment_card_footer_payment_card_info',
  'icPayment',
  'openCardDetailsModal',
);
const payNow = footer(
  'subscription_payment_card_footer_pay_now',
  'icRefresh',
  'openPaymentGateway',
);
const renew = footer(
  'subscription_payment_card_footer_renew_subscription',
  'icBraceletWiredOn',
  'openRenewSubscriptionModal',
  FeatureFlagEnum.BPU_0_RENEW_SUBSCRIPTION,
);
const change = footer(
  'subscription_payment_card_footer_change_subscription',
  'icBraceletWiredOn',
  'openChangeSubscriptionModal',
  FeatureFlagEnum.BPU_0_CHANGE_SUBSCRIPTION,
);

/**
 * Translates when called, so the text is in the language of that moment; importance is Ok unless
 * stated.
 */
const state = (label: string, importance = Ok) => ({
  statusLabel: Translator.translate(label),
  importance,
});

/** A label that ends in a day, or the other one where the day is not known. */
const dated = (label: string, date: string | undefined, undated: string) =>
  date
    ? { statusLabel: `${Translator.translate(label)} ${getShortDate(date)}`, importance: Ok }
    : state(undated);

/**
 * Wordings for when no day is known; CHANGING is also the whole label while a tier-up is under
 * way.
 */
const SCHEDULED = 'payment_summary_button_planned';
const ENDING = 'product_selector_krtv_tarvo_cancel_payments_will_be_suspended';
const CHANGING = 'subscription_payment_card_payments_will_be_changed';

interface Mobile extends Pick<
  SubscriptionViewModel,
  'nextPaymentPrice' | 'renewalDate' | 'suspendedDate' | 'tierDownDate'
> {
  status: ReturnType<typeof getPaymentStatus>;
}

/**
 * Each status picks its amount, date, label and footer. Later spreads and fields override earlier
 * ones, so the order within each object matters.
 */
export function pickNextPaymentProps(subscription: Mobile): NextPaymentCardProps | undefined {
  const { nextPaymentPrice, renewalDate, suspendedDate, tierDownDate } = subscription;
  const next = { amount: nextPaymentPrice, date: renewalDate };
  switch (subscription.status) {
    case SimCardStatus.SIM_ON_THE_WAY:
    case SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION:
    case SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION:
    case SimCardStatus.ESIM_ACTIVATION_PROCESSING:
      // No date yet: the card shows the price, with year and month left blank.
      return {
        amount: nextPaymentPrice,
        ...state('dashboard_secondary_tile_subscription_notice'),
        footer: cardInfo,
      };
    case Status.ACTIVE:
      return {
        ...next,
        ...dated('subscription_payment_card_scheduled_for', renewalDate, SCHEDULED),
        footer: cardInfo,
      };
    case Status.PAYMENT_IN_PROGRESS:
      return {
        ...next,
        ...state('subscription_payment_card_payment_inprogress', Warning),
        footer: cardInfo,
      };
    // Both failures look the same here and offer to pay now, not the card details.
    case Status.PAYMENT_FAILED:
    case Status.FIRST_PAYMENT_FAILED:
      return { ...next, ...state('subscription_payment_card_not_paid', Critical), footer: payNow };
    case Status.SUSPENDED:
      // The 0 has to follow the spread: a price of 299 comes in with `next` and is then replaced
      // by 0, while the renewal date stays.
      return {
        ...next,
        amount: 0,
        ...state('subscription_payment_card_suspended', Warning),
        footer: renew,
      };
    case Status.SUSPEND_ORDERED:
      // Nothing more will be charged, so the amount is 0, and the card's month is that of the
      // suspension, not of the renewal.
      return {
        amount: 0,
        date: suspendedDate,
        ...dated('subscription_payment_card_suspend_order', suspendedDate, ENDING),
        footer: change,
      };
    case Status.TIER_UP_QUEUED:
      // No footer while a change is pending, so the card offers no action.
      return { ...next, ...state(CHANGING) };
    case Status.TIER_UP_PROCESSING:
      // Neither amount nor date: the price, year and month stay blank and only the label speaks.
      return state(CHANGING);
    case Status.TIER_DOWN:
      // Two dates are in play: the card's month comes from the renewal, the day in the label from
      // the tier-down.
      return {
        ...next,
        ...dated('subscription_payment_card_change_order', tierDownDate, CHANGING),
      };
    case Status.RENEW_PROCESSING:
      return state('subscription_payment_card_payments_will_be_renewed');
    case Status.CANCEL_RAISED:
    case Status.OTHER:
      return undefined;
    default:
      // A compile-time check with no effect at run time. Only SIM card statuses or undefined may
      // get this far, so a new Status member without a case above makes the type check fail.
      subscription.status satisfies SimCardStatus | undefined;
      return undefined;
  }
}

/**
 * The billing status is looked at before the product status, so a failed payment is shown even
 * when a cancellation has been raised.
 */
export function mapKRTVTarvoNextPayment({
  productInfo,
  billingInfo,
}: Pick<KRTVTarvoRecord, 'billingInfo' | 'productInfo'>): NextPaymentCardProps | undefined {
  // A subscription that runs on has no end, only its next renewal.
  const date = billingInfo.suspendedDate ?? billingInfo.renewalDate;
  const next = { amount: billingInfo.nextPaymentPrice, date };
  // Unlike `dated`, which appends the day to the label, this puts it into the translated sentence.
  // The second key serves when neither a suspension nor a renewal date is known.
  const planned = (text: string, undated: string) => ({
    ...next,
    statusLabel: date
      ? Translator.translate(text, [], { date: getShortDate(date) })
      : Translator.translate(undated),
    importance: Ok,
    footer: { ...cardInfo, label: 'subscription_more_information' },
  });

  if (billingInfo.status === KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_FAILED) {
    // Reuses the pay-now label but swaps the picture and the action, since TV is paid through its
    // own dialog.
    return {
      ...next,
      ...state('subscription_payment_card_not_paid', Critical),
      footer: { ...payNow, icon: 'icRefreshQMA12', action: 'openPayKRTVTarvoSubscriptionModal' },
    };
  }
  switch (productInfo.status) {
    case KRTVTarvoProductStatus.KRTV_TARVO_ACTIVE:
      return planned('subscription_scheduled_payment_date', SCHEDULED);
    case KRTVTarvoProductStatus.KRTV_TARVO_CANCEL_RAISED:
      // The amount comes after the spread so that 0 replaces the next price; the date is the
      // suspension day, if there is one.
      return { ...planned('subscription_KRTV_Tarvo_status_cancel_raised', ENDING), amount: 0 };
    // Other product statuses have no next payment, so the card is left out.
    default:
      return undefined;
  }
}
