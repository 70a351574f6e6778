import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { itemHeight } from './styles';

/** Browsers tell no end of a scroll: a row that stays in the middle this long is the chosen one. */
const settlingTime = 100;
/** How long the wheel may take to turn to a row that was asked for. */
const turningTime = 600;

/** Follows the row in the middle of a scroll view, and tells each row that it settles on. */
export function useWheel(count: number, startIndex: number, onSettle: (index: number) => void) {
  const within = (index: number) => Math.max(0, Math.min(count - 1, index));
  const wheel = useRef<ScrollView>(null);
  const [middle, setMiddle] = useState(startIndex);
  const selected = within(middle);
  const told = useRef(selected);
  const turn = useRef<{ to: number; until: number }>(undefined);
  const isReduced = useReducedMotion();

  function tell(index: number) {
    if (told.current === index) return;
    told.current = index;
    onSettle(index);
  }

  const settle = useEffectEvent(tell);
  useEffect(() => {
    const timer = setTimeout(() => settle(selected), settlingTime);
    return () => clearTimeout(timer);
  }, [selected]);

  function turnTo(row: number) {
    const index = within(row);
    turn.current = { to: index, until: Date.now() + turningTime };
    setMiddle(index);
    tell(index);
    wheel.current?.scrollTo({ y: index * itemHeight, animated: !isReduced });
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // A wheel that is hidden reports that it stands at its top.
    if (nativeEvent.layoutMeasurement?.height === 0) return;
    const index = Math.round(nativeEvent.contentOffset.y / itemHeight);
    // The rows that a turn passes were not chosen.
    if (turn.current && turn.current.to !== index && Date.now() < turn.current.until) return;
    turn.current = undefined;
    setMiddle(index);
  }

  const showSelected = () => wheel.current?.scrollTo({ y: selected * itemHeight, animated: false });
  const onTouchMove = () => {
    turn.current = undefined;
  };

  return {
    selected,
    turnTo,
    wheel,
    scrollProps: { onScroll, onTouchMove, onContentSizeChange: showSelected },
  };
}
