/*
 * Draws the row of bars, with the year in front of a bar that begins one and the bubble beside the
 * open bar. The fill heights are worked out for the row as a whole, and the colours depend on
 * which bar is open. Selection and motion come from the parent; a press only reports its index
 * back. The caller can replace the usual look through getBarStyle, except for bills of zero.
 */
import {
  Animated,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { PercentageIndicator } from '@/packages/foundation/components/PercentageIndicator/PercentageIndicator';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Colors, Fonts, useTheme, type Theme } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { getThemeColors } from '../../theme';
import { amountTextOf, BarChartDetails } from './BarChartDetails';
import { beginsYear, getBarPercents, type Bar } from './chartData';
import { COLUMN_WIDTH, YEAR_WIDTH, type BarMotion } from './chartMotion';

export interface BarSituation {
  isLastOutLined: boolean;
  isLastMonth: boolean;
  /**
   * Undefined while no bar is open.
   */
  currentActiveIndex?: number;
  data: Bar;
  index: number;
}

export type GetBarStyle = (bar: BarSituation) => { fillColor: string; style?: ViewStyle };

export interface BarsOptions {
  /** Gives the newest bar a border, and in the usual style no fill. */
  isLastOutLined?: boolean;
  getBarStyle?: GetBarStyle;
  /** The colour of a bar's empty track. */
  fullBarColor?: string;
  /**
   * Leaves the period out of the bubbles of the older bars.
   */
  showLastMonthTimePeriodOnly?: boolean;
  /** "See bill" was pressed. */
  onBarPress?: (bar: Bar) => void;
  yearStyle?: StyleProp<TextStyle>;
  barChartDetailsContainerStyle?: StyleProp<ViewStyle>;
}

/** What the bars and the labels under them have in common. */
export interface ChartRowProps {
  bars: Bar[];
  activeIndex?: number;
  /**
   * Gives the margin and the opacity of one bar, for the current selection.
   */
  motionOf: (index: number) => BarMotion;
  onPress: (index: number) => void;
}

/**
 * With no open bar the default makes both indexes equal, so nothing is dimmed. With bar 5 open,
 * isDimmed(3, 5) is true and isDimmed(5, 5) is false.
 */
const isDimmed = (index: number, activeIndex = index) => index !== activeIndex;

/** The border of a bar: only the outlined newest one has a width. */
export function getBarBorder(
  { inputIconColor, borderColorEight }: Theme['colors'],
  { isLastOutLined, isLastMonth, currentActiveIndex, index }: BarSituation,
) {
  // The newest bar takes the paler role of borderColorEight only while another bar is open.
  const isOutlined = isLastOutLined && isLastMonth;
  return {
    borderColor:
      isOutlined && isDimmed(index, currentActiveIndex) ? borderColorEight : inputIconColor,
    borderWidth: isOutlined ? 1 : undefined,
  };
}

/**
 * The border width doubles as the sign of an outlined bar. Such a bar stays transparent whether
 * open or not, and shows its state by the border colour alone.
 */
function usualBarStyle(colors: Theme['colors'], bar: BarSituation): ReturnType<GetBarStyle> {
  const fill = isDimmed(bar.index, bar.currentActiveIndex)
    ? colors.fillColor
    : colors.inputIconColor;
  const style = getBarBorder(colors, bar);
  return { fillColor: style.borderWidth ? Colors.transparent : fill, style };
}

