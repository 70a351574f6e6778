/** What only screen readers say, of controls that show an icon alone. */
const spoken = {
  spoken_amount: 'Amount',
  spoken_back: 'Back',
  spoken_chat_conversation: 'Conversation with Pimo',
  spoken_chat_picture: 'A picture from Pimo',
  spoken_chat_typing: 'Pimo is typing',
  spoken_clear: 'Clear text',
  spoken_close: 'Close',
  spoken_details: 'Show details',
  spoken_hide_password: 'Hide password',
  spoken_next_month: 'Next month',
  spoken_previous_month: 'Previous month',
  spoken_pieces: 'Number of pieces',
  spoken_messages: 'Messages',
  spoken_reload: 'Reload the page',
  spoken_share: 'Share',
  spoken_show_password: 'Show password',
};

/**
 * Each label is complete without inserted values. Showing and hiding a password have separate
 * labels, so the spoken text can follow the control's current action; a single shared label would
 * leave that action unclear to the listener.
 */
export default spoken;
