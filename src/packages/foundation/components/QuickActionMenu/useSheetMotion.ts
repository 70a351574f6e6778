/*
 * Turns a visibility flag into two animated values, one for the sheet and one for its backdrop,
 * and a flag that tells whether to draw them. Showing draws first and then animates to 1; hiding
 * animates the sheet to 0 and only then stops drawing.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';

export interface SheetEvents {
  onModalWillShow?: () => void;
  onModalShow?: () => void;
  onModalWillHide?: () => void;
  onModalHide?: () => void;
}

const useNativeDriver = Platform.OS !== 'web';

/** Slides a sheet in and out, and keeps it drawn until it has left. */
export function useSheetMotion(isVisible: boolean, events: SheetEvents) {
  const [sheet] = useState(() => new Animated.Value(0));
  const [backdrop] = useState(() => new Animated.Value(0));
  // Falls behind isVisible on the way out only: the render that shows the sheet sets it at once,
  // the end of the hiding slide clears it.
  const [isDrawn, setDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setDrawn(true);

  const isReduced = useReducedMotion();
  const move = useEffectEvent((value: Animated.Value, toValue: number, duration: number) =>
    Animated.timing(value, {
      toValue,
      duration: isReduced ? 0 : duration,
      easing: toValue === 1 ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver,
    }),
  );

  // A slide is also cut short when its view goes, as when the sheet gives way to another modal.
  const lastSlide = useRef<object>(undefined);
  useLayoutEffect(() => () => void (lastSlide.current = undefined), []);
  const slide = useEffectEvent((toValue: number, duration: number, onEnd: () => void) => {
    const animation = move(sheet, toValue, duration);
    // Recorded before start: starting stops a slide still running on the same value, and that
    // one's callback must already find itself replaced, or it would report its end.
    lastSlide.current = animation;
    animation.start(({ finished }) => {
      if (lastSlide.current !== animation) return;
      if (!finished) sheet.setValue(toValue);
      onEnd();
    });
  });

  const show = useEffectEvent(() => {
    events.onModalWillShow?.();
    move(backdrop, 1, 650).start();
    slide(1, 340, () => events.onModalShow?.());
  });
  const hide = useEffectEvent(() => {
    events.onModalWillHide?.();
    // The backdrop goes at once, without a fade, which also ends a fade-in still running.
    backdrop.setValue(0);
    slide(0, 220, () => {
      setDrawn(false);
      events.onModalHide?.();
    });
  });

  // Keeps a sheet that mounts hidden from running hide and its events.
  const wasVisible = useRef(false);
  useEffect(() => {
    if (isVisible) show();
    else if (wasVisible.current) hide();
    wasVisible.current = isVisible;
  }, [isVisible]);

  return { sheet, backdrop, isDrawn };
}
