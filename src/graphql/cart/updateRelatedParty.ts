import { gql } from '../client/operation';
import type {
  UpdateCartRelatedPartyMutation,
  UpdateCartRelatedPartyMutationVariables,
} from '../generated/operations';
import { PAYER, useCartPartiesMutation } from './cartParties';

const UPDATE_CART_RELATED_PARTY_MUTATION = gql<
  UpdateCartRelatedPartyMutation,
  UpdateCartRelatedPartyMutationVariables
>`
  mutation UpdateCartRelatedParty(
    $cartId: String!
    $customerAccountNumber: String!
    $billingAccountNumber: String!
    $phone: String!
  ) {
    updateCartRelatedParty(
      id: $cartId
      relatedParty: [
        {
          atReferredType: "Customer"
          atType: "RelatedPartyWithContactInfoIndividual"
          contact: [{ atType: "PhoneNumberContactMedium", phoneNumber: $phone }]
          id: $customerAccountNumber
          role: "owningAccount"
        }
        ${PAYER}
      ]
    ) {
      id
      relatedParty {
        __typename
        ... on RelatedPartyWithContactInfoIndividual {
          id
          role
          atType
          contact {
            __typename
            ... on PhoneNumberContactMedium {
              phoneNumber
            }
          }
        }
      }
      qualificationData {
        errorItems {
          code
        }
      }
    }
  }
`;

export const useUpdateCartRelatedParty = (onSuccess?: () => void) =>
  useCartPartiesMutation(
    'updateUpdateCartRelatedParty',
    UPDATE_CART_RELATED_PARTY_MUTATION,
    onSuccess,
  );
