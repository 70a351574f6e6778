import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { Highlights } from '@/kestrel/libs/homepage/highlights/Highlights';
import { CARD_GAP } from '@/packages/homepage/Highlights/HighlightFrame';
import type { TileConfig } from '../primaryTiles/tileConfig';
import { useSecondaryListConfig } from './useSecondaryListConfig';

export const SecondaryTileList = ({ activeConfigItem }: { activeConfigItem?: TileConfig }) => (
  <View style={styles.list} testID="secondary_tile_list">
    <Highlights cards={useSecondaryListConfig(activeConfigItem)} />
  </View>
);

const styles = StyleSheet.create({
  list: { marginTop: Metrics.QMA12.separator, marginBottom: -2 * CARD_GAP },
});
