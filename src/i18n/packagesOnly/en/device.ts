/**
 * English texts for picking a contacts file where the browser cannot open the contacts, under the
 * same keys as the Czech table.
 */
const device = {
  contacts_file_title: 'This browser cannot open your contacts',
  contacts_file_message:
    'You can choose a contacts file (vCard) instead. It never leaves your device.',
  contacts_file_cancel: 'Cancel',
  contacts_file_choose: 'Choose a file',
  contacts_file_empty: 'We found no phone numbers in this file.',
};

export default device;