export function Bars(props: BarsOptions & ChartRowProps & { hasNegtiveValues: boolean }) {
  const { bars, activeIndex, isLastOutLined = true } = props;
  const { name, colors } = useTheme();
  // Needs the whole row, since the heights are relative to one another. A month without a bill
  // gets 0.
  const percents = getBarPercents(bars);
  const last = bars.length - 1;

  function drawBar(data: Bar, index: number) {
    // A bill of zero becomes a thin line, without track, border or getBarStyle. A month without a
    // bill has an undefined value, so it goes on to the indicator and shows an empty track.
    if (data.value === 0) {
      const backgroundColor = isDimmed(index, activeIndex) ? Colors.veryLightPinkTwo : Colors.krRed;
      return (
        <View testID={ids.BarsZeroContainer}>
          <View style={[styles.zero, { backgroundColor }]} testID={ids.BarsZeroContainerView} />
        </View>
      );
    }
    const bar = {
      isLastOutLined,
      isLastMonth: index === last,
      currentActiveIndex: activeIndex,
      data,
      index,
    };
    // A custom style is taken whole, not merged with the usual one: if it leaves out style, the
    // bar has no border. Returning nothing falls back to the usual look.
    const { fillColor, style } = props.getBarStyle?.(bar) ?? usualBarStyle(colors, bar);
    // The bars grow from the newest to the oldest. Of twelve, the last starts at once and the
    // first after 50 * 11 = 550 ms.
    return (
      <PercentageIndicator
        type="vertical"
        value={percents[index] ?? 0}
        color={fillColor}
        fillColor={props.fullBarColor ?? colors.divider}
        borderRadius={6}
        animate
        animationType="scaleUp"
        duration={500}
        delay={50 * (last - index)}
        containerStyle={styles.bar}
        style={style}
        testID={ids.barsPercentageIndicator}
      />
    );
  }

  return (
    <View style={styles.row} testID={ids.BarsView}>
      {bars.map((bar, index) => {
        // The margin beside the bar and the opacity of its bubble come from the same motion, so
        // the space opens along with the text.
        const motion = props.motionOf(index);
        // The year text is absolute, and the left margin of afterYear makes the room it stands in.
        // Both have to depend on the same condition.
        const hasYear = beginsYear(bars, index);
        // The label speaks for the whole bar, for example "March 2024, 100 CZK", and the drawing
        // inside is hidden from screen readers. It calls amountTextOf without options, so the
        // locale format does not apply to it.
        return (
          // The gap is inside this view: a phone takes no press on a bubble that sticks out of it.
          <View key={index} style={hasYear && styles.afterYear}>
            {hasYear && (
              <KRText
                style={[styles.year, { color: getThemeColors(name).yearColor }, props.yearStyle]}
                testID={ids.barsYearBillDetails}
              >
                {bar.year}
              </KRText>
            )}
            <Animated.View style={motion.marginRightAnimatedStyle} testID={ids.BarsAnimatedView}>
              <Touchable
                onPress={() => props.onPress(index)}
                accessibilityRole="button"
                accessibilityLabel={`${bar.month} ${bar.year}, ${amountTextOf(bar)}`}
                aria-expanded={index === activeIndex}
                testID={ids.BarsTWF}
              >
                <View style={styles.column} aria-hidden>
                  {drawBar(bar, index)}
                </View>
              </Touchable>
            </Animated.View>
            {index === activeIndex && (
              <BarChartDetails
                bar={bar}
                motion={motion}
                withTimePeriod={!props.showLastMonthTimePeriodOnly || index === last}
                hasNegtiveValues={props.hasNegtiveValues}
                onBarPress={props.onBarPress}
                style={props.barChartDetailsContainerStyle}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * Columns align to their lower end, so bars of different height and the line of a zero bill share
 * one base. The column is wider than the bar and is what takes the press.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 43 },
  column: { width: COLUMN_WIDTH, height: 86, alignItems: 'center', justifyContent: 'flex-end' },
  bar: { width: 8 },
  afterYear: { marginLeft: YEAR_WIDTH },
  year: {
    ...Fonts.type.bold,
    position: 'absolute',
    left: -YEAR_WIDTH - 1,
    bottom: -9,
    minWidth: YEAR_WIDTH,
    fontSize: 14.6,
    lineHeight: 18,
    textAlign: 'center',
  },
  zero: { width: 8, height: 1, borderRadius: 6 },
});
