import { gql } from '../client/operation';
import type {
  CancelTvSubscriptionMutation,
  CancelTvSubscriptionMutationVariables,
} from '../generated/operations';
import { useSubscriptionOrder } from './useSubscriptionOrder';

const ORDER_PRICE_FIELDS = gql`
  fragment orderPriceFields on ProductOfferingPrice {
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
  }
`;

export const CANCEL_TV_SUBSCRIPTION_MUTATION = gql<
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
              ...orderPriceFields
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
              ...orderPriceFields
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
        }
        relatedParty {
          __typename
          ... on RelatedPartyWithContactInfoIndividual {
            familyName
            givenName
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
  ${ORDER_PRICE_FIELDS}
`;

export const useCancelKRTVTarvoSubscription = () =>
  useSubscriptionOrder('cancelKRTVTarvoSubscription', CANCEL_TV_SUBSCRIPTION_MUTATION);
