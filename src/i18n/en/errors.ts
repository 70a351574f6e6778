/**
 * Holds the English texts for trouble that stops or limits the user: card saving errors,
 * maintenance, a required update and being offline. The maintenance title ends in a comma and a
 * space, and its subtitle starts in lower case, so the two read as one sentence, title first. The
 * update title is likewise built from three pieces in numeric order.
 */
const errors = {
  quilix_empty_button: '',
  payment_add_form_existing_card_error_title: 'Oops…something went wrong!',
  payment_add_form_existing_card_error_description:
    'This card is already entered. Please try a different card.',
  payment_add_form_existing_card_error_action_txt: 'Try again',
  payment_add_form_saving_failed_title: 'Oops…something went wrong!',
  payment_add_form_saving_failed_description:
    "Payment card details couldn't be saved. Please try a different card.",
  payment_add_form_saving_failed_action_txt: 'Try again',
  app_read_only_modal_sub_title: 'we apologize for any inconvenience caused.',
  app_read_only_modal_title: 'Systems maintenance is currently underway, ',
  app_read_only_modal_button_title: 'Try PIMO for now',
  app_full_outage_modal_button_title: 'Ok',
  app_read_only_modal_first_term_title: 'Everything will be up and working again today at {{date}}',
  app_read_only_modal_first_term_later_title:
    'Everything will be up and working again on {{day}} at {{date}}',
  app_read_only_modal_first_term_description:
    "We're doing everything to make the downtime as short as possible.",
  app_read_only_modal_second_term_title: 'Your services are still working',
  app_read_only_modal_second_term_description:
    "Don't worry, your subscription and services on your SIM card aren't affected by this outage.",
  app_forced_upgrade_title_1: 'For everything to work properly, ',
  app_forced_upgrade_title_2: 'update the app ',
  app_forced_upgrade_title_3: 'to the latest version.',
  app_forced_upgrade_first_item_title: "It's smoother",
  app_forced_upgrade_first_item_description:
    "We're constantly improving the app to make it as good as possible.",
  app_forced_upgrade_second_item_title: 'Better user experience',
  app_forced_upgrade_second_item_description:
    'We actively listen to your comments and through them improve the app. Thank you.',
  app_forced_upgrade_primary_button: 'Update',
  app_forced_upgrade_secondary_button: 'Update later',
  app_offline_alert_title: 'You are offline',
  app_offline_alert_message:
    'To access Korimo Tarvo, you must be connected via mobile data or Wi-Fi.',
  dropdown_placeholder: 'Select',
};

/**
 * The date value in the maintenance texts stands after "at", so it should be a time: 14:00 gives
 * "up and working again today at 14:00". If the end falls on another day, the later_title text is
 * needed, which takes day as well.
 */
export default errors;
