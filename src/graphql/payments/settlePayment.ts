import { useMutation } from '@tanstack/react-query';

import { logMutationError } from '../client/mutationErrors';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import type {
  SettlePaymentMutation,
  SettlePaymentMutationVariables,
} from '../generated/operations';

export const SETTLE_PAYMENT_MUTATION = gql<SettlePaymentMutation, SettlePaymentMutationVariables>`
  mutation settlePayment(
    $paymentId: String
    $paymentStatus: String
    $resultCode: String
    $resultMessage: String
    $pgwDttm: String
    $payId: String
    $authCode: String
    $signature: String
    $merchantData: String
  ) {
    settlePayment(
      paymentVBO: {
        id: [{ value: $paymentId, schemeID: "paymentId" }]
        parts: {
          characteristic: [
            {
              characteristicsValue: [
                { characteristicName: "pgwPaymentStatus", value: $paymentStatus }
                { characteristicName: "pgwResultCode", value: $resultCode }
                { characteristicName: "pgwResultMessage", value: $resultMessage }
                { characteristicName: "pgwDttm", value: $pgwDttm }
              ]
            }
            {
              characteristicsValue: [
                { characteristicName: "pgwPayId", value: $payId }
                { characteristicName: "pgwAuthCode", value: $authCode }
                { characteristicName: "pgwSignature", value: $signature }
                { characteristicName: "pgwMerchantData", value: $merchantData }
              ]
            }
          ]
        }
      }
    ) {
      status
    }
  }
`;

const mutationKey = 'settlePayment';

/** Tells the operator what the payment page said at the end of a payment. */
export const useSettlePayment = () =>
  useMutation({
    mutationKey: [mutationKey],
    mutationFn: (result: SettlePaymentMutationVariables) =>
      postQuery(SETTLE_PAYMENT_MUTATION, result),
    onError: logMutationError(mutationKey),
  });
