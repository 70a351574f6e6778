/*
 * Draws a row of short month names under the chart's bars, one label for each entry of bars and in
 * the same order. The parent owns the selection: a press reports the index through onPress, and
 * the new activeIndex comes back as a prop to recolour the labels. The margins from motionOf
 * belong to the same index, so a label moves aside as the gap after its bar opens.
 */
import { Animated, StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useFade } from '@/packages/foundation/hooks/useFade';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { getThemeColors } from '../../theme';
import type { ChartRowProps } from './Bars';
import { beginsYear } from './chartData';
import { COLUMN_WIDTH, YEAR_WIDTH } from './chartMotion';

/**
 * Both styles come after the label's own look, so they can override its colour and weight;
 * lastMonthStyle comes last and wins on the final label.
 */
export interface LabelsOptions {
  verticalLabelsTextStyle?: StyleProp<TextStyle>;
  lastMonthStyle?: StyleProp<TextStyle>;
}

/** The months under the bars. Keyboards and screen readers use the bars, which name their month. */
export function VerticalLabels({ bars, activeIndex, ...props }: LabelsOptions & ChartRowProps) {
  const { name, colors } = useTheme();
  const { textColorThree, buttons } = colors;
  // The kit's own: a host's theme may give this border the colour of the chart's ground.
  const { borderColorSeven } = getThemeColors(name).colors;
  const opacity = useFade(0, 1, { duration: 500, delay: 300 });

  // Without a selection the labels share one colour. The test is against undefined because index 0
  // is a valid selection: with activeIndex 0 the first label is bold and the others take the
  // disabled colour.
  function lookOf(index: number): TextStyle {
    if (activeIndex === undefined) return { color: borderColorSeven };
    return index === activeIndex
      ? { ...Fonts.type.bold, color: textColorThree }
      : { color: buttons.disabledThree };
  }

  // A label that begins a year gets 36 extra on its left, on top of the animated gap to its right.
  // Only an undefined value disables the press, so a bill of 0 can still be selected.
  return (
    <Animated.View style={[styles.row, { opacity }]} aria-hidden testID={ids.verticalLabelsView}>
      {bars.map(({ shortMonth, value }, index) => (
        <Animated.View
          key={index}
          style={[
            beginsYear(bars, index) && styles.afterYear,
            props.motionOf(index).marginRightAnimatedStyle,
          ]}
        >
          <Touchable
            onPress={() => props.onPress(index)}
            disabled={value === undefined}
            tabIndex={-1}
            style={styles.column}
            testID={ids.verticalLabelsBillBarBtn}
          >
            <KRText
              numberOfLines={1}
              allowFontScaling={false}
              style={[
                styles.month,
                lookOf(index),
                props.verticalLabelsTextStyle,
                index === bars.length - 1 && props.lastMonthStyle,
              ]}
              testID={ids.verticalLabelBillDetailsShortMonth}
            >
              {shortMonth}
            </KRText>
          </Touchable>
        </Animated.View>
      ))}
    </Animated.View>
  );
}

/**
 * A month may be 33 wide in a column of 25: the margins of -4 let it spill over by 4 on either
 * side without moving its neighbours.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 8, marginBottom: 16 },
  afterYear: { marginLeft: YEAR_WIDTH },
  column: { width: COLUMN_WIDTH, height: 18 },
  // The widest names reach into the gaps beside them.
  month: {
    marginHorizontal: -4,
    maxWidth: COLUMN_WIDTH + 8,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
  },
});
