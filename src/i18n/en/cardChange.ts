/**
 * Contains the English texts for changing a payment card, for paying or verifying a card when a
 * new number is ordered, and for the payment summary. Verification charges 1 CZK, which the
 * success texts promise to return, so they must not be used for a full payment. The full-amount
 * texts instead tell the user that the subscription starts once the new SIM card is inserted.
 */
const cardChange = {
  change_card_details_success_title: 'Card Number will be changed',
  change_card_details_success_message:
    "The new payment card number will be set up in a few minutes. We'll automatically return the 1 CZK verification payment to your card.",
  something_went_wrong: 'Oops…something went wrong!',
  change_card_details_fail_message:
    'The verification payment didn’t go through and your card hasn’t been changed. \n \n Check the card’s limits for electronic payments or try a different card.',
  new_phone_number_full_amount_success_title: 'Successfully paid',
  new_phone_number_full_amount_success_body:
    'You can start using your subscription %{name} as soon as you insert the new SIM card into your device.',
  one_czk_verification_success_title: 'Verification payment was successful',
  one_czk_verification_success_body:
    'We will return CZK 1 to your card. Regular payments %{amount} will be deducted from your card automatically when a new SIM card is activated.',
  new_phone_number_full_amount_fail_body:
    'Your payment didn’t go through. \n \n Check your card balance and its limits for electronic payments. \n \n You can also try paying with a different card.',
  one_czk_verification_fail_body:
    'The verification payment didn’t go through. \n \n Check your card balance and its limits for electronic payments. \n \n You can also try paying with a different card.',
  payment_suspended: 'Payments suspended',
  payment_will_be_suspended: 'Payments will be suspended',
  payment_next_place_automatically: "It'll take place automatically on",
  payment_pay_till: 'Pay till',
  payment_first_payment: 'First payment',
  payment_will_take_place: 'Will be applied upon service activation',
  payment_will_take_place_upon_activation: 'Will be applied upon service activation',
  payment_will_be_changed: 'Will be changed',
  payment_will_be_renewed: 'Will be renewed',
  payment_processed_in_few_minutes: 'Will happen within a few minutes',
  secondary_card_first_payment_failed_footer: 'Make your first payment',
  secondary_card_first_payment_failed_title: 'First payment',
  payment_summary_title: 'Subscription',
  payment_summary_next_payment_title: 'Next payment',
  payment_summary_card_service: 'Service',
  payment_summary_card_payment: 'Payment',
  payment_summary_card_number: 'Payment card',
  payment_summary_card_date: 'Date of payment',
  payment_summary_button_pay: 'Pay {{amount}}',
  payment_summary_button_planned: 'Scheduled',
  payment_summary_history_title: 'Payments history',
  payment_by_card_modal_title: 'Payment by card',
};

/**
 * Two placeholder styles occur here: %{name} and %{amount} in the success bodies, {{amount}} on
 * the pay button. A value must be filled in by a formatter that knows the style concerned, or the
 * marker stays visible. The failure texts separate paragraphs with line breaks, which the view has
 * to preserve. Labels such as "It'll take place automatically on" and "Pay till" are unfinished on
 * purpose of wording: a date belongs after them.
 */
export default cardChange;
