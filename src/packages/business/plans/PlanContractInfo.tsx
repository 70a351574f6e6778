/*
 * Lists contract rows as label and value, with a line between neighbours. `PlanCard` uses it twice
 * for one contract: for the first two rows, and for the rest inside its fold. Row numbers start at
 * 0 in each list.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/packages/foundation/themes';
import { MyPlanInfoItem } from '@/packages/myPlan/MyPlanInfoItem/MyPlanInfoItem';
import { SohoTestKeys } from '../testKeys';
import type { ContractRow } from './planRecords';

/**
 * An empty or missing `contractData` leaves an empty container.
 */
interface PlanContractInfoProps {
  contractData?: readonly ContractRow[];
  containerStyle?: StyleProp<ViewStyle>;
  /** Test ids for all rows; without them each row has its own. */
  labelAccessibilityLabel?: string;
  /**
   * The same for the values. The folded list sets both, as its numbering would otherwise repeat
   * the ids of the list above.
   */
  valueAccessibilityLabel?: string;
  /** The list goes on from another one above it. */
  isShowMoreContractData?: boolean;
}

/**
 * A row's own id is put together from these: the first part, the row's index, then the part for
 * the title or the value.
 */
const { PlanTitlePart, PlanSecondPartTitle, PlanSecondPartValue } = SohoTestKeys;

/** The dates of a plan's contract, row by row. */
export function PlanContractInfo({
  contractData = [],
  isShowMoreContractData,
  ...props
}: PlanContractInfoProps) {
  // Each row draws its line on top, so the first has none unless the list continues another; then
  // that line parts the two lists.
  const borderColor = useTheme().colors.borderColorThree;
  return (
    <View style={props.containerStyle}>
      {contractData.map(({ key, value }, index) => (
        <MyPlanInfoItem
          key={index}
          label={key}
          value={value}
          labelAccessibilityLabel={
            props.labelAccessibilityLabel ?? `${PlanTitlePart}${index}${PlanSecondPartTitle}`
          }
          valueAccessibilityLabel={
            props.valueAccessibilityLabel ?? `${PlanTitlePart}${index}${PlanSecondPartValue}`
          }
          containerStyle={[
            styles.row,
            (index > 0 || isShowMoreContractData) && { borderTopWidth: 1, borderColor },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginVertical: 0, paddingVertical: 15 } });
