/*
 * Renders a component with the splash above it and passes down the functions that end the splash.
 * The component may first set a mode and a logo position, then starts the ending animation, and at
 * last calls dismissSplash, which takes the splash out of the tree. The wrapper itself starts and
 * removes nothing.
 */
import { useMemo, useState, type ComponentType } from 'react';
import { Animated, Easing, Platform } from 'react-native';

import {
  SplashModes,
  type ScreenProps,
  type SplashOptions,
} from '@/core/navigation/ScreenPropsContext';
import { Splash, type LogoPosition } from './Splash';

/**
 * Handed down as well, so that a screen can wait for the fade, as AlertScreen does before its
 * alert.
 */
const ENDING_DURATION = 350;

type SplashProps = Pick<
  ScreenProps,
  | 'startSplashEndingAnimation'
  | 'dismissSplash'
  | 'endingDuration'
  | 'setSplashMode'
  | 'setSplashLogoPosition'
>;

/** Covers a component with the splash and gives it the means to end it. */
export function withSplashScreen<Props extends object>(
  Component: ComponentType<Props>,
  { logoSize }: { logoSize: number },
) {
  return function WithSplashScreen(props: Omit<Props, keyof SplashProps>) {
    const [isShown, setIsShown] = useState(true);
    const [mode, setSplashMode] = useState<SplashModes>();
    // Reaches the splash only in the mode TRANSITION. In another mode, or before one is set, the
    // logo stays in the middle.
    const [logoPosition, setSplashLogoPosition] = useState<LogoPosition>();
    // The initialiser runs once, so one value lasts for the whole life of the wrapper. A new value
    // on each render would cut a running animation off from the splash.
    const [progress] = useState(() => new Animated.Value(0));

    // Kept stable, so that a change of mode or position does not hand the component new functions
    // and set off effects that depend on them.
    const splash = useMemo<SplashProps>(() => {
      const dismissSplash = () => setIsShown(false);
      // With a startAfter of 200 it resolves after about 550 ms. An animation that is stopped
      // early resolves too, with done false. By then the splash is transparent but still mounted,
      // until the caller uses dismissSplash.
      const startSplashEndingAnimation = ({ startAfter = 0 }: SplashOptions) =>
        new Promise<{ done: boolean; dismissSplash: () => void }>((resolve) => {
          Animated.timing(progress, {
            toValue: 1,
            delay: startAfter,
            duration: ENDING_DURATION,
            easing: Easing.out(Easing.quad),
            useNativeDriver: Platform.OS !== 'web',
          }).start(({ finished }) => resolve({ done: finished, dismissSplash }));
        });
      return {
        startSplashEndingAnimation,
        dismissSplash,
        endingDuration: ENDING_DURATION,
        setSplashMode,
        setSplashLogoPosition,
      };
    }, [progress]);

    return (
      <>
        <Component {...(props as Props)} {...splash} />
        {isShown && (
          <Splash
            progress={progress}
            logoSize={logoSize}
            logoPosition={mode === SplashModes.TRANSITION ? logoPosition : undefined}
          />
        )}
      </>
    );
  };
}
