import { FeatureFlagEnum, type FeatureFlag } from '@/core/flags/featureFlags';
import { getShortDate } from '@/core/language/dates';
import type { SubscriptionViewModel } from '@/graphql/model/subscription/mapDigitalSubscription';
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
  action: keyof SubscriptionActions;
  /** The footer shows only while this is on. */
  flag?: FeatureFlag;
}

export interface NextPaymentCardProps {
  /** Crowns. */
  amount?: number;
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

const day = (date?: string) => (date ? getShortDate(date) : '');

const state = (label: string, importance = Ok, date?: string) => ({
  statusLabel: `${Translator.translate(label)} ${day(date)}`.trim(),
  importance,
});

type Mobile = Pick<
  SubscriptionViewModel,
  'nextPaymentPrice' | 'renewalDate' | 'status' | 'suspendedDate' | 'tierDownDate'
>;

export function pickNextPaymentProps(subscription: Mobile): NextPaymentCardProps | undefined {
  const { nextPaymentPrice, renewalDate, suspendedDate, tierDownDate } = subscription;
  const next = { amount: nextPaymentPrice, date: renewalDate };
  switch (subscription.status) {
    case Status.ACTIVE:
      return {
        ...next,
        ...state('subscription_payment_card_scheduled_for', Ok, renewalDate),
        footer: cardInfo,
      };
    case Status.PAYMENT_IN_PROGRESS:
      return {
        ...next,
        ...state('subscription_payment_card_payment_inprogress', Warning),
        footer: cardInfo,
      };
    case Status.PAYMENT_FAILED:
    case Status.FIRST_PAYMENT_FAILED:
      return { ...next, ...state('subscription_payment_card_not_paid', Critical), footer: payNow };
    case Status.SUSPENDED:
      return {
        ...next,
        amount: 0,
        ...state('subscription_payment_card_suspended', Warning),
        footer: renew,
      };
    case Status.SUSPEND_ORDERED:
      return {
        amount: 0,
        date: suspendedDate,
        ...state('subscription_payment_card_suspend_order', Ok, suspendedDate),
        footer: change,
      };
    case Status.TIER_UP_QUEUED:
      return { ...next, ...state('subscription_payment_card_payments_will_be_changed') };
    case Status.TIER_UP_PROCESSING:
      return state('subscription_payment_card_payments_will_be_changed');
    case Status.TIER_DOWN:
      return { ...next, ...state('subscription_payment_card_change_order', Ok, tierDownDate) };
    case Status.RENEW_PROCESSING:
      return state('subscription_payment_card_payments_will_be_renewed');
    default:
      return undefined;
  }
}

export function mapKRTVTarvoNextPayment({
  productInfo,
  billingInfo,
}: Pick<KRTVTarvoRecord, 'billingInfo' | 'productInfo'>): NextPaymentCardProps | undefined {
  // A subscription that runs on has no end, only its next renewal.
  const date = billingInfo.suspendedDate ?? billingInfo.renewalDate;
  const next = { amount: billingInfo.nextPaymentPrice, date };
  const planned = (text: string) => ({
    ...next,
    statusLabel: Translator.translate(text, [], { date: day(date) }),
    importance: Ok,
    footer: { ...cardInfo, label: 'subscription_more_information' },
  });

  if (billingInfo.status === KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_FAILED) {
    return {
      ...next,
      ...state('subscription_payment_card_not_paid', Critical),
      footer: { ...payNow, icon: 'icRefreshQMA12', action: 'openPayKRTVTarvoSubscriptionModal' },
    };
  }
  switch (productInfo.status) {
    case KRTVTarvoProductStatus.KRTV_TARVO_ACTIVE:
      return planned('subscription_scheduled_payment_date');
    case KRTVTarvoProductStatus.KRTV_TARVO_CANCEL_RAISED:
      return { ...planned('subscription_KRTV_Tarvo_status_cancel_raised'), amount: 0 };
    default:
      return undefined;
  }
}
