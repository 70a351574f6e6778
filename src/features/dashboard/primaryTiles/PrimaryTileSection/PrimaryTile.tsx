/*
 * Turns a tile's config into a card, first completing it where it is only the outline of a
 * product. useWholeTile fetches the full product and builds the tile from it; a config without an
 * outline goes straight to the card and skips that hook.
 */
import { memo } from 'react';

import { useTheme } from '@/core/theme';
import { useProductInView } from '../sources/useProductInView';
import type { TileConfig } from '../tileConfig';
import { getProductTile } from '../useProductsExtendedConfig';
import { CarouselSingleCard } from './CarouselSingleCard';

/** The tile itself, or the whole of one that came as an outline once that is known. */
export function useWholeTile(config: TileConfig | undefined, index: number) {
  const theme = useTheme();
  const { productExtended, ...state } = useProductInView(config?.outlinedProduct, index);
  // The given config stands in until the product is known, and also if no tile can be built from
  // it.
  return { ...state, tile: (productExtended && getProductTile(productExtended, theme)) ?? config };
}

interface PrimaryTileProps {
  config: TileConfig;
  index: number;
  isInFront: boolean;
}

/**
 * The failure is spread last to override the tile's own fields; an empty object is enough, as the
 * card only tests whether an error is there.
 */
function OutlinedTile({ config, ...place }: PrimaryTileProps) {
  const { tile, isLoading, isError, retry } = useWholeTile(config, place.index);
  return (
    <CarouselSingleCard
      {...tile?.item}
      {...place}
      isLoading={isLoading}
      {...(isError && { error: {}, onTryAgain: retry })}
    />
  );
}

export const PrimaryTile = memo(({ config, ...place }: PrimaryTileProps) =>
  config.outlinedProduct ? (
    <OutlinedTile config={config} {...place} />
  ) : (
    <CarouselSingleCard {...config.item} {...place} />
  ),
);
PrimaryTile.displayName = 'PrimaryTile';
