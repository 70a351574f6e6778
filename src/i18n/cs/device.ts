/** What the app says about the things that a phone or a browser offers. */
const device = {
  browser_settings_title: 'Změníte to v prohlížeči',
  browser_settings_message:
    'Klepněte na ikonu vlevo od adresy a vyberte, co smí tento web používat. Kontakty jsou dostupné jen v aplikaci pro telefon.',
  system_settings_title: 'Nastavení se nepodařilo otevřít',
  system_settings_message: 'Otevřete Nastavení telefonu a mezi aplikacemi najděte Můj Korimo.',
  sharing_failed_title: 'Sdílení se nepovedlo',
  sharing_failed_message: 'Zkuste to prosím za chvíli znovu.',
  sharing_text_copied: 'Zkopírováno do schránky',
  sharing_text_copy_by_hand: 'Pro sdílení si zkopírujte tento text',
  qr_scanner_choose_picture: 'Vybrat obrázek s kódem',
  qr_scanner_no_camera: 'Fotoaparát není k dispozici.',
  qr_scanner_no_code: 'Na obrázku jsme žádný QR kód nenašli.',
  video_player_label: 'Video',
};

/**
 * Browser and system settings have separate texts because the way there differs: an icon beside
 * the address in a browser, the app's entry in the settings of a phone. The sharing and scanner
 * texts include ways out, such as copying a text by hand or choosing a picture.
 */
export default device;
