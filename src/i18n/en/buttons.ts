/**
 * Shares short English button labels for common actions such as retrying.
 */
const buttons = {
  button_hide: 'Show less',
  button_show_more: 'Show more',
  button_try_again: 'Try again',
  button_go_back: 'Go back',
  button_continue: 'Continue',
  button_skip: 'Skip',
};

export default buttons;
