/**
 * Czech texts of the chat with Pimo: input, greeting and two error messages, of which only
 * pimo_modal_error_message asks the user to try later.
 */
const chat = {
  pimo_modal_placeholder: 'Sem napište zprávu',
  pimo_modal_send_button: 'Odeslat',
  pimo_modal_welcome_message: 'Dobrý den, jsem Pimo. Mohu vám s něčím pomoci?',
  pimo_modal_error_message: 'Omlouváme se, ale něco se nepovedlo. Zkuste to prosím znovu později.',
  pimo_modal_debug_message: 'Ajaj, něco se nepovedlo.',
};

export default chat;
