/*
 * Draws one usage row of a plan card, either as the size of the allowance or as what is left of
 * it. Both components take a row already summarized and branch on its kind: limited rows carry
 * figures, unlimited ones get a fixed text, and for the rest describeUnsized supplies the text
 * key. No amounts are worked out here.
 */
import { StyleSheet, View } from 'react-native';

import { indicatorColorGetter } from '@/core/theme/usageColors';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { UsageProgressBar } from '@/core/ui/UsageProgressBar/UsageProgressBar';
import { useCardStyles } from '../shared/cardStyles';
import { describeUnsized, rowTypes, type RowType, type UsageDataRow } from '../usage/usageRows';

interface ConsumptionRowProps {
  rowType: RowType;
  row: UsageDataRow;
}

/** The size of an allowance. */
export function PlanCardAdminConsumptionRow({ rowType, row }: ConsumptionRowProps) {
  // The key depends on the row type alone, so the data row of a broadband plan uses the mobile
  // texts as well.
  const texts = `plans.row_text.mobile.${rowType}`;
  if (row.kind !== 'limited') {
    const isUnlimited = row.kind === 'unlimited';
    return (
      <KRGText
        i18nKey={isUnlimited ? `${texts}.unlimitedValueTranslate` : describeUnsized(row, rowType)}
        QMA12BoldSectionTitle
        testID={
          isUnlimited
            ? 'business_overview_plans_plan_card_consumption_row_value_unlimited'
            : 'business_overview_plans_plan_card_data_usage_value_no_data'
        }
      />
    );
  }
  // The total is followed by a translated text for data and voice, while an sms row shows its
  // total alone.
  return (
    <KRGText testID="business_overview_plans_plan_card_consumption_row_value_limited">
      <KRGText QMA12BoldSectionTitle testID="business_overview_plans_plan_card_data_usage_value">
        {row.total}
      </KRGText>
      {rowType !== 'sms' && (
        <KRGText i18nKey={`${texts}.limitedValueTranslate`} QMA12CardSectionTitle />
      )}
    </KRGText>
  );
}

/** What is left of an allowance, over a bar of its share. */
export function PlanCardEuConsumptionRow({ rowType, row }: ConsumptionRowProps) {
  const { spread } = useCardStyles();
  // Leaving early here means that a row which is not limited can be treated as unlimited from this
  // point on.
  if (row.kind === 'none' || row.kind === 'remainder')
    return <KRGText i18nKey={describeUnsized(row, rowType)} QMA12CardSectionTitle />;

  const isLimited = row.kind === 'limited';
  // The bar shows what is left, not what is used, so it shortens as the allowance goes: with
  // percentageLeft at 40 the text says 40% and the bar stands at 40. An unlimited row has no share
  // to show and gets a full bar.
  return (
    <>
      <View style={spread}>
        <KRGText i18nKey={rowTypes[rowType].name} QMA12CardSectionTitle />
        {isLimited ? (
          <View style={styles.figures}>
            <KRGText QMA12BoldSectionTitle>{`${row.remaining} / ${row.total}`}</KRGText>
            <KRGText QMA12CardSectionTitle>{`${row.percentageLeft}%`}</KRGText>
          </View>
        ) : (
          <KRGText
            i18nKey="soho_usage_usage_card_unlimited_consumption"
            QMA12BoldSectionTitle
            testID="plan_card_eu_consumption_row_unlimited_text"
          />
        )}
      </View>
      <UsageProgressBar
        value={isLimited ? row.percentageLeft : 100}
        colorGetter={indicatorColorGetter}
        containerStyle={styles.bar}
      />
    </>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, columnGap: 10 },
  bar: { marginTop: 8 },
});
