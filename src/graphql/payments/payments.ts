import { useMemo } from 'react';

import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type { GetPaymentsQuery, GetPaymentsQueryVariables } from '../generated/operations';
import {
  ALL_PAYMENT_STATES,
  groupPaymentsByMonth,
  selectHistoricalPayments,
} from '../model/payments';

const PAYMENTS_QUERY_KEY = 'payments';

const GET_PAYMENTS_QUERY = gql<GetPaymentsQuery, GetPaymentsQueryVariables>`
  query GetPayments($billingAccountId: String!, $status: [String!]) {
    payments: getPayments(
      query: {
        statuses: $status
        relatedParty: [{ id: $billingAccountId, role: "billingAccount" }]
      }
    ) {
      id
      name
      account {
        id
      }
      amount {
        value
        unit
      }
      paymentDate
      paymentMethod {
        name
      }
      status
    }
  }
`;

/** All payments of a billing account in these states, those that prove a card included. */
export const useAllPaymentsQuery = (billingAccountId = '', status: string[] = []) =>
  useServerQuery({
    queryKey: [PAYMENTS_QUERY_KEY, billingAccountId, ...status],
    queryFn: () => postQuery(GET_PAYMENTS_QUERY, { billingAccountId, status }),
    enabled: Boolean(billingAccountId),
  });

/** The payments that belong in a history. */
export function usePaymentsQuery(billingAccountId?: string, status?: string[]) {
  const query = useAllPaymentsQuery(billingAccountId, status);
  const data = useMemo(
    () => query.data && { payments: selectHistoricalPayments(query.data.payments) },
    [query.data],
  );
  return { ...query, data };
}

export function usePaymentsGroupedByMonth(billingAccountId?: string) {
  const query = usePaymentsQuery(billingAccountId, ALL_PAYMENT_STATES);
  const data = useMemo(
    () => query.data && { payments: groupPaymentsByMonth(query.data.payments) },
    [query.data],
  );
  return { ...query, data };
}

export const invalidatePayments = () =>
  queryClient.invalidateQueries({ queryKey: [PAYMENTS_QUERY_KEY] });
