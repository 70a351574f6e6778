/*
 * Reports the progress of a payment to analytics by comparing each moment of the flow with the one
 * before. createPaymentTracking remembers the last moment, drops repeats and passes the rest on by
 * payment type. The generators topUpReports and billReports only decide which reports a change
 * calls for and in what order; trackTopUp and trackBillingPayment add the extra fields and send
 * them. Types other than GIFT_AFTER_PAY and BILLING_PAYMENT send nothing.
 */
import { Translator } from '@/packages/foundation/services/translator';
import { PaymentTrackingManager } from '@/packages/framework/analytics/trackingManagers';
import {
  PaymentScreenTypes as Screens,
  PaymentTypes,
  type PaymentScreen,
  type PaymentType,
} from '../paymentTypes';
import type { Amount, BillAmount } from '../records';
import type { PaymentOptions } from './flow/contract';

type Fields = Record<string, unknown>;

/** A top-up sends what this makes of each record; a bill adds what it gives to every record. */
export type GetAdditionalTrackingInfo = (record?: Fields) => Fields | undefined;

/** All that analytics gets to see of the flow: nothing of a card, a voucher or a recipient. */
interface TrackedMoment {
  type?: PaymentType;
  status: PaymentScreen;
  selectedValue?: Amount;
  value?: Amount | BillAmount;
  paymentOptions: PaymentOptions;
}

/**
 * A report is plain data until it is sent; kind is the name of the PaymentTrackingManager method
 * that will be called, so the two must match.
 */
interface Report {
  kind: 'trackView' | 'trackEvent';
  name: string;
  fields: Fields;
}

const view = (name: string, fields: Fields = {}): Report => ({ kind: 'trackView', name, fields });
const page = (section: string) => view('page_view', { page_section: section });
/**
 * The label is a translation key, so the text sent follows the current language. Fields given by
 * the caller come last and can replace the standard ones.
 */
const press = (label: string, fields?: Fields): Report => ({
  kind: 'trackEvent',
  name: 'ui_interaction',
  fields: {
    event_action: 'OnClick',
    event_category: 'Button',
    event_label: Translator.translate(label),
    ...fields,
  },
});

const statusPages: Partial<Record<PaymentScreen, Report>> = {
  [Screens.DEFAULT]: view('page_view'),
  [Screens.PAYMENTREQUEST]: page('Dashboard:Top-up:QA:Loading'),
  [Screens.PAYMENTSUCCESSFULLY]: page('Dashboard:Top-up:QA:Success'),
  [Screens.PAYMENTFAILD]: page('Dashboard:Top-up:QA:Error'),
};

const cardSection = 'Top-up:QA:Add-new-payment';
const cardForm = {
  page_section: cardSection,
  form_name: 'Add new payment method',
  form_step_name: 'Add new credit / debit card',
  form_type: 'payment',
};

function* topUpReports({ status, paymentOptions: options }: TrackedMoment, before?: TrackedMoment) {
  // The status page, the card list and the confirm press are judged by the present moment alone,
  // so while they hold, any other change of content sends them again.
  const statusPage = statusPages[status];
  if (statusPage) yield statusPage;
  if (options.isCardListOpend && !options.screen) {
    yield press('quick_action_payment_method_edit');
    yield page('Top-up:QA:Edit-payment');
    yield page('Top-up:QA:Add-new-PM');
  }
  // Saving that ends back on the form means a refusal, and only the page is reported. Saving that
  // ends with the form gone counts as done and yields form_end and the closing press.
  const wasSaving = before?.paymentOptions.isSaveNewCard;
  if (options.screen === Screens.ADD_PAYMENT_CARD) {
    // The form that comes back after a refusal was not opened anew.
    if (!wasSaving) yield press('top_up_quick_action_add_payment_method_item_text');
    yield page(cardSection);
    if (!wasSaving) yield view('form_start', cardForm);
  } else if (wasSaving && !options.isSaveNewCard) {
    yield view('form_end', cardForm);
    yield press('quick_action_add_new_payment_card_done', { page_section: cardSection });
  }
  if (options.isConfirmPayment) yield press('top_up_quick_action_confirm_button_text');
}

