/*
 * Joins the carousel of tiles with a marker of the current place, in dots or in words. The caller
 * owns the index; kept here is only the place a drag would lead to, which takes over the marker
 * while the drag lasts. A finished swipe and a cancelled one both clear it, and the marker follows
 * the caller's index again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts, Metrics, useTheme } from '@/core/theme';
import { CardPagination } from '@/core/ui/CardPagination/CardPagination';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { translate } from '../model/tileTexts';
import type { TileConfig } from '../tileConfig';
import { CardCarousel, getPageText } from './CardCarousel';
import { getNewPageIndex } from './getNewPageIndex';
import { PrimaryTile } from './PrimaryTile';

/**
 * The carousel needs a set height, since its absolutely placed pages give it none.
 */
export const TILE_HEIGHT = 135;
const SWIPE_DURATION = 300;
/** More would not fit; a longer row says the place in words. */
const MOST_DOTS = 12;

interface TileCarouselProps {
  tiles: readonly TileConfig[];
  index: number;
  onSwiped: (index: number) => void;
}

/**
 * Passes on the config object itself and plain values, so the memo on PrimaryTile can skip tiles
 * while a drag renders the carousel again.
 */
const renderTile = (config: TileConfig, index: number, isInFront: boolean) => (
  <PrimaryTile config={config} index={index} isInFront={isInFront} />
);

function Place({ index, count }: { index: number; count: number }) {
  const color = useTheme().colors.textColorLight;
  // Twelve tiles still get dots; with thirteen, index 4 reads as 5, the translated word and 13.
  if (count > MOST_DOTS) {
    return (
      <KRText style={[styles.counter, { color }]} testID="Dashboard_Card_Counter">
        {getPageText(index, count)}
      </KRText>
    );
  }
  return (
    <CardPagination
      numberOfDots={count}
      activeDotIndex={index}
      size={6}
      dotSpacing={4}
      containerStyle={styles.dots}
    />
  );
}

export function TileCarousel({ tiles, index, onSwiped }: TileCarouselProps) {
  // Undefined means no drag. 0 is a real place, the first tile, which is why the marker falls back
  // with ?? and not with ||.
  const [draggedTo, setDraggedTo] = useState<number>();
  return (
    <View>
      <CardCarousel
        cards={tiles}
        renderCard={renderTile}
        label={translate('primary_tile_section_title')}
        swipeDuration={SWIPE_DURATION}
        onDrag={(offset) => setDraggedTo(getNewPageIndex(tiles.length, index, offset))}
        onSwipeCancel={() => setDraggedTo(undefined)}
        onSwiped={(next) => {
          // Cleared together with the report, so React applies both in one render and the marker
          // does not jump back to the old place in between.
          setDraggedTo(undefined);
          onSwiped(next);
        }}
        style={styles.carousel}
        testID="cardCarouselID"
      />
      {tiles.length > 1 && <Place index={draggedTo ?? index} count={tiles.length} />}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { height: TILE_HEIGHT, borderRadius: Metrics.cardRadius },
  dots: { position: 'absolute', top: 8, right: 10, pointerEvents: 'none' },
  counter: {
    position: 'absolute',
    top: 3,
    right: 12,
    fontSize: Fonts.size.small,
    lineHeight: 16,
    pointerEvents: 'none',
  },
});
