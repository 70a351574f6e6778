/**
 * Gives the chat dialog its English greeting, input hint, send label and error messages.
 */
const chat = {
  pimo_modal_placeholder: 'Start a new message here',
  pimo_modal_send_button: 'Send',
  pimo_modal_welcome_message: "Hi, I'm Pimo. Can i help you?",
  pimo_modal_error_message: 'Sorry, something went wrong. Please try again later.',
  pimo_modal_debug_message: 'Oops, something went wrong.',
};

export default chat;
