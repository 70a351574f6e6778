/*
 * Builds the styles of the appointment calendar from the theme's colours. The slots form a
 * wrapping grid of three columns.
 */
import { StyleSheet } from 'react-native';

import { Colors, Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/**
 * The row's margin of -4 cancels the outer padding of its cells, so the slots line up with the
 * texts above. In a width of 300 the row takes 308 and a cell 102.7, of which 94.7 is left for the
 * slot.
 */
export const appointmentStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    card: { padding: 15, backgroundColor: colors.cardBackgroundColor },
    calendar: { paddingBottom: 20 },
    selectedDay: { ...Fonts.type.bold, color: colors.activeTabColor },
    heading: { fontSize: 18.7, textAlign: 'center', color: colors.headerTitleColor },
    slotsHeading: { paddingBottom: 2 },
    dayHeading: { ...Fonts.type.bold, marginBottom: 10.9 },
    slots: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4, marginVertical: 9 },
    cell: { width: '33.33%', paddingHorizontal: 4, paddingVertical: 7 },
    slot: {
      paddingVertical: 5,
      borderRadius: 6.2,
      borderWidth: 1,
      borderColor: Colors.brownGrey,
      fontSize: 14.6,
      lineHeight: 18.7,
      textAlign: 'center',
      color: colors.headerTitleColor,
    },
    slotShape: { height: 30, borderRadius: 6.2, borderWidth: 1, borderColor: colors.shimmerBorder },
  }),
);
