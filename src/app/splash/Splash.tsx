/*
 * Draws the logo on the splash background and derives fade, shift and scale from one progress
 * value, which the owner animates. The logo either travels to the place of a screen's own logo or,
 * when no place is given, grows a little in the middle while all fades. The shift needs the
 * measured size of the splash, so it stays at zero until the first layout.
 */
import { useState } from 'react';
import { Animated, StyleSheet, type LayoutRectangle } from 'react-native';

import { Colors } from '@/core/theme';
import { korimoMark } from '@/icons/brand';
import { removeOpeningPicture } from '@/platform/openingPicture';
import { SvgPicture } from '@/packages/foundation/components/SvgPicture/SvgPicture';
import { SplashBackground } from './SplashBackground';

/**
 * Left and upper edge of the logo at its final size, in the coordinates of the splash.
 */
export interface LogoPosition {
  logoX: number;
  logoY: number;
}

interface SplashProps {
  /** 0 while the splash stands, 1 when it has ended. */
  progress: Animated.Value;
  logoSize: number;
  /** Where a screen's own logo stands, so that the splash's logo can meet it. */
  logoPosition?: LogoPosition;
}

const STANDING_SCALE = 2.5;
const mark = korimoMark(Colors.white);

export function Splash({ progress, logoSize, logoPosition }: SplashProps) {
  const [window, setWindow] = useState<LayoutRectangle>();
  // Maps progress to a value that runs from start to end. The start comes second because the
  // shifts begin at 0.
  const to = (end: number, start = 0) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  // In a window 400 wide, a logo of 100 has its centred edge at 150. A logoX of 20 then gives a
  // shift from 0 to -130, while the scale falls from 2.5 to 1. Without a position the scale rises
  // from 2.5 to 3.
  const moved = window && logoPosition;

  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { opacity: to(0, 1) }]}
      onLayout={({ nativeEvent }) => {
        setWindow(nativeEvent.layout);
        // Waits for the layout, so that the opening picture goes only when the splash has its
        // place. A later change of layout calls it again.
        removeOpeningPicture();
      }}
      testID="splash"
    >
      <SplashBackground>
        <Animated.View
          style={{
            transform: [
              { translateX: moved ? to(logoPosition.logoX - (window.width - logoSize) / 2) : 0 },
              { translateY: moved ? to(logoPosition.logoY - (window.height - logoSize) / 2) : 0 },
              { scale: to(moved ? 1 : STANDING_SCALE * 1.2, STANDING_SCALE) },
            ],
          }}
        >
          <SvgPicture xml={mark} width={logoSize} height={logoSize} />
        </Animated.View>
      </SplashBackground>
    </Animated.View>
  );
}
