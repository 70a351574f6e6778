/*
 * Shows the days of a month as a row of round items with a note below. A day comes in as an index
 * and goes out as text: the fifth is `selectedIndex` 4 and is reported as "05". The selection is
 * not stored here; the index is handed to the list as its starting point.
 */
import { StyleSheet, View } from 'react-native';

import {
  CircularItem,
  HorizontalSelectionList,
} from '@/packages/foundation/components/HorizontalSelectionList/HorizontalSelectionList';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import { createDays } from './occurrences';

interface BillDaySelectorProps {
  title?: string;
  description?: string;
  /**
   * The days run from "01" up to this number, so a host that wants to leave out the 29th and later
   * passes 28.
   */
  daysCount?: number;
  /** Counted from 0. */
  selectedIndex?: number;
  /** Given the day as two digits. */
  onItemSelect?: (day: string) => void;
}

/** The day of the month on which bills are paid. */
export function BillDaySelector({
  title,
  description,
  daysCount = 31,
  selectedIndex,
  onItemSelect,
}: BillDaySelectorProps) {
  const common = useCommonStyles();
  return (
    <View testID={testIds.SetupAutoBillSelectionListContainer}>
      <HorizontalSelectionList
        title={title}
        options={createDays(daysCount)}
        customItem={<CircularItem />}
        initialSelectedIndex={selectedIndex}
        withInitialScrollToIndex
        onSelectOption={(_, day) => onItemSelect?.(day)}
        contentContainerStyle={styles.days}
      />
      <KRText
        i18nKey={description}
        style={[common.inset, common.note, styles.description]}
        testID={testIds.SetupAutoBillDescription}
      />
    </View>
  );
}

const styles = StyleSheet.create({ days: { paddingRight: 28 }, description: { marginTop: 12 } });
