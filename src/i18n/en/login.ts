/**
 * Supplies the English wording for signing in: the account and payer number tabs, the bank
 * identity and other provider options, the SMS code prompt, and the labels for choosing a BGW
 * environment.
 */
const login = {
  upfront_biometric_login_label: 'Biometric login',
  upfront_email_or_phone_number_hint: 'Email',
  upfront_forgot_your_password_label: 'Forgotten password',
  login_open_id_bank_btn: 'Bank identity',
  login_open_id_modal_title: 'Choose login provider',
  login_open_id_btn: 'Other login options',
  login_open_id_error_modal_btn: 'Close',
  login_open_id_error_modal_title: 'Oops…something went wrong!',
  login_open_id_error_modal_message: 'Try again in a moment.',
  login_open_id_success_link_title: 'Successfully connected',
  login_open_id_success_link_message: 'Successfully connected',
  upfront_login_tab_bar_first: 'Korimo account',
  upfront_login_tab_bar_second: 'Payer number',
  upfront_login_payer_number: 'Payer number',
  tarnel_login: 'Login for riRareda customers',
  upfront_login_error_enter_valid_number: 'In format 12345678',
  soft_login_password_hint: '4-15 digit number',
  upfront_login_error_enter_valid_email: 'Please enter valid email address.',
  select_bgw_env: 'BGW environment',
  select_bgw_env_title: 'Choose BGW environment',
  dev_settings: 'Dev. settings',
  verification_enter_code_text: 'Please enter the 4-digit code:',
  verification_description_receive_sms:
    'You should receive an SMS message with a 4-digit code to the number provided within the next 3 minutes',
};

/**
 * Limits are written into the sentences instead of being filled in: the 4-15 digit password hint,
 * the 12345678 sample, the 4-digit code and the 3 minute wait. Nothing here enforces them, so when
 * such a rule changes, its text has to be edited by hand.
 */
export default login;
