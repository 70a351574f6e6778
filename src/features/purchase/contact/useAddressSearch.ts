import { useEffect, useRef, useState } from 'react';

import { searchAddress, type AddressRecord } from '@/api/addressRegister/searchAddress';
import { withoutDiacritics } from '@/packages/foundation/services/withoutDiacritics';
import { houseNoFromStreetNrs } from './contactValues';

export const validateInputAddress = (text: string) =>
  /^[\u00BF-\u1FFF\u2C00-\uD7FF\w,.\s/-]+$/.test(text);

export function assembleAddress(item: AddressRecord) {
  const street = [item.streetName, houseNoFromStreetNrs(item)].filter(Boolean).join(' ');
  // A line never ends inside the postcode.
  const postcode = item.postcode?.replace(' ', '\u00A0');
  const label = [street, item.city, postcode].filter(Boolean).join(', ');
  return { label, value: withoutDiacritics(label), item };
}

/** Suggestions for the last text that was sought. After a failure the earlier ones stay. */
export function useAddressSearch() {
  const [suggestions, setSuggestions] = useState<ReturnType<typeof assembleAddress>[]>([]);
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  function search(text: string) {
    if (!validateInputAddress(text)) return;
    running.current?.abort();
    running.current = new AbortController();
    const { signal } = running.current;
    searchAddress(text, signal)
      .then((records) => signal.aborted || setSuggestions(records.map(assembleAddress)))
      .catch(() => undefined);
  }

  return { suggestions, search };
}
