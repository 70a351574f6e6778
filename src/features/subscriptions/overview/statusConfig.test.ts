/*
 * Checks the status box configurations for mobile lines and TVs without rendering anything. One
 * test gathers the text keys that the configurations and the payment history refer to and looks
 * them up in the English catalogue. The others pin which button a mobile status offers and how a
 * SIM card in transit narrows the options.
 */
import { EN_TRANSLATIONS } from '@/i18n/en';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { Status } from '@/graphql/model/subscription/status';
import {
  KRTVTarvoBillingStatus,
  KRTVTarvoProductStatus,
} from '@/graphql/model/tvSubscription/status';
import { pickNextPaymentProps } from '../history/nextPayment';
import {
  getDAVivadTariffStatusMap,
  getKRTVTarvoStatusMap,
  type Circumstances,
} from './statusConfig';

const allowed = {
  isEligibleForPayment: true,
  changeSubscriptionAllowed: true,
  renewSubscriptionAllowed: true,
};

/**
 * Passing an empty object as circumstances is not the same as leaving them out: the default allows
 * everything, the empty object nothing.
 */
const mobile = (status: Status, circumstances: Circumstances = allowed) =>
  getDAVivadTariffStatusMap({ status, nextPaymentPrice: 449 }, circumstances);

const tv = (status: KRTVTarvoProductStatus, billing?: KRTVTarvoBillingStatus) =>
  getKRTVTarvoStatusMap({ productInfo: { status }, billingInfo: { status: billing } }, allowed);

test('every state has its texts', () => {
  const configs = [
    ...Object.values(Status).map((status) => mobile(status)),
    mobile(Status.ACTIVE, { simStatus: SimCardStatus.SIM_ON_THE_WAY }),
    mobile(Status.ACTIVE, { simStatus: SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION }),
    tv(KRTVTarvoProductStatus.KRTV_TARVO_WAITING_FOR_ACTIVATION),
    tv(KRTVTarvoProductStatus.KRTV_TARVO_CANCEL_RAISED),
    tv(KRTVTarvoProductStatus.KRTV_TARVO_ACTIVE, KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_FAILED),
  ];
  // The non-null assertion is deliberate strictness: a state without a configuration makes the
  // destructuring throw, which fails the test.
  const keys = configs.flatMap((config) => {
    const { title, body, button, statusBoxOptions, moreOptions } = config!;
    const pressed = [...statusBoxOptions, ...moreOptions, ...(button ? [button] : [])];
    return [title, ...body.map(({ key }) => key), ...pressed.map((item) => item.title)];
  });
  // A payment without a footer repeats its status label, so that the list holds no undefined key.
  const payments = Object.values(Status).flatMap((status) => {
    const next = pickNextPaymentProps({ status, nextPaymentPrice: 449 });
    return next ? [next.statusLabel, next.footer?.label ?? next.statusLabel] : [];
  });
  // Comparing the filtered list with an empty one makes a failure print the very keys that are
  // absent.
  expect([...keys, ...payments].filter((key) => !(key in EN_TRANSLATIONS))).toEqual([]);
});

test.each([
  [Status.ACTIVE, 'openChangeSubscriptionModal'],
  [Status.PAYMENT_FAILED, 'openPaymentGateway'],
  [Status.FIRST_PAYMENT_FAILED, 'openPaymentGateway'],
  [Status.SUSPENDED, 'openRenewSubscriptionModal'],
  [Status.SUSPEND_ORDERED, undefined],
])('%s offers %s, and only where that is allowed', (status, action) => {
  expect(mobile(status)?.button?.action).toBe(action);
  expect(mobile(status, {})?.button).toBeUndefined();
});

test('a SIM card on its way leaves nothing to suspend or cancel', () => {
  // toMatchObject compares arrays by length too, so a second option in the box or one under more
  // options would fail here.
  expect(mobile(Status.ACTIVE, { simStatus: SimCardStatus.SIM_ON_THE_WAY })).toMatchObject({
    statusBoxOptions: [{ action: 'openCardDetailsModal' }],
    moreOptions: [],
  });
});
