/*
 * Draws a slider with a text at each end and a row of tick marks. It is controlled: dragging and
 * the arrow keys both report to setSelectedValue, and the position changes when the parent passes
 * the new value back.
 */
import Slider from '@react-native-community/slider';
import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { onKeys } from '@/packages/foundation/services/onKeys';

/**
 * Spread evenly with equal gaps at both ends, nine ticks divide the width into ten parts. They are
 * decoration and do not make the slider snap.
 */
const TICKS = 9;

interface SliderContainerProps {
  label: string;
  leftText: string;
  /**
   * Shown through i18nKey like leftText, so it may be a translation key as well as finished text.
   */
  rightText: string;
  minValue: number;
  maxValue: number;
  value: number;
  setSelectedValue: (value: number) => void;
}

export function SliderContainer(props: SliderContainerProps) {
  const { label, leftText, rightText, minValue, maxValue, value, setSelectedValue } = props;
  const { borderColorFive, borderColorSix, radioButton } = useTheme().colors;
  // Moves by whole units from the current value and clamps to the range: with a maximum of 20, a
  // step right from 19.5 gives 20, and a step left from 0 with a minimum of 0 stays at 0. A
  // fraction is kept, so 12.5 goes to 13.5.
  const moveBy = (step: number) =>
    setSelectedValue(Math.min(maxValue, Math.max(minValue, value + step)));
  return (
    <View>
      <View style={styles.ends}>
        <KRGText regular color={borderColorFive} i18nKey={leftText} />
        <KRGText regular color={borderColorFive} i18nKey={rightText} />
      </View>
      <View style={styles.scale}>
        {Array.from({ length: TICKS }, (_, index) => (
          <View key={index} style={[styles.tick, { backgroundColor: borderColorSix }]} />
        ))}
      </View>
      <Slider
        minimumValue={minValue}
        maximumValue={maxValue}
        value={value}
        onValueChange={setSelectedValue}
        minimumTrackTintColor={radioButton}
        maximumTrackTintColor={borderColorSix}
        thumbTintColor={radioButton}
        accessibilityLabel={label}
        aria-valuemin={minValue}
        aria-valuemax={maxValue}
        aria-valuenow={Math.round(value)}
        tabIndex={0}
        {...onKeys({ ArrowLeft: () => moveBy(-1), ArrowRight: () => moveBy(1) })}
        style={styles.slider}
        testID="Slider"
      />
    </View>
  );
}

/**
 * The scale is taken out of the layout and placed near the bottom, so the ticks lie over the
 * slider's area without adding height.
 */
const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  slider: { height: 44 },
  scale: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 4,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
  tick: { width: 1, height: 8 },
});
