/*
 * Draws one card per id in a horizontal list that snaps from card to card, and reports on
 * scrolling which card counts as the active one. Snapping, spacing and the index all rest on the
 * same measures.
 */
import type { ReactNode } from 'react';
import { FlatList, View, type ViewStyle } from 'react-native';

import { Metrics } from '@/core/theme';
import { BILLING_CARD_WIDTH } from '@/graphql/model/billState/billingCardStyle';
import { snapsTo } from '@/packages/foundation/services/snapping';

interface BillingCardListProps {
  ids: string[];
  renderCard: (id: string) => ReactNode;
  /** Told of the first card that is at least half in view. */
  onActiveIndexChange: (index: number) => void;
}

const GAP = 10;
/**
 * The distance between the starts of two neighbouring cards. It must agree with the gap in the
 * content style, or snapping and index drift further off with each card.
 */
const STEP = BILLING_CARD_WIDTH + GAP;
const MARGIN = Metrics.QMA12.horizontalMargin;

/**
 * The middle of card i lies at MARGIN + i * STEP + half a width. At an offset of MARGIN plus half
 * a width the result is 0, and just past it 1.
 */
const firstInView = (offset: number) =>
  Math.ceil((offset - MARGIN - BILLING_CARD_WIDTH / 2) / STEP);

/**
 * The index is clamped, since near the start the formula can go below 0 and at the end beyond the
 * last card. An empty list would report -1.
 */
export function BillingCardList({ ids, renderCard, onActiveIndexChange }: BillingCardListProps) {
  return (
    <FlatList
      horizontal
      data={ids}
      keyExtractor={(id) => id}
      renderItem={({ item }) => (
        <View style={[stretching, snap.itemStyle]}>{renderCard(item)}</View>
      )}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={content}
      onScroll={({ nativeEvent }) =>
        onActiveIndexChange(
          Math.min(ids.length - 1, Math.max(0, firstInView(nativeEvent.contentOffset.x))),
        )
      }
      scrollEventThrottle={16}
      style={snap.listStyle}
      {...snap.props}
      testID="payers"
    />
  );
}

const snap = snapsTo(STEP, 'x', MARGIN);
// Gives all cards the height of the highest.
const stretching: ViewStyle = { flexDirection: 'row' };
const content: ViewStyle = { gap: GAP, paddingHorizontal: MARGIN };
