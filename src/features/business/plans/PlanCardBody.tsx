/*
 * Draws the middle part of a plan card, with rows chosen by section key from two tables: usage
 * types and fixed texts. Text rows show at once; usage rows go through UsageQueryView, and the
 * same records are summarized once for each row type. The tables also answer hasUsageRows, by
 * which the cards decide whether to ask for usage, and bodyRowCount, from which the plan list
 * estimates heights. A row added to a table therefore reaches all three.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemeColors, useThemeImages, type PictureName } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import type { Query } from '@/core/ui/QueryView';
import { PlanSectionKey } from '@/graphql/model/businessPlans';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { useCardStyles } from '../shared/cardStyles';
import { UsageQueryView } from '../usage/UsageQueryView';
import { summarizeConsumptionData, type RowType, type UsageRecord } from '../usage/usageRows';
import { PlanCardAdminConsumptionRow, PlanCardEuConsumptionRow } from './consumptionRows';

/**
 * The order of the types is their order on the card. Listing a section here also makes the cards
 * start asking for its usage.
 */
const usageRows: Partial<Record<PlanSectionKey, RowType[]>> = {
  [PlanSectionKey.MOBILE]: ['data', 'voice', 'sms'],
  [PlanSectionKey.BROADBAND]: ['data'],
};

/**
 * Keeping the names as literals lets BodyRow accept them as picture names; as plain strings they
 * would not type-check.
 */
const usageIcons = { data: 'icDataSharing', voice: 'icOutgoingCall', sms: 'icSmsSystem' } as const;

type IconName = NonNullable<PictureName>;

/**
 * The text key doubles as the React key, so it must not repeat within a section.
 */
const textRows: Partial<Record<PlanSectionKey, [icon: IconName, text: string][]>> = {
  [PlanSectionKey.BASTIONIX]: [
    ['icPublicWifiSystem', 'plans.row_text.bastionix.1'],
    ['icWebProtectionSystem', 'plans.row_text.bastionix.2'],
    ['icOnlineFormSystem', 'plans.row_text.bastionix.3'],
  ],
  [PlanSectionKey.FIXED]: [['icCallLogSystem', 'plans.row_text.fixed.1']],
};

export const hasUsageRows = (sectionKey: PlanSectionKey) => sectionKey in usageRows;

/**
 * Mobile and Bastionix count 3, broadband and fixed 1, and a section in neither table 0. A section
 * should stand in one table only: with both, the usage rows alone would be counted although both
 * sets are drawn.
 */
export const bodyRowCount = (sectionKey: PlanSectionKey) =>
  (usageRows[sectionKey] ?? textRows[sectionKey])?.length ?? 0;

/**
 * Serves as the least height of a row and as the row height given to UsageQueryView. The estimate
 * in Plans.tsx repeats the 56 as a literal, so the two must change together.
 */
const ROW_HEIGHT = 56;

function BodyRow({ icon, children }: { icon: IconName; children: ReactNode }) {
  const images = useThemeImages();
  const { BusinessOverviewCardIcon: backgroundColor } = useThemeColors();
  return (
    <View style={styles.row}>
      <View style={[styles.iconBox, { backgroundColor }]}>
        <Icon name={images[icon]} size={24} />
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

interface PlanCardBodyProps {
  sectionKey: PlanSectionKey;
  /** The usage of the lines that the card stands for. */
  query: Query<readonly (UsageRecord | undefined)[]>;
  shows: 'allowance' | 'consumption';
  /**
   * Absent for administrators and on the detail card, which then show no button for adding data.
   */
  onAddData?: () => void;
}

/** What a plan includes; for some kinds of service there is nothing to say. */
export function PlanCardBody({ sectionKey, query, shows, onAddData }: PlanCardBodyProps) {
  const { divider } = useCardStyles();
  // Returning null drops the divider along with the rows. The test stands after the hook, because
  // hooks must run in the same order on every render.
  if (bodyRowCount(sectionKey) === 0) return null;

  const rowTypes = usageRows[sectionKey];
  // Both components take the same props, so the choice is made once here and not again in each
  // row.
  const ConsumptionRow =
    shows === 'allowance' ? PlanCardAdminConsumptionRow : PlanCardEuConsumptionRow;
  // This is the same for every row of the card; the test for the data row further down is what
  // makes the button appear once and not three times.
  const canAddData = onAddData && sectionKey === PlanSectionKey.MOBILE;
  return (
    <View style={styles.body} testID="business_overview_plans_plan_card_body">
      {textRows[sectionKey]?.map(([icon, text]) => (
        <BodyRow key={text} icon={icon}>
          <KRGText
            i18nKey={text}
            QMA12CardSectionTitle
            testID="business_overview_plans_card_body_row_text"
          />
        </BodyRow>
      ))}
      {rowTypes && (
        <UsageQueryView query={query} rows={rowTypes.length} rowHeight={ROW_HEIGHT}>
          {(records) =>
            rowTypes.map((rowType) => (
              <View key={rowType}>
                <BodyRow icon={usageIcons[rowType]}>
                  <ConsumptionRow
                    rowType={rowType}
                    row={summarizeConsumptionData(records, rowType)}
                  />
                </BodyRow>
                {canAddData && rowType === 'data' && (
                  <KRButton
                    type="secondary"
                    title="plan_card_eu_add_data"
                    onPress={onAddData}
                    style={styles.addData}
                    testKey="plan_card_eu_consumption_row_add_data"
                  />
                )}
              </View>
            ))
          }
        </UsageQueryView>
      )}
      <View style={[divider, styles.divider]} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    minHeight: ROW_HEIGHT,
    paddingVertical: 8,
  },
  iconBox: { padding: 4, borderRadius: 6.2 },
  content: { flex: 1 },
  addData: { marginTop: 4, marginBottom: 8 },
  divider: { marginTop: 8 },
});
