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

const useFindDigisubBaNumber = (answer?: BillingAccountsAnswer) =>
  useMemo(() => answer?.billingAccounts?.find(isDigisubBillingAccount)?.id ?? '', [answer]);

/** The billing accounts of the chosen account that pay for digital subscriptions. */
export function useDigitalPayers() {
  const accounts = useBillingAccounts();
  const { data } = accounts;
  const payers = useMemo(
    () => data?.billingAccounts?.filter(isDigisubBillingAccount) ?? [],
    [data],
  );
  return { payers, accounts };
}

/** The billing account that pays for a number, if it is one of a digital subscription. */
export function useDigitalPayer(serviceNumber?: string) {
  const { payers, accounts } = useDigitalPayers();
  const first = useFindDigisubBaNumber(accounts.data);
  // A login doesn't name a line that has just been bought, nor those of a large account.
  const payerId = useAppSelector(
    (state) =>
      selectBAWithServiceNumber(serviceNumber)(state) ||
      (payers.find(({ id }) => selectLine(state, id).serviceNumber)?.id ?? first),
  );
  const isOfOtherAccount = useAppSelector((state) => {
    const held = payerId ? selectUserAssetById(payerId)(state) : undefined;
    return held !== undefined && !selectAssetsOf(state).includes(held);
  });
  const other = useGetSpecificBillingAccounts(isOfOtherAccount ? [payerId] : []);
  const found = findBillingAccountById(other.data?.billingAccounts ?? payers, payerId);
  const payer = isDigisubBillingAccount(found) ? found : undefined;
  return { payer, baNumber: payer?.id ?? '', accounts: isOfOtherAccount ? other : accounts };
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
