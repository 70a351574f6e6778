import { shallowEqual } from 'react-redux';

import { hasBAProvidedSubscription } from '@/core/session/assetSelectors';
import { UserAssetType, UserRoles } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { useGetUsage } from '@/graphql/billing/usages';
import { useProductsQuery } from '@/graphql/products/products';
import { getCycle } from '../model/records';
import { getItems, getTotalAmount } from '../model/usageTotals';
import { stateOf } from '../stateOf';
import { usageOf, usePayer } from '../usePayers';

/** The period of a billing account that has not been billed yet. */
export function useCurrentPeriod(payerId: string) {
  const accounts = usePayer(payerId);
  const usages = useGetUsage(usageOf(payerId));
  const products = useProductsQuery({ role: UserRoles.ADMIN, id: payerId });
  const services = useAppSelector((state) => {
    const has = (type: UserAssetType) => hasBAProvidedSubscription(payerId, type)(state);
    return {
      showRouter: has(UserAssetType.Broadband),
      showPhone: has(UserAssetType.Mobile),
      showTv: has(UserAssetType.Krtv),
      showBastionix: has(UserAssetType.Bastionix),
    };
  }, shallowEqual);

  return {
    ...stateOf([accounts, usages, products]),
    cycle: getCycle(accounts.payer),
    total: Math.floor(getTotalAmount(usages.data?.usages)),
    items: getItems(products.data?.products),
    services,
  };
}
