import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import type {
  EstablishPaymentMutation,
  EstablishPaymentMutationVariables,
} from '../generated/operations';

const ESTABLISH_PAYMENT_MUTATION = gql<EstablishPaymentMutation, EstablishPaymentMutationVariables>`
  mutation establishPayment($paymentVBOInput: PaymentJSPaymentVBOInput!) {
    establishPayment(paymentVBO: $paymentVBOInput) {
      id {
        value
        schemeID
      }
      details {
        redirectionURL
      }
    }
  }
`;

export interface PaymentRequest {
  /** What the payment page calls a payment of this kind. */
  type: string;
  baNumber: string;
  subscriber: string;
  price: string;
  paymentInstrId?: string;
  /** Of the bill that is paid. */
  variableSymbol?: string;
}

export const createPaymentVBOInput = ({
  type,
  baNumber,
  subscriber,
  price,
  paymentInstrId,
  variableSymbol,
}: PaymentRequest) => ({
  type,
  relatedParty: [
    { role: 'payer', id: [{ value: baNumber }] },
    { role: 'receiver', id: [{ value: subscriber }] },
  ],
  details: { amount: { value: price } },
  parts: {
    lineItem: [{ amount: { value: price } }],
    ...(variableSymbol && {
      characteristic: [
        {
          characteristicsValue: [{ characteristicName: 'variableSymbol', value: variableSymbol }],
        },
      ],
    }),
  },
  ...(paymentInstrId && { id: [{ schemeID: 'paymentInstructionId', value: paymentInstrId }] }),
});

/** Begins a card payment; the answer says where it is paid. */
export const useEstablishPayment = () =>
  useServerMutation('establishPayment', (request: PaymentRequest) =>
    postQuery(ESTABLISH_PAYMENT_MUTATION, { paymentVBOInput: createPaymentVBOInput(request) }),
  );

export const getPaymentId = ({ establishPayment }: EstablishPaymentMutation) =>
  establishPayment?.id?.find(({ schemeID }) => schemeID === 'paymentId');
