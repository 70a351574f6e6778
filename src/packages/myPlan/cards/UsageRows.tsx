/*
 * Draws a plan's allowances as a column of rows. The first row decides between MyPlanUsageItem and
 * MyPlanItem for the whole list; each row's own fields are then joined with the options shared by
 * the list. A press on a row's button goes to the host's handler if there is one, and otherwise
 * straight to the function that opens the extras.
 */
import { StyleSheet, View } from 'react-native';

import type { UsageItemProps } from '@/packages/foundation/components/UsageItem/UsageItem';
import { FrameworkTestKeys } from '../testKeys';
import { MyPlanItem, type MyPlanItemProps, type UsageBarOptions } from './MyPlanItem';
import { MyPlanUsageItem } from './MyPlanUsageItem';

/** One allowance, with the fields of either kind of row. */
interface UsageRow
  extends
    MyPlanItemProps,
    Pick<
      Partial<UsageItemProps>,
      | 'usageItemLabel'
      | 'usageValuesText'
      | 'usageValuesPlaceholders'
      | 'isUnlimitedUsage'
      | 'usagePercentageValue'
      | 'shouldShowAddUsageButton'
    > {
  /** The kind of usage, such as "data". */
  key: string;
}

/**
 * Called with the key of the row that was pressed, such as "data".
 */
type ToggleAddUsageModal = (kind: string) => void;

export interface UsageRowsProps extends UsageBarOptions {
  /** Whether the first row has a `usageItemLabel` decides how all are drawn. */
  usageData?: UsageRow[];
  images?: object;
  /**
   * Reaches only the labelled rows; the other kind goes by the withPercentageText of its own row.
   */
  withUsagePercentage?: boolean;
  /** With it the host decides whether a press opens the extras. */
  onAddUsagePress?: (row: UsageRow, toggleAddUsageModal?: ToggleAddUsageModal) => void;
  toggleAddUsageModal?: ToggleAddUsageModal;
}

export function UsageRows({
  usageData = [],
  onAddUsagePress,
  toggleAddUsageModal,
  ...props
}: UsageRowsProps) {
  // An empty list gives false here, and then no row is drawn.
  const isLabelled = !!usageData[0]?.usageItemLabel;
  // Spread after the row's fields, so these values replace what a row sets for itself, even where
  // they are undefined.
  const shared = {
    images: props.images,
    percentageIndicatorFillColor: props.percentageIndicatorFillColor,
    percentageIndicatorSecondaryColor: props.percentageIndicatorSecondaryColor,
    percentageIndicatorContainerStyle: props.percentageIndicatorContainerStyle,
    percentageIndicatorShouldAnimate: props.percentageIndicatorShouldAnimate,
  };

  return (
    <View style={styles.rows} testID={FrameworkTestKeys.MyPlanCardUsageValues}>
      {usageData.map((row, index) => {
        // The key is taken out because React reserves that name and would not pass it on as a
        // prop. The row itself stays whole for the host's handler.
        const { key, ...fields } = row;
        // With onAddUsagePress nothing opens by itself: the handler gets the row and the opening
        // function and may call it. With neither function given, a press does nothing.
        const add = () =>
          onAddUsagePress ? onAddUsagePress(row, toggleAddUsageModal) : toggleAddUsageModal?.(key);
        // The two kinds hide the button differently. MyPlanItem shows one whenever it has a
        // handler, so the handler is withheld; the labelled row gets the handler in any case, with
        // shouldShowAddUsageButton among its fields.
        return isLabelled ? (
          <MyPlanUsageItem
            key={index}
            {...fields}
            {...shared}
            usageItemLabel={row.usageItemLabel ?? ''}
            withUsagePercentage={props.withUsagePercentage}
            addUsageButtonHandler={add}
            containerStyle={!row.shouldShowAddUsageButton && styles.withoutButton}
          />
        ) : (
          <MyPlanItem
            key={index}
            {...fields}
            {...shared}
            onAddUsageButtonPress={row.shouldShowAddUsageButton ? add : undefined}
          />
        );
      })}
    </View>
  );
}

/**
 * After a labelled row without a button, the gap of 22 and the margin of -16 leave 6, on top of
 * the room that the row keeps.
 */
const styles = StyleSheet.create({
  rows: { gap: 22, paddingVertical: 20 },
  // The row keeps room for its button under the bar.
  withoutButton: { marginBottom: -16 },
});
