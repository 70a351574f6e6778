/*
 * Lists the product cards in a row or a column and tells the store which service number is in
 * front. Cell sizes are computed, not measured, so card size, gap and cell padding have to agree.
 * Scrolling reports the cards in view to noteNumber, which dispatches the first one's number when
 * it differs from the last one noted.
 */
import { memo, useCallback, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';

import { useAppDispatch } from '@/core/store/hooks';
import { setServiceNumberFromDashboard } from '@/core/store/slices/currentAccount';
import { CARD_GAP, CARD_HEIGHT, useCardWidth } from './cardSize';
import { ProductCard } from './ProductCard';
import type { ProductSelectorItem } from './productSelectorItem';

interface ProductListProps {
  entries: readonly ProductSelectorItem[];
  /** A new one takes the list back to its beginning. */
  filter: object;
  isHorizontal?: boolean;
  shouldStretch?: boolean;
  margin: number;
}

interface EntryProps {
  entry: ProductSelectorItem;
  index: number;
  shouldStretch?: boolean;
}

/**
 * An entry may draw itself through renderCard; when that is absent or returns null, the usual card
 * is drawn. Thanks to memo a card is drawn again only when its entry, index or stretch changes.
 */
const Entry = memo(({ entry, index, shouldStretch }: EntryProps) => {
  const place = { index, shouldStretch, testID: `product_${index}` };
  return entry.renderCard?.(entry, place) ?? <ProductCard {...entry} {...place} />;
});
Entry.displayName = 'Entry';

/**
 * Kept outside the component because FlatList does not support a viewabilityConfig that changes
 * between renders. The same holds for the handler, hence the useCallback below.
 */
const viewabilityConfig = { itemVisiblePercentThreshold: 70 };

/** Draws the cards in view and a screenful on either side. */
export const ProductList = memo(
  ({ entries, filter, isHorizontal, shouldStretch, margin }: ProductListProps) => {
    const dispatch = useAppDispatch();
    const width = useCardWidth(shouldStretch);
    // Must equal the real size of a cell along the scroll direction, gap included. With a width of
    // 300 and a gap of 10 the third card starts at 620; a mismatch would misplace cards and
    // snapping.
    const length = (isHorizontal ? width : CARD_HEIGHT) + CARD_GAP;

    const list = useRef<FlatList<ProductSelectorItem>>(null);
    // The filter is compared by identity, so a caller that builds a new object on each render
    // would send the list back each time.
    useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [filter]);

    // A turn of the phone shows other cards beside the same first one.
    const noted = useRef('');
    const noteNumber = useCallback(
      ({ viewableItems }: { viewableItems: ViewToken<ProductSelectorItem>[] }) => {
        const serviceNumber = viewableItems[0]?.item.serviceNumber;
        // An empty view or a card without a number leaves the last number standing.
        if (!serviceNumber || serviceNumber === noted.current) return;
        noted.current = serviceNumber;
        dispatch(setServiceNumberFromDashboard(serviceNumber));
      },
      [dispatch],
    );

    return (
      <FlatList
        ref={list}
        data={entries}
        keyExtractor={({ serviceNumber }, index) => serviceNumber || `place ${index}`}
        renderItem={({ item, index }) => (
          <View style={isHorizontal ? styles.inRow : styles.inColumn}>
            <Entry entry={item} index={index} shouldStretch={shouldStretch} />
          </View>
        )}
        getItemLayout={(_, index) => ({ length, offset: length * index, index })}
        horizontal={isHorizontal}
        showsHorizontalScrollIndicator={false}
        snapToInterval={isHorizontal ? length : undefined}
        initialNumToRender={isHorizontal ? 2 : 3}
        maxToRenderPerBatch={2}
        windowSize={3}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={noteNumber}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ paddingLeft: margin, paddingRight: margin - CARD_GAP }}
        testID="productSelectorFlatList"
      />
    );
  },
);
ProductList.displayName = 'ProductList';

/**
 * The gap is padding inside each cell, so the last card brings one too; in a row the list's right
 * padding is smaller by that much.
 */
const styles = StyleSheet.create({
  // The room below is for the shadow.
  inRow: { paddingRight: CARD_GAP, paddingBottom: 4 },
  inColumn: { paddingBottom: CARD_GAP },
});
