/**
 * Provides the English texts for confirming an account with a code, for signing in or creating a
 * login, and for a dialog that explains the move to more secure credentials. The dialog lists
 * three steps, each a title with a description: a new password, an e-mail for login and
 * verification by SMS. Some sentences are split so that one piece can be styled or made clickable.
 */
const accountAssociation = {
  account_association_otp_title: 'Insert the verification code',
  account_association_otp_description: 'Enter the code we sent to your account contact number.',
  account_association_otp_input_label: 'Verification code',
  account_association_otp_button_resend: 'Send the code again',
  account_association_otp_button_continue: 'Continue',
  account_association_success_title: 'All done successfuly!',
  account_association_success_button: 'Continue',
  migration_login_fork_title: 'Login to Korimo',
  migration_login_fork_description: 'Manage your services in one place.',
  migration_login_fork_box_info: 'We are changing the way you login.\nIf you need help %1$s.',
  migration_login_fork_box_info_text1: 'click here',
  migration_login_fork_input_description: 'E-mail, phone number, service number',
  migration_login_fork_input_label: 'E-mail, phone number, service number',
  migration_login_fork_button: 'Continue',
  migration_login_fork_secondary_info: "I don't have Login to Korimo. %1$s",
  migration_login_fork_secondary_info_text1: 'Create',
  migration_info_modal_heading: 'Take one step further!',
  migration_info_modal_description_part1_1: 'We just ',
  migration_info_modal_description_part1_bold: 'upgraded our security policies ',
  migration_info_modal_description_part1_2:
    'and as we can see, you still own older credentials to access your account that are now considered less secure.',
  migration_info_modal_description_part2:
    'Follow the simple steps to create a more secure account.\n',
  migration_info_modal_description_part2_bold:
    'It will take only 3 minutes and you will have to do this once.',
  migration_info_step1_title: 'Let’s set up new password',
  migration_info_step1_description: 'You will be required to setup a more secure password',
  migration_info_step2_title: 'Pick the e-mail for a login',
  migration_info_step2_description:
    'You will choose your own e-mail as a login metod to My Korimo. Later on you can easily change your password via email.',
  migration_info_step3_title: 'Secure account even more',
  migration_info_step3_description:
    'After you finished the process, your login to Korimo will be more secured with a 2-Step verification. We will send you SMS code each time you try to login in.',
  migration_info_modal_btn: 'Understood',
};

/**
 * Texts ending in text1 fill the %1$s of their parent: "click here" completes "If you need help
 * %1$s." In the dialog, part1_1, part1_bold and part1_2 form one sentence and already contain the
 * spaces between them. The line break that closes part2 puts its bold sentence on a new line, so
 * trimming these strings would run words or lines together.
 */
export default accountAssociation;
