import { gql } from '../client/operation';
import type {
  CancelSubscriptionMutation,
  CancelSubscriptionMutationVariables,
} from '../generated/operations';
import { useSubscriptionOrder } from './useSubscriptionOrder';

export const CANCEL_SUBSCRIPTION_MUTATION = gql<
  CancelSubscriptionMutation,
  CancelSubscriptionMutationVariables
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
        category: [{ name: "portout" }]
      }
    ) {
      requestedStartDate
      externalIdentifier {
        id
        externalIdentifierType
      }
    }
  }
`;

/** Ends the subscription; with the code of the answer another operator takes the number over. */
export const useCancelSubscription = () =>
  useSubscriptionOrder('suspendProduct', CANCEL_SUBSCRIPTION_MUTATION);
