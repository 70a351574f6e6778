import { mergeStates } from '@/graphql/client/mergeStates';
import type { SubscriberProduct } from '@/graphql/model/productStatus/extendedProduct';
import { createPrimaryTileInputConfig } from '../primaryTiles/model/tileInput';
import { sortTileConfigs } from '../primaryTiles/model/tileOrder';
import {
  digitalSubscriptionKind,
  useDigitalSubscription,
} from '../primaryTiles/sources/useDigitalSubscription';
import { useProductsExtended } from '../primaryTiles/sources/useProductsExtended';
import { useTvSubscriptions } from '../primaryTiles/sources/useTvSubscriptions';
import { buildFilterCategories } from './buildFilterCategories';
import { getKRTVTarvoProductSelectorConfig } from './cards/getKRTVTarvoProductSelectorConfig';
import { getProductSelectorConfig } from './cards/getProductSelectorConfig';
import { korimoTarvoCardBuilder } from './cards/korimoTarvoCardBuilder';
import { getOutlineCards } from './cards/OutlinedCard';

/** The cards of the given products, or of all prepaid and postpaid ones. */
export function useConsumptionConfig(products?: readonly SubscriberProduct[]) {
  const { productsExtended, outlines, ...state } = useProductsExtended(products);
  const cards = productsExtended.flatMap(
    (product) => getProductSelectorConfig(createPrimaryTileInputConfig(product)) ?? [],
  );
  return { ...state, consumptionConfig: [...cards, ...getOutlineCards(outlines)] };
}

export function useDAVivadSubscriptionSelector() {
  const { products, simCard, subscription, isLoading, isError } = useDigitalSubscription();
  const roaming = useConsumptionConfig(products);
  const card = korimoTarvoCardBuilder({
    ...digitalSubscriptionKind,
    name: subscription?.tariffName,
    productName: subscription?.productName,
    baNumber: '',
    serviceNumber: simCard?.simPhoneNumber || subscription?.serviceNumber,
    simStatus: simCard?.status,
    subscriptionStatus: subscription?.status,
    renewalDate: subscription?.renewalDate,
    suspendedDate: subscription?.suspendedDate,
  });
  const atHome = card ? [card] : [];
  return {
    isLoading: isLoading || roaming.isLoading,
    isError,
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

/** One card for each product of the account. */
export function useEuProductSelectorConfig() {
  const subscription = useDAVivadSubscriptionSelector();
  const products = useConsumptionConfig();
  const tv = useKRTVTarvoConfig();
  const productList = sortTileConfigs([
    ...subscription.DAVivadSubscriptionConfig,
    ...products.consumptionConfig,
    ...tv.KRTVTarvoConfig,
  ]).map(({ item }) => item);
  return {
    ...mergeStates(subscription, products, tv),
    productList,
    productCount: productList.length,
    filterCategories: buildFilterCategories(products.consumptionConfig),
  };
}
