import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { setAtOperator } from '../client/setAtOperator';
import type {
  RemoveKrtvLinkedDeviceMutation,
  RemoveKrtvLinkedDeviceMutationVariables,
} from '../generated/operations';
import { hardwareQuery, invalidateHwResource } from './hardwareResource';

export const REMOVE_KRTV_LINKED_DEVICE_MUTATION = gql<
  RemoveKrtvLinkedDeviceMutation,
  RemoveKrtvLinkedDeviceMutationVariables
>`
  mutation removeKRTVLinkedDevice($serviceNumber: String!, $linkedDeviceID: String!) {
    updateResourceRemoveDevice(msisdn: $serviceNumber, id: $linkedDeviceID) {
      status
    }
  }
`;

/** Logs a device out of a TV service. Rejects if it is still linked afterwards. */
export const removeTvDevice = (variables: RemoveKrtvLinkedDeviceMutationVariables) =>
  setAtOperator({
    ...hardwareQuery(
      variables.serviceNumber,
      isFeatureAllowed(FeatureFlagEnum.EPC_9240_NEW_GET_RESOURCE),
    ),
    // A device without an id is known by its place.
    isSet: ({ resource }) =>
      !resource?.some(({ id }, place) => (id ?? String(place)) === variables.linkedDeviceID),
    async send() {
      await postQuery(REMOVE_KRTV_LINKED_DEVICE_MUTATION, variables);
      void invalidateHwResource(variables.serviceNumber);
    },
  });
