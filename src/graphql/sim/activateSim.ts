import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import type { ActivateSimMutation, ActivateSimMutationVariables } from '../generated/operations';
import { BILLING_ACCOUNT, KEPT_SUBSCRIPTION } from '../orders/orderParts';
import { useSimOrder } from './useSimOrder';

const ACTIVATE_SIM_MUTATION = gql<ActivateSimMutation, ActivateSimMutationVariables>`
  mutation CreateProductOrder(
    $owningAccountID: ID!
    $baNumber: ID!
    $serviceNumber: ID!
    $level1ProductInstanceID: ID!
    $level2ProductInstanceID: ID!
    $simSwapProductOfferingId: ID!
    $channelId: ID!
    $simSwapSerialNumber: String!
  ) {
    createProductOrder(
      productOrderCreate: {
        atType: "ProductOrderExtended_Create"
        channel: [{ atType: "RelatedChannel", id: $channelId }]
        productOrderItem: [
          {
            id: 1
            ${KEPT_SUBSCRIPTION}
            productOrderItem: [
              {
                id: 2
                action: modify
                atType: "ProductOrderItemExtended"
                product: {
                  id: $level2ProductInstanceID
                  productCharacteristic: [
                    { atType: "Characteristic", name: "serialNumber", value: $simSwapSerialNumber }
                    { atType: "Characteristic", name: "simSwapScenario", value: "CompleteSimSwap" }
                  ]
                  productOffering: { atType: "ProductOfferingRef", id: $simSwapProductOfferingId }
                }
              }
            ]
          }
        ]
        relatedParty: [
          {
            id: $owningAccountID
            role: "owningAccount"
            atType: "RelatedParty"
            atReferredType: "BillingAccount"
          }
          ${BILLING_ACCOUNT}
        ]
      }
    ) {
      id
      state
      requestedStartDate
    }
  }
`;

/** Puts a new SIM card, known by its serial number, in the place of the old one. */
export const useActivateSim = () =>
  useSimOrder('activateSIM', (order: ActivateSimMutationVariables) =>
    postQuery(ACTIVATE_SIM_MUTATION, order),
  );
