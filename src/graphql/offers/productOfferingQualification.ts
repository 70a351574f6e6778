import { useMemo } from 'react';

import { selectAccessToken } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { invalidateEntries } from '../client/invalidateEntries';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient, staleQueryParams } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetProductOfferingQualificationQuery,
  GetProductOfferingQualificationQueryVariables,
} from '../generated/operations';
import {
  canBeBought,
  selectProductOfferingForMigrationList,
  selectPackPrice,
  selectProductOfferingItem,
  selectProductOfferingList,
  selectProductOfferingPrice,
} from '../model/offerings';
import {
  createCatalogueInput,
  createMigrationInput,
  createRoamingInput,
  createSubscriberInput,
  SUBSCRIPTION_CATEGORY,
} from './qualificationInputs';

const PRODUCT_OFFERING_QUALIFICATION_QUERY_KEY = 'productOfferingQualification';

const GET_PRODUCT_OFFERING_QUALIFICATION_QUERY = gql<
  GetProductOfferingQualificationQuery,
  GetProductOfferingQualificationQueryVariables
>`
  query GetProductOfferingQualification(
    $productOfferingQualificationCreate: TMF679ProductOfferingQualification_CreateInput!
  ) {
    productOfferingQualificationItems: getProductOfferingQualification(
      productOfferingQualificationCreate: $productOfferingQualificationCreate
    ) {
      productOfferingQualificationItem {
        id
        action
        eligibilityUnavailabilityReason {
          code
          label
        }
        qualificationItemResult
        productOfferingQualificationItem {
          id
          action
          eligibilityUnavailabilityReason {
            code
            label
          }
          qualificationItemResult
          product {
            id
            productOffering {
              id
            }
          }
          qualificationItemRelationship {
            id
            relationshipType
          }
          productOffering {
            id
            name
            prodSpecCharValueUse {
              id
              productSpecCharacteristicValue {
                value
              }
            }
            productOfferingPrice {
              priceAlteration {
                id
                name
                price {
                  percentage
                }
                priceType
                recurringChargePeriod
                applicationDuration {
                  units
                  amount
                }
              }
              priceType
              price {
                taxIncludedAmount {
                  unit
                  value
                }
              }
            }
          }
        }
      }
    }
  }
`;

type Input = GetProductOfferingQualificationQueryVariables['productOfferingQualificationCreate'];

/** The input is made when it is sent, so that the random ids in it are new each time. */
function useQualification(
  queryKey: unknown[],
  createInput: () => Input,
  enabled = true,
  selectPrice = selectProductOfferingPrice,
) {
  const read = () =>
    postQuery(GET_PRODUCT_OFFERING_QUALIFICATION_QUERY, {
      productOfferingQualificationCreate: createInput(),
    });
  return {
    ...useServerQuery({ queryKey, queryFn: read, ...staleQueryParams, enabled }),
    /** Reads the offers anew, for all screens: whether one of them has the price that was shown. */
    async hasPrice(offeringId: string, shown?: number | null) {
      const answer = await read();
      queryClient.setQueryData(queryKey, answer);
      const offers = selectProductOfferingList(answer.productOfferingQualificationItems);
      const price = selectPrice(selectProductOfferingItem(offers, offeringId));
      return price?.value === shown;
    },
  };
}

type QualificationQuery = ReturnType<typeof useQualification>;

function useWithOfferings(query: QualificationQuery, isOffered = canBeBought) {
  const answer = query.data?.productOfferingQualificationItems;
  const productOfferingList = useMemo(
    () => selectProductOfferingList(answer)?.filter(isOffered),
    [answer, isOffered],
  );
  return { ...query, ...(query.data && { productOfferingList }) };
}

function useWithTariffs(query: QualificationQuery) {
  const items = query.data?.productOfferingQualificationItems?.productOfferingQualificationItem;
  const productOfferingList = useMemo(
    () => selectProductOfferingForMigrationList(items ?? [])?.filter(canBeBought),
    [items],
  );
  return { ...query, ...(query.data && { productOfferingList }) };
}

/** What the owner of a digital subscription may have in its place. */
export const useProductOfferingQualificationQuery = (billingAccountId = '', serviceNumber = '') =>
  useQualification(
    [PRODUCT_OFFERING_QUALIFICATION_QUERY_KEY, serviceNumber, billingAccountId],
    () => createSubscriberInput(billingAccountId, serviceNumber),
    Boolean(billingAccountId && serviceNumber),
  );

export const useProductOfferingQualification = (
  ...request: Parameters<typeof useProductOfferingQualificationQuery>
) => useWithOfferings(useProductOfferingQualificationQuery(...request));

const PURCHASE_KEY = 'productOfferingQualificationForPurchase';

export const invalidateCatalogue = () => invalidateEntries([PURCHASE_KEY]);

/** One entry of the catalogue, which is open to visitors as soon as the app has any token. */
export function useProductOfferingQualificationByCategory(
  categoryIds: string[],
  offeringId: string,
) {
  const accessToken = useAppSelector(selectAccessToken);
  return useQualification(
    [PURCHASE_KEY, categoryIds, offeringId],
    () => createCatalogueInput(offeringId, categoryIds),
    Boolean(accessToken),
  );
}

export const useProductOfferingQualificationForOldPurchaseQuery = () =>
  useWithOfferings(useProductOfferingQualificationByCategory([SUBSCRIPTION_CATEGORY], 'PRGSMSUB'));

export const useProductOfferingQualificationForKRTVQuery = () =>
  useWithOfferings(useProductOfferingQualificationByCategory(['CAT_DIGITAL_KRTV'], 'PRKRTV'));

/** Devices are bought in the shop on the web, which tells the price where this answer does not. */
export const useProductOfferingQualificationForHwQuery = () =>
  useWithOfferings(
    useProductOfferingQualificationByCategory(['CAT_TARVO_HARDWARE'], 'PRHW'),
    Boolean,
  );

interface Migration {
  tariffId: string;
  billingAccountId: string;
  serviceNumber: string;
  rootProductId: string;
  tariffProductId: string;
}

/** The tariffs to which an existing customer may move. */
export const useProductOfferingQualificationForPurchaseForMigration = (migration: Migration) =>
  useWithTariffs(
    useQualification([PURCHASE_KEY, migration], () => createMigrationInput(migration)),
  );

/** The tariffs for a new customer; the two values only tell entries apart. */
export const useProductOfferingQualificationForPurchase = (
  ...keys: [first?: string, second?: string]
) =>
  useWithTariffs(
    useQualification([PURCHASE_KEY, ...keys], () =>
      createCatalogueInput('PRGSMSUB', [SUBSCRIPTION_CATEGORY]),
    ),
  );

/** Add-ons for calls and data in one country. */
export const useProductOfferingQualificationForRoaming = (
  serviceNumber: string,
  rootProductId: string,
  countryCode: string,
) =>
  useQualification(
    ['productOfferingQualificationRoaming', serviceNumber, countryCode],
    () => createRoamingInput(serviceNumber, rootProductId, countryCode),
    Boolean(serviceNumber && rootProductId),
    selectPackPrice,
  );

export const invalidateSubscriberOffers = (
  { serviceNumber, billingAccountId }: { serviceNumber?: string; billingAccountId?: string },
  stale?: boolean,
) =>
  invalidateEntries(
    [PRODUCT_OFFERING_QUALIFICATION_QUERY_KEY, serviceNumber, billingAccountId],
    stale,
  );
