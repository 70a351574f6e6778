import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type { GetEnumerationQuery, GetEnumerationQueryVariables } from '../generated/operations';

export const GET_ENUMERATION = 'GET_ENUMERATION';

export const GET_ENUMERATION_QUERY = gql<GetEnumerationQuery, GetEnumerationQueryVariables>`
  query {
    getEnumeration(query: { code: "ENUM_COUNTRY" }) {
      code
      name
      prodSpecCharValueUse {
        name
        productSpecCharacteristicValue {
          value
          valueType
        }
      }
    }
  }
`;

/** The countries of the world, named in the language of the app. */
export const useGetEnumeration = () =>
  useServerQuery({
    queryKey: [GET_ENUMERATION],
    queryFn: () => postQuery(GET_ENUMERATION_QUERY, {}),
  });
