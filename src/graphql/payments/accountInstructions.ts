import { useMemo } from 'react';

import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient, staleQueryParams } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetAccountInstructionsQuery,
  GetAccountInstructionsQueryVariables,
} from '../generated/operations';
import type { PaymentInstructionStatus } from '../model/subscription/payments';
import { INSTRUCTION_FIELDS } from './instructionFields';

const ACCOUNT_INSTRUCTIONS_QUERY_KEY = 'usePaymentInstructions';

const GET_ACCOUNT_INSTRUCTIONS_QUERY = gql<
  GetAccountInstructionsQuery,
  GetAccountInstructionsQueryVariables
>`
  query GetPaymentInstruction($billingAccountId: String!) {
    paymentInstruction: getPaymentInstructions(
      query: {
        roles: {
          payer: { billingAccount: { id: [{ value: $billingAccountId }] } }
          receiver: { serviceIdentifier: [{}] }
        }
      }
    ) {
      id {
        value
      }
      ${INSTRUCTION_FIELDS}
    }
  }
`;

/** The recurring payments of all services of a billing account. */
export const usePaymentInstructionsQuery = (billingAccountId = '') =>
  useServerQuery({
    queryKey: [ACCOUNT_INSTRUCTIONS_QUERY_KEY, billingAccountId],
    queryFn: () => postQuery(GET_ACCOUNT_INSTRUCTIONS_QUERY, { billingAccountId }),
    ...staleQueryParams,
    enabled: Boolean(billingAccountId),
  });

interface InstructionFilter {
  status?: readonly PaymentInstructionStatus[];
  serviceNumber?: string;
}

export function useFilteredPaymentInstructions(
  billingAccountId: string,
  { status, serviceNumber }: InstructionFilter,
) {
  const query = usePaymentInstructionsQuery(billingAccountId);
  const data = useMemo(
    () => ({
      paymentInstruction: (query.data?.paymentInstruction ?? []).filter(
        (entry) =>
          (!status || status.some((wanted) => wanted === entry.status)) &&
          (!serviceNumber || entry.roles?.receiver?.serviceIdentifier?.value === serviceNumber),
      ),
    }),
    [query.data, status, serviceNumber],
  );
  return { ...query, data };
}

export const invalidateAccountInstructions = () =>
  queryClient.invalidateQueries({ queryKey: [ACCOUNT_INSTRUCTIONS_QUERY_KEY] });
