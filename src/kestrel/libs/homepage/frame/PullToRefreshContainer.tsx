import { useEffect, useMemo, type ReactNode } from 'react';
import { Animated, PanResponder, Platform } from 'react-native';

import { LoggerManager } from '@/packages/foundation/services/loggerManager';

/** How far the content must be pulled, in points, for a release to refresh it. */
export const REFRESH_TRIGGER = 60;

/** The content follows the finger by this share of its way. */
const RESISTANCE = 0.5;
const SLACK = 8;
const UPDATED_SHOWN_FOR = 600;

interface PullToRefreshContainerProps {
  children?: ReactNode;
  onRefresh: () => Promise<unknown>;
  /** Kept at the distance by which the content is pulled down. */
  translateY: Animated.Value;
  /** Kept at 1 while the user pulls, and at 0 while the refresh tells its state. */
  opacityValue: Animated.Value;
  scrollEnabled: boolean;
  onTriggerChange: (isTriggered: boolean) => void;
}

const moveTo = (value: Animated.Value, toValue: number, delay = 0) =>
  Animated.timing(value, { toValue, delay, duration: 200, useNativeDriver: Platform.OS !== 'web' });

const offsetOf = (dy: number) => Math.max(0, dy * RESISTANCE);

/** Lets its content be pulled down, and refreshes it on a release far enough from rest. */
export function PullToRefreshContainer({
  children,
  onRefresh,
  translateY,
  opacityValue,
  scrollEnabled,
  onTriggerChange,
}: PullToRefreshContainerProps) {
  useEffect(() => {
    const id = translateY.addListener(({ value }) => onTriggerChange(value >= REFRESH_TRIGGER));
    return () => translateY.removeListener(id);
  }, [translateY, onTriggerChange]);

  const { panHandlers } = useMemo(() => {
    const settle = (delay = 0) =>
      moveTo(translateY, 0, delay).start(() => opacityValue.setValue(1));

    function refresh() {
      Animated.parallel([moveTo(translateY, REFRESH_TRIGGER), moveTo(opacityValue, 0)]).start();
      onRefresh().then(
        () => settle(UPDATED_SHOWN_FOR),
        (error: unknown) => {
          LoggerManager.warn('The refresh failed', error);
          settle();
        },
      );
    }

    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        scrollEnabled && dy > SLACK && dy > Math.abs(dx),
      onPanResponderMove: (_, { dy }) => translateY.setValue(offsetOf(dy)),
      onPanResponderRelease: (_, { dy }) =>
        offsetOf(dy) >= REFRESH_TRIGGER ? refresh() : settle(),
      onPanResponderTerminate: () => settle(),
    });
  }, [onRefresh, opacityValue, scrollEnabled, translateY]);

  return (
    <Animated.View {...panHandlers} style={{ transform: [{ translateY }] }}>
      {children}
    </Animated.View>
  );
}
