/*
 * Moves a bubble between collapsed, expanded and aside by animating its width and horizontal
 * offset. The moves and the drag handlers share one timer, so at most one move aside is waiting at
 * a time, and a flag that tells whether the bubble has come to rest at the side. Expanding leads
 * on to a move aside, and unmounting stops the timer and both values.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { useDrag } from '@/packages/foundation/hooks/useDrag';
import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { useBubbleSizes } from '../layout';

/** The moves of the bubble. Once it has spoken it waits for `pause`, then makes way. */
export function useBubbleMotion(pause: number | undefined, canDrag: boolean) {
  const sizes = useBubbleSizes();
  // With reduced motion every duration becomes 0 but delays stay, so the bubble jumps and still
  // keeps its timing.
  const pace = useReducedMotion() ? 0 : 1;
  const [width] = useState(() => new Animated.Value(sizes.collapsed));
  const [position] = useState(() => new Animated.ValueXY());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isAside = useRef(false);
  const dragStart = useRef(0);

  const glide = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
    Animated.timing(value, { toValue, duration: duration * pace, delay, useNativeDriver: false });

  function moveAside(delay = 0) {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      // An interrupted move reports `finished` as false, so the flag is set only when the bubble
      // really arrives.
      Animated.parallel([
        glide(width, sizes.aside, 400),
        glide(position.x, sizes.asideOffset, 400),
      ]).start(({ finished }) => (isAside.current = finished));
    }, delay);
  }

  function expand() {
    glide(width, sizes.expanded, 400, 500).start(({ finished }) => finished && moveAside(pause));
  }

  /** Tells `then` whether the bubble got there, and whether it came from the side. */
  function collapse(then?: (finished: boolean, wasAside: boolean) => void) {
    // Read before the reset below, or `then` would be told false every time.
    const wasAside = isAside.current;
    isAside.current = false;
    clearTimeout(timer.current);
    Animated.parallel([glide(position.x, 0, 300), glide(width, sizes.collapsed, 200)]).start(
      ({ finished }) => then?.(finished, wasAside),
    );
  }

  const dragHandlers = useDrag({
    claims: ({ dx }) => canDrag && Math.abs(dx) > 5,
    onStart() {
      clearTimeout(timer.current);
      // Stopping yields the present offset, to which onMove adds dx: from 100, a drag of -30 gives
      // 70.
      position.x.stopAnimation((x) => (dragStart.current = x));
      glide(width, sizes.expanded, 50).start();
    },
    onMove({ x, dx }) {
      if (x > 60 && x < sizes.windowWidth - 20) position.x.setValue(dragStart.current + dx);
    },
    onEnd({ dx }) {
      // A drag to the right goes aside at once; any other returns to 0 and waits for `pause`
      // again.
      if (dx > 0) return moveAside();
      glide(position.x, 0, 100).start(({ finished }) => {
        if (!finished) return;
        isAside.current = false;
        moveAside(pause);
      });
    },
  });

  useEffect(() => width.setValue(sizes.collapsed), [width, sizes.collapsed]);
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      width.stopAnimation();
      position.stopAnimation();
    },
    [width, position],
  );

  return { sizes, width, position, dragHandlers, expand, collapse, moveAside };
}
