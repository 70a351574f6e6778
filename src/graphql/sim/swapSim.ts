import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import type { SwapSimMutation, SwapSimMutationVariables } from '../generated/operations';
import { KEPT_SUBSCRIPTION } from '../orders/orderParts';
import { SWAP_ORDER, type SwapOrder, withSwapDefaults } from './swapOrder';
import { useSimOrder } from './useSimOrder';

const SWAP_SIM_MUTATION = gql<SwapSimMutation, SwapSimMutationVariables>`
  mutation CreateProductOrder(
    $caNumber: ID!
    $baNumber: ID!
    $serviceNumber: ID!
    $level1ProductInstanceID: ID!
    $level2ProductInstanceID: ID!
    $simSwapProductOfferingId: ID!
    $channelId: ID!
    $deliveryInstructionType: String
    $city: String
    $streetName: String
    $postcode: String
    $streetNr: String
    $streetNrLast: String
    $phoneNumber: String
    $givenName: String
    $familyName: String
  ) {
    createProductOrder(
      productOrderCreate: {
        ${SWAP_ORDER}
        deliveryInstruction: {
          atType: "DeliveryInstruction"
          type: $deliveryInstructionType
          geographicSite: {
            atType: "GeographicSite"
            place: [
              {
                atType: "GeographicAddressExtended"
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
            contact: [{ phoneNumber: $phoneNumber, atType: "PhoneNumberContactMedium" }]
            familyName: $familyName
            givenName: $givenName
            role: "deliveryContact"
          }
        }
        productOrderItem: [
          {
            id: $level1ProductInstanceID
            ${KEPT_SUBSCRIPTION}
            productOrderItem: [
              {
                id: $level2ProductInstanceID
                action: modify
                atType: "ProductOrderItemExtended"
                product: {
                  id: $level2ProductInstanceID
                  productCharacteristic: [
                    { atType: "Characteristic", name: "simSwapScenario", value: "CreateSimSwap" }
                    { atType: "Characteristic", name: "simSwapType", value: "physicalSIM" }
                  ]
                  productOffering: { atType: "ProductOfferingRef", id: $simSwapProductOfferingId }
                }
              }
            ]
          }
        ]
      }
    ) {
      id
      state
      requestedStartDate
    }
  }
`;

/** Orders another SIM card for the same number. */
export const useSIMSwapCreate = () =>
  useSimOrder('createSIMSwap', (order: SwapOrder<SwapSimMutationVariables>) =>
    postQuery(SWAP_SIM_MUTATION, withSwapDefaults(order)),
  );
