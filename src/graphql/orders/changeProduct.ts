import { gql } from '../client/operation';
import type {
  ChangeProductMutation,
  ChangeProductMutationVariables,
} from '../generated/operations';
import { useSubscriptionOrder } from './useSubscriptionOrder';

export const CHANGE_PRODUCT_MUTATION = gql<ChangeProductMutation, ChangeProductMutationVariables>`
  mutation CreateProductOrder(
    $baNumber: ID!
    $serviceNumber: ID!
    $level1ProductInstanceID: ID!
    $newProductOfferingId: ID!
    $deleteL2ProductOfferingId: ID!
    $deleteL2ProductId: ID!
  ) {
    createProductOrder(
      productOrderCreate: {
        atType: "ProductOrderExtended_Create"
        relatedParty: [
          {
            id: $baNumber
            role: "billingAccount"
            atType: "RelatedParty"
            atReferredType: "BillingAccount"
          }
        ]
        productOrderItem: [
          {
            id: 1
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
                id: 2
                action: add
                atType: "ProductOrderItemExtended"
                productOffering: { atType: "ProductOfferingRef", id: $newProductOfferingId }
              }
              {
                id: 3
                action: delete
                atType: "ProductOrderItemExtended"
                product: {
                  atType: "ProductRefOrValue"
                  id: $deleteL2ProductId
                  productOffering: { atType: "ProductOfferingRef", id: $deleteL2ProductOfferingId }
                }
              }
            ]
          }
        ]
      }
    ) {
      requestedStartDate
    }
  }
`;

/** Changes the tariff; a cheaper one begins on the day that the answer names. */
export const useChangeProduct = () =>
  useSubscriptionOrder('changeProduct', CHANGE_PRODUCT_MUTATION);
