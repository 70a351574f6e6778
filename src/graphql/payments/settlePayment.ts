import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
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

/** Tells the operator what the payment page said at the end of a payment. */
export const useSettlePayment = () =>
  useServerMutation('settlePayment', (result: SettlePaymentMutationVariables) =>
    postQuery(SETTLE_PAYMENT_MUTATION, result),
  );
