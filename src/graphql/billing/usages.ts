import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type { GetUsageQuery, GetUsageQueryVariables } from '../generated/operations';

export const GET_USAGE_QUERY_KEY = 'getUsage';

export const GET_USAGE_QUERY = gql<GetUsageQuery, GetUsageQueryVariables>`
  query getUsages($input: TMF635UsageQueryInput!) {
    usages: getUsages(query: $input) {
      description
      ratedProductUsage {
        taxRate
        productRef {
          id
          atType
          atReferredType
        }
        taxIncludedRatingAmount {
          unit
          value
          atType
        }
      }
      relatedParty {
        id
        role
        atType
      }
      category {
        id
        name
        value
        atType
      }
    }
  }
`;

/** What has been charged in the period that is not billed yet. */
export const useGetUsage = (input: GetUsageQueryVariables['input'], enabled = true) =>
  useServerQuery({
    queryKey: [GET_USAGE_QUERY_KEY, input],
    queryFn: () => postQuery(GET_USAGE_QUERY, { input }),
    enabled,
  });
