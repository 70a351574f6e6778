/*
 * Lets the user pick a day in a month calendar and then one of that day's time slots. The choice
 * lives in one state object, set from the properties at the first display and afterwards by
 * presses. An effect reports it to the caller whenever the day or the time changes, the initial
 * choice included. While loading, placeholders stand in for the calendar, but the state stays.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { MonthCalendar } from '@/packages/foundation/components/MonthCalendar/MonthCalendar';
import { toDayKey } from '@/packages/foundation/components/MonthCalendar/weeks';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { dateCurrencyFromatter } from '@/packages/foundation/services/dateCurrencyFromatter';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { testIds } from '../testIds';
import { bottomLoadingConfig, calendarLoadingConfig } from './loadingConfig';
import { appointmentStyles } from './styles';

/** What is not chosen yet is an empty text. */
interface Appointment {
  selectedDate: string;
  selectedTime: string;
}

/** `selectedDate` and `selectedTime` count only at the first display. */
interface AppointmentCalendarProps extends Partial<Appointment> {
  isLoading?: boolean;
  /** The time slots by day. The first day is chosen at first, and the last ends the range. */
  dates?: Record<string, string[]>;
  /**
   * Also called after the first display if a day or time is already chosen. A newly chosen day
   * arrives with an empty time, so a caller has to wait for both texts before booking.
   */
  onDateOrTimeChange?: (appointment: Appointment) => void;
  calendarSelectedDayContainerStyle?: StyleProp<ViewStyle>;
  calendarSelectedDayStyle?: StyleProp<TextStyle>;
  calendarTodayContainerStyle?: StyleProp<ViewStyle>;
  timeSlotContainerActiveColor?: string;
  /**
   * Decides the month's form in both the calendar's title and the day heading; the short form also
   * makes the title bold.
   */
  withFullMonthName?: boolean;
}

const { dateTransformer, dateFormats } = dateCurrencyFromatter;

function CalendarLoading() {
  const styles = appointmentStyles(useTheme());
  return (
    <View style={styles.card} testID={testIds.AppointmentCalendarLoadingView}>
      <Shimmer config={calendarLoadingConfig} />
      <View style={styles.slots} testID={testIds.AppointmentCalendarTimeSlotView}>
        {Array.from({ length: 5 }, (_, index) => (
          <View
            key={index}
            style={styles.cell}
            testID={testIds.AppointmentCalendarTimeSlotLoadingView}
          >
            <View style={styles.slotShape} testID={testIds.AppointmentCalendarTimeSlotLoading} />
          </View>
        ))}
      </View>
      <Shimmer config={bottomLoadingConfig} />
    </View>
  );
}

/** Picks the day and the time of an appointment. */
export function AppointmentCalendar({
  dates,
  withFullMonthName = true,
  ...props
}: AppointmentCalendarProps) {
  // The returned version is not needed; the call redraws the calendar when the language changes,
  // since the day heading is formatted while rendering.
  useCatalogueVersion();
  const theme = useTheme();
  const styles = appointmentStyles(theme);
  // Keeps the order of the keys in `dates` and does not sort, so callers must list the days from
  // earliest to latest: the first is the initial choice and the last becomes `maxDate`. Keys may
  // carry a time, as "2027-03-12T08:00:00" becomes "2027-03-12". If two keys fall on the same day,
  // the slots of the first are shown.
  const days = Object.entries(dates ?? {}).map(([day, slots]) => ({ day: toDayKey(day), slots }));
  // Runs only at the first display. Without `dates`, a given `selectedDate` is ignored and the day
  // stays empty, and days that arrive later do not fill it. `selectedTime` is taken as it is,
  // without a check against the day's slots.
  const [{ selectedDate, selectedTime }, choose] = useState<Appointment>(() => ({
    selectedDate: dates && props.selectedDate ? toDayKey(props.selectedDate) : (days[0]?.day ?? ''),
    selectedTime: props.selectedTime ?? '',
  }));

  // Calls the latest callback without making it a dependency of the effect. Otherwise an inline
  // callback, new at each render, would report the same choice again and again.
  const report = useEffectEvent((appointment: Appointment) =>
    props.onDateOrTimeChange?.(appointment),
  );
  // Compares the two texts and not the state object, so pressing the chosen slot again creates a
  // new object but no second report.
  useEffect(() => {
    if (selectedDate || selectedTime) report({ selectedDate, selectedTime });
  }, [selectedDate, selectedTime]);

  // Must stay below the hooks, because React needs the same hooks in the same order when loading
  // ends.
  if (props.isLoading) return <CalendarLoading />;

  // Serves as the earliest day and as a key in `markedDates`. If today is also the chosen day,
  // both entries share that key and the later one, for the chosen day, replaces today's style.
  const today = toDayKey();
  const dayFormat = withFullMonthName
    ? dateFormats.ordinalFullDayOfFullMonth
    : dateFormats.ordinalFullDayOfShortMonth;
  // Laid over the ordinary slot style for the chosen time only; the border falls back to the
  // theme's active tab colour.
  const chosenSlot = [
    Fonts.type.bold,
    { borderColor: props.timeSlotContainerActiveColor ?? theme.colors.activeTabColor },
  ];

  // Pressing a day clears the time, because a slot belongs to its day; this holds even for the day
  // already chosen. A day without an entry in `dates` can be chosen within the range and then
  // shows no slots. Slots are keyed and compared by their text, so each text may occur only once
  // in a day.
  return (
    <ScrollView showsVerticalScrollIndicator={false} testID={testIds.AppointmentCalendarScrollView}>
      <View style={styles.card} testID={testIds.AppointmentCalendarCardView}>
        <MonthCalendar
          selectedDate={selectedDate}
          minDate={today}
          maxDate={days.at(-1)?.day}
          onDayPress={(day) => choose({ selectedDate: day, selectedTime: '' })}
          markedDates={{
            [today]: { container: props.calendarTodayContainerStyle },
            [selectedDate]: {
              container: props.calendarSelectedDayContainerStyle,
              text: props.calendarSelectedDayStyle ?? styles.selectedDay,
            },
          }}
          monthFormat={withFullMonthName ? 'MMMM YYYY' : 'MMM YYYY'}
          monthStyle={!withFullMonthName && Fonts.type.bold}
          style={styles.calendar}
          arrowTestID={testIds.AppointmentCalendarIcon}
        />
        <KRText
          i18nKey="book_appointment_date_available_slots"
          style={[styles.heading, styles.slotsHeading]}
          testKey={testIds.AppointmentCalendarDate}
        />
        <KRText
          style={[styles.heading, styles.dayHeading]}
          testKey={testIds.AppointmentCalendarDateText}
        >
          {selectedDate && dateTransformer(selectedDate, dayFormat)}
        </KRText>
        <View
          role="radiogroup"
          style={styles.slots}
          testID={testIds.AppointmentCalendarTimeSlotMainView}
        >
          {days
            .find(({ day }) => day === selectedDate)
            ?.slots.map((slot) => (
              <Touchable
                key={slot}
                role="radio"
                aria-checked={slot === selectedTime}
                dims={false}
                onPress={() => choose({ selectedDate, selectedTime: slot })}
                style={styles.cell}
                testID={testIds.AppointmentCalendarView}
              >
                <KRText
                  localize={false}
                  i18nKey={slot}
                  style={[styles.slot, slot === selectedTime && chosenSlot]}
                  testKey={testIds.AppointmentCalendarTime}
                />
              </Touchable>
            ))}
        </View>
      </View>
    </ScrollView>
  );
}
