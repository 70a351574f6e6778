/** What only screen readers say, of controls that show an icon alone. */
const spoken = {
  spoken_amount: 'Částka',
  spoken_back: 'Zpět',
  spoken_chat_conversation: 'Konverzace s Pimem',
  spoken_chat_picture: 'Obrázek od Pima',
  spoken_chat_typing: 'Pimo píše',
  spoken_clear: 'Smazat text',
  spoken_close: 'Zavřít',
  spoken_details: 'Zobrazit podrobnosti',
  spoken_hide_password: 'Skrýt heslo',
  spoken_next_month: 'Další měsíc',
  spoken_previous_month: 'Předchozí měsíc',
  spoken_pieces: 'Počet kusů',
  spoken_messages: 'Zprávy',
  spoken_reload: 'Načíst stránku znovu',
  spoken_share: 'Sdílet',
  spoken_show_password: 'Zobrazit heslo',
};

/**
 * The password labels name what a press will do, not the present state, so they must be swapped
 * whenever visibility changes. No label has a placeholder; a current amount or count needs
 * announcing separately.
 */
export default spoken;
