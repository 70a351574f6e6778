import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type { GetBankCardQuery, GetBankCardQueryVariables } from '../generated/operations';

const BANK_CARD_QUERY_KEY = 'bankCard';

const GET_BANK_CARD_QUERY = gql<GetBankCardQuery, GetBankCardQueryVariables>`
  query GetBankCard($billingAccountId: String!) {
    bankCard: getPaymentMethods(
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

/** The saved cards of a billing account. A payment method of another kind is an empty record. */
export const useBankCardQuery = (billingAccountId = '', options?: { refetchOnMount: 'always' }) =>
  useServerQuery({
    queryKey: [BANK_CARD_QUERY_KEY, billingAccountId],
    queryFn: () => postQuery(GET_BANK_CARD_QUERY, { billingAccountId }),
    enabled: Boolean(billingAccountId),
    ...options,
  });

/** For whoever asks next: a modal that is showing the end of a payment is not disturbed. */
export const invalidateBankCard = () =>
  queryClient.invalidateQueries({ queryKey: [BANK_CARD_QUERY_KEY], refetchType: 'none' });
