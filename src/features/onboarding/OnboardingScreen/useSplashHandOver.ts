import { useEffect, useEffectEvent, useState } from 'react';
import { Dimensions, Platform, type View } from 'react-native';

import { SplashModes, useScreenProps } from '@/core/navigation/ScreenPropsContext';

const HALF_LOGO = 16;

const setOpacity = (logo: View, opacity: number) => {
  // A browser has no such operation, and shows both logos for a moment.
  if (Platform.OS !== 'web') logo.setNativeProps({ style: { opacity } });
};

/** Ends the splash by moving its logo to that of the header, for which it gives the reference. */
export function useSplashHandOver(isWanted: boolean) {
  const splash = useScreenProps();
  const [logo, setLogo] = useState<View | null>(null);

  const handOver = useEffectEvent(async (view: View) => {
    const { width, height } = Dimensions.get('window');
    // A browser's window can be wider than the app.
    view.measure((_left, _top, _width, _height, x) =>
      view.measureInWindow((_x, y) =>
        splash.setSplashLogoPosition?.({
          logoX: x + HALF_LOGO - width / 2,
          logoY: y + HALF_LOGO - height / 2,
        }),
      ),
    );
    setOpacity(view, 0);
    splash.setSplashMode?.(SplashModes.TRANSITION);
    const result = await splash.startSplashEndingAnimation?.({ startAfter: 2000 });
    setOpacity(view, 1);
    if (result?.done) setTimeout(result.dismissSplash, 100);
  });

  useEffect(() => {
    if (!isWanted || !logo) return;
    const timer = setTimeout(() => void handOver(logo));
    return () => clearTimeout(timer);
  }, [isWanted, logo]);

  return setLogo;
}
