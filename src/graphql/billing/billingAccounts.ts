import { useMemo } from 'react';

import { selectCurrentAccount } from '@/core/session/currentAccountSelectors';
import { selectIsGoldAuthenticated } from '@/core/session/loginSelectors';
import { notEmpty } from '@/core/session/predicates';
import { EntityTypes } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { invalidateEntries } from '../client/invalidateEntries';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetBillingAccountsQuery,
  GetBillingAccountsQueryVariables,
} from '../generated/operations';
import { getRelatedParty } from './relatedParty';

export const GET_BILLING_ACCOUNTS_QUERY_QUERY_KEY = 'getBillingAccounts';
const SPECIFIC_ACCOUNTS_QUERY_KEY = `${GET_BILLING_ACCOUNTS_QUERY_QUERY_KEY}_specific`;

export const GET_BILLING_ACCOUNTS_QUERY = gql<
  GetBillingAccountsQuery,
  GetBillingAccountsQueryVariables
>`
  query getBillingAccounts($query: TMF666BillingAccountsQueryInput!) {
    billingAccounts: getBillingAccounts(query: $query) {
      id
      accountType
      name
      state
      description
      billStructure {
        cycleSpecification {
          validFor {
            startDateTime
            endDateTime
          }
        }
      }
      defaultPaymentMethod {
        id
        atType
      }
      financialPlan {
        id
        name
        description
      }
      relatedParty {
        id
        role
        name
      }
      atType
      validFor {
        startDateTime
        endDateTime
      }
      accountCharacteristics {
        name
        value
        valueType
        atType
      }
      accountRelationship {
        relationshipType
        validFor {
          startDateTime
          endDateTime
        }
      }
    }
  }
`;

/** The billing accounts of the current account. A product has none of its own. */
export function useBillingAccounts() {
  const { id, entityType } = useAppSelector(selectCurrentAccount) ?? {};
  const isGoldAuthenticated = useAppSelector(selectIsGoldAuthenticated);
  const query =
    entityType === EntityTypes.BILLING_ACCOUNT && id
      ? { id: [id] }
      : { relatedParty: getRelatedParty(entityType, id) };

  return useServerQuery({
    queryKey: [GET_BILLING_ACCOUNTS_QUERY_QUERY_KEY, id],
    queryFn: () => postQuery(GET_BILLING_ACCOUNTS_QUERY, { query }),
    enabled: entityType !== EntityTypes.PRODUCT && isGoldAuthenticated && Boolean(id),
  });
}

export function useBillingAccountsIds(activeOnly = true) {
  const { data } = useBillingAccounts();
  return useMemo(
    () =>
      (data?.billingAccounts ?? [])
        .filter(({ state }) => !activeOnly || state === 'active')
        .map(({ id }) => id)
        .filter(notEmpty),
    [data, activeOnly],
  );
}

export const useGetSpecificBillingAccounts = (ids: string[] = []) =>
  useServerQuery({
    queryKey: [SPECIFIC_ACCOUNTS_QUERY_KEY, ids],
    queryFn: () => postQuery(GET_BILLING_ACCOUNTS_QUERY, { query: { id: ids } }),
    enabled: ids.length > 0,
  });

export const invalidateGetBillingAccounts = (id?: string) =>
  queryClient.invalidateQueries({ queryKey: [GET_BILLING_ACCOUNTS_QUERY_QUERY_KEY, id] });

export const invalidateAllBillingAccounts = () =>
  Promise.all([
    invalidateEntries([GET_BILLING_ACCOUNTS_QUERY_QUERY_KEY]),
    invalidateEntries([SPECIFIC_ACCOUNTS_QUERY_KEY]),
  ]);
