import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient, staleQueryParams } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetPaymentMethodsQuery,
  GetPaymentMethodsQueryVariables,
} from '../generated/operations';

const PAYMENT_METHODS_QUERY_KEY = 'usePaymentMethods';

const GET_PAYMENT_METHODS_QUERY = gql<GetPaymentMethodsQuery, GetPaymentMethodsQueryVariables>`
  query GetPaymentInstruction($billingAccountId: String!) {
    paymentMethods: getPaymentMethods(
      query: { relatedParty: [{ id: $billingAccountId, role: "billingAccount" }] }
    ) {
      ... on BankCard {
        brand
        cardNumber
        expirationDate
      }
    }
  }
`;

export const usePaymentMethodsQuery = (billingAccountId = '') =>
  useServerQuery({
    queryKey: [PAYMENT_METHODS_QUERY_KEY, billingAccountId],
    queryFn: () => postQuery(GET_PAYMENT_METHODS_QUERY, { billingAccountId }),
    ...staleQueryParams,
    enabled: Boolean(billingAccountId),
  });

export const invalidatePaymentMethods = () =>
  queryClient.invalidateQueries({ queryKey: [PAYMENT_METHODS_QUERY_KEY] });
