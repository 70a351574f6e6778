/*
 * Supplies the services that business screens list. useVisibleProducts chooses between the
 * account's products and the subscriber's own; useBusinessServices then removes the marketplace
 * product, narrows the rest to a billing account if one is given, and passes the query's state on
 * beside the result.
 */
import { useMemo } from 'react';

import { selectServiceNumberDigi } from '@/core/session/line';
import { selectIsCustomerOrBilling } from '@/core/session/currentAccountSelectors';
import { UserRoles } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import type { Query } from '@/core/ui/QueryView';
import {
  filterTmf637ProductsByBillingAccountId,
  MARKETPLACE_PRODUCT_ID,
  type PlanProduct,
} from '@/graphql/model/businessPlans';
import { useProductList } from '@/graphql/products/productList';
import { useProducts } from '@/graphql/products/products';

export interface Service extends PlanProduct {
  productOffering: { id: string | null } | null;
}

interface ServicesQuery extends Query<Service[]> {
  renew: () => Promise<boolean>;
}

/**
 * One shared array keeps its identity between renders, so memos that depend on it do not run
 * again.
 */
const NONE: Service[] = [];

/**
 * A product without an offering counts as an ordinary service and stays in the list.
 */
export const isMarketplaceProduct = ({ productOffering }: Service) =>
  productOffering?.id === MARKETPLACE_PRODUCT_ID;

/** The products of the account, from the list that the home has loaded already, or the user's own. */
export function useVisibleProducts(enabled = true) {
  const isAccount = useAppSelector(selectIsCustomerOrBilling);
  const serviceNumber = useAppSelector(selectServiceNumberDigi) ?? '';
  const ofAccount = useProductList(enabled);
  // Both hooks run whoever the user is, as hooks must; disabled keeps this one from asking on
  // behalf of an account.
  const ofSubscriber = useProducts({
    role: UserRoles.SUBSCRIBER,
    id: serviceNumber,
    disabled: isAccount || !enabled,
  });
  return isAccount ? ofAccount : ofSubscriber;
}

/**
 * The services that a business user may see.
 *
 * @param billingAccountId keeps only those that it pays for
 */
export function useBusinessServices(billingAccountId?: string): ServicesQuery {
  const { data, isError, isFetching, isIdle, refetch, renew } = useVisibleProducts();

  const services = useMemo(() => {
    // An idle query without data is treated as having no services, while undefined tells the
    // screens that an answer is still missing.
    if (!data) return isIdle ? NONE : undefined;
    const products: readonly Service[] = data.products ?? [];
    const all = products.filter((product) => !isMarketplaceProduct(product));
    return billingAccountId ? filterTmf637ProductsByBillingAccountId(all, billingAccountId) : all;
  }, [data, isIdle, billingAccountId]);

  return { data: services, isError, isFetching, refetch, renew };
}
