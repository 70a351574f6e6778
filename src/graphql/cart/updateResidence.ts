import { gql } from '../client/operation';
import type {
  UpdateCartResidenceMutation,
  UpdateCartResidenceMutationVariables,
} from '../generated/operations';
import { CART_PARTIES } from './cartFields';
import { PAYER, useCartPartiesMutation } from './cartParties';

const UPDATE_CART_RESIDENCE_MUTATION = gql<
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
        ${PAYER}
      ]
    ) {
      id
      ${CART_PARTIES}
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
  useCartPartiesMutation(
    'updateUpdateCartResidencyRelatedParty',
    UPDATE_CART_RESIDENCE_MUTATION,
    onSuccess,
  );
