import { useSettled } from '@/core/hooks/useSettled';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import type { CardInFront } from '../primaryTiles/PrimaryTileSection/PrimaryTileSection';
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
import { baseTile, type Tile } from './tileParts';

/** Two full rows where there are enough, else one. Tiles of equal priority keep their order. */
export const pickTiles = <Tile extends { priority: number }>(tiles: Tile[]) =>
  [...tiles].sort((a, b) => a.priority - b.priority).slice(0, tiles.length >= 4 ? 4 : 2);

const awaited = (priority: number): Tile[] => [
  { ...baseTile(priority, { isLoading: true }), isAwaited: true },
];

/** All that could go with the primary card in front. */
function useOfferedTiles(card?: TileConfig) {
  useCatalogueVersion();
  return [
    useBillingConfig() ?? awaited(2),
    useDAVivadSubscriptionTile(card) ?? awaited(1),
    useKRTVTarvoSubscriptionConfig(card) ?? awaited(1),
    usePrePaidCreditConfig(card),
    useDAVivadContextConfig(card) ?? awaited(1),
    useDAVivadRoamingConfig(card),
    useDAVivadContextSubscriptionConfig(card) ?? awaited(1),
    useBillingContextConfig(card) ?? awaited(3),
    usePrePaidContextConfig(card),
    useKRTVTarvoContextConfig(card) ?? awaited(7),
    useContextJubilConfig(card),
  ].flat();
}

const OUTLINES = [1, 2, 3, 4].flatMap(awaited);

const rowsOf = (tiles: Tile[]) => Math.ceil(tiles.length / 2);

/**
 * The small tiles that go with the primary card in front. A tile shows as soon as nothing that is still
 * awaited can take its place.
 *
 * @param place that of the card
 */
export function useSecondaryListConfig(card: CardInFront, place = 0) {
  const offered = useOfferedTiles(card ?? undefined);
  const isCardKnown = card !== undefined && !card?.outlinedProduct;
  const likely = pickTiles(offered);
  const certain = isCardKnown ? pickTiles(offered.filter(({ isAwaited }) => !isAwaited)) : [];
  const known = likely.filter((tile, index) => tile === certain[index]);

  const isHeightKnown = isCardKnown && rowsOf(certain) === rowsOf(likely);
  const isSettled = useSettled(isCardKnown && known.length === likely.length, place);
  const outlines = (isHeightKnown ? likely : OUTLINES).map((_, index) => OUTLINES[index]!);
  return {
    isHeightKnown,
    config: isSettled ? likely : [...known, ...outlines.slice(known.length)],
  };
}
