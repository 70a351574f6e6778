import { useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';

/** A finger that has moved less is still tapping. */
const SLACK = 8;
/** A short movement counts as a flick from this length and speed on, in points and per millisecond. */
const FLICK = { length: 24, speed: 0.35 };

interface SwipeEvents {
  onStart: () => void;
  onMove: (offset: number) => void;
  onRelease: (offset: number, isFlick: boolean) => void;
  onCancel: () => void;
}

/** The handlers by which a view takes sideways movements from all that it holds. */
export function useSwipe({ onStart, onMove, onRelease, onCancel }: SwipeEvents): ViewProps {
  const touch = useRef({ x: 0, y: 0, time: 0, offset: 0 });

  function follow({ nativeEvent }: GestureResponderEvent) {
    touch.current.offset = nativeEvent.pageX - touch.current.x;
    return touch.current.offset;
  }

  return {
    onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY } }) => {
      touch.current = { x: pageX, y: pageY, time: Date.now(), offset: 0 };
      return false;
    },
    onMoveShouldSetResponderCapture: (event) =>
      Math.abs(follow(event)) >
      Math.max(SLACK, Math.abs(event.nativeEvent.pageY - touch.current.y)),
    onResponderGrant: () => {
      onStart();
      // Keeps Android's scrolling screen from taking the finger away.
      return true;
    },
    onResponderMove: (event) => onMove(follow(event)),
    onResponderTerminationRequest: () => false,
    onResponderRelease: () => {
      const { offset, time } = touch.current;
      const length = Math.abs(offset);
      onRelease(offset, length > FLICK.length && length > FLICK.speed * (Date.now() - time));
    },
    onResponderTerminate: onCancel,
  };
}
