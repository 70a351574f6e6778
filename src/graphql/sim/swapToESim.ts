import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import type { SwapToEsimMutation, SwapToEsimMutationVariables } from '../generated/operations';
import { KEPT_SUBSCRIPTION } from '../orders/orderParts';
import { SWAP_ORDER, type SwapOrder, withSwapDefaults } from './swapOrder';
import { useSimOrder } from './useSimOrder';

const SWAP_TO_ESIM_MUTATION = gql<SwapToEsimMutation, SwapToEsimMutationVariables>`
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
        ${SWAP_ORDER}
        deliveryInstruction: { atType: "DeliveryInstruction", type: "TakeAway" }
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
      }
    ) {
      id
      state
      requestedStartDate
    }
  }
`;

/** Orders an eSIM for the same number. */
export const useESIMSwapCreate = () =>
  useSimOrder('createESIMSwap', (order: SwapOrder<SwapToEsimMutationVariables>) =>
    postQuery(SWAP_TO_ESIM_MUTATION, withSwapDefaults(order)),
  );
