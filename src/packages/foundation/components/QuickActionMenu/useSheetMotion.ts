import { useEffect, useEffectEvent, useRef, useState } from 'react';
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

  const show = useEffectEvent(() => {
    events.onModalWillShow?.();
    move(backdrop, 1, 650).start();
    move(sheet, 1, 340).start(({ finished }) => finished && events.onModalShow?.());
  });
  const hide = useEffectEvent(() => {
    events.onModalWillHide?.();
    backdrop.setValue(0);
    move(sheet, 0, 220).start(({ finished }) => {
      if (!finished) return;
      setDrawn(false);
      events.onModalHide?.();
    });
  });

  const wasVisible = useRef(false);
  useEffect(() => {
    if (isVisible) show();
    else if (wasVisible.current) hide();
    wasVisible.current = isVisible;
  }, [isVisible]);

  return { sheet, backdrop, isDrawn };
}
