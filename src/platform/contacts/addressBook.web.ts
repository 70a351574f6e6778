/*
 * Offers contacts in a browser by having the user hand them over, from the browser's own picker or
 * from a vCard file. Asking for access is what fills the list: requestAccess replaces it, while
 * getAccess and read just look at it, so nothing can be read before a request has brought in
 * contacts.
 */
import { showAlert } from '../alert';
import { pickFile } from '../pickFile.web';
import { platformText } from '../texts';
import type { AddressBook, Contact } from './contract';
import { readVCards } from './vCard';

interface ContactPicker {
  select(
    properties: string[],
    options: { multiple: boolean },
  ): Promise<{ name?: string[]; tel?: string[] }[]>;
}

/** A page never sees the address book, only those whom the user hands over. */
let handedOver: Contact[] = [];

async function pickInBrowser(picker: ContactPicker): Promise<Contact[]> {
  const picked = await picker.select(['name', 'tel'], { multiple: true });
  // The picker gives no identifiers, so the position serves as one and starts at "0" again with
  // the next pick. The full name goes into givenName undivided.
  return picked.map(({ name, tel = [] }, index) => ({
    recordID: String(index),
    givenName: name?.[0] ?? '',
    familyName: '',
    phoneNumbers: tel.map((number) => ({ label: '', number })),
  }));
}

async function pickFromFile() {
  const isWanted = await new Promise<boolean>((resolve) =>
    showAlert(platformText('contacts_file_title'), platformText('contacts_file_message'), [
      {
        text: platformText('contacts_file_cancel'),
        style: 'cancel',
        onPress: () => resolve(false),
      },
      { text: platformText('contacts_file_choose'), onPress: () => resolve(true) },
    ]),
  );
  const file = isWanted && (await pickFile('.vcf,text/vcard'));
  if (!file) return [];
  const contacts = readVCards(await file.text());
  if (!contacts.length) showAlert(platformText('contacts_file_empty'));
  return contacts;
}

const getAccess = async () => (handedOver.length ? 'granted' : 'denied');

export const addressBook: AddressBook = {
  getAccess,
  async requestAccess() {
    const { contacts: picker } = navigator as { contacts?: ContactPicker };
    try {
      // Browsers offer the picker to top-level pages only, so a page inside a frame asks for a
      // file instead.
      handedOver = await (picker && self === top ? pickInBrowser(picker) : pickFromFile());
    } catch {
      // A failed request also discards what an earlier one brought, and access is then "denied".
      handedOver = [];
    }
    return getAccess();
  },
  read: async () => handedOver,
};
