/*
 * Fetches the usage record and the billing account for each asset in a list and caches the two as
 * one query entry. The hook takes an asset's id as the service number and looks up the billing
 * account number among its related assets; the fetch then asks for both halves at once and returns
 * them with both numbers. Both numbers also stand in an object inside the query key, and so one
 * service number is enough to invalidate its entries.
 */
import { useQueries } from '@tanstack/react-query';

import { Roles } from '@/core/session/userModel';
import { GET_BILLING_ACCOUNT_QUERY } from '../billing/billingAccount';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { getUsageRecord } from '../model/usage/usageRecord';
import {
  GET_SUBSCRIBER_USAGE_CONSUMPTION_QUERY,
  subscriberUsageVariables,
} from './usageConsumption';

/**
 * Differs from the key of all usage, so invalidating that one leaves these entries as they are.
 */
export const PAYGO_CREDIT_QUERY = 'PAYGO_CREDIT_QUERY';

interface Asset {
  id?: string;
  relatedAsset?: readonly { id?: string; assetType?: string }[];
}

/**
 * Both requests run side by side, and if either fails the whole query fails: a usage record
 * without its account is not returned.
 */
async function fetchCredit(serviceNumber: string, baNumber: string) {
  const [answer, { billingAccount }] = await Promise.all([
    postQuery(GET_SUBSCRIBER_USAGE_CONSUMPTION_QUERY, subscriberUsageVariables(serviceNumber)),
    postQuery(GET_BILLING_ACCOUNT_QUERY, { query: { id: baNumber } }),
  ]);
  return { usage: getUsageRecord(answer), billingAccount, serviceNumber, baNumber };
}

/** The credit of each prepaid number, with its billing account. */
export function usePayGoCreditQuery(assets: readonly Asset[] = []) {
  // Gives one result for each asset, in the order of the assets; without a list there are no
  // queries.
  return useQueries({
    queries: assets.map(({ id: serviceNumber = '', relatedAsset }) => {
      // The first related asset of the billing account type counts. If none matches, or the match
      // has no id, the number is '' and the query stays disabled.
      const baNumber =
        relatedAsset?.find(({ assetType }) => assetType === Roles.BILLING_ACCOUNT)?.id ?? '';
      return {
        queryKey: [PAYGO_CREDIT_QUERY, { baNumber, serviceNumber }],
        // While either number is empty, `enabled` keeps this from running by itself.
        queryFn: () => fetchCredit(serviceNumber, baNumber),
        enabled: Boolean(serviceNumber && baNumber),
      };
    }),
  });
}

/**
 * Objects in a key are matched in part: { serviceNumber: 'A' } finds { baNumber: 'B',
 * serviceNumber: 'A' }, so the caller need not know the billing account.
 */
export const invalidatePayGoCredit = (serviceNumber: string) =>
  queryClient.invalidateQueries({ queryKey: [PAYGO_CREDIT_QUERY, { serviceNumber }] });
