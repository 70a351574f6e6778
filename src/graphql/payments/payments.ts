import { useMemo } from 'react';

import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { useServerQueries } from '../client/useServerQueries';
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

const paymentsQuery = (billingAccountId: string, status: string[]) => ({
  queryKey: [PAYMENTS_QUERY_KEY, billingAccountId, ...status],
  queryFn: () => postQuery(GET_PAYMENTS_QUERY, { billingAccountId, status }),
  enabled: Boolean(billingAccountId),
});

/** All payments of a billing account in these states, those that prove a card included. */
export const useAllPaymentsQuery = (billingAccountId = '', status: string[] = []) =>
  useServerQuery(paymentsQuery(billingAccountId, status));

/** As they are now, past the cache. */
export const fetchPayments = async (billingAccountId: string) =>
  (await paymentsQuery(billingAccountId, ALL_PAYMENT_STATES).queryFn()).payments ?? [];

/** The payments that belong in a history. */
export function usePaymentsQuery(billingAccountId?: string, status?: string[]) {
  const query = useAllPaymentsQuery(billingAccountId, status);
  const data = useMemo(
    () => query.data && { payments: selectHistoricalPayments(query.data.payments) },
    [query.data],
  );
  return { ...query, data };
}

/** One history of these billing accounts. */
export function usePaymentsGroupedByMonth(...billingAccountIds: string[]) {
  const query = useServerQueries(
    billingAccountIds.map((id) => paymentsQuery(id, ALL_PAYMENT_STATES)),
  );
  const data = useMemo(() => {
    const all = query.data.flatMap((answer) => answer?.payments ?? []);
    return { payments: groupPaymentsByMonth(selectHistoricalPayments(all)) };
  }, [query.data]);
  return { ...query, data };
}

export const invalidatePayments = () =>
  queryClient.invalidateQueries({ queryKey: [PAYMENTS_QUERY_KEY] });
