import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

interface Drag {
  /** The way since the finger came down. */
  dx: number;
  dy: number;
  /** Where the finger is in the window. */
  x: number;
  y: number;
}

interface DragHandlers {
  /** Asked at each move until it says yes; the touch is then taken from whatever is pressed. */
  claims: (drag: Drag) => boolean;
  onStart?: (drag: Drag) => void;
  onMove: (drag: Drag) => void;
  /** Also when the system takes the touch away. */
  onEnd: (drag: Drag) => void;
}

/** Properties that let a view be dragged by a finger or a mouse. */
export function useDrag({
  claims,
  onStart,
  onMove,
  onEnd,
}: DragHandlers): GestureResponderHandlers {
  const origin = useRef<{ x: number; y: number }>(undefined);
  const last = useRef<Drag>({ dx: 0, dy: 0, x: 0, y: 0 });

  function follow({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    const { x, y } = origin.current ?? { x: pageX, y: pageY };
    last.current = { dx: pageX - x, dy: pageY - y, x: pageX, y: pageY };
    return last.current;
  }
  function end() {
    origin.current = undefined;
    onEnd(last.current);
  }

  return {
    onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }) {
      origin.current = { x: pageX, y: pageY };
      return false;
    },
    onMoveShouldSetResponder: (event) => !!origin.current && claims(follow(event)),
    onResponderGrant() {
      onStart?.(last.current);
      // Keeps a scroll view around it from taking over on Android.
      return true;
    },
    onResponderMove: (event) => onMove(follow(event)),
    onResponderTerminationRequest: () => false,
    onResponderRelease: end,
    onResponderTerminate: end,
  };
}
