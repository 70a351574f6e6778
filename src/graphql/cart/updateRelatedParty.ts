import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import type {
  UpdateCartRelatedPartyMutation,
  UpdateCartRelatedPartyMutationVariables,
} from '../generated/operations';
import { validateCartError } from './cartError';
import { useCartMutation } from './useCartMutation';

export const UPDATE_CART_RELATED_PARTY_MUTATION = gql<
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
        {
          atReferredType: "BillingAccount"
          atType: "RelatedPartyWithContactInfoIndividual"
          id: $billingAccountNumber
          role: "billingAccount"
        }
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

/** Says whose cart it is and who pays. The cart as the app knows it stays as it was. */
export const useUpdateCartRelatedParty = (onSuccess?: () => void) =>
  useCartMutation({
    mutationKey: 'updateUpdateCartRelatedParty',
    failure: 'update cart related instructions',
    mutationFn: async (parties: UpdateCartRelatedPartyMutationVariables) => {
      const answer = await postQuery(UPDATE_CART_RELATED_PARTY_MUTATION, parties);
      validateCartError(answer.updateCartRelatedParty);
      return answer;
    },
    onSuccess,
  });
