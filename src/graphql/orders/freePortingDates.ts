import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetFreePortingDatesQuery,
  GetFreePortingDatesQueryVariables,
} from '../generated/operations';

const GET_FREE_PORTING_DATES_QUERY = gql<
  GetFreePortingDatesQuery,
  GetFreePortingDatesQueryVariables
>`
  query GetFreePortingDates($serviceNumber: String!, $code: String!) {
    freePortingDates: getFreePortingDates(serviceNumber: $serviceNumber, code: $code) {
      availableTimeSlot {
        validFor {
          endDateTime
        }
      }
      status
    }
  }
`;

/** The days on which a number can move here from another operator. */
export const useFreePortingDatesQuery = (serviceNumber: string, code: string, enabled: boolean) =>
  useServerQuery({
    queryKey: ['freePortingDates', serviceNumber, code],
    queryFn: () => postQuery(GET_FREE_PORTING_DATES_QUERY, { serviceNumber, code }),
    enabled,
  });
