import { selectCurrentAccount } from '@/core/session/currentAccountSelectors';
import { notEmpty } from '@/core/session/predicates';
import { useAppSelector } from '@/core/store/hooks';
import { getRelatedParty } from '../billing/relatedParty';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient, staleQueryParams } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetPartyPrivacyProfilesQuery,
  GetPartyPrivacyProfilesQueryVariables,
} from '../generated/operations';

const PARTY_PRIVACY_PROFILES_QUERY_KEY = 'partyPrivacyProfiles';

const GET_PARTY_PRIVACY_PROFILES_QUERY = gql<
  GetPartyPrivacyProfilesQuery,
  GetPartyPrivacyProfilesQueryVariables
>`
  query GetPartyPrivacyProfiles($query: TMF644PartyPrivacyProfileQueryInput!) {
    partyPrivacyProfiles: getPartyPrivacyProfiles(query: $query) {
      id
      atType
      agreedByParty {
        id
        role
        atType
      }
      partyPrivacyProfileCharacteristic {
        name
        privacyUsagePurpose
        valueType
        value
        atType
      }
    }
  }
`;

export type ProfileAnswer = GetPartyPrivacyProfilesQuery;
export type Party = GetPartyPrivacyProfilesQueryVariables['query']['relatedParty'];

export interface Consent {
  name: string;
  value: boolean;
}

export const profileQuery = (party: Party) => ({
  queryKey: [PARTY_PRIVACY_PROFILES_QUERY_KEY, party.id],
  queryFn: () => postQuery(GET_PARTY_PRIVACY_PROFILES_QUERY, { query: { relatedParty: party } }),
});

const characteristicsOf = (answer?: ProfileAnswer) =>
  answer?.partyPrivacyProfiles?.[0]?.partyPrivacyProfileCharacteristic;

export type ProfileValues = Record<string, unknown>;

export const valuesOf = (entries: readonly { name: string; value: unknown }[]): ProfileValues =>
  Object.fromEntries(entries.map(({ name, value }) => [name, value]));

/** What a profile holds, by name; nothing while it is unknown. */
export function readProfile(answer?: ProfileAnswer) {
  const entries = characteristicsOf(answer)?.filter(notEmpty);
  return entries && valuesOf(entries);
}

const CONSENT = {
  privacyUsagePurpose: 'consent',
  valueType: 'boolean',
  atType: 'PartyPrivacyProfileCharacteristic',
};

/** Notes what the operator has accepted. */
export async function noteConsents(party: Party, consents: readonly Consent[]) {
  const { queryKey } = profileQuery(party);
  // An answer from before would put the old values back.
  await queryClient.cancelQueries({ queryKey });
  const data = queryClient.getQueryData<ProfileAnswer>(queryKey);
  const others = characteristicsOf(data)?.filter((one) =>
    consents.every(({ name }) => name !== one?.name),
  );
  if (!others) return void queryClient.resetQueries({ queryKey });
  const changed = consents.map((consent) => ({ ...CONSENT, ...consent }));
  const profile = { ...data?.partyPrivacyProfiles?.[0] };
  profile.partyPrivacyProfileCharacteristic = [...others, ...changed];
  queryClient.setQueryData(queryKey, { partyPrivacyProfiles: [profile] });
}

/** The privacy profile of a party, or of the current account. */
export function useGetPartyPrivacyProfiles(relatedParty?: Party, enabled = true) {
  const { entityType, id } = useAppSelector(selectCurrentAccount) ?? {};
  const party = relatedParty ?? getRelatedParty(entityType, id);
  return useServerQuery({
    ...profileQuery(party),
    ...staleQueryParams,
    refetchOnMount: ({ state }) => state.isInvalidated,
    enabled: Boolean(party.id) && enabled,
  });
}
