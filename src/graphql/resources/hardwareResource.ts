import { useMemo } from 'react';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useQueriesMemo } from '@/core/hooks/useQueriesMemo';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient, staleQueryParams } from '../client/queryClient';
import { type QueryChanges, useServerQuery } from '../client/useServerQuery';
import type {
  GetHardwareResourceQuery,
  GetHardwareResourceQueryVariables,
  GetHardwareResourcesQuery,
  GetHardwareResourcesQueryVariables,
} from '../generated/operations';

const HARDWARE_FIELDS = gql`
  fragment HardwareFields on PhysicalResourceExtended {
    id
    name
    description
    administrativeState
    operationalState
    resourceStatus
    resourceCharacteristic {
      name
      value
    }
    resourceRelationship {
      id
    }
  }
`;

const GET_HARDWARE_RESOURCE_QUERY = gql<
  GetHardwareResourceQuery,
  GetHardwareResourceQueryVariables
>`
  query GetResource($msisdn: String) {
    resource: getResource(msisdn: $msisdn, hardware: true) {
      ...HardwareFields
    }
  }
  ${HARDWARE_FIELDS}
`;

const GET_HARDWARE_RESOURCES_QUERY = gql<
  GetHardwareResourcesQuery,
  GetHardwareResourcesQueryVariables
>`
  query GetResources($msisdn: String, $hardware: Boolean) {
    resource: getResources(query: { msisdn: $msisdn, hardware: $hardware }) {
      ...HardwareFields
    }
  }
  ${HARDWARE_FIELDS}
`;

const HARDWARE_KEY = 'hwResource';

export const invalidateHwResource = (serviceNumber: string) =>
  queryClient.invalidateQueries({ queryKey: [HARDWARE_KEY, serviceNumber] });

export const hardwareQuery = (msisdn: string, isNew: boolean) => ({
  queryKey: [HARDWARE_KEY, msisdn, isNew],
  queryFn: () =>
    isNew
      ? postQuery(GET_HARDWARE_RESOURCES_QUERY, { msisdn, hardware: true })
      : postQuery(GET_HARDWARE_RESOURCE_QUERY, { msisdn }),
});

/** The devices that belong to a number, such as its TV boxes. */
export function useGetHwResource(
  serviceNumber = '',
  enabled = true,
  changes?: QueryChanges<GetHardwareResourceQuery>,
) {
  const isNew = useFeatureFlag(FeatureFlagEnum.EPC_9240_NEW_GET_RESOURCE);
  return useServerQuery({
    ...hardwareQuery(serviceNumber, isNew),
    ...staleQueryParams,
    ...changes,
    enabled: enabled && Boolean(serviceNumber),
  });
}

export function useGetResources(serviceNumbers: string[]) {
  const isNew = useFeatureFlag(FeatureFlagEnum.EPC_9240_NEW_GET_RESOURCE);
  return useQueriesMemo<GetHardwareResourceQuery>(
    serviceNumbers.map((serviceNumber) => ({
      ...hardwareQuery(serviceNumber, isNew),
      enabled: Boolean(serviceNumber),
    })),
  );
}

/** How many devices each number has. */
export function useTVDevicesCount(serviceNumbers: string[]) {
  const { data, inputQueries } = useGetResources(serviceNumbers);
  return useMemo(
    () =>
      new Map(
        inputQueries.flatMap(({ queryKey: [, serviceNumber] }, index) =>
          typeof serviceNumber === 'string'
            ? [[serviceNumber, data[index]?.resource?.length ?? 0] as const]
            : [],
        ),
      ),
    [data, inputQueries],
  );
}
