/*
 * Draws a calendar sheet as an SVG icon and lays the day over it as text. The SVG strings for the
 * light and dark themes are built once, when the module loads, and a render just picks one.
 */
import { StyleSheet, View } from 'react-native';

import { KRGText } from '@/core/ui/KRGText/KRGText';
import { billingTestIds as ids } from '@/packages/billing/testIds';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Colors, useTheme } from '@/packages/foundation/themes';

/**
 * The page color also fills the two circles in the head, so they look like punched holes.
 */
const calendarSheet = (page: string) => ({
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 192 192">
    <rect x="16" y="20" width="168" height="160" rx="16" fill="${page}"/>
    <path d="M184 64v100a16 16 0 0 1-16 16H68z" fill="${Colors.black}" opacity=".05"/>
    <path d="M16 64V36a16 16 0 0 1 16-16h136a16 16 0 0 1 16 16v28z" fill="${Colors.krRed}"/>
    <circle cx="58" cy="42" r="8" fill="${page}"/><circle cx="142" cy="42" r="8" fill="${page}"/>
  </svg>`,
});

const light = calendarSheet(Colors.whisper);
const dark = calendarSheet(Colors.white);

/** A calendar sheet that shows a day of the month. */
export function CalendarDayImage({
  dayInAMonth,
  size = 110,
}: {
  dayInAMonth: number;
  /**
   * Scales the sheet alone. The number keeps its font size of 44, so another size needs a look at
   * how the two fit.
   */
  size?: number;
}) {
  const { isDark } = useTheme();
  // The image is hidden from screen readers, so the caller has to give the date in words too. Font
  // scaling is off to keep the number within the sheet.
  return (
    <View aria-hidden testID={ids.BackgroundImageMainView}>
      <Icon name={isDark ? dark : light} size={size} testID={ids.BackgroundImageIcon} />
      <View style={styles.page} testID={ids.BackgroundImageTextView}>
        <KRGText
          color={Colors.krGrey}
          allowFontScaling={false}
          style={styles.day}
          testID={ids.BackgroundImageText}
        >
          {dayInAMonth}
        </KRGText>
      </View>
    </View>
  );
}

/**
 * The offset centers the number on the page below the head: in a view 110 high, 13% is about 14,
 * which moves the middle from 55 to about 69.
 */
const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    top: '13%',
    left: '2%',
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  day: { fontSize: 44, lineHeight: 52 },
});
