/*
 * Looks up addresses while the customer types and turns the records into labelled suggestions.
 * Each accepted search aborts the one before it, so a slow earlier answer cannot replace a newer
 * one.
 */
import { useEffect, useRef, useState } from 'react';

import { searchAddress, type AddressRecord } from '@/api/addressRegister/searchAddress';
import { bindNumbers } from '@/core/format/address';
import { withoutDiacritics } from '@/packages/foundation/services/withoutDiacritics';
import { houseNoFromStreetNrs } from './contactValues';

/**
 * `\w` covers just ASCII letters, so the ranges add the accented ones. The `+` refuses empty text.
 */
export const validateInputAddress = (text: string) =>
  /^[\u00BF-\u1FFF\u2C00-\uD7FF\w,.\s/-]+$/.test(text);

/**
 * Empty parts are filtered out before joining: a record with no postcode gives `Česká 12/3, Brno`,
 * without a trailing comma.
 */
export function assembleAddress(item: AddressRecord) {
  const street = [item.streetName, houseNoFromStreetNrs(item)].filter(Boolean).join(' ');
  const town = [item.city, item.postcode].map((part) => bindNumbers(part ?? ''));
  const label = [street, ...town].filter(Boolean).join(', ');
  return { label, value: withoutDiacritics(label), item };
}

/** Suggestions for the last text that was sought. After a failure the earlier ones stay. */
export function useAddressSearch() {
  const [suggestions, setSuggestions] = useState<ReturnType<typeof assembleAddress>[]>([]);
  const running = useRef<AbortController>(undefined);
  // Leaving the screen aborts the running search, so its answer sets no state afterwards.
  useEffect(() => () => running.current?.abort(), []);

  function search(text: string) {
    // Refused text leaves both the running search and the present suggestions alone.
    if (!validateInputAddress(text)) return;
    running.current?.abort();
    running.current = new AbortController();
    // Kept per call, because `running.current` will already belong to a later search when this
    // answer comes.
    const { signal } = running.current;
    searchAddress(text, signal)
      .then((records) => signal.aborted || setSuggestions(records.map(assembleAddress)))
      .catch(() => undefined);
  }

  return { suggestions, search };
}
