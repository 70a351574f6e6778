/*
 * Draws a track with a knob that glides between its two ends, and reports presses. The state shown
 * is `selected` when the owner gives it, otherwise the switch's own; the track's colours,
 * `aria-checked` and the knob's target follow from that one value. A press flips the own state and
 * tells the owner the state shown before it, so an owner that holds the state has to pass back the
 * opposite.
 */
import { useState } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useGlide } from '@/packages/foundation/hooks/useGlide';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { Touchable } from '../Touchable/Touchable';

interface ToggleProps {
  /** The state at first; the switch then holds its own. */
  initialValue?: boolean;
  /** The state that the owner holds: the switch moves only when this does. */
  selected?: boolean;
  /** Told the state that the switch had before the touch. */
  onChange?: (wasOn: boolean) => void;
  size?: 'small' | 'average';
  disabled?: boolean;
  dimmed?: boolean;
  inactiveContainerStyle?: StyleProp<ViewStyle>;
  activeContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

/** An on/off switch. */
export function Toggle({
  initialValue = false,
  selected,
  onChange,
  size = 'average',
  disabled = false,
  dimmed = false,
  inactiveContainerStyle,
  activeContainerStyle,
  testID,
  accessibilityLabel,
}: ToggleProps) {
  const { colors } = useTheme();
  const [ownState, setOwnState] = useState(initialValue);
  // `??` and not `||`: a `selected` of false must win over an own state of true.
  const isOn = selected ?? ownState;

  const progress = useGlide(isOn ? 1 : 0, 150, true);
  const height = heights[size];
  // At the average size the knob is 28 - 2 * 3 = 22 wide and the track 28 * 1.75 = 49, so the knob
  // travels from 3 to 49 - 22 - 3 = 24.
  const knob = height - 2 * gap;
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [gap, height * ratio - knob - gap],
  });

  // The slop brings the touch target to a height of 44 points: 8 more on every side at 28, 10 at
  // 24.
  return (
    <Touchable
      role="switch"
      aria-checked={isOn}
      aria-label={accessibilityLabel}
      testID={testID}
      disabled={disabled}
      dims={false}
      slop={(44 - height) / 2}
      onPress={() => {
        // Under an owner this changes nothing on screen, since `selected` goes before it.
        setOwnState(!isOn);
        onChange?.(isOn);
      }}
      style={[
        styles.track,
        { height, width: height * ratio, borderRadius: height / 2 },
        isOn
          ? { backgroundColor: colors.activeToggleRGBA(1) }
          : {
              backgroundColor: colors.toggleBackgroundColor,
              borderColor: colors.toggleBorderColor,
            },
        isOn ? activeContainerStyle : inactiveContainerStyle,
        dimmed && styles.dimmed,
      ]}
    >
      <Animated.View
        style={[
          styles.knob,
          { width: knob, height: knob, borderRadius: knob / 2 },
          { backgroundColor: colors.toggleColor, transform: [{ translateX }] },
        ]}
      />
    </Touchable>
  );
}

const heights = { small: 24, average: 28 };
const ratio = 1.75;
const gap = 3;

const styles = StyleSheet.create({
  track: { borderWidth: 1, borderColor: Colors.transparent },
  // The border takes no room from the knob's way.
  knob: { position: 'absolute', left: -1, top: gap - 1 },
  dimmed: { opacity: 0.38 },
});
