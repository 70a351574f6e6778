import { useQueries } from '@tanstack/react-query';

import { useArrayMemo } from '@/core/hooks/useArrayMemo';
import { Roles } from '@/core/session/userModel';
import { invalidateEntries } from '../client/invalidateEntries';
import { postQuery } from '../client/postQuery';
import { staleQueryParams } from '../client/queryClient';
import { findRelatedPartyId, type WithRelatedParties } from '../model/relatedParties';
import { GET_PAYMENT_INSTRUCTION_QRY } from './paymentInstruction';

export const PAYMENT_INSTRUCTIONS_BATCH_KEY = 'PAYMENT_INSTRUCTIONS_BATCH_KEY';

export async function fetchInstruction(billingAccountId: string, serviceNumber: string) {
  const answer = await postQuery(GET_PAYMENT_INSTRUCTION_QRY, { billingAccountId, serviceNumber });
  return { serviceNumber, paymentInstruction: answer.paymentInstruction?.[0] };
}

/** The recurring payments of several products; one that names no billing account is paid by the given. */
export function usePaymentInstructions(
  usualAccountId = '',
  products: readonly WithRelatedParties[] = [],
  enabled = true,
) {
  const results = useQueries({
    queries: products.map(({ relatedParty }) => {
      const serviceNumber = findRelatedPartyId(relatedParty, Roles.SUBSCRIBER);
      const billingAccountId =
        findRelatedPartyId(relatedParty, Roles.BILLING_ACCOUNT) || usualAccountId;
      return {
        queryKey: [PAYMENT_INSTRUCTIONS_BATCH_KEY, billingAccountId, serviceNumber],
        queryFn: () => fetchInstruction(billingAccountId, serviceNumber),
        ...staleQueryParams,
        enabled: enabled && Boolean(serviceNumber && billingAccountId),
      };
    }),
  });
  return {
    data: useArrayMemo(results.map(({ data }) => data)),
    isLoading: results.some(({ isLoading }) => isLoading),
    isError: results.some(({ isError }) => isError),
    isSuccess: results.every(({ isSuccess }) => isSuccess),
    isRefetching: results.length > 0 && results.every(({ isRefetching }) => isRefetching),
    refetch: () => Promise.all(results.map(({ refetch }) => refetch())),
  };
}

export const invalidatePaymentInstructions = (
  { serviceNumber, billingAccountId }: { serviceNumber?: string; billingAccountId?: string },
  stale?: boolean,
) => invalidateEntries([PAYMENT_INSTRUCTIONS_BATCH_KEY, billingAccountId, serviceNumber], stale);
