/**
 * Holds the Czech texts for cancelling a phone subscription or a TV subscription, each with its
 * question, success and error wording. The body of the question is split: a first part names the
 * service, and a second part says when it stops, so neither is a full sentence alone.
 */
const subscriptionCancellation = {
  cancel_subscription_modal_title: 'Zrušení předplatného',
  cancel_subscription_modal_body_first_part:
    'Předplatné teď můžete zrušit. Vaše volání včetně mobilních dat',
  cancel_subscription_modal_body_second_part: 'přestane fungovat ke dni {{date}}',
  cancel_subscription_has_stopped: 'už nefunguje',
  cancel_subscription_modal_cancel_button: 'Zrušit předplatné',
  cancel_subscription_modal_changed_my_mind_button: 'Ponechat předplatné',
  cancel_subscription_modal_error_message: 'Předplatné se nepodařilo zrušit. Zkuste to znovu.',
  cancel_subscription_modal_error_title: 'Ajaj… Něco se nepovedlo!',
  cancel_subscription_modal_success_body: 'Mrzí nás, že odcházíte,',
  cancel_subscription_modal_success_description:
    'poznamenejte si kód pro přenos čísla k jinému operátorovi.',
  cancel_subscription_modal_success_copy_button: 'Kopírovat kód',
  cancel_subscription_modal_success_ok: 'OK',
  cancel_subscription_modal_success_title: 'Předplatné bude zrušeno',
  cancel_KRTV_subscription_modal_body_first_part: 'Předplatné teď můžete zrušit. Vaše Korimo TV',
  cancel_KRTV_subscription_modal_info: 'Automatické platby z vaší karty budou pozastaveny.',
  cancel_KRTV_subscription_modal_changed_my_mind_button: 'Ponechat předplatné',
  cancel_KRTV_subscription_modal_success_title: 'Předplatné bude zrušeno',
  cancel_KRTV_subscription_modal_success_body:
    'Vaše Korimo TV přestane fungovat od {{date}}. Předplatné si můžete také kdykoliv znovu obnovit.',
  cancel_KRTV_subscription_modal_error_message:
    'Předplatné se nepodařilo zrušit.\nZkuste to prosím znovu.',
};

/**
 * The first parts end without a space, so whoever joins them must add one. They continue with
 * "přestane fungovat ke dni {{date}}" for a coming end, or with "už nefunguje" once the service
 * has stopped.
 */
export default subscriptionCancellation;
