import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { Highlights } from '@/kestrel/libs/homepage/highlights/Highlights';
import { CARD_GAP } from '@/packages/homepage/Highlights/HighlightFrame';
import type { CardInFront } from '../primaryTiles/PrimaryTileSection/PrimaryTileSection';
import { useSecondaryListConfig } from './useSecondaryListConfig';

interface SecondaryTileListProps {
  activeConfigItem: CardInFront;
  /** That of the card in front. */
  place: number;
  /** Told whether the height of the list is known. */
  onChange: (isHeightKnown: boolean) => void;
}

export function SecondaryTileList({ activeConfigItem, place, onChange }: SecondaryTileListProps) {
  const { config, isHeightKnown } = useSecondaryListConfig(activeConfigItem, place);
  // Before anything is painted, so that what is below appears where it stays.
  useLayoutEffect(() => onChange(isHeightKnown), [isHeightKnown, onChange]);
  return (
    <View style={styles.list} testID="secondary_tile_list">
      <Highlights cards={config} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: Metrics.QMA12.separator, marginBottom: -2 * CARD_GAP },
});
