import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { Highlights } from '@/kestrel/libs/homepage/highlights/Highlights';
import { CARD_GAP } from '@/packages/homepage/Highlights/HighlightFrame';
import type { CardInFront } from '../primaryTiles/PrimaryTileSection/PrimaryTileSection';
import { baseTile } from './tileParts';
import { useSecondaryListConfig } from './useSecondaryListConfig';

const waiting = [1, 2, 3, 4].map((place) => baseTile(place, { isLoading: true }));

interface SecondaryTileListProps {
  activeConfigItem: CardInFront;
  /** Told whether all tiles are known. */
  onChange: (areKnown: boolean) => void;
}

export function SecondaryTileList({ activeConfigItem, onChange }: SecondaryTileListProps) {
  const tiles = useSecondaryListConfig(activeConfigItem ?? undefined);
  const isCardKnown = activeConfigItem !== undefined && !activeConfigItem?.outlinedProduct;
  const areKnown = isCardKnown && Boolean(tiles);
  // Before anything is painted, so that the tiles appear where they stay.
  useLayoutEffect(() => onChange(areKnown), [areKnown, onChange]);

  if (!isCardKnown || !tiles) {
    return (
      <View key="waiting" style={styles.list}>
        <Highlights cards={waiting} />
      </View>
    );
  }
  return (
    <View key="tiles" style={styles.list} testID="secondary_tile_list">
      <Highlights cards={tiles} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: Metrics.QMA12.separator, marginBottom: -2 * CARD_GAP },
});
