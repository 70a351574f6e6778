import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import type {
  RemoveKrtvLinkedDeviceMutation,
  RemoveKrtvLinkedDeviceMutationVariables,
} from '../generated/operations';
import { invalidateHwResource } from './hardwareResource';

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

/** Logs a device out of a TV service, whose devices are then read anew. */
export const useRemoveKRTVLinkedDevice = () =>
  useServerMutation(
    'removeKRTVLinkedDevice',
    (variables: RemoveKrtvLinkedDeviceMutationVariables) =>
      postQuery(REMOVE_KRTV_LINKED_DEVICE_MUTATION, variables),
    { onSuccess: (_, { serviceNumber }) => void invalidateHwResource(serviceNumber) },
  );
