import { invalidateEntries } from '../client/invalidateEntries';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetMarketplaceProductOfferingsQuery,
  GetMarketplaceProductOfferingsQueryVariables,
} from '../generated/operations';

const GET_MARKETPLACE_PRODUCT_OFFERINGS_QUERY_KEY = 'marketplaceProductOfferings';

export const GET_MARKETPLACE_PRODUCT_OFFERINGS_QUERY = gql<
  GetMarketplaceProductOfferingsQuery,
  GetMarketplaceProductOfferingsQueryVariables
>`
  query getIt(
    $query: TMF620MPProductOfferingQueryInput!
    $options: TMF620MPProductOfferingQueryOptionsInput
  ) {
    getMarketplaceProductOfferings(query: $query, options: $options) {
      id
      href
      isBundle
      description
      lastUpdate
      name
      atType
      attachment {
        attachmentType
        description
        mimeType
        name
        url
        atType
      }
      category {
        name
      }
      channel {
        id
        name
      }
      prodSpecCharValueUse {
        description
        name
        productSpecCharacteristicValue {
          value
        }
      }
      productOfferingPrice {
        id
        href
        price {
          priceType
          unit
          value
        }
        prodSpecCharValueUse {
          description
          name
          productSpecCharacteristicValue {
            value
          }
        }
        productOfferingTerm {
          name
          description
          duration {
            amount
            units
          }
          atType
        }
        recurringChargePeriodType
      }
      productOfferingRelationship {
        id
        name
        relationshipType
      }
      productOfferingTerm {
        description
        name
        duration {
          amount
          units
        }
        atType
      }
      relatedParty {
        id
        href
        name
        role
      }
    }
  }
`;

/** All applications of the marketplace and their editions, in the current language. */
export const useMarketplaceProductOfferings = (enabled = true) =>
  useServerQuery({
    queryKey: [GET_MARKETPLACE_PRODUCT_OFFERINGS_QUERY_KEY],
    queryFn: () => postQuery(GET_MARKETPLACE_PRODUCT_OFFERINGS_QUERY, { query: {}, options: {} }),
    enabled,
  });

export const invalidateGetMarketplaceProductOfferings = () =>
  invalidateEntries([GET_MARKETPLACE_PRODUCT_OFFERINGS_QUERY_KEY]);
