import { notEmpty } from '@/core/session/predicates';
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
import type { Tiles } from './tileParts';

/** Two full rows where there are enough, else one. Tiles of equal priority keep their order. */
export const pickTiles = <Tile extends { priority: number }>(tiles: Tile[]) =>
  [...tiles].sort((a, b) => a.priority - b.priority).slice(0, tiles.length >= 4 ? 4 : 2);

/**
 * The small tiles that go with the primary card in front. There are none before each source has
 * spoken: a tile that came first would give way to another under the finger.
 */
export function useSecondaryListConfig(card?: TileConfig): Tiles {
  useCatalogueVersion();
  const sources: Tiles[] = [
    useBillingConfig(),
    useDAVivadSubscriptionTile(card),
    useKRTVTarvoSubscriptionConfig(card),
    usePrePaidCreditConfig(card),
    useDAVivadContextConfig(card),
    useDAVivadRoamingConfig(card),
    useDAVivadContextSubscriptionConfig(card),
    useBillingContextConfig(card),
    usePrePaidContextConfig(card),
    useKRTVTarvoContextConfig(card),
    useContextJubilConfig(card),
  ];
  const known = sources.filter(notEmpty);
  return known.length === sources.length ? pickTiles(known.flat()) : undefined;
}
