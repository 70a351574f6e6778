/*
 * Draws a title above a list and turns the list's visibility and scroll events into init, dispose
 * and onScroll calls on the card handles. The visible rows are remembered by key with their index,
 * so cards can be stopped when the screen is left and started again on return. Two paths start
 * cards, the visibility handler and the effect after each drawing, which is why init has to bear
 * repeated calls.
 */
import { useCallback, useEffect, useRef, useState, type ReactElement, type Ref } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type TextStyle,
  type ViewToken,
} from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Fonts, Metrics, useTheme } from '@/packages/foundation/themes';
import { LIST_OVERHANG } from '../feature/layout';
import type { DiscoverCardHandle, DiscoverItem } from './discoverItem';

interface DiscoverSectionProps {
  /** A catalogue key. */
  title: string;
  /** The list; it is given what it needs to report its scrolling and its visible items. */
  dashboardDiscover: ReactElement<Partial<FlatListProps<DiscoverItem>>>;
  /** The drawn cards by their position. */
  cardsRefs: Map<number, DiscoverCardHandle | null>;
  setDiscoverRef?: Ref<View>;
  isCurrentScreen?: boolean;
  /** A modal covers the screen. */
  isBackground?: boolean;
  headerTitleStyle?: StyleProp<TextStyle>;
}

/**
 * A row counts as visible after 15 percent of it has shown for 500 ms, so rows flicked past are
 * not started. The object sits outside the component because FlatList does not accept a changed
 * viewabilityConfig.
 */
const viewabilityConfig = { minimumViewTime: 500, itemVisiblePercentThreshold: 15 };

/** The titled list under the main cards. It tells each card when it is seen and when no longer. */
export function DiscoverSection({
  title,
  dashboardDiscover,
  cardsRefs,
  setDiscoverRef,
  isCurrentScreen,
  isBackground,
  headerTitleStyle,
}: DiscoverSectionProps) {
  const { headerTitleColor } = useTheme().colors;
  const [scrollY] = useState(() => new Animated.Value(0));
  const [currentDisplayedItems] = useState(() => new Map<string, number>());
  // An undefined isCurrentScreen does not count as away, yet the effect below starts cards only
  // when it is true. Without the prop, starting is left to the visibility handler.
  const isAway = isCurrentScreen === false || !!isBackground;
  const wasAway = useRef(isAway);

  // This callback keeps its identity while both maps stay the same, so it must read the away state
  // from the ref; a captured isAway would go stale.
  const handleItemsInViewPort = useCallback(
    ({ changed }: { changed: ViewToken[] }) => {
      // Rows that left are handled first, so their cards are stopped before new ones start. A null
      // index becomes -1, which matches no card.
      for (const { key, index } of changed.filter(({ isViewable }) => !isViewable)) {
        currentDisplayedItems.delete(key);
        cardsRefs.get(index ?? -1)?.dispose?.();
      }
      for (const { key, index } of changed.filter(({ isViewable }) => isViewable)) {
        currentDisplayedItems.set(key, index ?? -1);
        // A row that appears while the screen is away is recorded but not started; the effect
        // starts it when the screen returns.
        if (!wasAway.current) cardsRefs.get(index ?? -1)?.init?.();
      }
    },
    [cardsRefs, currentDisplayedItems],
  );

  // After every drawing: a card that has just got its content has not been started yet.
  useEffect(() => {
    // True just for the drawing in which away turns from false to true, so visible cards are
    // disposed once, not again on later drawings while away. The ref must be updated after this
    // comparison.
    const hasLeft = isAway && !wasAway.current;
    wasAway.current = isAway;
    for (const index of currentDisplayedItems.values()) {
      if (hasLeft) cardsRefs.get(index)?.dispose?.();
      else if (isCurrentScreen && !isAway) cardsRefs.get(index)?.init?.();
    }
  });

  // The element is drawn again from its type so the handlers can be added; placed after its own
  // props, they replace any it carried.
  const List = dashboardDiscover.type;

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    scrollY.setValue(nativeEvent.contentOffset.y);
    // The handles get the same Animated.Value, not a number, so a card can bind styles to it.
    cardsRefs.forEach((card) => card?.onScroll?.(scrollY));
  }

  return (
    <View ref={setDiscoverRef} collapsable={false} style={styles.section} testID="DBdiscoverView">
      <KRText
        role="heading"
        aria-level={2}
        i18nKey={title}
        style={[styles.title, { color: headerTitleColor }, headerTitleStyle]}
        testID="DBdiscoverTitle"
      />
      <View testID="DBdiscoverViewWrapper">
        <List
          {...dashboardDiscover.props}
          viewabilityConfig={viewabilityConfig}
          onViewableItemsChanged={handleItemsInViewPort}
          onScroll={onScroll}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 12, paddingBottom: LIST_OVERHANG },
  title: {
    ...Fonts.type.bold,
    fontSize: 28,
    lineHeight: 37.4,
    marginBottom: 16,
    marginHorizontal: Metrics.mainContentPadding,
  },
});
