import { selectCurrentAccountId } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import {
  ProductSelector,
  type ProductSelectorProps,
} from '@/kestrel/libs/homepage/productSelector/ProductSelector';
import { useProductSelectorConfig } from './useProductSelectorConfig';

/** The product selector with the products of the current account. */
export function AccountProductSelector(
  layout: Pick<ProductSelectorProps, 'isFullWidthCard' | 'isHorizontal'>,
) {
  const { isError, refetch, ...config } = useProductSelectorConfig();
  return (
    <ProductSelector
      key={useAppSelector(selectCurrentAccountId)}
      {...config}
      {...layout}
      hasError={isError && config.data.length === 0}
      onTryAgain={refetch}
    />
  );
}
