import { selectHasProducts } from '@/core/session/accountServices';
import { selectKRIDUserBillingAccount } from '@/core/session/identityAssetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { mergeStates } from '@/graphql/client/mergeStates';
import { pendingOrderStates } from '@/graphql/model/subscription/pendingOrders';
import { useBillingAccountOrders } from '@/graphql/orders/billingAccountOrders';
import { useSourceState } from '../primaryTiles/sources/useSourceState';
import { useProductSelectorConfig } from '../productSelector/useProductSelectorConfig';

interface HomeFacts {
  /** The login or the operator has named a product, or the operator an open order. */
  hasContent: boolean;
  isLoading: boolean;
  isError: boolean;
}

/**
 * The offers are only for someone who is known to have nothing. Where that is not known because an
 * answer has failed, each section tells of its own failure and the others serve.
 */
function chooseContent({ hasContent, isLoading, isError }: HomeFacts) {
  if (hasContent || isError) return 'products';
  return isLoading ? 'loading' : 'offers';
}

/** What stands under the banners. */
export function useHomeContent() {
  const hasProducts = useAppSelector(selectHasProducts);
  const products = useProductSelectorConfig();
  const orders = useBillingAccountOrders(
    useAppSelector(selectKRIDUserBillingAccount),
    pendingOrderStates,
  );
  return chooseContent({
    ...mergeStates(products, useSourceState(orders)),
    hasContent: hasProducts || products.productCount > 0 || !!orders.data?.productOrder?.length,
  });
}
