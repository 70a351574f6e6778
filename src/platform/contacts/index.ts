import { addressBook } from './addressBook';

export type { Contact } from './contract';

/** On "limited" the user has let the app see some of the contacts, and those can be read. */
export const getContactsAccess = () => addressBook.getAccess();

/** Asks where it can still be asked. In a browser the user picks contacts, so call it on a press. */
export const requestContactsAccess = () => addressBook.requestAccess();

export const getAllContacts = () => addressBook.read();

const digitsOf = (text: string) => text.replace(/\D/g, '');

const lettersOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** Finds a run of digits however the number is spaced. */
export const getContactsByPhoneNumber = async (text: string) =>
  (await getAllContacts()).filter(({ phoneNumbers }) =>
    phoneNumbers.some(({ number }) => digitsOf(number).includes(digitsOf(text))),
  );

/** Finds a part of a name, whatever its case and accents, or of a number. */
export const getContactsMatchingString = async (text: string) =>
  (await getAllContacts()).filter(({ givenName, familyName, phoneNumbers }) =>
    [`${givenName} ${familyName}`, ...phoneNumbers.map(({ number }) => digitsOf(number))].some(
      (data) => lettersOf(data).includes(lettersOf(text.trim())),
    ),
  );
