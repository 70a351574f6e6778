import { invalidateAllBills } from '../billing/invalidateAllBills';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import type { UpsertPtpMutation, UpsertPtpMutationVariables } from '../generated/operations';

const UPSERT_PTP_MUTATION = gql<UpsertPtpMutation, UpsertPtpMutationVariables>`
  mutation upsertPtp($billingAccountId: String!) {
    upsertPtp(
      billingAccountId: $billingAccountId
      patchOperations: [
        { op: replace, path: "financialPlan[?(@.id=='PTP')].name", value: "ptp-requested" }
      ]
    ) {
      status
    }
  }
`;

/** Asks for more time to pay. It is granted only when the answer's status is "Accepted". */
export const useUpdatePromiseToPay = () =>
  useServerMutation(
    'updatePromiseToPay',
    (variables: UpsertPtpMutationVariables) => postQuery(UPSERT_PTP_MUTATION, variables),
    // The log has the failed call already. It may have been granted all the same.
    { onError: undefined, onSettled: () => void invalidateAllBills() },
  );
