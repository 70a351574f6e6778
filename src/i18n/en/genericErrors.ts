/**
 * Supplies English fallback wording for failures that have no more specific text, together with
 * the labels for retrying, skipping or closing.
 */
const genericErrors = {
  error_message_long: 'Oops…something went wrong!',
  error_message_short: 'Error occurred',
  error_general_title: 'Oops…something went wrong!',
  error_general_message: 'Oops…something went wrong!',
  error_general_button: 'Ok',
  error_id: 'ID of the instance: {{id}}',
  error_loading_content: 'Sorry, we are having trouble loading content',
  error_check_connection: 'Check your internet connection and try again.',
  error_try_it_later: 'Plese try again later.',
  error_try_again: 'Try again',
  error_skip: 'Skip',
};

/**
 * Only error_id takes a value: with id 42 it reads "ID of the instance: 42".
 */
export default genericErrors;
