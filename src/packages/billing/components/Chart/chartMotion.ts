import type { RefObject } from 'react';
import type { Animated, ScrollView } from 'react-native';
import { Platform } from 'react-native';

import type { Bar, ChartEntry } from './chartData';

export const SELECTION_DURATION = 300;
export const COLUMN_WIDTH = 25;
/** The room before a January, which holds its year. */
export const YEAR_WIDTH = 36;
const CLOSED_GAP = 4;

export interface Selection {
  currentActiveIndex?: number;
  previousActiveIndex?: number;
}

export interface AnimationEnd extends Selection {
  /** false when another press interrupted it. */
  finished: boolean;
  data: readonly ChartEntry[];
  barsData: Bar[];
}

/** The gap after a bar and the opacity of its bubble, while the selection goes from 0 to 1. */
export function getBillAnimatedStyle(
  selection: Animated.Value,
  isNewYear: boolean,
  index: number,
  activeIndex?: number,
  previousIndex?: number,
) {
  const gap = isNewYear ? 122 : 95;
  const along = (inputRange: number[], outputRange: number[]) =>
    selection.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const styles = <Value>(marginRight: Value, opacity: Value) => ({
    marginRightAnimatedStyle: { marginRight },
    opacityAnimatedStyle: { opacity },
  });

  if (index === (activeIndex ?? previousIndex)) {
    return styles(along([0, 1], [CLOSED_GAP, gap]), along([0.5, 1], [0, 1]));
  }
  if (index === previousIndex)
    return styles(along([0, 1], [gap, CLOSED_GAP]), along([0, 0.65], [1, 0]));
  return styles(CLOSED_GAP, 0);
}

export type BarMotion = ReturnType<typeof getBillAnimatedStyle>;

type ListRef = RefObject<Pick<ScrollView, 'scrollTo' | 'scrollToEnd'> | null>;

export const scrollToEnd = (list: ListRef) => list.current?.scrollToEnd({ animated: true });

/** Brings the newest bars into view, the first time only. */
export function handleScrollViewAnimation(
  hasScrolled: boolean,
  setHasScrolled: (hasScrolled: boolean) => void,
  list: ListRef,
) {
  if (hasScrolled) return;
  setHasScrolled(true);
  scrollToEnd(list);
}

/** Keeps the bubble of one of the last two bars in view, and Android's list in its place. */
export function onBarAnimationEnd(
  offset: { x: number; y: number } | undefined,
  list: ListRef,
  { currentActiveIndex, previousActiveIndex, barsData }: AnimationEnd,
) {
  if (currentActiveIndex !== undefined) {
    if (currentActiveIndex >= barsData.length - 2) scrollToEnd(list);
  } else if (Platform.OS === 'android' && previousActiveIndex !== undefined && offset) {
    list.current?.scrollTo({ ...offset, animated: true });
  }
}
