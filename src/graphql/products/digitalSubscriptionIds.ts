import { useMemo } from 'react';

import { Roles, UserRoles } from '@/core/session/userModel';
import { useBillingAccounts } from '../billing/billingAccounts';
import { mergeQueriesParams } from '../client/mergeQueriesParams';
import { isDigisubBillingAccount, type BillingAccountRecord } from '../model/billingAccount';
import { getSubscriptionName } from '../model/product';
import { SubscriptionType } from '../model/productTypes';
import { findRelatedPartyId } from '../model/relatedParties';
import { useProducts } from './products';

interface BillingAccountsAnswer {
  billingAccounts?: readonly BillingAccountRecord[] | null;
}

export const useFindDigisubBaNumber = (answer?: BillingAccountsAnswer) =>
  useMemo(() => answer?.billingAccounts?.find(isDigisubBillingAccount)?.id ?? '', [answer]);

/**
 * The mobile product of the digital subscription, with its number and its billing account.
 *
 * @param wantedNumber which of several lines; otherwise the first
 */
export function useDAVivadTariffIds(wantedNumber?: string) {
  const accounts = useBillingAccounts();
  const baNumber = useFindDigisubBaNumber(accounts.data);
  const products = useProducts({
    role: UserRoles.ADMIN,
    id: baNumber,
    options: { productSpecification: { atReferredType: 'LargeSubscriberProductWithPrice' } },
  });
  const lines = products.data?.products?.filter(
    (candidate) => getSubscriptionName(candidate) === SubscriptionType.GsmSubscription,
  );
  const product =
    lines?.find(
      ({ relatedParty }) => findRelatedPartyId(relatedParty, Roles.SUBSCRIBER) === wantedNumber,
    ) ?? lines?.[0];
  return {
    product,
    serviceNumber: findRelatedPartyId(product?.relatedParty, Roles.SUBSCRIBER),
    baNumber,
    ...mergeQueriesParams([accounts, products]),
    isSuccess: (accounts.isSuccess || accounts.isIdle) && (products.isSuccess || products.isIdle),
    refetch: () => Promise.all([accounts.refetch(), products.refetch()]),
  };
}
