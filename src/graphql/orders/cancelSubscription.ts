import { gql } from '../client/operation';
import type {
  CancelSubscriptionMutation,
  CancelSubscriptionMutationVariables,
} from '../generated/operations';
import { BILLING_ACCOUNT, DELETED_TARIFF, KEPT_SUBSCRIPTION } from './orderParts';
import { useSubscriptionOrder } from './useSubscriptionOrder';

const CANCEL_SUBSCRIPTION_MUTATION = gql<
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
        category: [{ name: "portout" }]
        relatedParty: [${BILLING_ACCOUNT}]
        productOrderItem: [
          { id: 1, ${KEPT_SUBSCRIPTION}, productOrderItem: [{ id: 2, ${DELETED_TARIFF} }] }
        ]
      }
    ) {
      state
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
