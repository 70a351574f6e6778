import { gql } from '../client/operation';
import type {
  UpdateCartDeliveryMutation,
  UpdateCartDeliveryMutationVariables,
} from '../generated/operations';
import { changeCart } from './cart';
import { CART_FIELDS } from './cartFields';
import { useCartMutation } from './useCartMutation';

const UPDATE_CART_DELIVERY_MUTATION = gql<
  UpdateCartDeliveryMutation,
  UpdateCartDeliveryMutationVariables
>`
  mutation CartBatchUpdates(
    $cartId: String!
    $city: String!
    $postcode: String!
    $streetName: String!
    $streetNr: String!
    $deliveryType: String!
    $familyName: String!
    $givenName: String!
    $streetNrLast: String!
    $phone: String!
    $baNumber: String!
    $owningAccountId: String!
  ) {
    updateCartDeliveryInstructions(
      id: $cartId
      deliveryInstructions: {
        atType: "DeliveryInstruction"
        type: $deliveryType
        geographicSite: {
          atType: "GeographicSite"
          id: "shopID"
          place: [
            {
              atType: "GeographicAddress"
              city: $city
              postcode: $postcode
              streetName: $streetName
              streetNr: $streetNr
              streetNrLast: $streetNrLast
            }
          ]
        }
        relatedParty: {
          atType: "RelatedPartyWithContactInfoIndividual"
          role: "deliveryContact"
          givenName: $givenName
          familyName: $familyName
          contact: [{ atType: "PhoneNumberContactMedium", phoneNumber: $phone }]
        }
      }
    ) {
      ...cartFields
    }
    updateCartRelatedParty(
      id: $cartId
      relatedParty: [
        {
          id: $baNumber
          role: "billingAccount"
          atType: "RelatedPartyWithContactInfoIndividual"
          atReferredType: "BillingAccount"
        }
        {
          id: $owningAccountId
          role: "owningAccount"
          atType: "RelatedPartyWithContactInfoIndividual"
          atReferredType: "Customer"
          contact: [{ atType: "PhoneNumberContactMedium", phoneNumber: $phone }]
        }
      ]
    ) {
      ...cartFields
    }
  }
  ${CART_FIELDS}
`;

/** Says where the SIM card goes, to whom, and who pays. */
export const useUpdateCartDeliveryInstructions = (onSuccess?: () => void) =>
  useCartMutation({
    mutationKey: 'updateDeliveryCartInstructions',
    failure: 'update cart delivery instructions',
    mutationFn: (delivery: UpdateCartDeliveryMutationVariables) =>
      changeCart(delivery.cartId, UPDATE_CART_DELIVERY_MUTATION, delivery),
    onSuccess,
  });
