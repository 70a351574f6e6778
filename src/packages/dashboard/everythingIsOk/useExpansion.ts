import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Dimensions, Platform, useWindowDimensions } from 'react-native';

import { useBackAction } from '@/packages/foundation/hooks/useBackAction';
import { useDrag } from '@/packages/foundation/hooks/useDrag';
import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { DIRECTIONS, getDirection, MIN_HEADER_SIZE } from './status';

export interface ExpansionProps {
  /** Without it the banner neither opens nor closes. */
  expandable?: boolean;
  /** Told true when the banner has come to rest closed, false when it moves or has opened. */
  onExpantionChange?: (isCollapsed: boolean) => void;
  /** Handed the height whenever the banner starts to run open or closed. */
  getAnimationValue?: (height: Animated.Value) => void;
}

/** How long the banner runs; outside Android a released drag takes only the share that is left. */
export function runDuration(isOpen: boolean, openHeight: number, releasedAt?: number) {
  if (Platform.OS === 'android') return 800;
  if (releasedAt === undefined) return 400;
  return (400 * (isOpen ? releasedAt : openHeight - releasedAt + MIN_HEADER_SIZE)) / openHeight;
}

/** The height of the banner, and the taps, drags and back actions that change it. */
export function useExpansion({ expandable, onExpantionChange, getAnimationValue }: ExpansionProps) {
  const windowHeight = useWindowDimensions().height;
  // A browser's screen is the monitor.
  const openHeight = Platform.OS === 'web' ? windowHeight : Dimensions.get('screen').height;
  const isReduced = useReducedMotion();
  const [height] = useState(() => new Animated.Value(MIN_HEADER_SIZE));
  const [isOpen, setOpen] = useState(false);
  const [isDragged, setDragged] = useState(false);
  const [run, setRun] = useState<{ duration: number }>();

  function toggle(releasedAt?: number) {
    setDragged(false);
    if (!expandable || run) return;
    onExpantionChange?.(false);
    getAnimationValue?.(height);
    // Never at once: the click that follows a mouse's drag must find the banner running.
    setRun({ duration: isReduced ? 1 : runDuration(isOpen, openHeight, releasedAt) });
  }
  const close = () => void (isOpen && toggle());

  const rest = useEffectEvent(() => {
    setRun(undefined);
    setOpen(!isOpen);
    onExpantionChange?.(isOpen);
  });
  useEffect(() => {
    if (!run) return height.setValue(isOpen ? openHeight : MIN_HEADER_SIZE);
    const toValue = isOpen ? MIN_HEADER_SIZE : openHeight;
    const motion = Animated.timing(height, { ...run, toValue, useNativeDriver: false });
    motion.start(({ finished }) => finished && rest());
    return () => motion.stop();
  }, [run, isOpen, height, openHeight]);

  useBackAction(isOpen, close);

  const isMovement = (drag: { dy: number }) =>
    getDirection(drag) === (isOpen ? DIRECTIONS.up : DIRECTIONS.down);
  const dragHandlers = useDrag({
    claims: (drag) => !!expandable && !run && isMovement(drag),
    onStart() {
      setDragged(true);
      onExpantionChange?.(false);
    },
    onMove(drag) {
      if (isMovement(drag) && drag.y > MIN_HEADER_SIZE) height.setValue(drag.y);
    },
    onEnd: () => height.stopAnimation(toggle),
  });

  return { height, openHeight, isOpen, isMoving: isDragged || !!run, toggle, close, dragHandlers };
}
