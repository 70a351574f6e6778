import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetCountryRegionsQuery,
  GetCountryRegionsQueryVariables,
} from '../generated/operations';

export const GET_COUNTRY_REGIONS_QUERY = gql<
  GetCountryRegionsQuery,
  GetCountryRegionsQueryVariables
>`
  query getEnumeration($code: String!) {
    countryRegions: getEnumeration(
      query: {
        code: "ENUM_REGION"
        prodSpecCharValueUse: [
          { name: "regionBelongsToCountries", productSpecCharacteristicValue: [{ value: $code }] }
        ]
      }
    ) {
      code
    }
    countryZones: getEnumeration(
      query: {
        code: "ENUM_ROAMING_ZONE"
        prodSpecCharValueUse: [
          { name: "regionBelongsToCountries", productSpecCharacteristicValue: [{ value: $code }] }
        ]
      }
    ) {
      code
    }
  }
`;

/** The regions and roaming zones in which a country lies. */
export const useGetCountryRegions = (code: string) =>
  useServerQuery({
    queryKey: ['getCountryRegions', code],
    queryFn: () => postQuery(GET_COUNTRY_REGIONS_QUERY, { code }),
    enabled: Boolean(code),
  });
