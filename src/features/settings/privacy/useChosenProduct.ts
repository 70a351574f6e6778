import { useState } from 'react';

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
  const [wanted, choose] = useState(ownNumber);

  const chosen = items.find(({ id }) => id === wanted) ?? items[0];
  return { query, items, product: isProduct ? accountId : chosen?.id, choose };
}
