/*
 * Lays cards out in a horizontal list and slides them in on OPEN and out on CLOSE. One animated
 * value, `away`, drives all of them; `offset` turns it into a distance for each card from its
 * index and the current scroll position. The effect picks the slide from `trayAction`, while
 * reduced motion or `isStill` leaves the cards at rest.
 */
import { useLayoutEffect, useState, type ReactElement } from 'react';
import {
  Animated,
  FlatList,
  I18nManager,
  StyleSheet,
  useWindowDimensions,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { Metrics } from '@/packages/foundation/themes';
import { useNativeDriver } from '../animations/AnimationManager';
import { play } from '../animations/hooks';
import { Tray_Actions_Types, type TrayAction } from '../types';

const { OPEN, CLOSE } = Tray_Actions_Types;

interface CardRowProps {
  items: ReactElement[];
  /** What the cards slide in or out with. */
  trayAction?: TrayAction;
  isVisible?: boolean;
  isStill?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Cards side by side. The farther one stands the farther it travels, so the row unrolls. */
export function CardRow({ items, trayAction, isVisible, ...row }: CardRowProps) {
  const { width } = useWindowDimensions();
  const isStill = useReducedMotion() || row.isStill;
  // 0 puts the cards in their places, 1 puts them fully off the screen. The state initializer
  // keeps one value for the life of the row.
  const [away] = useState(() => new Animated.Value(0));
  const [scrollX] = useState(() => new Animated.Value(0));
  // Cards that come late appear in their places.
  const [slidesIn] = useState(!isStill);

  // A layout effect, so that the starting position is set before the first paint; otherwise the
  // cards would flash in place before sliding in. What `slide` returns becomes the effect's
  // cleanup.
  useLayoutEffect(() => {
    const slide = (toValue: number, duration: number, delay = 0) =>
      play(Animated.timing(away, { toValue, duration, delay, useNativeDriver }));
    const isOpening = trayAction === OPEN && slidesIn && !isStill;
    // While the row is opening but not yet visible, the cards wait at 1. In other cases they go to
    // 0, which is also where the slide out begins.
    away.setValue(Number(isOpening));
    if (isOpening && isVisible) return slide(0, 180, 333);
    if (trayAction === CLOSE && !isStill) return slide(1, 100);
  }, [away, trayAction, isVisible, isStill, slidesIn]);

  function offset(index: number) {
    // With 5 items, the card at index 2 travels the width plus 2 card widths when visible, and the
    // width plus 7 when not.
    const place = isVisible ? index : items.length + index;
    // The scroll position is added because a scrolled card starts that much farther to the left
    // and would otherwise stop short of the edge.
    const way = Animated.add(scrollX, width + place * Metrics.galleryCardWidth);
    return Animated.multiply(Animated.multiply(away, I18nManager.isRTL ? -1 : 1), way);
  }

  return (
    <FlatList
      horizontal
      data={items}
      renderItem={({ item, index }) => (
        <Animated.View style={{ transform: [{ translateX: offset(index) }] }}>{item}</Animated.View>
      )}
      onScroll={({ nativeEvent }) => scrollX.setValue(nativeEvent.contentOffset.x)}
      showsHorizontalScrollIndicator={false}
      style={[styles.row, row.style]}
      contentContainerStyle={[styles.content, row.contentStyle]}
      testID="subTrayRow"
    />
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  content: { paddingLeft: 16, paddingRight: 8 },
});
