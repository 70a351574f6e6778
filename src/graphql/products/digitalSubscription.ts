import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { staleQueryParams } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetDigitalSubscriptionQuery,
  GetDigitalSubscriptionQueryVariables,
} from '../generated/operations';

const GET_DIGITAL_SUBSCRIPTION_QUERY = gql<
  GetDigitalSubscriptionQuery,
  GetDigitalSubscriptionQueryVariables
>`
  query GetDigitalSubscription($billingAccountId: String!, $serviceNumber: String!) {
    query: getDigitalSubscription(
      query: {
        relatedParty: [
          { id: $serviceNumber, role: "subscriber" }
          { id: $billingAccountId, role: "billingAccount" }
        ]
      }
    ) {
      subscription {
        status
        offeringId
        offeringName
        buckets {
          id
          status
          partyAccount {
            id
          }
          relatedParty {
            id
            role
          }
          remainingValue {
            amount
            units
          }
        }
        characteristics {
          id
          description
          maxCardinality
          minCardinality
          name
          valueType
          productSpecCharacteristicValue {
            isDefault
            rangeInterval
            valueType
            value
          }
        }
        products {
          id
          status
          productOffering {
            id
          }
          product {
            id
            name
            productOffering {
              id
              name
            }
            productCharacteristic {
              name
              valueType
              value
            }
            productPrice {
              priceType
              price {
                taxIncludedAmount {
                  value
                }
              }
            }
          }
        }
      }
      payments {
        status
        next {
          amount
          suspendedDate
          renewalDate
        }
        instructions {
          id {
            value
            schemeID
          }
          status
        }
        payments {
          id
          status
          paymentDate
        }
      }
      changes {
        allowed {
          category {
            id
          }
        }
        running {
          category {
            id
          }
          date
        }
        orders {
          id
          category {
            name
          }
          orderDate
          completionDate
          state
          channel {
            id
          }
          productOrderItem {
            action
            id
            product {
              id
              productOffering {
                id
                name
              }
            }
            productOrderItem {
              id
              action
              itemPrice {
                productOfferingPrice {
                  id
                  name
                }
              }
              itemTotalPrice {
                productOfferingPrice {
                  id
                  name
                }
              }
              productOffering {
                id
                name
              }
            }
          }
        }
      }
      relatedParty {
        id
        role
      }
    }
  }
`;

type DigitalSubscription = NonNullable<GetDigitalSubscriptionQuery['query']>[number];

/** What a line has now, and what an order needs to know to change that. */
export const useDigitalSubscriptionQuery = (billingAccountId: string, serviceNumber: string) =>
  useServerQuery({
    queryKey: ['getDigitalSubscription', billingAccountId, serviceNumber],
    queryFn: () => postQuery(GET_DIGITAL_SUBSCRIPTION_QUERY, { billingAccountId, serviceNumber }),
    ...staleQueryParams,
    enabled: Boolean(billingAccountId),
  });

export function getProductsIdsFromDigitalSubscription(result?: DigitalSubscription) {
  const oldSelectedTariffId = result?.subscription?.offeringId ?? '';
  const root = result?.subscription?.products?.[0];
  const tariff = root?.product?.find(
    ({ productOffering }) => productOffering?.id === oldSelectedTariffId,
  );
  return { rootId: root?.id ?? '', productMigrationId: tariff?.id ?? '', oldSelectedTariffId };
}

export const getExistingProductData = ({ subscription }: Partial<DigitalSubscription> = {}) => ({
  productName: subscription?.offeringName ?? '',
  productId: subscription?.offeringId ?? undefined,
  remaining: Number(subscription?.buckets?.[0]?.remainingValue?.amount ?? 0),
});

export enum FeaturesAllowedForMigration {
  ROOT_NEW = 'root-new',
  TARIFF_REBUY = 'tariff-rebuy',
  TARIFF_MIGRATION_post2tarvo = 'tariff-migration-post2tarvo',
  TARIFF_MIGRATION_pre2tarvo = 'tariff-migration-pre2tarvo',
  RUNNING = 'running',
}

const migrations: unknown[] = [
  FeaturesAllowedForMigration.TARIFF_MIGRATION_post2tarvo,
  FeaturesAllowedForMigration.TARIFF_MIGRATION_pre2tarvo,
];

export const isMigrationOrder = (order: { category?: { name?: string | null }[] | null }) =>
  Boolean(order.category?.some(({ name }) => migrations.includes(name)));

const eligibleForMigration: unknown[] = Object.values(FeaturesAllowedForMigration).filter(
  (category) => category !== FeaturesAllowedForMigration.RUNNING,
);

export const isEligibleForMigration = (answer?: GetDigitalSubscriptionQuery) =>
  eligibleForMigration.includes(answer?.query?.[0]?.changes?.allowed?.[0]?.category?.id);
