/*
 * Shows the planned payments of one billing account as a row of cards that is swiped sideways,
 * with dots below for the position. PlannedPaymentCarousel loads the payments and chooses between
 * loader, failure view, cards and an empty gap. Cards measures the room it has and derives from
 * that one width the card size, the snapping, the side padding and the active dot.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { CardPagination } from '@/core/ui/CardPagination/CardPagination';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { H3Bold } from '@/core/ui/KRGText/typography';
import { LoadingCard } from '@/core/ui/LoadingCard/LoadingCard';
import { LoadingCardType } from '@/core/ui/LoadingCard/loadingCardTypes';
import { FailureView } from '@/core/ui/QueryView/stateViews';
import { snapsTo } from '@/packages/foundation/services/snapping';
import { usePlannedPayment, type PlannedPayment } from '../plannedPayments/usePlannedPayment';
import { PlannedPaymentCard } from './PlannedPaymentCard';

const GAP = 10;
/**
 * Used both as the section's top margin and as the height of the blank view, so an account without
 * payments still leaves this gap.
 */
const ROOM_ABOVE = 30;

function Cards({ payments }: { payments: PlannedPayment[] }) {
  const window = useWindowDimensions();
  // Starts with the window's width so that the first render has a usable size, then takes the
  // measured one. A measured width of 0 falls back to the window's.
  const [width, setWidth] = useState(window.width);
  const [active, setActive] = useState(0);
  const cardWidth = 0.9 * width;
  // The distance from one card's start to the next. With a width of 400 a card is 360 wide, the
  // step is 370 and the inset 20; a scroll offset of 370 gives dot 1, and so does 200, since 200 /
  // 370 rounds up.
  const step = cardWidth + GAP;
  const inset = (width - cardWidth) / 2;
  const snapping = snapsTo(step, 'x', inset);

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || window.width)}>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        {...snapping.props}
        style={snapping.listStyle}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setActive(Math.round(nativeEvent.contentOffset.x / step))}
        contentContainerStyle={[styles.cards, { paddingHorizontal: inset }]}
        data={payments}
        keyExtractor={({ serviceNumber }, index) => `${serviceNumber}/${index}`}
        renderItem={({ item }) => (
          <View style={snapping.itemStyle}>
            <PlannedPaymentCard item={item} width={cardWidth} />
          </View>
        )}
      />
      <CardPagination numberOfDots={payments.length} activeDotIndex={active} />
    </View>
  );
}

interface CarouselProps {
  billingAccountId: string;
  /** Tells the billing account from the customer's others. */
  name?: string | null;
}

export function PlannedPaymentCarousel({ billingAccountId, name }: CarouselProps) {
  const { data, isLoading, error, refetchFilteredPaymentInstructions } =
    usePlannedPayment(billingAccountId);
  // Blank only once loading has ended without an error; an empty list before that says nothing
  // yet.
  if (!isLoading && !error && data.length === 0) return <View style={styles.blank} />;

  return (
    <View style={styles.section}>
      <H3Bold i18nKey="payment_summary_next_payment_title" role="heading" style={styles.indented} />
      {!!name && (
        <KRGText regular style={styles.indented}>
          {name}
        </KRGText>
      )}
      {isLoading ? (
        <View style={[styles.indented, styles.loading]}>
          <LoadingCard type={LoadingCardType.PAYMENT_HEADER} style={styles.placeholder} />
        </View>
      ) : error ? (
        <FailureView onRetry={refetchFilteredPaymentInstructions} />
      ) : (
        <Cards payments={data} />
      )}
    </View>
  );
}

/**
 * The 5% margin matches the cards' inset, half of the tenth that a card leaves free, so heading,
 * name and loader line up with the first card. Change it together with the 0.9 in Cards.
 */
const styles = StyleSheet.create({
  blank: { height: ROOM_ABOVE },
  section: { marginTop: ROOM_ABOVE, marginBottom: Metrics.doubleBaseMargin },
  indented: { marginHorizontal: '5%' },
  loading: { height: 231, paddingTop: Metrics.baseMargin },
  placeholder: { width: '100%', height: 200 },
  cards: { gap: GAP, paddingVertical: Metrics.baseMargin },
});
