/*
 * Renders a plain `View` and lets the web player draw into its element. The effect loads the
 * player on demand, starts an animation for the current properties and destroys it when they
 * change or the view goes.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import type { LottieViewProps } from './LottieView';

const loadPlayer = () => import('lottie-web/build/player/lottie_light');

export type { AnimationDocument, LottieViewProps } from './LottieView';

export function LottieView({ source, autoPlay = false, loop = false, ...rest }: LottieViewProps) {
  const ref = useRef<View>(null);

  useEffect(() => {
    if (!source) return undefined;
    // Loading can end after the cleanup has run; the flag then keeps an animation from being
    // created that nothing would destroy.
    let isGone = false;
    let animation: AnimationItem | undefined;
    loadPlayer().then(
      ({ default: player }) => {
        if (isGone) return;
        animation = player.loadAnimation({
          container: ref.current as unknown as Element,
          // The player writes into the document that it is given.
          animationData: structuredClone(source),
          autoplay: autoPlay,
          loop,
        });
        // Frames count from 0, so of 60 frames the last is 59; `true` marks the number as a frame,
        // not a time.
        if (!autoPlay) animation.goToAndStop(animation.totalFrames - 1, true);
      },
      (error: unknown) => LoggerManager.warn('LottieView', 'The player did not load.', error),
    );
    return () => {
      isGone = true;
      animation?.destroy();
    };
  }, [source, autoPlay, loop]);

  return <View {...rest} ref={ref} />;
}
