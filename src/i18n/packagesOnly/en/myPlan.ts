/**
 * English texts for cancelling a contract, in the order a customer meets them: the warning and
 * reasons, the summary, a last question, then the loading, success or failure state. Two texts of
 * the last question carry the slot `%1$s`, and the neighbouring keys ending in `_place_holder`
 * hold wording that fits it: "Do you really want to cancel %1$s?" with "your contract" gives "Do
 * you really want to cancel your contract?".
 */
const myPlan = {
  contract_cancellation_main_reasons_error_message:
    'If you cancel before your minimum term ends, you may be charged a fee.',
  contract_cancellation_reasons_bottom_section:
    'Nothing is cancelled yet. You’ll see a summary first.',
  contract_cancellation_reasons_confirm_button: 'Continue',
  contract_cancellation_summary_title: 'Cancellation summary',
  contract_cancellation_summary_email_header: 'We’ll send the confirmation to',
  contract_cancellation_summary_date_header: 'Your contract will end on',
  contract_cancellation_summary_confirmation_button: 'Cancel contract',
  contract_cancellation_modal_title: 'Contract cancellation',
  contract_cancellation_confirmation_menu_main_text: 'Do you really want to cancel %1$s?',
  contract_cancellation_confirmation_menu_main_text_place_holder: 'your contract',
  contract_cancellation_confirmation_menu_sub_text: 'When the contract ends, you’ll lose %1$s.',
  contract_cancellation_confirmation_menu_sub_text_place_holder: 'all the services it includes',
  contract_cancellation_confirmation_menu_primary_button_text: 'Yes, cancel it',
  contract_cancellation_confirmation_menu_secondary_button_text: 'No, keep it',
  contract_cancellation_loading_status_text: 'Cancelling your contract…',
  contract_cancellation_success_status_title: 'Your cancellation is confirmed',
  contract_cancellation_success_status_description: 'We’ll send you the details by e-mail.',
  contract_cancellation_success_status_primary_button: 'Back to overview',
  contract_cancellation_success_status_secondary_button: 'Go to my plan',
  contract_cancellation_fail_status_title: 'Something went wrong',
  contract_cancellation_fail_status_description: 'We couldn’t cancel your contract.',
  contract_cancellation_fail_status_primary_button: 'Try again',
  contract_cancellation_fail_status_secondary_button: 'Close',
};

/**
 * The test of both languages compares slots such as `%1$s` by their exact spelling, so one dropped
 * or renumbered here has to change in the Czech text as well.
 */
export default myPlan;
