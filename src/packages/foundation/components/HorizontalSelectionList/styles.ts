/*
 * Defines the inset of the row and the looks of its circles and boxes, resting and active.
 */
import { StyleSheet } from 'react-native';

import { Colors, Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/**
 * Feeds both the row's padding and the list's snapping, so the two stay equal. With an item's
 * margin of 3.5 the first one starts at 16, in line with the title.
 */
export const rowInset = 12.5;

/**
 * The active box trades padding for its thicker border: 10 + 1 equals 9 + 2, so the border adds no
 * height. Sideways it goes from 4 + 1 to 0 + 2, which leaves the bold title 6 points more.
 */
export const selectionStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    title: {
      fontFamily: Fonts.type.KorimoLt,
      fontSize: 25,
      lineHeight: 31.2,
      paddingHorizontal: 16,
      marginBottom: 12,
    },
    list: { flexGrow: 0 },
    row: { paddingHorizontal: rowInset, paddingVertical: 4 },

    circle: {
      width: 42,
      height: 42,
      borderRadius: 21,
      marginHorizontal: 3.5,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.filterBarItemColor,
    },
    activeCircle: { backgroundColor: Colors.ocean },
    circleText: { fontSize: 16.6, lineHeight: 20, textAlign: 'center' },
    activeCircleText: { color: colors.activeColorTwo },

    box: {
      flexGrow: 1,
      minHeight: 48,
      marginHorizontal: 3.5,
      paddingVertical: 10,
      paddingHorizontal: 4,
      borderRadius: 5,
      borderWidth: 1,
      borderColor: colors.optionBorderColor,
      alignItems: 'center',
      justifyContent: 'center',
    },
    activeBox: {
      paddingVertical: 9,
      paddingHorizontal: 0,
      borderWidth: 2,
      borderColor: colors.radioButton,
    },
    boxTitle: { fontSize: 18, textAlign: 'center', color: colors.textColorThree },
    activeBoxTitle: Fonts.type.bold,
    boxSubTitle: { fontSize: 14, marginTop: 1, textAlign: 'center', color: colors.textColorTwo },
  }),
);
