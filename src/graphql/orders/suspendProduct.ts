import { gql } from '../client/operation';
import type {
  SuspendProductMutation,
  SuspendProductMutationVariables,
} from '../generated/operations';
import { BILLING_ACCOUNT, DELETED_TARIFF, KEPT_SUBSCRIPTION } from './orderParts';
import { useSubscriptionOrder } from './useSubscriptionOrder';

const SUSPEND_PRODUCT_MUTATION = gql<SuspendProductMutation, SuspendProductMutationVariables>`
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
        relatedParty: [${BILLING_ACCOUNT}]
        productOrderItem: [
          { id: 1, ${KEPT_SUBSCRIPTION}, productOrderItem: [{ id: 2, ${DELETED_TARIFF} }] }
        ]
      }
    ) {
      state
      requestedStartDate
    }
  }
`;

/** Ends the payments; the subscription can be renewed later. */
export const useSuspendProduct = () =>
  useSubscriptionOrder('suspendProduct', SUSPEND_PRODUCT_MUTATION);
