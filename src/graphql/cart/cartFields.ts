import { gql } from '../client/operation';

/** Whose cart it is and who pays, with all that is known of them. */
export const CART_PARTIES = gql`
  relatedParty {
    __typename
    ... on RelatedPartyWithContactInfoIndividual {
      id
      role
      atType
      contact {
        __typename
        ... on PhoneNumberContactMedium {
          phoneNumber
        }
        ... on AddressContactMedium {
          place {
            city
            country
            postcode
            streetName
            streetNr
            streetNrLast
            note {
              text
            }
          }
        }
      }
    }
  }
`;

/** What every answer that holds a cart asks for. */
export const CART_FIELDS = gql`
  fragment cartFields on TMF663ShoppingCartExtended {
    id
    availableDeliveryInstruction {
      type
    }
    selectedDeliveryInstruction {
      type
      geographicSite {
        name
        description
        place {
          streetNr
          city
          streetName
          streetNrLast
          postcode
        }
      }
      relatedParty {
        __typename
        ... on RelatedPartyWithContactInfoIndividual {
          familyName
          givenName
          fullName
        }
      }
    }
    cartItem {
      atType
      id
      productOffering {
        id
        atType
        name
      }
      product {
        id
        promotion {
          id
        }
      }
      action
      itemTotalPrice {
        atType
        priceType
        recurringChargePeriod
      }
      characteristic {
        atType
        name
        value
      }
      cartItem {
        atType
        id
        productOffering {
          id
          atType
          name
        }
        action
        itemTotalPrice {
          atType
          priceType
          recurringChargePeriod
          price {
            atType
            taxIncludedAmount {
              value
              unit
            }
          }
          priceAlteration {
            name
            description
            price {
              percentage
            }
          }
        }
        characteristic {
          atType
          name
          value
        }
      }
    }
    ${CART_PARTIES}
    validFor {
      endDateTime
      startDateTime
    }
    qualificationData {
      errorItems {
        code
      }
    }
  }
`;
