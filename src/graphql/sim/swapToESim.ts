import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import type { SwapToEsimMutation, SwapToEsimMutationVariables } from '../generated/operations';
import { type SwapOrder, withSwapDefaults } from './swapDefaults';
import { useSimOrder } from './useSimOrder';

export const SWAP_TO_ESIM_MUTATION = gql<SwapToEsimMutation, SwapToEsimMutationVariables>`
  mutation CreateProductOrder(
    $caNumber: ID!
    $baNumber: ID!
    $serviceNumber: ID!
    $level1ProductInstanceID: ID!
    $level2ProductInstanceID: ID!
    $simSwapProductOfferingId: ID!
    $channelId: ID!
  ) {
    createProductOrder(
      productOrderCreate: {
        atType: "ProductOrderExtended_Create"
        channel: [{ atType: "RelatedChannel", id: $channelId }]
        deliveryInstruction: { atType: "DeliveryInstruction", type: "TakeAway" }
        productOrderItem: [
          {
            id: $level1ProductInstanceID
            action: noChange
            atType: "ProductOrderItem"
            product: {
              id: $level1ProductInstanceID
              productOffering: { atType: "ProductOfferingRef", id: "PRGSMSUB" }
              relatedParty: [
                {
                  id: $serviceNumber
                  role: "subscriber"
                  atType: "RelatedParty"
                  atReferredType: "Product"
                }
              ]
            }
            productOrderItem: [
              {
                id: $level2ProductInstanceID
                action: modify
                atType: "ProductOrderItemExtended"
                product: {
                  id: $level2ProductInstanceID
                  productCharacteristic: [
                    { atType: "Characteristic", name: "deliveryMethod", value: "QR code online" }
                    { atType: "Characteristic", name: "simSwapScenario", value: "CreateSimSwap" }
                    { atType: "Characteristic", name: "simSwapType", value: "eSIM" }
                  ]
                  productOffering: { atType: "ProductOfferingRef", id: $simSwapProductOfferingId }
                }
              }
            ]
          }
        ]
        relatedParty: [
          {
            id: $caNumber
            role: "owningAccount"
            atType: "RelatedParty"
            atReferredType: "BillingAccount"
          }
          {
            id: $baNumber
            role: "billingAccount"
            atType: "RelatedParty"
            atReferredType: "BillingAccount"
          }
        ]
      }
    ) {
      id
      requestedStartDate
    }
  }
`;

/** Orders an eSIM for the same number. */
export const useESIMSwapCreate = () =>
  useSimOrder('createESIMSwap', (order: SwapOrder<SwapToEsimMutationVariables>) =>
    postQuery(SWAP_TO_ESIM_MUTATION, withSwapDefaults(order)),
  );
