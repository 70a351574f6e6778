import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import type {
  UpdateCartResidenceMutation,
  UpdateCartResidenceMutationVariables,
} from '../generated/operations';
import { validateCartError } from './cartError';
import { useCartMutation } from './useCartMutation';

export const UPDATE_CART_RESIDENCE_MUTATION = gql<
  UpdateCartResidenceMutation,
  UpdateCartResidenceMutationVariables
>`
  mutation UpdateCartRelatedParty(
    $cartId: String!
    $customerAccountNumber: String!
    $billingAccountNumber: String!
    $phone: String!
    $city: String!
    $country: String!
    $postcode: String!
    $streetName: String!
    $streetNr: String!
    $streetNrLast: String!
  ) {
    updateCartRelatedParty(
      id: $cartId
      relatedParty: [
        {
          atReferredType: "Customer"
          atType: "RelatedPartyWithContactInfoIndividual"
          contact: [
            { atType: "PhoneNumberContactMedium", phoneNumber: $phone }
            {
              atType: "AddressContactMedium"
              place: [
                {
                  atType: "GeographicAddressExtended"
                  city: $city
                  country: $country
                  postcode: $postcode
                  streetName: $streetName
                  streetNr: $streetNr
                  streetNrLast: $streetNrLast
                  note: [{ id: "description", text: "Created for KRTV from DAridodUri" }]
                }
              ]
            }
          ]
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
            ... on AddressContactMedium {
              place {
                city
                country
                postcode
                streetName
                streetNr
                streetNrLast
                note {
                  text
                }
              }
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

/** `useUpdateCartRelatedParty` for the TV, which is bound to where the customer lives. */
export const useUpdateCartResidencyRelatedParty = (onSuccess?: () => void) =>
  useCartMutation({
    mutationKey: 'updateUpdateCartResidencyRelatedParty',
    failure: 'update cart related instructions',
    mutationFn: async (parties: UpdateCartResidenceMutationVariables) => {
      const answer = await postQuery(UPDATE_CART_RESIDENCE_MUTATION, parties);
      validateCartError(answer.updateCartRelatedParty);
      return answer;
    },
    onSuccess,
  });
