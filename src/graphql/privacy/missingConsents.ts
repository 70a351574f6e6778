import { skipToken, useQuery } from '@tanstack/react-query';

import { queryClient } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import { profileQuery, readProfile, type Party, type ProfileAnswer } from './partyPrivacyProfiles';

/** Of a browser's six connections to a host one stays free. */
const AT_ONCE = 5;

/**
 * Looks for parties that lack the consents, no further than it takes to find one for each. What has
 * been read stays in the cache, so another try or another question goes on from there.
 */
async function findMissing(
  parties: readonly Party[],
  names: readonly string[],
  signal: AbortSignal,
  report: (count: number) => void,
) {
  let missing: string[] = [];
  function look(answer: ProfileAnswer) {
    const held = readProfile(answer);
    missing = names.filter((name) => missing.includes(name) || held?.[name] !== true);
  }

  const unread = parties.filter((party) => {
    const known = queryClient.getQueryData<ProfileAnswer>(profileQuery(party).queryKey);
    if (known) look(known);
    return !known;
  });
  async function readOn() {
    while (unread.length > 0 && missing.length < names.length && !signal.aborted) {
      look(await queryClient.query(profileQuery(unread.shift()!)));
      if (!signal.aborted) report(parties.length - unread.length);
    }
  }
  await Promise.all(Array.from({ length: AT_ONCE }, readOn));
  return missing;
}

/** Which of the consents at least one of the parties has not given; none where there is no party. */
export function useMissingConsents(parties: readonly Party[], names: readonly string[]) {
  const queryKey = ['missingConsents', names, parties.map(({ id }) => id)];
  const countKey = ['missingConsentsCount'];
  const query = useServerQuery({
    queryKey,
    queryFn: ({ signal }) =>
      findMissing(parties, names, signal, (count) => queryClient.setQueryData(countKey, count)),
    retry: false,
  });
  /** How many parties have been looked at. */
  const { data: count = 0 } = useQuery<number>({ queryKey: countKey, queryFn: skipToken });
  return { ...query, count };
}
