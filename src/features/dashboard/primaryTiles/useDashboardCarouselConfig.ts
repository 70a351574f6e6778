/*
 * Collects the primary tiles of the dashboard from the digital subscription, the products and the
 * TV subscriptions. Each source has a hook that turns it into tile configs and passes on its
 * loading and error state; the carousel hook joins the three lists, sorts them and merges the
 * states.
 */
import { useTheme } from '@/core/theme';
import { mergeStates } from '@/graphql/client/mergeStates';
import { getLineTile, getPrimaryTileConfig } from './getPrimaryTileConfig';
import { sortTileConfigs } from './model/tileOrder';
import { digitalSubscriptionKind, useDigitalSubscription } from './sources/useDigitalSubscription';
import { useTvSubscriptions } from './sources/useTvSubscriptions';
import { useProductsExtendedConfig } from './useProductsExtendedConfig';

/** Roaming comes before the state of the line. */
export function useDAVivadSubscriptionConfig() {
  const theme = useTheme();
  const { products, status, subscription, isLoading, isError } = useDigitalSubscription();
  const roaming = useProductsExtendedConfig(products);

  const own = { ...subscription, productName: subscription?.tariffName };
  const tile = getLineTile(status, own, theme);
  // A status without a tile gives an empty list. The kind is spread last, so it wins over the same
  // fields of the tile.
  const atHome = tile ? [{ ...tile, ...digitalSubscriptionKind }] : [];

  return {
    isLoading: isLoading || roaming.isLoading,
    isError,
    DAVivadSubscriptionConfig:
      roaming.productsExtendedConfig.length > 0 ? roaming.productsExtendedConfig : atHome,
  };
}

export function useKRTVTarvoConfig() {
  const { inputs, ...state } = useTvSubscriptions();
  // Inputs whose status has no tile are dropped by the empty array.
  return { ...state, KRTVTarvoConfig: inputs.flatMap((tv) => getPrimaryTileConfig(tv) ?? []) };
}

/** The primary tiles in their order. With `isError`, some are missing. */
export function useDashboardCarouselConfig() {
  const subscription = useDAVivadSubscriptionConfig();
  const products = useProductsExtendedConfig();
  const tv = useKRTVTarvoConfig();
  const carouselConfig = sortTileConfigs([
    ...subscription.DAVivadSubscriptionConfig,
    ...products.productsExtendedConfig,
    ...tv.KRTVTarvoConfig,
  ]);
  return {
    ...mergeStates(subscription, products, tv),
    subscribersCount: carouselConfig.length,
    carouselConfig,
  };
}

export function useHaveProducts() {
  const { isLoading, DAVivadSubscriptionConfig } = useDAVivadSubscriptionConfig();
  // False while loading as well, so a caller has to look at `isLoading` before it takes false for
  // an answer.
  return { isLoading, hasTarvoTariff: !isLoading && DAVivadSubscriptionConfig.length > 0 };
}
