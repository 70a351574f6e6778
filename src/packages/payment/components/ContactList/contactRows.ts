import type { Contact } from '@/platform/contacts';
import type { Recipient } from '../../records';

/** One number of a contact, or a host's recent recipient, which may have only `name` and `id`. */
export interface ListedContact extends Partial<Contact> {
  phoneNumber?: Contact['phoneNumbers'][number];
  name?: string;
  id?: string;
}

/** Finds a run like a phone number anywhere in a text. */
export const phoneNumberRegex = /\b[+]?[(]?[0-9]{2,6}[)]?[-\s.]?[-\s/.0-9]{3,15}\b/m;

export const emailAddressRegex =
  /^(([^<>()[\].,;:\s@"]+(\.[^<>()[\].,;:\s@"]+)*)|(".+"))@(([^<>()[\].,;:\s@"]+\.)+[^<>()[\].,;:\s@"]{2,})$/i;

function sortKey({ givenName }: Contact) {
  const group = /^\s*[a-z]/i.test(givenName) ? 0 : /^\s*\d+$/.test(givenName) ? 1 : 2;
  return group + givenName.trim().toLowerCase();
}

/** A row for each number: names from A to Z first, then those of digits, then all others. */
export const contactsMapping = (contacts: Contact[]) =>
  contacts
    .map((contact) => ({ contact, key: sortKey(contact) }))
    .sort((a, b) => Number(a.key > b.key) - Number(a.key < b.key))
    .flatMap(({ contact }) =>
      contact.phoneNumbers.map((phoneNumber, position) => ({
        ...contact,
        recordID: `${contact.recordID}-#${position}`,
        phoneNumber,
      })),
    );

export function getAvatarInitials(name?: string) {
  if (!name) return '#';
  const [first = '', ...others] = name.trim().split(' ');
  return [first, others.at(-1) ?? ''].map(([initial = '']) => initial).join('');
}

/** A name that only repeats the number is none. */
export function toRecipient({
  givenName,
  familyName,
  name,
  phoneNumber,
  id,
}: ListedContact): Recipient {
  const phone = phoneNumber?.number ?? id;
  const fullName = (givenName ? `${givenName} ${familyName ?? ''}` : (name ?? familyName))?.trim();
  return { phone, name: fullName && fullName !== phone ? fullName : undefined };
}
