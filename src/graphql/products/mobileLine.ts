import { isWholeLine, selectMobileLine, type LineIds } from '@/core/session/line';
import { Roles, UserRoles } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { mergeSources } from '../client/mergeSources';
import { getProductGroup } from '../model/product';
import { SubscriptionType } from '../model/productTypes';
import { findRelatedPartyId } from '../model/relatedParties';
import { useDAVivadTariffIds } from './digitalSubscriptionIds';
import { useProducts, type Product } from './products';

function readLine(product?: Product): Partial<LineIds> {
  if (!product || getProductGroup(product) !== SubscriptionType.GsmSubscription) return {};
  const find = (role: Roles) => findRelatedPartyId(product.relatedParty, role);
  return {
    serviceNumber: find(Roles.SUBSCRIBER),
    baNumber: find(Roles.BILLING_ACCOUNT),
    caNumber: find(Roles.OWNING_ACCOUNT),
  };
}

/**
 * A mobile line of whatever kind, with its accounts: the wanted one, or else that of the chosen
 * account. Whole as it is given, it is taken so.
 */
export function useMobileLine(wanted: Partial<LineIds> = {}) {
  const named = useAppSelector((state) => selectMobileLine(state, wanted.serviceNumber));
  // A login names neither a line that has just been bought nor those of a large account.
  const subscription = useDAVivadTariffIds(wanted.serviceNumber);
  const products = useProducts({
    role: UserRoles.SUBSCRIBER,
    id: wanted.serviceNumber || subscription.serviceNumber,
    disabled: isWholeLine(named ?? wanted),
  });
  const line = [wanted, named ?? {}, readLine(products.data?.products?.[0])].find(isWholeLine);
  const { isLoading, isError, isSuccess } = mergeSources([subscription, products]);
  return {
    line,
    isLoading: !line && isLoading,
    isError: !line && isError,
    isMissing: !line && isSuccess,
  };
}
