/**
 * Holds the English text for cancelling a subscription: the confirmation, the success message with
 * a porting code to copy, and the error. A parallel set of KRTV keys words the same steps for
 * Korimo TV, without the porting code and with a note on stopping automatic card payments.
 */
const subscriptionCancellation = {
  cancel_subscription_modal_title: 'Cancel subscription',
  cancel_subscription_modal_body_first_part:
    'You can cancel your subscription now. Your calls and mobile data',
  cancel_subscription_modal_body_second_part: 'will stop working on {{date}}',
  cancel_subscription_has_stopped: 'already stopped working',
  cancel_subscription_modal_cancel_button: 'Cancel subscription',
  cancel_subscription_modal_changed_my_mind_button: "I've changed my mind",
  cancel_subscription_modal_error_message: "The subscription hasn't been canceled. Try again.",
  cancel_subscription_modal_error_title: 'Oops…something went wrong!',
  cancel_subscription_modal_success_body: "We're sorry to see you go,",
  cancel_subscription_modal_success_description:
    'write down the porting code to port your number to another operator.',
  cancel_subscription_modal_success_copy_button: 'Copy code',
  cancel_subscription_modal_success_ok: 'OK',
  cancel_subscription_modal_success_title: 'Subscription will be canceled',
  cancel_KRTV_subscription_modal_body_first_part:
    'You can now cancel your subscription. Your Korimo TV',
  cancel_KRTV_subscription_modal_info: 'Automatic payments from your card will be suspended.',
  cancel_KRTV_subscription_modal_changed_my_mind_button: 'I changed my mind',
  cancel_KRTV_subscription_modal_success_title: 'Subscription will be canceled',
  cancel_KRTV_subscription_modal_success_body:
    'Your Korimo TV will stop working from {{date}}. You can also renew your subscription at any time.',
  cancel_KRTV_subscription_modal_error_message:
    'The subscription could not be canceled.\nPlease try again.',
};

/**
 * The first body part ends without a space and the second starts without one, so whoever joins
 * them supplies the separator: "Your calls and mobile data" + " " + "will stop working on 1 May".
 * The text "already stopped working" fits in place of the second part once service has ended.
 */
export default subscriptionCancellation;
