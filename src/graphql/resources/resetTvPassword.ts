import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { setAtOperator } from '../client/setAtOperator';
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

/** Sets the password with which the TV app logs in to a TV service. The operator tells it nobody. */
export const setTvPassword = (variables: ResetKrtvPasswordMutationVariables) =>
  setAtOperator({
    queryKey: ['tvPassword', variables.serviceNumber],
    send: () => postQuery(RESET_KRTV_PASSWORD_MUTATION, variables),
  });
