import { selectAccountServices } from '@/core/session/accountServices';
import { selectKRIDUserBillingAccount } from '@/core/session/identityAssetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { mergeStates } from '@/graphql/client/mergeStates';
import { pendingOrderStates } from '@/graphql/model/subscription/pendingOrders';
import { useBillingAccountOrders } from '@/graphql/orders/billingAccountOrders';
import { useSourceState } from '../primaryTiles/sources/useSourceState';
import { useProductSelectorConfig } from '../productSelector/useProductSelectorConfig';

interface HomeFacts {
  /** The operator has named a product or an open order. */
  hasContent: boolean;
  /** The login names services, so products are sure to come. */
  expectsContent: boolean;
  isLoading: boolean;
  isError: boolean;
}

/** The offers are only for someone who is known to have nothing. */
function chooseContent({ hasContent, expectsContent, isLoading, isError }: HomeFacts) {
  if (hasContent || (isLoading && expectsContent)) return 'products';
  if (isLoading) return 'loading';
  return isError ? 'failure' : 'offers';
}

/** What stands under the banners. */
export function useHomeContent() {
  const products = useProductSelectorConfig();
  const orders = useBillingAccountOrders(
    useAppSelector(selectKRIDUserBillingAccount),
    pendingOrderStates,
  );
  return chooseContent({
    ...mergeStates(products, useSourceState(orders)),
    hasContent: products.productCount > 0 || !!orders.data?.productOrder?.length,
    expectsContent: useAppSelector(selectAccountServices).count > 0,
  });
}
