import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import type { TileConfig } from '../primaryTiles/tileConfig';
import { useBillingConfig } from './billingTile';
import {
  useBillingContextConfig,
  useContextJubilConfig,
  useDAVivadRoamingConfig,
  useKRTVTarvoContextConfig,
} from './offerTiles';
import { usePrePaidContextConfig, usePrePaidCreditConfig } from './prepaidTiles';
import { useDAVivadContextConfig } from './simTile';
import { useDAVivadContextSubscriptionConfig } from './speedTile';
import { useDAVivadSubscriptionTile, useKRTVTarvoSubscriptionConfig } from './subscriptionTiles';

/** Two full rows where there are enough, else one. Tiles of equal priority keep their order. */
export const pickTiles = <Tile extends { priority: number }>(tiles: Tile[]) =>
  [...tiles].sort((a, b) => a.priority - b.priority).slice(0, tiles.length >= 4 ? 4 : 2);

/** The small tiles that go with the primary card in front. */
export function useSecondaryListConfig(card?: TileConfig) {
  useCatalogueVersion();
  return pickTiles([
    ...useBillingConfig(),
    ...useDAVivadSubscriptionTile(card),
    ...useKRTVTarvoSubscriptionConfig(card),
    ...usePrePaidCreditConfig(card),
    ...useDAVivadContextConfig(card),
    ...useDAVivadRoamingConfig(card),
    ...useDAVivadContextSubscriptionConfig(card),
    ...useBillingContextConfig(card),
    ...usePrePaidContextConfig(card),
    ...useKRTVTarvoContextConfig(card),
    ...useContextJubilConfig(card),
  ]);
}
