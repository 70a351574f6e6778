import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';
import type { Animated } from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { useTrayBarHeight } from '../layout';
import type { TrayAction } from '../types';
import {
  getAnimationManagerInstance,
  type AnimationManager,
  type TabColors,
} from './AnimationManager';

/** Starts an animation, and returns what stops it. */
export function play(animation: Animated.CompositeAnimation, onFinish?: () => void) {
  animation.start(({ finished }) => finished && onFinish?.());
  return () => animation.stop();
}

/** The manager given at first, or else one of the component's own. */
export function useAnimationManager(given?: AnimationManager) {
  const [manager] = useState(() => given ?? getAnimationManagerInstance());
  const isReduced = useReducedMotion();
  useLayoutEffect(() => manager.setMotionReduced(isReduced), [manager, isReduced]);
  return manager;
}

interface ModalOptions {
  lottieViewHeight: number;
  onAnimationFinish?: (isVisible: boolean) => void;
}

/** The sheet, the dimming, the handle and the background, as a sub-tray opens and closes. */
export function useModalAnimation(
  isVisible: boolean,
  { lottieViewHeight, onAnimationFinish }: ModalOptions,
  manager: AnimationManager,
) {
  const barHeight = useTrayBarHeight();
  const finish = useEffectEvent(() => onAnimationFinish?.(isVisible));
  useEffect(() => play(manager.animateModal(isVisible), () => finish()), [manager, isVisible]);
  return useMemo(
    () => manager.getModalAnimations(lottieViewHeight, barHeight),
    [manager, lottieViewHeight, barHeight],
  );
}

/** What a sub-tray holds, as it fades in and out. */
export function useSubTrayAnimation(
  isOpen: boolean,
  action: TrayAction,
  manager: AnimationManager,
) {
  useEffect(() => play(manager.animateSubTray(isOpen, action)), [manager, isOpen, action]);
  return useMemo(() => manager.getSubTrayAnimations(action), [manager, action]);
}

/** The colours of each tab. */
export function useTabsAnimation(
  activeIndex: number,
  { colors, numberOfTabs }: { colors: TabColors; numberOfTabs: number },
  manager: AnimationManager,
) {
  useEffect(() => play(manager.animateTabs(activeIndex)), [manager, activeIndex, numberOfTabs]);
  return useMemo(
    () => manager.getTabAnimations(numberOfTabs, colors),
    [manager, numberOfTabs, colors],
  );
}

/** The background and the row of tabs, as they rise and drop. */
export function useTrayAnimation(upTray: boolean, dropTray: boolean, manager: AnimationManager) {
  useLayoutEffect(() => play(manager.animateTray(upTray, dropTray)), [manager, upTray, dropTray]);
  return useMemo(() => manager.getTrayAnimations(), [manager]);
}
