import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { useRouteParams } from '@/core/navigation/routeParams';
import { selectHasProducts } from '@/core/session/accountServices';
import { selectCurrentAccount, selectIsProduct } from '@/core/session/currentAccountSelectors';
import { selectKRIDServiceNumber } from '@/core/session/identityAssetSelectors';
import { selectAssetsOf } from '@/core/session/line';
import { EntityTypes } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import type { ProductItem } from '@/core/ui/ProductsDropdown/ProductsDropdown';
import { useProductItems } from '@/graphql/products/productItems';

const toNamedItem = ({ id }: { id: string }): ProductItem => ({
  id,
  productName: '',
  productNumber: krPhoneNumberFormatter(id),
});

/** The services of the current account. Until the operator has listed them, the login names them. */
function useItems() {
  const { query, items } = useProductItems();
  const named = useAppSelector(selectAssetsOf);
  const hasProducts = useAppSelector(selectHasProducts);
  const fromLogin = useMemo(
    () => named.filter(({ entityType }) => entityType === EntityTypes.PRODUCT).map(toNamedItem),
    [named],
  );
  const known = query.data ? items : fromLogin;
  // That of a large company names none.
  const isAwaited = query.isLoading && known.length === 0 && hasProducts;
  return { query, items: known, isAwaited };
}

/**
 * The service whose consents are shown: always one of the current account, at first the user's own. It
 * is the empty text while there is one, but not known which.
 */
export function useChosenProduct() {
  const { query, items, isAwaited } = useItems();
  const accountId = useAppSelector(selectCurrentAccount)?.id;
  const isProduct = useAppSelector(selectIsProduct);
  const ownNumber = useAppSelector(selectKRIDServiceNumber);
  const { serviceNumber: wanted = ownNumber } = useRouteParams('QMA12PrivacySettings');
  const navigation = useNavigation();

  const chosen = items.find(({ id }) => id === wanted) ?? items[0];
  return {
    query,
    items,
    hasChoice: items.length > 1 || isAwaited,
    product: isProduct ? accountId : isAwaited ? '' : chosen?.id,
    choose: (serviceNumber: string) => navigation.setParams({ serviceNumber } as object),
  };
}
