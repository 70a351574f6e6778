import type { PermissionStatus } from '../permissions';

export interface Contact {
  recordID: string;
  /** Empty when the contact has none, and so is the family name. */
  givenName: string;
  familyName: string;
  phoneNumbers: { label: string; number: string }[];
}

export interface AddressBook {
  getAccess(): Promise<PermissionStatus>;
  requestAccess(): Promise<PermissionStatus>;
  read(): Promise<Contact[]>;
}
