import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import type {
  ResetKrtvPasswordMutation,
  ResetKrtvPasswordMutationVariables,
} from '../generated/operations';

export const RESET_KRTV_PASSWORD_MUTATION = gql<
  ResetKrtvPasswordMutation,
  ResetKrtvPasswordMutationVariables
>`
  mutation resetKRTVPassword($serviceNumber: String!, $caNumber: String!, $newPassword: String!) {
    updateResourceChangePassword(
      msisdn: $serviceNumber
      owningAccount: $caNumber
      newPassword: $newPassword
    ) {
      status
    }
  }
`;

/** Sets the password with which the TV app logs in to a TV service. */
export const useResetKRTVPassword = () =>
  useServerMutation('resetKRTVPassword', (variables: ResetKrtvPasswordMutationVariables) =>
    postQuery(RESET_KRTV_PASSWORD_MUTATION, variables),
  );
