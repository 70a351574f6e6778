/** What only screen readers say, of controls that show an icon alone. */
const spoken = {
  spoken_back: 'Zpět',
  spoken_clear: 'Smazat text',
  spoken_close: 'Zavřít',
  spoken_details: 'Zobrazit podrobnosti',
  spoken_hide_password: 'Skrýt heslo',
  spoken_reload: 'Načíst stránku znovu',
  spoken_share: 'Sdílet',
  spoken_show_password: 'Zobrazit heslo',
};

export default spoken;
