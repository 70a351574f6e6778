/*
 * Turns the product list of the current account into dropdown entries keyed by subscriber number.
 * The hook hands the answer of useProductList to toItems and memoises the result on the answer and
 * the wanted kind. Until there is an answer the items are an empty array, so the query is returned
 * beside them to tell loading from empty.
 */
import { useMemo } from 'react';

import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import type { ProductItem } from '@/core/ui/ProductsDropdown/ProductsDropdown';
import {
  getTmf637ProductNameFromCharacteristic,
  getTmf637ProductSubscriptionTypeFromCharacteristic,
} from '../model/businessProducts';
import { SubscriptionType } from '../model/productTypes';
import { getSubscriberNumber } from '../model/relatedParties';
import { SubscriptionTypeConfig } from '../model/subscriptionTypeConfig';
import { useProductList } from './productList';

type Products = NonNullable<ReturnType<typeof useProductList>['data']>['products'];

/** What has no subscriber is left out. */
const toItems = (products?: Products, wanted?: SubscriptionType) =>
  (products ?? []).flatMap((product): ProductItem[] => {
    const id = getSubscriberNumber(product.relatedParty);
    const type = getTmf637ProductSubscriptionTypeFromCharacteristic(product);
    if (!id || (wanted && type !== wanted)) return [];
    // The id stays as it came, while the number to show loses a leading 420 or +420 before
    // formatting: '420609100202' goes in as '609100202'. A product without a known type gets the
    // GSM icon.
    return [
      {
        id,
        productName: getTmf637ProductNameFromCharacteristic(product),
        productNumber: krPhoneNumberFormatter(id.replace(/^\+?420/, '')),
        icon: SubscriptionTypeConfig[type ?? SubscriptionType.GsmSubscription]?.systemIcon,
      },
    ];
  });

/** The services of the current account, or those of one kind, to choose from. */
export function useProductItems(type?: SubscriptionType) {
  const query = useProductList();
  return { query, items: useMemo(() => toItems(query.data?.products, type), [query.data, type]) };
}
