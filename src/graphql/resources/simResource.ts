import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { invalidateEntries } from '../client/invalidateEntries';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { staleQueryParams } from '../client/queryClient';
import { type QueryChanges, useServerQuery } from '../client/useServerQuery';
import type {
  GetSimResourceQuery,
  GetSimResourceQueryVariables,
  GetSimResourcesQuery,
  GetSimResourcesQueryVariables,
} from '../generated/operations';

const SIM_RESOURCE_QUERY_KEY = 'simResource';

const SIM_FIELDS = gql`
  fragment SimFields on SIMResource {
    id
    imsi
    msisdn
    chv1
    chv2
    uchv1
    uchv2
    technology
    resourceCharacteristic {
      name
      value
      valueType
    }
    networkProfile {
      ... on NetworkProfileResource {
        smdpAdministrativeStatus
        networkOperationalState
        activationCode
        matchingId
        smdpfqdn
        iccid
        id
        atType
      }
    }
    resourceRelationship {
      id
    }
  }
`;

const GET_SIM_RESOURCE_QUERY = gql<GetSimResourceQuery, GetSimResourceQueryVariables>`
  query GetResource($iccId: String, $imsi: String, $msisdn: String) {
    resource: getResource(iccId: $iccId, imsi: $imsi, msisdn: $msisdn) {
      ...SimFields
    }
  }
  ${SIM_FIELDS}
`;

const GET_SIM_RESOURCES_QUERY = gql<GetSimResourcesQuery, GetSimResourcesQueryVariables>`
  query GetResources($iccId: String, $imsi: String, $msisdn: String, $hardware: Boolean) {
    resource: getResources(
      query: { iccId: $iccId, imsi: $imsi, msisdn: $msisdn, hardware: $hardware }
    ) {
      ...SimFields
    }
  }
  ${SIM_FIELDS}
`;

/** A SIM card, found by any one of its numbers. */
export function useGetResource(
  ids: GetSimResourceQueryVariables,
  enabled = true,
  changes?: QueryChanges<GetSimResourceQuery>,
) {
  const isNew = useFeatureFlag(FeatureFlagEnum.EPC_9240_NEW_GET_RESOURCE);
  return useServerQuery({
    queryKey: [SIM_RESOURCE_QUERY_KEY, { ...ids }, isNew],
    queryFn: () =>
      isNew ? postQuery(GET_SIM_RESOURCES_QUERY, ids) : postQuery(GET_SIM_RESOURCE_QUERY, ids),
    ...staleQueryParams,
    ...changes,
    enabled: enabled && Boolean(ids.iccId || ids.imsi || ids.msisdn),
  });
}

export const invalidateSimResources = (ids: GetSimResourceQueryVariables = {}, stale?: boolean) =>
  invalidateEntries([SIM_RESOURCE_QUERY_KEY, ids], stale);
