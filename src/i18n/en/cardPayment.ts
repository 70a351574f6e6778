/**
 * Tells the user in English how a card payment ended and whether money was taken, including when
 * an interrupted payment is resumed. Refused and cancelled mean nothing was charged; unsettled
 * means the card was charged but the payment was not recorded.
 */
const cardPayment = {
  card_payment_refused_title: 'The card was declined',
  card_payment_refused_text:
    'Nothing was charged. Check the card’s balance and limits, or try another card.',
  card_payment_cancelled_title: 'The payment was not completed',
  card_payment_cancelled_text: 'Nothing was charged. You can pay whenever you like.',
  card_payment_unsettled_title: 'The payment is not finished yet',
  card_payment_unsettled_text:
    'Your card was charged, but we could not record the payment. Try again: you will not pay twice.',
  card_payment_unreachable_title: 'The payment page is not responding',
  card_payment_unreachable_text:
    'Try again. We will open the same payment, so you will not pay twice.',
  card_payment_leave: 'Not now',
  card_payment_done: 'Done',
  card_payment_resumed_title: 'Finishing your payment',
  card_payment_resumed_hint: 'Your payment was interrupted. Here is where you left off.',
  card_payment_resumed_success_title: 'Your earlier payment went through',
  card_payment_resumed_success_text: 'We have just recorded it. There is no need to pay again.',
  topup_change_number: 'Change the number {{number}}',
  payment_summary_under_construction: 'Under construction',
  payment_summary_history_empty: 'No payments yet',
  billing_nothing_to_pay_title: 'Nothing to pay',
  billing_nothing_to_pay_text: 'There is no unpaid bill on this account.',
  billing_custom_payment_invalid_amount: 'Enter an amount such as 150 or 150.50',
  billing_copy_value: 'Copy: {{label}} {{value}}',
  billing_postpone_payment_not_sent: 'We could not send your request. Please try again.',
};

/**
 * The unsettled and unreachable texts promise that trying again won't charge twice, which holds
 * only if the retry continues the same payment. billing_copy_value joins two values: label "IBAN"
 * and value "123" give "Copy: IBAN 123".
 */
export default cardPayment;
