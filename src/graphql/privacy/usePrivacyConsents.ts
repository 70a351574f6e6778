import { useMemo } from 'react';

import { getRelatedParty } from '../billing/relatedParty';
import { useWishes } from '../client/setAtOperator';
import { changeConsents, tellOfFailure } from './changePrivacyProfile';
import {
  profileQuery,
  readProfile,
  useGetPartyPrivacyProfiles,
  type ProfileValues,
} from './partyPrivacyProfiles';

interface ConsentsOptions {
  id?: string;
  entityType?: string;
  /** Called after the operator has accepted a change. */
  onItemChange?: (name: string, value: boolean) => void;
}

/** The consents of one account or service, and what a screen needs to show and change them. */
export function usePrivacyConsents({ id = '', entityType, onItemChange }: ConsentsOptions) {
  const party = getRelatedParty(entityType, id);
  const { data, isPending, isFetching, isError, refetch } = useGetPartyPrivacyProfiles(party);
  const wishes = useWishes<ProfileValues>(profileQuery(party).queryKey);
  const held = useMemo(() => (isError ? undefined : readProfile(data)), [data, isError]);

  return {
    /** What the operator holds, by name. */
    held,
    /** The same, and over it what is on its way there. */
    values: useMemo(
      () => held && wishes.reduce((all, wish) => ({ ...all, ...wish }), held),
      [held, wishes],
    ),
    handlePress: (name: string) => (value: boolean) =>
      changeConsents({ party, consents: [{ name, value }] }).then(
        () => onItemChange?.(name, value),
        tellOfFailure,
      ),
    /** Rejects unless the operator has accepted them all. */
    giveConsents: (names: readonly string[]) =>
      changeConsents({ party, consents: names.map((name) => ({ name, value: true })) }),
    isDataLoading: isFetching && (isPending || isError),
    refetch,
  };
}
