import { gql } from '../client/operation';
import type {
  ChangeProductMutation,
  ChangeProductMutationVariables,
} from '../generated/operations';
import { BILLING_ACCOUNT, DELETED_TARIFF, KEPT_SUBSCRIPTION } from './orderParts';
import { useSubscriptionOrder } from './useSubscriptionOrder';

const CHANGE_PRODUCT_MUTATION = gql<ChangeProductMutation, ChangeProductMutationVariables>`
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
                productOffering: { atType: "ProductOfferingRef", id: $newProductOfferingId }
              }
              { id: 3, ${DELETED_TARIFF} }
            ]
          }
        ]
      }
    ) {
      state
      requestedStartDate
    }
  }
`;

/** Changes the tariff; a cheaper one begins on the day that the answer names. */
export const useChangeProduct = () =>
  useSubscriptionOrder('changeProduct', CHANGE_PRODUCT_MUTATION);
