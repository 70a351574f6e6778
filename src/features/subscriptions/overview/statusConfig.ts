import { getShortDateWithFullYearUnified } from '@/core/language/dates';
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
import type { SubscriptionActions } from '../useSubscriptionActions';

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

export interface Circumstances {
  simStatus?: SimCardStatus;
  isEligibleForPayment?: boolean;
  changeSubscriptionAllowed?: boolean;
  renewSubscriptionAllowed?: boolean;
  isQMA12?: boolean;
  isEnglish?: boolean;
}

const { Ok, Warning, Critical } = ContentImportance;
const BOX = 'subscription_status_box';
const MONTHLY = `${BOX}_billing_period_monthly`;

const option = (icon: string, title: string, action: ActionName) => ({ icon, title, action });
const card = option('icPayment', 'subscription_more_information', 'showCard');
const suspend = option('icPause', `${BOX}_suspend_footer_link`, 'suspend');
const cancel = option('icPower', `${BOX}_cancel_footer_link`, 'cancel');
const payments = option('icMoveMoney', 'your_payments_title', 'showPayments');
const tvApp = option('icPlay', 'subscription_tv_app', 'showTvApp');

/** A text in numbered parts, of which one may be bold. */
const parts = (text: string, count: number, boldPart = 2): BodyPart[] =>
  Array.from({ length: count }, (_, index) => ({
    key: `${text}_description_part${index + 1}`,
    bold: index + 1 === boldPart,
  }));

const sentence = (text: string) => [{ key: `${BOX}_${text}_description` }];

const button = (name: string, action: ActionName, type: ButtonType = 'primary') => ({
  title: `${BOX}_${name}_button`,
  action,
  type,
});

const running = (amount: number | undefined, isQMA12?: boolean): SubscriptionStatusBoxConfig => ({
  title: `${BOX}_active`,
  importance: Ok,
  amount,
  billingPeriodLabel: isQMA12 ? MONTHLY : undefined,
  body: parts(`${BOX}_active`, 3, 0),
  statusBoxOptions: [card, suspend],
  moreOptions: [cancel, payments],
});

const changing = (name: string, count: number, amount?: number, date?: string) => ({
  title: `${BOX}_${name}`,
  importance: Warning,
  amount,
  body: parts(`${BOX}_${name}`, count),
  date: getShortDateWithFullYearUnified(date),
  statusBoxOptions: [],
  moreOptions: [payments],
});

const waitingForSim = (name: string, amount: number, body: BodyPart[]) => ({
  title: `${BOX}_${name}`,
  importance: Ok,
  amount,
  body,
  statusBoxOptions: [card],
  moreOptions: [],
});

type Mobile = Pick<
  SubscriptionViewModel,
  'nextPaymentPrice' | 'status' | 'suspendedDate' | 'tierDownDate'
>;

/** A SIM card that cannot be used yet says more than the status of its subscription. */
export function getMobileConfig(
  { status, nextPaymentPrice: price, suspendedDate, tierDownDate }: Mobile,
  circumstances: Circumstances,
): SubscriptionStatusBoxConfig | undefined {
  const { simStatus, isEnglish, renewSubscriptionAllowed: canRenew } = circumstances;
  if (simStatus === SimCardStatus.SIM_ON_THE_WAY) {
    return waitingForSim('sim_on_the_way', price, sentence('sim_on_the_way'));
  }
  if (simStatus === SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION) {
    const name = 'esim_profile_not_ready';
    return waitingForSim(name, price, parts(`${BOX}_${name}`, 2, isEnglish ? 2 : 1));
  }

  const active = running(price, circumstances.isQMA12);
  const pay = circumstances.isEligibleForPayment ? button('payment_failed', 'repay') : undefined;
  switch (status) {
    case Status.ACTIVE:
    case Status.PAYMENT_IN_PROGRESS:
      return circumstances.changeSubscriptionAllowed
        ? { ...active, button: button('change_subscription', 'change', 'quaternary') }
        : active;
    case Status.PAYMENT_FAILED:
      return { ...active, body: sentence('payment_failed'), button: pay };
    case Status.FIRST_PAYMENT_FAILED:
      return { ...active, body: sentence('first_payment_failed'), button: pay };
    case Status.SUSPEND_ORDERED:
      return changing('suspended_order', 3, price, suspendedDate);
    case Status.SUSPENDED:
      return {
        ...changing('suspend', canRenew ? 3 : 2, price),
        title: `${BOX}_suspended`,
        button: canRenew ? button('renew_subscription', 'renew') : undefined,
      };
    case Status.TIER_UP_QUEUED:
      return changing('tier_up_order', 2, price);
    case Status.TIER_UP_PROCESSING:
      return changing('tier_up_order', 2);
    case Status.TIER_DOWN:
      return {
        ...changing('tier_down_order', 3, price, tierDownDate),
        statusBoxOptions: [{ ...cancel, icon: 'icBlock' }],
      };
    case Status.RENEW_PROCESSING:
      return changing('renew_processing_order', 2);
    case Status.CANCEL_RAISED:
      return {
        ...changing('cancel_raised', 3, price, suspendedDate),
        title: `${BOX}_cancel_raised_title`,
        importance: Critical,
      };
    default:
      return undefined;
  }
}

export function getTvConfig(
  { productInfo, billingInfo }: Pick<KRTVTarvoRecord, 'billingInfo' | 'productInfo'>,
  { isQMA12 }: Circumstances,
): SubscriptionStatusBoxConfig | undefined {
  if (!productInfo.status) return undefined;
  const active = {
    ...running(billingInfo.nextPaymentPrice, isQMA12),
    statusBoxOptions: [card],
    moreOptions: [tvApp, cancel, payments],
  };
  if (billingInfo.status === KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_FAILED) {
    return {
      ...active,
      body: parts('subscription_KRTV_Tarvo_status_box_payment_failed', 3),
      button: { title: 'subscription_status_pay', action: 'repay', type: 'primary' },
    };
  }
  if (productInfo.status === KRTVTarvoProductStatus.KRTV_TARVO_CANCEL_RAISED) {
    return {
      ...active,
      title: `${BOX}_cancel_raised_title`,
      importance: Critical,
      amount: 0,
      billingPeriodLabel: MONTHLY,
      body: parts('subscription_krtv_tarvo_status_box_cancel_raised', 3),
      date: getShortDateWithFullYearUnified(billingInfo.suspendedDate),
      moreOptions: [tvApp, payments],
    };
  }
  return productInfo.status === KRTVTarvoProductStatus.KRTV_TARVO_ACTIVE ? active : undefined;
}
