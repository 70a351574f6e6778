import { invalidateEntries } from '../client/invalidateEntries';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { staleQueryParams } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetServiceQualificationQuery,
  GetServiceQualificationQueryVariables,
} from '../generated/operations';

/** Groups of services that a number can switch on and off. */
export enum TMF645ServiceQualificationCategory {
  CAT_ALL_ITEMS = 'CAT_ALL_ITEMS',
  CAT_ESHOP = 'CAT_ESHOP',
  CAT_VOICE_SERVICE = 'CAT_VOICE_SERVICE',
  CAT_CALL_FORWARD = 'CAT_CALL_FORWARD',
  CAT_CALL_WAITING = 'CAT_CALL_WAITING',
  CAT_BARRING = 'CAT_BARRING',
  CAT_SIM_SUSPEND = 'CAT_SIM_SUSPEND',
}

export enum TMF645ServiceQualificationItemIdType {
  SERVICE_CALL_FORWARD = 'SERVICE_CALL_FORWARD',
  SERVICE_CALL_WAITING = 'SERVICE_CALL_WAITING',
  SERVICE_BARRING = 'SERVICE_BARRING',
  SERVICE_SIM_SUSPEND_LOST_STOLEN = 'SERVICE_SIM_SUSPEND_LOST_STOLEN',
}

const SERVICE_QUALIFICATION_QUERY_KEY = 'serviceQualification';

const GET_SERVICE_QUALIFICATION_QUERY = gql<
  GetServiceQualificationQuery,
  GetServiceQualificationQueryVariables
>`
  query GetServiceQualification(
    $serviceNumber: String!
    $searchCategory: String!
    $searchServiceId: String
  ) {
    serviceQualification: postServiceQualification(
      query: {
        serviceQualification: {
          relatedParty: [{ id: $serviceNumber, role: "subscriber" }]
          searchCriteria: { category: { name: $searchCategory }, service: { id: $searchServiceId } }
        }
      }
    ) {
      effectiveQualificationDate
      id
      instantSyncQualification
      queryServiceQualificationDate
      relatedParty {
        id
        role
        atType
      }
      searchCriteria {
        category {
          name
          atType
        }
        atType
        service {
          id
          name
        }
      }
      serviceQualificationItem {
        id
        expectedActivationDate
        atType
        service {
          id
          category
          description
          name
          startMode
          feature {
            id
            name
            featureCharacteristic {
              id
              name
              valueType
              value
              atType
            }
            atType
          }
          serviceCharacteristic {
            id
            name
            valueType
            value
            atType
          }
          serviceSpecification {
            id
            name
            version
            atType
          }
          state
          atType
        }
      }
    }
  }
`;

type Search = Omit<GetServiceQualificationQueryVariables, 'serviceNumber'>;

export const useServiceQualificationQuery = (serviceNumber: string | undefined, search: Search) =>
  useServerQuery({
    queryKey: [SERVICE_QUALIFICATION_QUERY_KEY, serviceNumber, { ...search }],
    queryFn: () =>
      postQuery(GET_SERVICE_QUALIFICATION_QUERY, { serviceNumber: serviceNumber ?? '', ...search }),
    ...staleQueryParams,
    enabled: Boolean(serviceNumber),
  });

interface Qualification<Item> {
  serviceQualificationItem?: readonly Item[] | null;
}

export const selectServiceById = <Item extends { service?: { id?: string | null } | null }>(
  id: string,
  qualification?: Qualification<Item> | null,
) => qualification?.serviceQualificationItem?.find(({ service }) => service?.id === id);

/** The services of a number, and among them the one that blocks a lost or stolen SIM card. */
export function useServiceQualification(serviceNumber: string | undefined, search: Search) {
  const query = useServiceQualificationQuery(serviceNumber, search);
  return {
    ...query,
    serviceQualificationStolenLost: selectServiceById(
      TMF645ServiceQualificationItemIdType.SERVICE_SIM_SUSPEND_LOST_STOLEN,
      query.data?.serviceQualification,
    ),
  };
}

/** Whether the card of a number is blocked now; never cached. */
export async function fetchIsSimBlocked(serviceNumber: string) {
  const { serviceQualification } = await postQuery(GET_SERVICE_QUALIFICATION_QUERY, {
    serviceNumber,
    searchCategory: TMF645ServiceQualificationCategory.CAT_SIM_SUSPEND,
  });
  const id = TMF645ServiceQualificationItemIdType.SERVICE_SIM_SUSPEND_LOST_STOLEN;
  const state = selectServiceById(id, serviceQualification)?.service?.state;
  if (!state) throw new Error('The answer does not say whether the card is blocked.');
  return state === 'active';
}

export const invalidateServiceQualification = (
  serviceNumber: string,
  search: Search,
  stale?: boolean,
) => invalidateEntries([SERVICE_QUALIFICATION_QUERY_KEY, serviceNumber, search], stale);
