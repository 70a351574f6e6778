/*
 * Runs one query per product and joins the answers of three server calls into a single entry. The
 * products come from the caller or, failing that, from useProductsBilledByUse, which supplies the
 * billing accounts in both cases. Results are cached by billing account, number and roaming flag,
 * so the invalidation below can pick out one number.
 */
import { useQueries } from '@tanstack/react-query';
import { useMemo } from 'react';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { Roles } from '@/core/session/userModel';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { withIdleState } from '../client/useServerQuery';
import { getProductGroup } from '../model/product';
import type { BilledProduct } from '../model/productsByBilling';
import { SubscriptionType } from '../model/productTypes';
import { findRelatedPartyId } from '../model/relatedParties';
import { currentOutages, GET_SERVICES_PROBLEM } from '../outages/serviceProblems';
import { getSubscriberUsageConsumptionMockWithRoamingData } from '../usage/roamingUsageSample';
import {
  GET_SUBSCRIBER_USAGE_CONSUMPTION_QUERY,
  subscriberUsageVariables,
} from '../usage/usageConsumption';
import { GET_PRODUCTS_QUERY } from './products';
import { useProductsBilledByUse } from './productsBilledByUse';

/**
 * First part of each key. React Query matches keys partially, so a filter of { serviceNumber:
 * '123' } finds that number under whatever baNumber or flag, and {} finds them all.
 */
export const PRODUCT_EXTENDED_QUERY_KEY = 'PRODUCT_EXTENDED_QUERY_KEY';

async function fetchSubscriber(serviceNumber: string, showsRoaming: boolean) {
  const subscriber = { id: serviceNumber, role: Roles.SUBSCRIBER };
  // The calls run side by side, and one rejection rejects the whole entry, so a tile never gets a
  // partial answer.
  const [productQueryResult, usages, { outages }] = await Promise.all([
    postQuery(GET_PRODUCTS_QUERY, { query: { relatedParty: subscriber } }),
    postQuery(GET_SUBSCRIBER_USAGE_CONSUMPTION_QUERY, subscriberUsageVariables(serviceNumber)),
    postQuery(GET_SERVICES_PROBLEM, { query: { ...currentOutages, relatedParty: [subscriber] } }),
  ]);
  return {
    productQueryResult,
    products: productQueryResult.products,
    outages,
    usages: showsRoaming ? getSubscriberUsageConsumptionMockWithRoamingData() : usages,
  };
}

/**
 * For each product everything that its tile shows: sub-products, usage and outages. That takes three
 * calls each, so a long list passes only what is in view.
 */
export function useProductsExtendedQuery(givenProducts?: readonly BilledProduct[], enabled = true) {
  const isRoamingEnabled = useFeatureFlag(FeatureFlagEnum.BPU_2905_ROAMING);
  // Needed even when the caller gives products, because the billing accounts are read from here.
  const found = useProductsBilledByUse();
  const products: readonly BilledProduct[] = givenProducts ?? found.products;

  const queries = useMemo(() => {
    // Indexed by id for the lookup per product; if two accounts share an id, the later one wins.
    const accounts = new Map(found.billingAccounts.map((account) => [account.id, account]));
    return products.map((product) => {
      const serviceNumber = findRelatedPartyId(product.relatedParty, Roles.SUBSCRIBER);
      const baNumber = findRelatedPartyId(product.relatedParty, Roles.BILLING_ACCOUNT);
      // A given product whose account is not among those found gets undefined here, which keeps
      // its query disabled.
      const billingAccount = accounts.get(baNumber);
      const showsRoaming =
        isRoamingEnabled && getProductGroup(product) === SubscriptionType.GsmSubscription;
      // The flag is part of the key because it affects what the fetch returns; switching it leads
      // to a separate cache entry.
      return {
        queryKey: [PRODUCT_EXTENDED_QUERY_KEY, { baNumber, serviceNumber, isRoamingEnabled }],
        queryFn: async () => ({
          baNumber,
          serviceNumber,
          billingAccount,
          ...(await fetchSubscriber(serviceNumber, showsRoaming)),
        }),
        enabled: enabled && Boolean(serviceNumber && baNumber && billingAccount),
      };
    });
  }, [products, found.billingAccounts, isRoamingEnabled, enabled]);

  // Results keep the order of the products, so callers can pair them by index.
  return useQueries({ queries }).map(withIdleState);
}

/** Of one number, or of all. */
export const invalidateProductsExtended = (serviceNumber?: string) =>
  queryClient.invalidateQueries({
    queryKey: [PRODUCT_EXTENDED_QUERY_KEY, serviceNumber ? { serviceNumber } : {}],
  });
