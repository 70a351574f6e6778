/*
 * Gathers the consumer's cards from the digital subscription, the prepaid and postpaid products
 * and television, then adds a card for each listed product that none of them stands for. That last
 * step compares service numbers, so it has to run after the other cards are known. The complete
 * set is sorted at the end, so the order in which the sources are joined is not yet the order on
 * screen.
 */
import { mergeStates } from '@/graphql/client/mergeStates';
import { MARKETPLACE_PRODUCT_ID } from '@/graphql/model/businessPlans';
import type { SubscriberProduct } from '@/graphql/model/productStatus/extendedProduct';
import { getServiceNumbersFromProducts, getSubscriberNumber } from '@/graphql/model/relatedParties';
import { useProductList } from '@/graphql/products/productList';
import { useProductsBilledByUse } from '@/graphql/products/productsBilledByUse';
import { sortTileConfigs } from '../primaryTiles/model/tileOrder';
import { useDigitalSubscription } from '../primaryTiles/sources/useDigitalSubscription';
import { useProductsExtended } from '../primaryTiles/sources/useProductsExtended';
import { useTvSubscriptions } from '../primaryTiles/sources/useTvSubscriptions';
import { type TileSubject } from '../primaryTiles/tileConfig';
import { buildFilterCategories } from './buildFilterCategories';
import { getKRTVTarvoProductSelectorConfig } from './cards/getKRTVTarvoProductSelectorConfig';
import { getListedProductCard, getProductCard } from './cards/getProductCard';
import { getOutlineCards } from './cards/OutlinedCard';
import { getSubscriptionCard, withOwnSubscription } from './cards/SubscriptionCard';

/** The cards of the given products, or of all prepaid and postpaid ones. */
export function useConsumptionConfig(products?: readonly SubscriberProduct[]) {
  const { productsExtended, outlines, ...state } = useProductsExtended(products);
  // A product without a card becomes an empty array, which `flatMap` removes, so the list has no
  // gaps.
  const cards = productsExtended.flatMap((product) => getProductCard(product) ?? []);
  return { ...state, consumptionConfig: [...cards, ...getOutlineCards(outlines)] };
}

/**
 * Offers the usage cards of the subscription's products if there are any, and otherwise the card
 * of the subscription itself. The two are never mixed: a single usage card is enough to leave the
 * other one out.
 */
export function useDAVivadSubscriptionSelector() {
  const { products, status, subscription, isLoading, isError } = useDigitalSubscription();
  const roaming = useConsumptionConfig(products);
  const card = getSubscriptionCard(status, subscription);
  const atHome = card ? [card] : [];
  // Used twice: to decide whether a failure has to be reported here, and by
  // `useEuProductSelectorConfig` to recognise the subscription's own lines.
  const numbers = getServiceNumbersFromProducts(products);
  return {
    isLoading: isLoading || roaming.isLoading,
    // A line that is listed has a card of its own, which tells of its failure.
    isError: isError && numbers.length === 0,
    numbers,
    DAVivadSubscriptionConfig:
      roaming.consumptionConfig.length > 0 ? roaming.consumptionConfig : atHome,
  };
}

export function useKRTVTarvoConfig() {
  const { inputs, ...state } = useTvSubscriptions();
  return {
    ...state,
    KRTVTarvoConfig: inputs.flatMap((tv) => getKRTVTarvoProductSelectorConfig(tv) ?? []),
  };
}

/**
 * Adds the offering, whose id is needed to tell the marketplace product from the others. It is
 * optional, so products that carry none fit as well.
 */
type ListedProduct = SubscriberProduct & { productOffering?: { id?: string | null } | null };

/** The products of the account that none of these cards stands for, or none yet. */
function useProductsLeftOut(cards: readonly TileSubject[]) {
  // Cards without a number are left out of the set. Otherwise undefined would be in it, and a
  // product whose own number cannot be found would count as already shown and disappear.
  const numbers = new Set(cards.map(({ serviceNumber }) => serviceNumber).filter(Boolean));
  // The user of a single line has no list.
  const { products: ofLine } = useProductsBilledByUse();
  // Falls back only when there is no list at all; a list that has come empty stays empty.
  const products: readonly ListedProduct[] = useProductList().data?.products ?? ofLine;
  return products.filter(
    ({ productOffering, relatedParty }) =>
      productOffering?.id !== MARKETPLACE_PRODUCT_ID &&
      !numbers.has(getSubscriberNumber(relatedParty)),
  );
}

/** One card for each product of the account. */
export function useEuProductSelectorConfig() {
  const subscription = useDAVivadSubscriptionSelector();
  const products = useConsumptionConfig();
  const tv = useKRTVTarvoConfig();
  // One state for the three sources, so the caller need not know which of them is loading or has
  // failed.
  const state = mergeStates(subscription, products, tv);
  const cards = [
    ...subscription.DAVivadSubscriptionConfig,
    ...products.consumptionConfig,
    ...tv.KRTVTarvoConfig,
  ];
  const leftOut = useProductsLeftOut(cards);
  // A listed product whose number belongs to the digital subscription gets its card adapted by
  // `withOwnSubscription`; the others keep the plain listed card.
  function cardOf(product: SubscriberProduct) {
    const card = getListedProductCard(product);
    return subscription.numbers.includes(card.serviceNumber ?? '')
      ? withOwnSubscription(card)
      : card;
  }
  // Sorting returns wrappers around the cards, so each `item` is taken out again.
  const productList = sortTileConfigs([...cards, ...leftOut.map(cardOf)]).map(({ item }) => item);
  // The count covers the whole list, while the filters are built from the prepaid and postpaid
  // cards alone, outlined ones included.
  return {
    ...state,
    productList,
    productCount: productList.length,
    filterCategories: buildFilterCategories(products.consumptionConfig),
  };
}
