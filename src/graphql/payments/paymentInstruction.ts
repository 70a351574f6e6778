import { useMemo } from 'react';

import { invalidateEntries } from '../client/invalidateEntries';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { staleQueryParams } from '../client/queryClient';
import { type QueryChanges, useServerQuery } from '../client/useServerQuery';
import type {
  GetPaymentInstructionQry,
  GetPaymentInstructionQryVariables,
} from '../generated/operations';
import { selectPaymentInstructionId, selectTerminationDate } from '../model/paymentInstruction';
import { INSTRUCTION_FIELDS } from './instructionFields';

const PAYMENT_INSTRUCTION_QUERY_KEY = 'usePaymentInstruction';

export const GET_PAYMENT_INSTRUCTION_QRY = gql<
  GetPaymentInstructionQry,
  GetPaymentInstructionQryVariables
>`
  query GetPaymentInstruction($billingAccountId: String!, $serviceNumber: String!) {
    paymentInstruction: getPaymentInstructions(
      query: {
        roles: {
          payer: { billingAccount: { id: [{ value: $billingAccountId }] } }
          receiver: { serviceIdentifier: [{ value: $serviceNumber }] }
        }
      }
    ) {
      id {
        schemeID
        value
      }
      ${INSTRUCTION_FIELDS}
      validityPeriod {
        toDate {
          date
        }
        fromDate {
          date
        }
      }
    }
  }
`;

export const usePaymentInstructionQuery = (
  billingAccountId = '',
  serviceNumber = '',
  changes?: QueryChanges<GetPaymentInstructionQry>,
) =>
  useServerQuery({
    queryKey: [PAYMENT_INSTRUCTION_QUERY_KEY, serviceNumber, billingAccountId],
    queryFn: () => postQuery(GET_PAYMENT_INSTRUCTION_QRY, { billingAccountId, serviceNumber }),
    ...staleQueryParams,
    enabled: Boolean(billingAccountId && serviceNumber),
    ...changes,
  });

/** The recurring payment of one service, with the two facts about it that its screens ask for. */
export function usePaymentInstruction(billingAccountId?: string, serviceNumber?: string) {
  const query = usePaymentInstructionQuery(billingAccountId, serviceNumber);
  const derived = useMemo(() => {
    const paymentInstruction = query.data?.paymentInstruction?.[0];
    return {
      data: { paymentInstruction },
      ...(paymentInstruction && {
        terminationDate: selectTerminationDate(paymentInstruction),
        paymentInstructionsID: selectPaymentInstructionId(paymentInstruction),
      }),
    };
  }, [query.data]);
  return { ...query, ...derived };
}

export const invalidatePaymentInstruction = (
  { serviceNumber, billingAccountId }: { serviceNumber?: string; billingAccountId?: string },
  stale?: boolean,
) => invalidateEntries([PAYMENT_INSTRUCTION_QUERY_KEY, serviceNumber, billingAccountId], stale);
