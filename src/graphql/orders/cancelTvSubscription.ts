import { gql } from '../client/operation';
import type {
  CancelTvSubscriptionMutation,
  CancelTvSubscriptionMutationVariables,
} from '../generated/operations';
import { BILLING_ACCOUNT } from './orderParts';
import { useSubscriptionOrder } from './useSubscriptionOrder';

const ORDER_PRICE_FIELDS = gql`
  id
  name
  atType
  description
  priceType
  recurringChargePeriod
  recurringChargePeriodLength
  price {
    taxIncludedAmount {
      value
      unit
    }
    atType
  }
`;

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
      id
      category {
        name
      }
      state
      channel {
        id
        atType
      }
      payment {
        id
        href
        atType
      }
      productOrderItem {
        id
        action
        productOffering {
          id
          atType
        }
        productOrderItem {
          id
          action
          itemTotalPrice {
            productOfferingPrice {
              ${ORDER_PRICE_FIELDS}
            }
            atType
          }
          productOffering {
            id
            name
            atType
            description
            prodSpecCharValueUse {
              name
              atType
              productSpecCharacteristicValue {
                value
                valueType
                atType
              }
            }
            productOfferingPrice {
              ${ORDER_PRICE_FIELDS}
            }
          }
          atType
        }
        atType
        characteristic {
          name
          valueType
          value
          atType
        }
      }
      atType
      deliveryInstruction {
        atType
        reservationId
        type
        geographicSite {
          id
          atType
          place {
            city
            postcode
            streetName
            streetNr
            streetNrLast
          }
        relatedParty {
          __typename
          ... on RelatedPartyWithContactInfoIndividual {
            familyName
            givenName
          }
        }
}
      }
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
