/*
 * Lists the allowances of a plan in a panel with its monthly price and number of users, then the
 * total for all users below it. Usage entries become label and value pairs in allowanceRows, and
 * the prices are worded by the shared price helpers. Everything is worked out from the props at
 * each render.
 */
import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useTheme } from '@/packages/foundation/themes';
import { USAGE_TYPES } from '../constants';
import { FactDivider, FactRow } from '../shared/FactRow';
import { priceText, totalText, type Currency } from '../shared/price';
import { byUsageType } from '../usage/usageHelpers';
import type { UsageDataItem } from '../usage/usageRecords';
import type { PlanEntry } from './planRecords';

/**
 * The props not taken out by name in the component are passed to the price helpers as the
 * currency, so a prop added here must be taken out there too.
 */
interface PlanInfoQuickViewProps extends Currency, Pick<PlanEntry, 'name' | 'usageData' | 'price'> {
  numberOfUsers: number;
}

const unlimited = 'soho_plan_info_quick_view_unlimited_text';
const labelOf = byUsageType(
  'soho_plan_info_quick_view_data_text',
  'soho_plan_info_quick_view_mins_text',
  'soho_plan_info_quick_view_sms_text',
);

/**
 * A value is either a catalogue key (unlimited) or finished text. For instance, a data entry with
 * amount 10 and units GB gives "10GB", while an entry of another type with amount 500 gives "500"
 * without units. A missing amount becomes a dash.
 */
function allowanceRows(usageData: UsageDataItem[]) {
  // Three or more entries that are all unlimited fold into one row for the whole plan. Two
  // unlimited entries still give two rows, and the length test also keeps an empty list, for which
  // every() is true, from reading as unlimited.
  if (usageData.length >= 3 && usageData.every(({ isUnlimited }) => isUnlimited)) {
    return [{ label: 'soho_plan_info_quick_view_plan_text', value: unlimited }];
  }
  return usageData.map(({ usageType, isUnlimited, totalAmount = '–', totalUnits = '' }) => ({
    label: labelOf(usageType) || usageType,
    value: isUnlimited
      ? unlimited
      : `${totalAmount}${usageType === USAGE_TYPES.DATA ? totalUnits : ''}`,
  }));
}

/** What a plan gives, and what it costs for one user and for all. */
export function PlanInfoQuickView({
  name,
  usageData = [],
  numberOfUsers,
  price,
  ...currency
}: PlanInfoQuickViewProps) {
  const backgroundColor = useTheme().colors.backgroundColorSeven;
  return (
    <View style={styles.view}>
      <View style={[styles.panel, { backgroundColor }]}>
        <KRText i18nKey={name} style={styles.name} />
        {allowanceRows(usageData).map((row, index) => (
          <FactRow key={index} {...row} />
        ))}
        <FactRow
          label="soho_plan_info_quick_view_monthly_cost_text"
          value={priceText(price, currency)}
        />
        <FactRow label="soho_plan_info_quick_view_no_of_users_text" value={numberOfUsers} />
      </View>
      <FactRow label="soho_plan_info_quick_view_total_to_pay_text" isLabelBold />
      <FactDivider />
      <FactRow
        label="soho_plan_info_quick_view_total_monthly_text"
        value={totalText(price, numberOfUsers, currency)}
        isLabelBold
        isValueBold
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { marginBottom: 25 },
  panel: { paddingVertical: 20, paddingHorizontal: 10, marginBottom: 16, borderRadius: 6 },
  name: { fontSize: 18, marginBottom: 16 },
});
