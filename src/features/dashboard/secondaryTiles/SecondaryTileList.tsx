import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { Highlights } from '@/kestrel/libs/homepage/highlights/Highlights';
import { CARD_GAP } from '@/packages/homepage/Highlights/HighlightFrame';
import type { CardInFront } from '../primaryTiles/PrimaryTileSection/PrimaryTileSection';
import { baseTile } from './tileParts';
import { useSecondaryListConfig } from './useSecondaryListConfig';

const waiting = [1, 2].map((place) => baseTile(place, { isLoading: true }));

export function SecondaryTileList({ activeConfigItem }: { activeConfigItem: CardInFront }) {
  const tiles = useSecondaryListConfig(activeConfigItem ?? undefined);
  const isCardKnown = activeConfigItem !== undefined && !activeConfigItem?.outlinedProduct;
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
