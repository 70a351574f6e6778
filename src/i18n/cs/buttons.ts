/**
 * Czech labels for common buttons; button_hide and button_show_more are the two sides of one
 * toggle, 'show less' and 'show more'.
 */
const buttons = {
  button_hide: 'Zobrazit méně',
  button_show_more: 'Zobrazit více',
  button_try_again: 'Zkusit znovu',
  button_go_back: 'Zpět',
  button_continue: 'Pokračovat',
  button_skip: 'Přeskočit',
};

export default buttons;
