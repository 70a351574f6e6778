/*
 * Draws the title of a billing section, with an optional text at the right that can name a day.
 * The title is wrapped in a view with the header role, so that screen readers announce it as a
 * heading.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { formatWithPattern } from '@/packages/foundation/services/dateLibrary';

interface BillingSectionHeaderProps {
  /** Catalogue keys; the right text gets the date. */
  title: string;
  /**
   * When absent or empty, the title stands alone and the date goes unused.
   */
  rightText?: string;
  /**
   * Shown as day number, point and full month name, without the year. Null or empty fills the
   * placeholder with nothing.
   */
  date?: string | null;
}

export function BillingSectionHeader({ title, rightText, date }: BillingSectionHeaderProps) {
  const { textColorThree, textColorTwo } = useTheme().colors;
  return (
    <View style={styles.row}>
      <View accessible accessibilityRole="header" style={styles.title}>
        <KRGText
          i18nKey={title}
          billingBigger
          bold
          color={textColorThree}
          testKey="Billing_Section_Header_Title"
        />
      </View>
      {!!rightText && (
        <KRGText
          i18nKey={rightText}
          placeHolders={[date ? formatWithPattern(date, 'D. MMMM') : '']}
          regular
          color={textColorTwo}
          testKey="Billing_Section_Header_Right_Text"
        />
      )}
    </View>
  );
}

/**
 * A right text that finds no room wraps below the title, and a long title may shrink to the row's
 * width instead of running over.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Metrics.QMA12.separator,
    marginTop: Metrics.section,
    marginHorizontal: Metrics.QMA12.horizontalMargin,
  },
  title: { flexShrink: 1 },
});
