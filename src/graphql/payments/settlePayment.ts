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

/** `refused`: the operator does not take the result for one of the payment page's. */
type Settlement = 'settled' | 'open' | 'refused';

/** Every other word means that the money is there. */
const otherSettlements: Record<string, Settlement> = {
  '': 'open',
  pending: 'open',
  inprogress: 'open',
  waitforsettlement: 'open',
  failed: 'open',
  waitforrefund: 'open',
  refunded: 'open',
  error: 'refused',
};

/** Any payment is one more in the lists, and may have saved the card that it was made with. */
function invalidateAfterPayment() {
  void invalidatePayments();
  void invalidateAccountInstructions();
  void invalidatePaymentMethods();
  void invalidateBankCard();
}

/** Tells the operator what the payment page said. */
export async function settlePayment(result: SettlePaymentMutationVariables): Promise<Settlement> {
  try {
    const status = (await postQuery(SETTLE_PAYMENT_MUTATION, result)).settlePayment?.status;
    const settlement = otherSettlements[status?.toLowerCase() ?? ''] ?? 'settled';
    if (settlement === 'settled') invalidateAfterPayment();
    else LoggerManager.warn('settlePayment', 'The payment is not settled', status);
    return settlement;
  } catch (error) {
    logMutationError('settlePayment')(error);
    throw error;
  }
}
