import { gql } from '../client/operation';
import type {
  SuspendProductMutation,
  SuspendProductMutationVariables,
} from '../generated/operations';
import { useSubscriptionOrder } from './useSubscriptionOrder';

export const SUSPEND_PRODUCT_MUTATION = gql<
  SuspendProductMutation,
  SuspendProductMutationVariables
>`
  mutation SuspendProductOrder(
    $baNumber: ID!
    $serviceNumber: ID!
    $level1ProductInstanceID: ID!
    $deleteL2ProductId: ID!
    $deleteL2ProductOfferingId: ID!
  ) {
    createProductOrder(
      productOrderCreate: {
        atType: "ProductOrderExtended_Create"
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
        relatedParty: [
          {
            id: $baNumber
            role: "billingAccount"
            atType: "RelatedParty"
            atReferredType: "BillingAccount"
          }
        ]
      }
    ) {
      requestedStartDate
    }
  }
`;

/** Ends the payments; the subscription can be renewed later. */
export const useSuspendProduct = () =>
  useSubscriptionOrder('suspendProduct', SUSPEND_PRODUCT_MUTATION);