function* billReports(
  { status, value, paymentOptions: options }: TrackedMoment,
  before?: TrackedMoment,
) {
  // Without a value this is undefined, and the reports then carry no amount field.
  const amount = value && { visitor_amount_current_active: value.value };
  const previous = before?.status;
  // The default screen tells three things apart: the first moment of the flow, a return from
  // success, and a dismissal that was not yet set in the moment before.
  if (status === Screens.DEFAULT) {
    if (!options.screen && !previous) yield view('QA / Pay bill', amount);
    else if (previous === Screens.PAYMENTSUCCESSFULLY) {
      yield press('pay_bill_quick_action_successful_button_title', amount);
    } else if (options.isPaymentDismissed && !before?.paymentOptions.isPaymentDismissed) {
      yield press('pay_bill_quick_action_close_button_text', amount);
    }
  } else if (status === Screens.PAYMENTREQUEST) {
    // The same status also covers saving a card, so the press is reported only for a real payment,
    // and previous tells a first attempt from a retry. The loading view is sent in either case.
    const isPaying = !options.screen && !options.isSaveNewCard;
    if (isPaying && previous === Screens.DEFAULT)
      yield press('payment_quick_action_confirm_button_text', amount);
    if (isPaying && previous === Screens.PAYMENTFAILD)
      yield press('pay_bill_quick_action_failure_try_again', amount);
    yield view('QA / Loading status');
  } else if (status === Screens.PAYMENTSUCCESSFULLY && previous === Screens.PAYMENTREQUEST) {
    yield view('QA / Success', { ...amount, transaction_status: 'Paid' });
  } else if (status === Screens.PAYMENTFAILD && previous !== status) {
    // Comparing with the previous status reports a failure once, even if the options change while
    // the error stays on the screen.
    yield view('QA / Error', { page_error: 'Something went wrong!' });
  }
}

/** Sends what the bill journey has to tell of the way from one moment to the next. */
export function trackBillingPayment(now: TrackedMoment, before?: TrackedMoment, extra?: Fields) {
  for (const { kind, name, fields } of billReports(now, before)) {
    // The host's extra fields come last and win over those of the report.
    PaymentTrackingManager[kind](name, PaymentTypes.BILLING_PAYMENT, { ...fields, ...extra });
  }
}

function trackTopUp(
  now: TrackedMoment,
  before?: TrackedMoment,
  complete?: GetAdditionalTrackingInfo,
) {
  // The product fields go into the record given to the host's function, and only what that
  // function returns is sent. Without the function the reports still go out, but with undefined in
  // place of fields.
  const product = { product_name: 'Top-Up', product_price: now.selectedValue?.value };
  for (const { kind, name, fields } of topUpReports(now, before)) {
    PaymentTrackingManager[kind](
      name,
      PaymentTypes.GIFT_AFTER_PAY,
      complete?.({ ...product, ...fields }),
    );
  }
}

/** Hosts build their records afresh for every drawing, so it is the content that counts. */
const contentOf = ({ type, status, selectedValue, value, paymentOptions }: TrackedMoment) =>
  JSON.stringify([type, status, selectedValue?.value, value?.value, paymentOptions]);

/** Gives the function that is told every moment of one flow, and reports those that differ. */
export function createPaymentTracking() {
  // Belongs to one flow: a second flow needs its own function, or its first moment would be
  // compared with the last one of the other.
  let before: TrackedMoment | undefined;
  return (now: TrackedMoment, getAdditionalTrackingInfo?: GetAdditionalTrackingInfo) => {
    // Only the listed content counts, and of an amount only its value: a new record with the same
    // 20 is skipped, a change to 50 is not.
    if (before && contentOf(before) === contentOf(now)) return;
    if (now.type === PaymentTypes.GIFT_AFTER_PAY)
      trackTopUp(now, before, getAdditionalTrackingInfo);
    if (now.type === PaymentTypes.BILLING_PAYMENT)
      trackBillingPayment(now, before, getAdditionalTrackingInfo?.());
    // Set after the reports, which still need the older moment, and also for types that report
    // nothing, so a later change of type has something to compare with.
    before = now;
  };
}
