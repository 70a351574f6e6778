/**
 * Czech texts for picking a contacts file where the browser cannot open the contacts, under the
 * same keys as the English table.
 */
const device = {
  contacts_file_title: 'Tento prohlížeč vaše kontakty neotevře',
  contacts_file_message:
    'Můžete ale vybrat soubor s kontakty (vCard). Zůstane jen ve vašem zařízení.',
  contacts_file_cancel: 'Zrušit',
  contacts_file_choose: 'Vybrat soubor',
  contacts_file_empty: 'V souboru jsme žádná telefonní čísla nenašli.',
};

export default device;
