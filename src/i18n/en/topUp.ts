/**
 * English text for topping up prepaid credit, from choosing an amount and a number through
 * confirmation to the success or failure result.
 */
const topUp = {
  topup_modal_title: 'Topup credit',
  topup_choose_amount: 'Choose amount',
  topup_continue_button: 'Continue',
  topup_confirm_button: 'Confirm',
  topup_choose_number: 'Choose number',
  topup_another_number: 'Another number',
  topup_mobile_number: 'Mobile phone number',
  topup_input_hint: 'The number entered must use a prepaid card',
  topup_input_error_hint:
    'Invalid number. Make sure that the number you enter uses a prepaid Korimo card.',
  topup_failure_title: 'Oops…something went wrong!',
  topup_failure_text:
    'Unfortunately, we are unable to topup your credit. Please review your payment details, you have not to be charged.',
  topup_success_title: 'Your credit will be increased',
  topup_success_text: 'The payment has been completed successfully',
  topup_success_button: 'Go to Dashboard',
};

/**
 * The hint and the error hint both tell the user that the number must use a prepaid card, so a
 * change to that condition affects both texts.
 */
export default topUp;
