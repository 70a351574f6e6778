import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { logMutationError } from '../client/useServerMutation';
import type {
  SettlePaymentMutation,
  SettlePaymentMutationVariables,
} from '../generated/operations';
import { invalidateAccountInstructions } from './accountInstructions';
import { invalidateBankCard } from './bankCard';
import { invalidatePaymentMethods } from './paymentMethods';
import { invalidatePayments } from './payments';

const SETTLE_PAYMENT_MUTATION = gql<SettlePaymentMutation, SettlePaymentMutationVariables>`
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

export enum SETTLE_PAYMENT_STATUS {
  ERROR = 'Error',
  SETTLED = 'Settled',
}

/** Any payment is one more in the lists, and may have saved the card that it was made with. */
function invalidateAfterPayment() {
  void invalidatePayments();
  void invalidateAccountInstructions();
  void invalidatePaymentMethods();
  void invalidateBankCard();
}

/** Tells the operator what the payment page said, and gives the status that it answers. */
export async function settlePayment(result: SettlePaymentMutationVariables) {
  try {
    const status = (await postQuery(SETTLE_PAYMENT_MUTATION, result)).settlePayment?.status;
    if (status === SETTLE_PAYMENT_STATUS.SETTLED) invalidateAfterPayment();
    else LoggerManager.warn('settlePayment', 'The payment is not settled', status);
    return status;
  } catch (error) {
    logMutationError('settlePayment')(error);
    throw error;
  }
}
