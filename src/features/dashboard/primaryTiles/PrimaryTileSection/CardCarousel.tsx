/*
 * Lays cards side by side as absolutely placed pages and slides them by one animated position. A
 * drag sets that position directly, while a release, a cancel, an arrow key or a screen reader
 * action ends in settle, which limits the target, sets the page at once and animates the rest. The
 * parent hears of a new page when that animation ends. Rendering works from the page cut down to
 * the cards there are.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { translate } from '../model/tileTexts';
import { getNewPageIndex } from './getNewPageIndex';
import { useSwipe } from './useSwipe';

interface CardCarouselProps<Card> {
  cards: readonly Card[];
  renderCard: (card: Card, index: number, isInFront: boolean) => ReactNode;
  /** What a screen reader calls the whole. */
  label: string;
  swipeDuration: number;
  onSwipeStart?: () => void;
  onSwipeCancel?: () => void;
  /** Told how far the front card has been dragged. */
  onDrag?: (offset: number) => void;
  onSwiped: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const isWeb = Platform.OS === 'web';
/** How much a card gives way where no other follows. */
const RESISTANCE = 0.25;
const steps: Partial<Record<string, number>> = {
  increment: 1,
  decrement: -1,
  ArrowRight: 1,
  ArrowLeft: -1,
};

/** Pages through any number of cards; only the one in front and its two neighbours are drawn. */
export function CardCarousel<Card>({
  cards,
  renderCard,
  label,
  swipeDuration,
  onSwipeStart,
  onSwipeCancel,
  onDrag,
  onSwiped,
  style,
  testID,
}: CardCarouselProps<Card>) {
  const { width } = useWindowDimensions();
  const isReduced = useReducedMotion();
  // Counted in cards, not pixels: 1.5 is halfway between the second and the third. Held in state
  // so that one value survives all renders.
  const [position] = useState(() => new Animated.Value(0));
  const [page, setPage] = useState(0);
  const [isDragged, setDragged] = useState(false);
  const last = Math.max(0, cards.length - 1);
  // When the list shrinks, the page may point past its end; this keeps a real card in front until
  // the effect below has caught up. With no cards it is 0.
  const index = Math.min(page, last);

  function settle(wanted: number) {
    const next = Math.max(0, Math.min(wanted, last));
    setPage(next);
    setDragged(false);
    // The callback compares with the page of the render that called settle, so a release that
    // stays put reports a cancel. Animated also runs it when the slide is stopped early, so a new
    // drag in mid-slide still reports the page reached.
    Animated.timing(position, {
      toValue: next,
      duration: isReduced ? 0 : swipeDuration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: !isWeb,
    }).start(() => (next === page ? onSwipeCancel?.() : onSwiped(next)));
  }

  const goBackToLast = useEffectEvent(() => settle(last));
  const isPastEnd = page > last;
  // Brings page and position back once cards have gone: on page 4 with 2 as the last, the next
  // frame slides to 2 and reports it through onSwiped.
  useEffect(() => {
    if (!isPastEnd) return undefined;
    const frame = requestAnimationFrame(() => goBackToLast());
    return () => cancelAnimationFrame(frame);
  }, [isPastEnd]);

  const swipe = useSwipe({
    onStart() {
      position.stopAnimation();
      setDragged(true);
      onSwipeStart?.();
    },
    onMove(offset) {
      const isAtEnd = offset > 0 ? index === 0 : index === last;
      // Dragging right has a positive offset and leads to the previous card. At a width of 400,
      // 100 to the right of card 1 gives 0.75; on card 0, where nothing precedes, only -0.0625.
      position.setValue(index - (offset / width) * (isAtEnd ? RESISTANCE : 1));
      onDrag?.(offset);
    },
    // A flick moves exactly one card, however short: to the left the offset is negative, so the
    // index grows by one. A slower release depends on the distance.
    onRelease: (offset, isFlick) =>
      settle(isFlick ? index - Math.sign(offset) : getNewPageIndex(cards.length, index, offset)),
    onCancel: () => settle(index),
  });

  // Takes both key names and accessibility action names; others are not in the table and do
  // nothing.
  function step(name: string) {
    const by = steps[name];
    if (by) settle(index + by);
  }

  const count = cards.length;
  const paging = isWeb
    ? { tabIndex: 0 as const, onKeyDown: ({ key }: { key: string }) => step(key) }
    : {};

  // The slice ends before index + 2, so card 3 of many draws 2, 3 and 4, and card 0 draws 0 and 1.
  const first = Math.max(0, index - 1);
  return (
    <View
      {...(count > 1 && { ...swipe, ...paging })}
      role="group"
      aria-label={label}
      style={[styles.stage, style]}
      testID={testID}
    >
      {count > 1 && !isWeb && (
        <View
          accessible
          accessibilityRole="adjustable"
          accessibilityLabel={label}
          accessibilityValue={{ text: getPageText(index, count) }}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName)}
          style={styles.pager}
        />
      )}
      {cards.slice(first, index + 2).map((card, offset) => {
        const place = first + offset;
        // With the position at 1, card 2 lies one full width to the right; at 2 it fills the
        // stage, at 3 it is one width to the left.
        const translateX = position.interpolate({
          inputRange: [place - 1, place + 1],
          outputRange: [width, -width],
        });
        // The key is the place in the whole list, not in the slice, so a neighbour stays mounted
        // when it comes to the front.
        return (
          <Animated.View
            key={place}
            aria-hidden={place !== index}
            style={[
              styles.page,
              { transform: [{ translateX }] },
              // A browser would take the end of a drag for a click on the card.
              isDragged && isWeb && styles.untouchable,
            ]}
          >
            {renderCard(card, place, place === index)}
          </Animated.View>
        );
      })}
    </View>
  );
}

export const getPageText = (index: number, count: number) =>
  `${index + 1} ${translate('limited_data_primary_tile_body')} ${count}`;

const styles = StyleSheet.create({
  stage: isWeb ? ({ touchAction: 'pan-y', userSelect: 'none' } as ViewStyle) : {},
  page: { position: 'absolute', inset: 0 },
  pager: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 16,
    zIndex: 1,
    pointerEvents: 'none',
  },
  untouchable: { pointerEvents: 'none' },
});
