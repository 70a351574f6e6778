/*
 * Reads the phone's contacts for a search text and keeps the resulting rows in state, starting a
 * new read whenever the text changes.
 */
import { useEffect, useState } from 'react';

import {
  getAllContacts,
  getContactsAccess,
  getContactsByPhoneNumber,
  getContactsMatchingString,
} from '@/platform/contacts';
import { canReadContacts } from '../../permissions';
import { contactsMapping, phoneNumberRegex, type ListedContact } from './contactRows';

async function search(text: string) {
  // Without access the answer is undefined, which leaves the rows as they are.
  if (!canReadContacts(await getContactsAccess())) return undefined;
  if (!text) return getAllContacts();
  return phoneNumberRegex.test(text)
    ? getContactsByPhoneNumber(text)
    : getContactsMatchingString(text);
}

/** The rows that fit a search; nothing until the first are read. A failed search changes none. */
export function useContacts(text: string) {
  const [rows, setRows] = useState<ListedContact[]>();

  useEffect(() => {
    // The cleanup clears this, so a slow answer to an earlier text cannot replace the rows of a
    // newer one.
    let isCurrent = true;
    // Failure of the very first read gives an empty list, because undefined would still mean that
    // nothing has been read.
    search(text).then(
      (found) => isCurrent && found && setRows(contactsMapping(found)),
      () => isCurrent && setRows((held) => held ?? []),
    );
    return () => {
      isCurrent = false;
    };
  }, [text]);

  return rows;
}
