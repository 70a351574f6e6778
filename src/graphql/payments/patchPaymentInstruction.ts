import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import type {
  PatchPaymentInstructionMutation,
  PatchPaymentInstructionMutationVariables,
} from '../generated/operations';
import { invalidateAccountInstructions } from './accountInstructions';
import { invalidatePayments } from './payments';

const PATCH_PAYMENT_INSTRUCTION_MUTATION = gql<
  PatchPaymentInstructionMutation,
  PatchPaymentInstructionMutationVariables
>`
  mutation patchPaymentInstruction($paymentInstrId: String!) {
    patchPaymentInstruction(
      patchPaymentInstructionInput: {
        id: $paymentInstrId
        patchOperations: [{ op: REPLACE, path: "parts.schedule.status", value: "Paid" }]
      }
    ) {
      id {
        value
      }
      type
      version
    }
  }
`;

/** Marks what was due of a recurring payment as paid. */
export const usePatchPaymentInstruction = () =>
  useServerMutation(
    'patchPaymentInstruction',
    (variables: PatchPaymentInstructionMutationVariables) =>
      postQuery(PATCH_PAYMENT_INSTRUCTION_MUTATION, variables),
    { onSuccess: () => void Promise.all([invalidatePayments(), invalidateAccountInstructions()]) },
  );
