import { selectCurrentAccount } from '@/core/session/currentAccountSelectors';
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

type RelatedParty = GetPartyPrivacyProfilesQueryVariables['query']['relatedParty'];
type SetCharacteristic = (name: string, value: boolean | string) => void;

const keyOf = (partyId: RelatedParty['id']) => [PARTY_PRIVACY_PROFILES_QUERY_KEY, partyId];

const readProfiles = (relatedParty: RelatedParty) =>
  postQuery(GET_PARTY_PRIVACY_PROFILES_QUERY, { query: { relatedParty } });

/** Changes what screens show of a party, not what the operator knows. */
const setCharacteristicOf =
  (partyId: RelatedParty['id']): SetCharacteristic =>
  (name, value) =>
    queryClient.setQueryData<GetPartyPrivacyProfilesQuery>(keyOf(partyId), (data) => {
      const [profile] = data?.partyPrivacyProfiles ?? [];
      const characteristics = profile?.partyPrivacyProfileCharacteristic;
      if (!characteristics) return undefined;
      const changed = {
        privacyUsagePurpose: null,
        valueType: null,
        atType: null,
        ...characteristics.find((characteristic) => characteristic?.name === name),
        name,
        value,
      };
      const others = characteristics.filter((characteristic) => characteristic?.name !== name);
      return {
        partyPrivacyProfiles: [
          { ...profile, partyPrivacyProfileCharacteristic: [...others, changed] },
        ],
      };
    });

/** Drops an answer that is on its way to a profile on show, and would put an old value back. */
export const stopRefreshingProfile = (partyId: RelatedParty['id']) =>
  queryClient.cancelQueries({
    queryKey: keyOf(partyId),
    predicate: ({ state }) => state.data !== undefined,
  });

/** The privacy profile of a party, or of the current account. */
export function useGetPartyPrivacyProfiles(relatedParty?: RelatedParty, enabled = true) {
  const { entityType, id } = useAppSelector(selectCurrentAccount) ?? {};
  const party = relatedParty ?? getRelatedParty(entityType, id);
  const query = useServerQuery({
    queryKey: keyOf(party.id),
    queryFn: () => readProfiles(party),
    ...staleQueryParams,
    refetchOnMount: false,
    enabled: Boolean(party.id) && enabled,
  });
  return { ...query, setPartyPrivacyProfileCharacteristic: setCharacteristicOf(party.id) };
}

/** Reads the profile and shares it with the screens that show this party alone. */
async function readSharedProfile(relatedParty: RelatedParty) {
  const data = await readProfiles(relatedParty);
  const [profile] = data.partyPrivacyProfiles ?? [];
  const partyId = profile?.id?.split(':')[1];
  if (partyId) queryClient.setQueryData(keyOf(partyId), data);
  return profile;
}

/** The first profile of each party, in their order. One that cannot be read fails them all. */
export function useGetPartyPrivacyProfilesForMultiple(relatedParties: RelatedParty[]) {
  const query = useServerQuery({
    queryKey: ['useGetPartyPrivacyProfilesForMultiple', JSON.stringify(relatedParties)],
    queryFn: () => Promise.all(relatedParties.map(readSharedProfile)),
    ...staleQueryParams,
    enabled: relatedParties.length > 0,
  });
  const setPartyPrivacyProfileCharacteristic: SetCharacteristic = (name, value) =>
    relatedParties.forEach(({ id }) => setCharacteristicOf(id)(name, value));
  return { ...query, setPartyPrivacyProfileCharacteristic };
}
