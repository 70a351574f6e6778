import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type { GetBankCardQuery, GetBankCardQueryVariables } from '../generated/operations';

export const GET_BANK_CARD_QUERY = gql<GetBankCardQuery, GetBankCardQueryVariables>`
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
export const useBankCardQuery = (billingAccountId = '') =>
  useServerQuery({
    queryKey: ['bankCard', billingAccountId],
    queryFn: () => postQuery(GET_BANK_CARD_QUERY, { billingAccountId }),
    enabled: Boolean(billingAccountId),
  });
