import {
  Animated,
  StyleSheet,
  useWindowDimensions,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useGlide } from '@/packages/foundation/hooks/useGlide';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { SHAPE_CLEARANCE, SHAPE_HEIGHT } from '../layout';
import { getStatusBarHeight, PositionsProvider, TooltipsIds } from '../tooltips/PositionsProvider';
import type { AnimatedStyle } from '../types';

/** The upper edge of the tray: straight while it is a bar, rounded once it is a sheet. */
export function TrayLottie(props: { isVisible: boolean; lottieStyle?: StyleProp<ViewStyle> }) {
  const backgroundColor = useTheme().colors.backgroundColorSix;
  const radius = useGlide(props.isVisible ? 14 : 0);
  const look = { backgroundColor, borderTopLeftRadius: radius, borderTopRightRadius: radius };
  return <Animated.View style={[styles.edge, look, props.lottieStyle]} />;
}

interface TrayLottieContainerProps {
  /** Whether a sub-tray is open. */
  isVisible: boolean;
  height: number;
  animation?: AnimatedStyle;
  heightAnimation?: AnimatedStyle;
}

/** The background of the tray, which rises with the sheet. */
export function TrayLottieContainer({ isVisible, height, ...motion }: TrayLottieContainerProps) {
  const backgroundColor = useTheme().colors.backgroundColorSix;
  const windowHeight = useWindowDimensions().height;

  function report({ nativeEvent: { layout } }: LayoutChangeEvent) {
    const y = windowHeight - layout.height + getStatusBarHeight(false);
    const value = { x: layout.x, y, width: layout.width, height: layout.height };
    PositionsProvider.pushPosition({ id: TooltipsIds.TRAY, value });
  }

  return (
    <Animated.View aria-hidden onLayout={report} style={[styles.layer, motion.animation]}>
      <Animated.View style={motion.heightAnimation}>
        <TrayLottie isVisible={isVisible} />
        <View style={{ height: height - SHAPE_HEIGHT, backgroundColor }} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  edge: {
    marginTop: SHAPE_CLEARANCE,
    // Reaches under what follows, so that no seam shows while they move.
    height: SHAPE_HEIGHT - SHAPE_CLEARANCE + 1,
    marginBottom: -1,
    boxShadow: `0 -2px 6px ${Colors.shadow}`,
  },
});
