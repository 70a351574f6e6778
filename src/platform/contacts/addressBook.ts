/*
 * Reads the device's contacts through expo-contacts and reshapes them into the app's own form,
 * while questions of access go to the permissions module.
 */
import { checkPermission, ensurePermission } from '../permissions';
import type { AddressBook } from './contract';

export const addressBook: AddressBook = {
  getAccess: () => checkPermission('contacts'),
  requestAccess: () => ensurePermission('contacts'),
  async read() {
    const { Contact, ContactField } = await import('expo-contacts');
    const { GIVEN_NAME, FAMILY_NAME, PHONES } = ContactField;
    const found = await Contact.getAllDetails([GIVEN_NAME, FAMILY_NAME, PHONES] as const);
    // A phone entry without a number is dropped, but its contact stays, even with an empty list of
    // numbers.
    return found.map(({ id, givenName, familyName, phones }) => ({
      recordID: id,
      givenName: givenName ?? '',
      familyName: familyName ?? '',
      phoneNumbers: phones.flatMap(({ label, number }) =>
        number ? [{ label: label ?? '', number }] : [],
      ),
    }));
  },
};
