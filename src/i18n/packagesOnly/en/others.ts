/**
 * English texts for two unrelated uses: creating a group, with its name dialog and its loading,
 * success and failure states, and short `spoken_` labels for the state of a check and for moving
 * between stories. A group name that is already taken has a message of its own, apart from the
 * general failure.
 */
const others = {
  soho_groups_confirmation_quick_action_title: 'New group',
  soho_groups_confirmation_quick_action_description: 'What would you like to call the group?',
  soho_groups_confirmation_quick_action_input: 'Group name',
  soho_groups_confirmation_quick_action_confirm_btn: 'Create group',
  soho_groups_confirmation_quick_action_cancel_btn: 'Cancel',
  soho_groups_loading_modal_title: 'Creating the group…',
  soho_groups_success_modal_title: 'The group is ready',
  soho_groups_success_modal_description: 'You’ll find it among your groups.',
  soho_groups_success_modal_primary_button_title: 'Done',
  soho_groups_failure_modal_title: 'We couldn’t create the group',
  soho_groups_failure_modal_primary_button_title: 'Try again',
  soho_groups_failure_modal_secondary_button_title: 'Close',
  soho_my_users_and_groups_error_add_group: 'You already have a group with this name.',
  spoken_check_fine: 'OK',
  spoken_check_issue: 'Needs attention',
  spoken_check_running: 'Being checked',
  spoken_next_story: 'Next story',
  spoken_previous_story: 'Previous story',
};

/**
 * The first part of a key, such as `soho` or `spoken`, is what the key test goes by to recognise
 * keys in the code.
 */
export default others;
