import { gql } from '../client/operation';
import type {
  RenewSubscriptionMutation,
  RenewSubscriptionMutationVariables,
} from '../generated/operations';
import { useSubscriptionOrder } from './useSubscriptionOrder';

export const RENEW_SUBSCRIPTION_MUTATION = gql<
  RenewSubscriptionMutation,
  RenewSubscriptionMutationVariables
>`
  mutation RenewProductOrder(
    $baNumber: ID!
    $serviceNumber: ID!
    $level1ProductInstanceID: ID!
    $addProductOfferingId: ID!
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
                action: add
                atType: "ProductOrderItemExtended"
                productOffering: { atType: "ProductOfferingRef", id: $addProductOfferingId }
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
      state
      substate
      payment {
        id
        href
      }
    }
  }
`;

/** Begins a suspended subscription anew; the answer says whether and where it has to be paid. */
export const useRenewSubscription = () =>
  useSubscriptionOrder('renewProduct', RENEW_SUBSCRIPTION_MUTATION);
