/*
 * Draws a grid of days for one month and tells the caller which day was pressed. The shown month
 * is the component's own state, moved by the arrows; the selected day stays with the caller, who
 * must pass a new `selectedDate` to see it checked. Days travel as keys of one fixed form, so the
 * same string serves for comparing, for finding a marking and for the report. `weeksOf` supplies
 * the rows, and `dayCell` turns their filled places into touchables.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { dayjs, formatWithPattern } from '@/packages/foundation/services/dateLibrary';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { testIds } from '@/packages/foundation/testIds';
import { Colors, useTheme, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';
import { Icon } from '../Icon/Icon';
import { KRText } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';
import { toDayKey, weeksOf } from './weeks';

/**
 * `container` styles the round box within the cell, not the cell itself; `text` comes last and so
 * wins over the grey of a disabled day.
 */
interface DayMarking {
  container?: StyleProp<ViewStyle>;
  text?: StyleProp<TextStyle>;
}

/** Days are given and told as "YYYY-MM-DD". */
interface MonthCalendarProps {
  /** The calendar opens at its month. */
  selectedDate?: string;
  /**
   * Both limits belong to the range themselves, and an absent one leaves its side open.
   */
  minDate?: string;
  maxDate?: string;
  /** Narrows the days of the range that can be pressed. */
  isDayEnabled?: (day: string) => boolean;
  onDayPress?: (day: string) => void;
  markedDates?: Partial<Record<string, DayMarking>>;
  /**
   * With "MMM YYYY" the title "Sep 2026" becomes "Sept 2026"; the word boundary in the pattern
   * leaves "September 2026" alone.
   */
  monthFormat?: string;
  monthStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  arrowTestID?: string;
}

/**
 * Any Monday would do: adding 0 to 6 days gives the weekday names in column order.
 */
const aMonday = '2024-01-01';

/** One month at a time in the current language, its weeks starting on Monday. */
export function MonthCalendar({
  selectedDate,
  minDate,
  maxDate,
  monthFormat = 'MMMM YYYY',
  ...props
}: MonthCalendarProps) {
  useCatalogueVersion();
  const theme = useTheme();
  const styles = calendarStyles(theme);
  const images = getThemeImages(theme.name);
  // The initial value is computed once, so a later `selectedDate` leaves the shown month where it
  // is. With neither date given, dayjs takes today. Starting at the first keeps month steps exact,
  // with no 31st to be cut short.
  const [month, setMonth] = useState(() => dayjs(selectedDate || minDate).startOf('month'));
  // Comparing as text is enough because year, month and day have fixed widths and stand in that
  // order: "2026-09-30" is less than "2026-10-01".
  const isInRange = (day: string) => (!minDate || day >= minDate) && (!maxDate || day <= maxDate);

  // An arrow is disabled once its month lies wholly outside the range. With `maxDate` "2026-03-15"
  // the step on from March gives "2026-04-01", which is later, so it stops. Backwards the month's
  // last day counts: with `minDate` "2026-03-15" April can still go back, as "2026-03-31" is not
  // before it.
  function arrow(step: 1 | -1) {
    const next = month.add(step, 'month');
    const isEnd =
      step > 0
        ? !!maxDate && toDayKey(next) > maxDate
        : !!minDate && toDayKey(next.endOf('month')) < minDate;
    return (
      <Touchable
        role="button"
        aria-label={Translator.translate(step > 0 ? 'spoken_next_month' : 'spoken_previous_month')}
        disabled={isEnd}
        onPress={() => setMonth(next)}
        style={[styles.arrow, isEnd && styles.dimmed]}
      >
        <Icon
          name={step > 0 ? images.ic_chevron_right_black_white : images.ic_chevron_left_black_white}
          size={20}
          testID={props.arrowTestID}
        />
      </Touchable>
    );
  }

  // `isDayEnabled` is not asked about days outside the range, and without it the range alone
  // decides.
  function dayCell(day: string) {
    const isEnabled = isInRange(day) && (props.isDayEnabled?.(day) ?? true);
    const marking = props.markedDates?.[day];
    return (
      <Touchable
        key={day}
        role="radio"
        aria-checked={day === selectedDate}
        aria-label={formatWithPattern(day, 'dddd Do MMMM YYYY')}
        disabled={!isEnabled}
        onPress={() => props.onDayPress?.(day)}
        style={styles.cell}
        testID={`${testIds.calendarDay}-${day}`}
      >
        <View style={[styles.day, marking?.container]}>
          <KRText style={[styles.text, !isEnabled && styles.disabledText, marking?.text]}>
            {dayjs(day).date()}
          </KRText>
        </View>
      </Touchable>
    );
  }

  // The library cuts every English month after three letters.
  const title = formatWithPattern(month, monthFormat).replace(/^Sep\b/, 'Sept');
  // The weekday row is hidden from screen readers, since each day's own label already names its
  // weekday.
  return (
    <View style={[styles.calendar, props.style]}>
      <View style={styles.header}>
        {arrow(-1)}
        <KRText accessibilityLiveRegion="polite" style={[styles.month, props.monthStyle]}>
          {title}
        </KRText>
        {arrow(1)}
      </View>
      <View aria-hidden style={styles.week}>
        {Array.from({ length: 7 }, (_, index) => (
          <KRText key={index} style={[styles.text, styles.weekday]}>
            {formatWithPattern(dayjs(aMonday).add(index, 'day'), 'dd')}
          </KRText>
        ))}
      </View>
      <View role="radiogroup" aria-label={title}>
        {weeksOf(month).map((week, row) => (
          <View key={row} style={styles.week}>
            {week.map((day, column) =>
              day ? dayCell(day) : <View key={column} style={styles.cell} />,
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Weekday names and day cells share `flex: 1`, so the seven columns line up.
 */
const calendarStyles = themedStyles(({ colors, isDark }: Theme) =>
  StyleSheet.create({
    calendar: { backgroundColor: colors.cardBackgroundColor },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    dimmed: { opacity: 0.25 },
    month: { fontSize: 18.7, textTransform: 'capitalize', color: colors.textColorFive },
    week: { flexDirection: 'row' },
    weekday: { flex: 1, marginVertical: 8, textTransform: 'capitalize' },
    cell: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
    day: {
      width: 36,
      height: 36,
      borderRadius: 18,
      alignItems: 'center',
      justifyContent: 'center',
    },
    text: { fontSize: 14.6, textAlign: 'center', color: colors.textColorSix },
    // On dark ground the pale grey would shine more than the days that can be chosen.
    disabledText: { color: isDark ? Colors.smoothGrey : Colors.platinum },
  }),
);
