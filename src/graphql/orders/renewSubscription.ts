import { gql } from '../client/operation';
import type {
  RenewSubscriptionMutation,
  RenewSubscriptionMutationVariables,
} from '../generated/operations';
import { BILLING_ACCOUNT, KEPT_SUBSCRIPTION } from './orderParts';
import { useSubscriptionOrder } from './useSubscriptionOrder';

const RENEW_SUBSCRIPTION_MUTATION = gql<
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
        relatedParty: [${BILLING_ACCOUNT}]
        productOrderItem: [
          {
            id: 1
            ${KEPT_SUBSCRIPTION}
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
