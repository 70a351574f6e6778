/**
 * Supplies the English wording for ordering a replacement eSIM, from the entry screen through the
 * confirmation dialog to its success and error outcomes. It is plain data without logic, and
 * en/index.ts passes it to mergeTables.
 */
const esimReissue = {
  reissue_esim_screen_page_title: 'Order a new eSIM',
  reissue_esim_screen_title: 'Changing your phone?\n',
  reissue_esim_screen_description:
    'When ordering a new eSIM for a new device, the current eSIM will remain functional until the new eSIM card is activated.',
  eissue_esim_screen_cta: 'Order a new eSIM',
  reissue_esim_modal_modal_title: 'Order of a new eSIM',
  reissue_esim_modal_title: 'Are you sure you want to be issued with a new eSIM?',
  reissue_esim_modal_description:
    'After activating a new eSIM in a new device, your current eSIM will stop working.',
  reissue_esim_modal_cta_reissue: 'Yes, order a new eSIM',
  reissue_esim_modal_cta_cancel: 'Cancel',
  reissue_esim_modal_success_title: "We're preparing your new eSIM",
  reissue_esim_modal_success_description:
    'Wait a few minutes for a notification with instructions to activate a new eSIM.',
  reissue_esim_modal_error_title: 'Oops…something went wrong!',
  reissue_esim_modal_error_description: 'Failed to order eSIM card. Try again.',
};

/**
 * None of these strings has a placeholder, so they are shown without passing values. The line
 * break that ends reissue_esim_screen_title is part of the text, so trimming it changes the
 * rendered title.
 */
export default esimReissue;
