/*
 * Offers the days on which a number can be moved in a month calendar, along with a shimmer in its
 * place while they load. Days outside `freeDays` are disabled, and the picked day is handed to the
 * caller, who keeps it.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { formatDate, today } from '@/core/language/clock';
import { Colors, Fonts } from '@/core/theme';
import { MonthCalendar } from '@/packages/foundation/components/MonthCalendar/MonthCalendar';
import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Panel } from '../shell/Panel';

const rows: ShimmerLoadingConfig = Array.from({ length: 7 }, () => ({
  main: bar('100%', 16, { marginVertical: 8 }),
}));

export const PortInCalendarShimmer = () => (
  <Panel testID="loader_container">
    <Shimmer config={rows} />
  </Panel>
);

interface PortInDateCalendarProps {
  /** Empty until one is picked. */
  selectedDay: string;
  /**
   * Must have the format of `formatDate`, in which text order is also date order, because the days
   * are compared and sorted as text. They need not come sorted: `filter` makes a copy, so sorting
   * leaves the caller's array alone. If no day from today on is left, there is no minimum date.
   */
  freeDays: string[];
  /**
   * Passed on to the calendar with `style` through `rest`.
   */
  onDayPress: (day: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Opens at the month of the first day on which the number can move. */
export const PortInDateCalendar = ({ selectedDay, freeDays, ...rest }: PortInDateCalendarProps) => (
  <MonthCalendar
    selectedDate={selectedDay || undefined}
    minDate={freeDays.filter((day) => day >= formatDate(today())).sort()[0]}
    isDayEnabled={(day) => freeDays.includes(day)}
    markedDates={{ [selectedDay]: { container: styles.chosenDay, text: styles.chosenText } }}
    {...rest}
  />
);

/**
 * Applied through `markedDates` to the day that was picked.
 */
const styles = StyleSheet.create({
  chosenDay: { backgroundColor: Colors.turquoise },
  chosenText: { ...Fonts.type.bold, color: Colors.white },
});
