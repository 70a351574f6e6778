import { billingAccountQuery } from '../billing/billingAccount';
import { invalidateAllBills } from '../billing/invalidateAllBills';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { setAtOperator } from '../client/setAtOperator';
import type {
  GetBillingAccountQuery,
  UpsertPtpMutation,
  UpsertPtpMutationVariables,
} from '../generated/operations';
import { hasPutOffPayment } from '../model/billingAccount';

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

/** The operator has answered, and gives no more time. */
export class NotGrantedError extends Error {
  override name = 'NotGrantedError';
}

/** As far as the app knows. */
export function isPaymentPutOff(billingAccountId: string) {
  const { queryKey } = billingAccountQuery(billingAccountId);
  return hasPutOffPayment(
    queryClient.getQueryData<GetBillingAccountQuery>(queryKey)?.billingAccount,
  );
}

/** Asks for more time to pay. Rejects unless the payment is put off then. */
export const putOffPayment = (billingAccountId: string) =>
  setAtOperator({
    ...billingAccountQuery(billingAccountId),
    isSet: ({ billingAccount }) => hasPutOffPayment(billingAccount),
    async send() {
      const request = postQuery(UPSERT_PTP_MUTATION, { billingAccountId });
      // It may have been granted whatever the answer.
      const { upsertPtp } = await request.finally(() => void invalidateAllBills());
      if (upsertPtp?.status !== 'Accepted') throw new NotGrantedError(upsertPtp?.status ?? '');
    },
  });
