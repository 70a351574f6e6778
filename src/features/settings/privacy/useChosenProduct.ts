import { useMemo, useState } from 'react';

import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { selectCurrentAccount, selectIsProduct } from '@/core/session/currentAccountSelectors';
import { selectKRIDServiceNumber } from '@/core/session/identityAssetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { PictureName } from '@/core/theme';
import {
  getTmf637ProductNameFromCharacteristic,
  getTmf637ProductSubscriptionTypeFromCharacteristic,
} from '@/graphql/model/businessProducts';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { getSubscriberNumber } from '@/graphql/model/relatedParties';
import { SubscriptionTypeConfig } from '@/graphql/model/subscriptionTypeConfig';
import { useProductList } from '@/graphql/products/productList';

export interface ProductItem {
  /** The service number. */
  id: string;
  productName: string;
  productNumber: string;
  icon?: PictureName;
}

type Products = NonNullable<ReturnType<typeof useProductList>['data']>['products'];

/** What has no subscriber has no consents either, and is left out. */
const toItems = (products?: Products): ProductItem[] =>
  (products ?? []).flatMap((product) => {
    const id = getSubscriberNumber(product.relatedParty);
    if (!id) return [];
    const type = getTmf637ProductSubscriptionTypeFromCharacteristic(product);
    return {
      id,
      productName: getTmf637ProductNameFromCharacteristic(product),
      productNumber: krPhoneNumberFormatter(id.replace(/^\+?420/, '')),
      icon: SubscriptionTypeConfig[type ?? SubscriptionType.GsmSubscription]?.systemIcon,
    };
  });

/** The service whose consents are shown: always one of the current account, at first the user's own. */
export function useChosenProduct() {
  const query = useProductList();
  const accountId = useAppSelector(selectCurrentAccount)?.id;
  const isProduct = useAppSelector(selectIsProduct);
  const ownNumber = useAppSelector(selectKRIDServiceNumber);
  const [wanted, choose] = useState(ownNumber);

  const items = useMemo(() => toItems(query.data?.products), [query.data]);
  const chosen = items.find(({ id }) => id === wanted) ?? items[0];
  return { query, items, product: isProduct ? accountId : chosen?.id, choose };
}
