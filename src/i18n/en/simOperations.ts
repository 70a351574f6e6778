/**
 * Gives the English text for blocking, reordering and unblocking a SIM card, from the explanation
 * through the choices to the success or error result. The kind of card is a simType placeholder in
 * most entries, so one set of texts serves each kind. The explanations are split into numbered
 * fragments to be shown in order, and sim_service_operations_block_only_content is a shorter
 * ending that fits after the second fragment when reordering is not offered.
 */
const simOperations = {
  sim_service_operations_modal_title: 'Block and order a new {{simType}}',
  sim_service_operations_first_content_1: 'Lost your phone or other device?\n\n',
  sim_service_operations_first_content_2: 'Block your {{simType}} card ',
  sim_service_operations_first_content_3:
    "so that no one can misuse your number. If you know that you'll no longer find your device, you can immediately order a new {{simType}} card.",
  sim_service_operations_block_only_content: 'so that no one can misuse your number.',
  sim_service_operations_second_content_1: 'When ',
  sim_service_operations_second_content_2: 'ordering a new {{simType}} card on a new device',
  sim_service_operations_second_content_3:
    ', the current {{simType}} card will remain functional until the new {{simType}} card is activated.',
  sim_service_operations_block_only_option: 'Block the {{simType}} card',
  sim_service_operations_reorder_sim_option: 'Order a new {{simType}} card',
  sim_service_operations_cta_block_only_option: 'Block the {{simType}}',
  sim_service_operations_cta_reorder_sim_option: 'Order a new {{simType}} card',
  sim_service_operations_error_title: 'Oops…something went wrong!',
  sim_service_operations_sim_data_error_description:
    "Your {{simType}} card can't be blocked now. Try again.",
  sim_service_operations_block_error_description:
    '{{simType}} card failed to be blocked. Try again.',
  sim_service_operations_success_title: 'Your {{simType}} card will be blocked',
  sim_service_operations_success_description:
    'The {{simType}} card will be blocked in a few minutes. You can unblock the {{simType}} card at any time.',
  sim_service_unblock_modal_title: 'Unblock {{simType}} card',
  sim_service_unblock_content_1: "We've blocked your {{simType}} card at your request.",
  sim_service_unblock_content_2:
    "If you've changed your mind, you can now unblock it and use it like before.",
  sim_service_unblock_unneeded_content_1: 'Your {{simType}} card is not blocked now.',
  sim_service_unblock_unneeded_content_2:
    'If you asked us to block it a moment ago, you can take that back here.',
  sim_service_unblock_cta: 'Unblock {{simType}}',
  sim_service_unblock_success_title: 'Your {{simType}} will be unblocked',
  sim_service_unblock_success_description: 'The services will be active in a few minutes.',
  sim_service_unblock_error_title: 'Oops…something went wrong!',
  sim_service_unblock_sim_data_error_description:
    'Your {{simType}} card cannot be unblocked now. Try again.',
  sim_service_unblock_error_description: '{{simType}} card failed to be unblocked. Try again.',
};

/**
 * simType should be a bare word such as "eSIM", because many texts add "card" themselves: "Block
 * your {{simType}} card " becomes "Block your eSIM card ", while a value of "eSIM card" would
 * repeat the word. The block-only sentence then reads "Block your eSIM card so that no one can
 * misuse your number." Each direction has two error texts, one saying the action is not possible
 * now and one saying the attempt failed.
 */
export default simOperations;
