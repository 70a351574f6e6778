import { useNavigation } from '@react-navigation/native';

import { useRouteParams } from '@/core/navigation/routeParams';
import { selectCurrentAccount, selectIsProduct } from '@/core/session/currentAccountSelectors';
import { selectKRIDServiceNumber } from '@/core/session/identityAssetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useProductItems } from '@/graphql/products/productItems';

/** The service whose consents are shown: always one of the current account, at first the user's own. */
export function useChosenProduct() {
  const { query, items } = useProductItems();
  const accountId = useAppSelector(selectCurrentAccount)?.id;
  const isProduct = useAppSelector(selectIsProduct);
  const ownNumber = useAppSelector(selectKRIDServiceNumber);
  const { serviceNumber: wanted = ownNumber } = useRouteParams('QMA12PrivacySettings');
  const navigation = useNavigation();

  const chosen = items.find(({ id }) => id === wanted) ?? items[0];
  return {
    query,
    items,
    product: isProduct ? accountId : chosen?.id,
    choose: (serviceNumber: string) => navigation.setParams({ serviceNumber } as object),
  };
}
