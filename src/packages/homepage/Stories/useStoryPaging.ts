import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, useWindowDimensions } from 'react-native';

import { useDrag } from '@/packages/foundation/hooks/useDrag';
import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';

const TURN = 300;
const ENTRANCE = 600;
/** How far a finger goes before it drags, before the story turns, and before the viewer closes. */
const SLACK = 10;
const TURNING_DRAG = 60;
const CLOSING_DRAG = 120;

/**
 * Moves through stories with these numbers of pages: by taps, by the clock and by drags. Going on
 * from the last page or pulling down ends the viewer.
 */
export function useStoryPaging(
  pageCounts: number[],
  start: number,
  onClose: (visited: number[]) => void,
) {
  const { width, height } = useWindowDimensions();
  const isReduced = useReducedMotion();
  /** In stories: a whole number shows one face of the cube. */
  const [position] = useState(() => new Animated.Value(start));
  /** How far the viewer lies below its place. */
  const [drop] = useState(() => new Animated.Value(height));
  /** A new `run` starts the page's bar again. */
  const [at, setAt] = useState({ story: start, page: 0, run: 0 });
  const [isSwiping, setSwiping] = useState(false);
  const visited = useRef(new Set([start]));
  const isPulling = useRef(false);
  const last = pageCounts.length - 1;

  useEffect(() => {
    const rise = Animated.timing(drop, {
      toValue: 0,
      duration: isReduced ? 0 : ENTRANCE,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    rise.start();
    return () => [drop, position].forEach((value) => value.stopAnimation());
  }, [drop, position, isReduced]);

  const close = () => onClose([...visited.current]);
  const showPage = (page: number) => setAt({ ...at, page, run: at.run + 1 });

  function turnTo(story: number) {
    setSwiping(true);
    visited.current.add(story);
    // Never at once: the click that follows a mouse's drag must find the cube turning.
    const motion = { duration: isReduced ? 1 : TURN, useNativeDriver: false };
    Animated.parallel([
      Animated.timing(position, { ...motion, toValue: story }),
      Animated.timing(drop, { ...motion, toValue: 0 }),
    ]).start(() => {
      if (story !== at.story) setAt({ story, page: 0, run: 0 });
      setSwiping(false);
    });
  }

  function onNext() {
    if (isSwiping) return;
    if (at.page + 1 < (pageCounts[at.story] ?? 0)) showPage(at.page + 1);
    else if (at.story < last) turnTo(at.story + 1);
    else close();
  }
  function onPrev() {
    if (isSwiping) return;
    if (at.page === 0 && at.story > 0) turnTo(at.story - 1);
    else showPage(Math.max(at.page - 1, 0));
  }

  const within = (shift: number) =>
    Math.min(Math.max(at.story + shift, at.story - 1, 0), at.story + 1, last);
  const dragHandlers = useDrag({
    claims: ({ dx, dy }) => !isSwiping && (Math.abs(dx) > SLACK || dy > SLACK),
    onStart({ dx, dy }) {
      isPulling.current = dy > Math.abs(dx);
      setSwiping(true);
    },
    onMove: ({ dx, dy }) =>
      isPulling.current ? drop.setValue(Math.max(dy, 0)) : position.setValue(within(-dx / width)),
    onEnd({ dx, dy }) {
      if (isPulling.current && dy > CLOSING_DRAG) return close();
      const turns = !isPulling.current && Math.abs(dx) > TURNING_DRAG;
      turnTo(within(turns ? -Math.sign(dx) : 0));
    },
  });

  /** Turns a story about the edge that it shares with its neighbour. */
  function faceOf(story: number) {
    const follow = <Value extends number[] | string[]>(outputRange: Value) =>
      position.interpolate({
        inputRange: [story - 1, story - 0.001, story, story + 1],
        outputRange,
        extrapolate: 'clamp',
      });
    const half = width / 2;
    return {
      opacity: position.interpolate({
        inputRange: [story - 1, story, story + 1],
        outputRange: [0.4, 1, 0.4],
        extrapolate: 'clamp',
      }),
      transform: [
        { perspective: 2 * width },
        { translateX: follow([half, -half, half, -half]) },
        { rotateY: follow(['90deg', '0deg', '0deg', '-90deg']) },
        { translateX: follow([half, half, -half, -half]) },
      ],
    };
  }

  return {
    activeIndex: at.story,
    page: at.page,
    run: at.run,
    isSwiping,
    drop,
    faceOf,
    dragHandlers,
    onNext,
    onPrev,
    close,
  };
}
