/**
 * Holds the catalogue keys for the sheets in which usage is added or requested, as two objects
 * with the same three kinds: data, sms and calls. What the kinds share is spread in first, and
 * each then sets its own titles. The request texts start from the finished add texts and replace
 * only the title and the result screen, so other keys changed for adding change for requesting
 * too.
 */
const adding = {
  paymentMethod: {
    firstButtonText: 'soho_plans_add_usage_confirm_button_title',
    secondButtonText: 'soho_plans_add_usage_cancel_button_title',
  },
  loadingScreen: { loadingMessage: 'soho_plans_add_usage_quick_action_loading' },
  resultScreen: {
    title: 'soho_plans_add_usage_result_success_title',
    message: 'soho_plans_add_usage_result_success_message_with_plan',
    buttonText: 'soho_plans_add_usage_result_success_return_button_title',
    failureButtonText: 'soho_plans_add_usage_result_failure_try_again_button_title',
    failureSecondaryButtonText: 'soho_plans_add_usage_cancel_button_title',
  },
};

/** The texts of the sheet in which an administrator adds usage, by its kind. */
export const ADD_USAGE_EXTRAS_TEXTS = {
  data: {
    ...adding,
    title: 'soho_plans_add_usage_data_title',
    paymentTypeTitle: 'soho_plans_add_usage_data_choose_occurrence_title',
    paymentAmountTitle: 'soho_plans_add_usage_data_choose_amount_title',
  },
  sms: {
    ...adding,
    title: 'soho_plans_add_usage_sms_title',
    paymentTypeTitle: 'soho_plans_add_usage_sms_choose_occurrence_title',
    paymentAmountTitle: 'soho_plans_add_usage_sms_choose_amount_title',
  },
  calls: {
    ...adding,
    title: 'soho_plans_add_usage_calls_title',
    paymentTypeTitle: 'soho_plans_add_usage_calls_choose_occurrence_title',
    paymentAmountTitle: 'soho_plans_add_usage_calls_choose_amount_title',
  },
};

/**
 * Replaces the shared result screen as a whole, since an object spread doesn't merge nested
 * objects. Spreading `adding.resultScreen` first keeps the title and the three button texts, which
 * would be lost if only `message` were given.
 */
const resultScreen = {
  ...adding.resultScreen,
  message: 'soho_plans_add_usage_user_result_success_message',
};

/** The same for a user, who asks for it. */
export const REQUEST_USAGE_EXTRAS_TEXTS = {
  data: {
    ...ADD_USAGE_EXTRAS_TEXTS.data,
    resultScreen,
    title: 'soho_my_plans_request_usage_data_title',
  },
  sms: {
    ...ADD_USAGE_EXTRAS_TEXTS.sms,
    resultScreen,
    title: 'soho_my_plans_request_usage_sms_title',
  },
  calls: {
    ...ADD_USAGE_EXTRAS_TEXTS.calls,
    resultScreen,
    title: 'soho_my_plans_request_usage_calls_title',
  },
};
