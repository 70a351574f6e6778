import { invalidateEntries } from '../client/invalidateEntries';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetBillingAccountQuery,
  GetBillingAccountQueryVariables,
} from '../generated/operations';

export const GET_BILLING_ACCOUNT_QUERY_QUERY_KEY = 'getBillingAccount';

export const GET_BILLING_ACCOUNT_QUERY = gql<
  GetBillingAccountQuery,
  GetBillingAccountQueryVariables
>`
  query getBillingAccount($query: TMF666BillingAccountQueryInput!) {
    billingAccount: getBillingAccount(query: $query) {
      id
      state
      name
      accountType
      accountRelationship {
        relationshipType
        account {
          id
        }
      }
      billStructure {
        cycleSpecification {
          billingPeriod
        }
        format {
          name
          id
        }
        presentationMedia {
          name
        }
      }
      contact {
        contactName
        partyRoleType
        contactType
        contactMedium {
          __typename
          ... on GeographicAddressContactMedium {
            city
            streetName
          }
          ... on EmailContactMedium {
            characteristic {
              verified
            }
            emailAddress
          }
          ... on PhoneNumberContactMedium {
            phoneNumber
          }
        }
      }
      defaultPaymentMethod {
        id
      }
      relatedParty {
        id
        role
      }
      financialAccount {
        id
        name
      }
      financialPlan {
        id
        name
        description
      }
      accountCharacteristics {
        name
        value
      }
    }
  }
`;

export const billingAccountQuery = (id: string) => ({
  queryKey: [GET_BILLING_ACCOUNT_QUERY_QUERY_KEY, id],
  queryFn: () => postQuery(GET_BILLING_ACCOUNT_QUERY, { query: { id } }),
});

export const useGetBillingAccount = (id = '') =>
  useServerQuery({ ...billingAccountQuery(id), enabled: Boolean(id) });

export const invalidateGetBillingAccount = () =>
  invalidateEntries([GET_BILLING_ACCOUNT_QUERY_QUERY_KEY]);
