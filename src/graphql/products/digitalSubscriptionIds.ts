import { useMemo } from 'react';

import { selectBAWithServiceNumber, selectUserAssetById } from '@/core/session/assetSelectors';
import { selectAssetsOf, selectLine } from '@/core/session/line';
import { UserRoles } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { useBillingAccounts, useGetSpecificBillingAccounts } from '../billing/billingAccounts';
import { mergeSources } from '../client/mergeSources';
import {
  findBillingAccountById,
  isDigisubBillingAccount,
  type BillingAccountRecord,
} from '../model/billingAccount';
import { getSubscriptionName } from '../model/product';
import { SubscriptionType } from '../model/productTypes';
import { getSubscriberNumber } from '../model/relatedParties';
import { useProducts } from './products';

interface BillingAccountsAnswer {
  billingAccounts?: readonly BillingAccountRecord[] | null;
}

export const useFindDigisubBaNumber = (answer?: BillingAccountsAnswer) =>
  useMemo(() => answer?.billingAccounts?.find(isDigisubBillingAccount)?.id ?? '', [answer]);

/** The billing account that pays for a number, if it is one of a digital subscription. */
export function useDigitalPayer(serviceNumber?: string) {
  const chosen = useBillingAccounts();
  const listed = chosen.data?.billingAccounts ?? [];
  const digital = listed.filter(isDigisubBillingAccount).map(({ id }) => id);
  // A login doesn't name a line that has just been bought, nor those of a large account.
  const payerId = useAppSelector(
    (state) =>
      selectBAWithServiceNumber(serviceNumber)(state) ||
      (digital.find((id) => selectLine(state, id).serviceNumber) ?? digital[0] ?? ''),
  );
  const isOfOtherAccount = useAppSelector((state) => {
    const held = payerId ? selectUserAssetById(payerId)(state) : undefined;
    return held !== undefined && !selectAssetsOf(state).includes(held);
  });
  const other = useGetSpecificBillingAccounts(isOfOtherAccount ? [payerId] : []);
  const payer = findBillingAccountById(other.data?.billingAccounts ?? listed, payerId);
  return {
    baNumber: isDigisubBillingAccount(payer) ? payerId : '',
    accounts: isOfOtherAccount ? other : chosen,
  };
}

/**
 * A mobile line of the digital subscription, with its product and its accounts. A number that is no
 * such line gives no product and no number, never another line.
 *
 * @param wantedNumber which of several lines; otherwise the first of the chosen account
 */
export function useDAVivadTariffIds(wantedNumber?: string) {
  const { baNumber, accounts } = useDigitalPayer(wantedNumber);
  const products = useProducts({
    role: UserRoles.ADMIN,
    id: baNumber,
    options: { productSpecification: { atReferredType: 'LargeSubscriberProductWithPrice' } },
  });
  const product = products.data?.products?.find(
    (candidate) =>
      getSubscriptionName(candidate) === SubscriptionType.GsmSubscription &&
      (!wantedNumber || getSubscriberNumber(candidate.relatedParty) === wantedNumber),
  );
  return {
    product,
    serviceNumber: getSubscriberNumber(product?.relatedParty),
    baNumber,
    caNumber: useAppSelector((state) => baNumber && selectLine(state, baNumber).caNumber),
    ...mergeSources([accounts, products]),
    refetch: () => Promise.all([accounts.refetch(), products.refetch()]),
  };
}
