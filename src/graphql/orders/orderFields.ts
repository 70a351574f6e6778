/*
 * Holds two reusable GraphQL selections, the fields of a price and those of a whole order. The
 * price selection is spliced into the order selection, which the TV cancellation and the order
 * preview splice into their own documents in turn. Both are bare field lists without outer braces,
 * so they are valid only inside a selection set that is already open.
 */
import { gql } from '../client/operation';

/**
 * Spliced in twice below, under the total price of an item and under its offering, so both carry
 * the same price fields.
 */
const PRICE_FIELDS = gql`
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

/** What an answer tells of a whole order. */
export const ORDER_FIELDS = gql`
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
          ${PRICE_FIELDS}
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
          ${PRICE_FIELDS}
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
`;
