import { gql } from '../client/operation';
import type {
  CancelTvSubscriptionMutation,
  CancelTvSubscriptionMutationVariables,
} from '../generated/operations';
import { ORDER_FIELDS } from './orderFields';
import { BILLING_ACCOUNT } from './orderParts';
import { useSubscriptionOrder } from './useSubscriptionOrder';

const CANCEL_TV_SUBSCRIPTION_MUTATION = gql<
  CancelTvSubscriptionMutation,
  CancelTvSubscriptionMutationVariables
>`
  mutation SuspendProductOrder(
    $baNumber: ID!
    $serviceNumber: ID!
    $productOfferingID: ID!
    $level1ProductInstanceID: ID!
  ) {
    createProductOrder(
      productOrderCreate: {
        atType: "ProductOrderExtended_Create"
        productOrderItem: [
          {
            action: delete
            product: {
              id: $level1ProductInstanceID
              productOffering: { id: $productOfferingID }
              relatedParty: [
                {
                  id: $serviceNumber
                  role: "subscriber"
                  atType: "RelatedParty"
                  atReferredType: "Subscriber"
                }
              ]
            }
          }
        ]
        relatedParty: [${BILLING_ACCOUNT}]
      }
    ) {
      ${ORDER_FIELDS}
      relatedParty {
        __typename
        ... on RelatedPartyWithContactInfoIndividual {
          id
          role
          atType
          atReferredType
          contact {
            ... on PhoneNumberContactMedium {
              phoneNumber
            }
          }
        }
      }
    }
  }
`;

export const useCancelKRTVTarvoSubscription = () =>
  useSubscriptionOrder('cancelKRTVTarvoSubscription', CANCEL_TV_SUBSCRIPTION_MUTATION);
