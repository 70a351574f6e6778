import { getMonthAndYear } from '@/core/language/dates';
import { Colors, useThemeColors, useThemeImages } from '@/core/theme';
import { useGroupAllowances } from '@/graphql/usage/groupAllowances';
import { useListedUsageConsumption } from '@/graphql/usage/usageConsumption';
import { UsageCard } from '@/packages/business/usage/UsageCard';
import { UsageItem } from '@/packages/foundation/components/UsageItem/UsageItem';
import { Translator } from '@/packages/foundation/services/translator';
import type { UsageOverviewCard } from './usageLines';
import { UsageQueryView } from './UsageQueryView';
import {
  BusinessOverviewUsageDataRows,
  findBucket,
  getUsageRecord,
  noAllowanceText,
  rowTypes,
  summarizeConsumptionData,
  type UsageRecord,
} from './usageRows';

const rowsToCome = { rows: BusinessOverviewUsageDataRows.length, rowHeight: 66 };

export const USAGE_CARD_HEIGHT = 320;

/** Without a date its line stays, so that the card keeps its height. */
const toDate = (startDate?: string | null) => (startDate ? getMonthAndYear(startDate) : '\u00a0');

function UsageRows({ records }: { records: readonly (UsageRecord | undefined)[] }) {
  const images = useThemeImages();
  const { textColor } = useThemeColors();
  return BusinessOverviewUsageDataRows.map((rowType) => {
    const row = summarizeConsumptionData(records, rowType);
    return (
      <UsageItem
        key={rowType}
        icon={images[rowTypes[rowType].icon]}
        usageItemLabel={rowTypes[rowType].label}
        isUnlimitedUsage={row.kind === 'unlimited'}
        unlimitedUsageText="soho_usage_usage_card_unlimited_consumption"
        usageValuesTextStyle={{ color: textColor }}
        percentageIndicatorSecondaryColor={Colors.krRed}
        percentageIndicatorShouldAnimate={false}
        {...(row.kind === 'limited'
          ? {
              usageValuesText: 'soho_usage_usage_card_consumption',
              usageValuesPlaceholders: [row.remaining, row.total],
              usagePercentageValue: row.usedPercentage,
            }
          : {
              usageValuesText: noAllowanceText(rowType),
              usagePercentageValue: 0,
              withUsagePercentage: false,
            })}
      />
    );
  });
}

export function UserUsageCard({ serviceNumber, title }: { serviceNumber: string; title: string }) {
  const query = useListedUsageConsumption(serviceNumber);
  const record = getUsageRecord(query.data);
  return (
    <UsageCard title={title} date={toDate(findBucket(record, 'data')?.validFor?.startDateTime)}>
      <UsageQueryView query={query} {...rowsToCome}>
        {() => <UsageRows records={[record]} />}
      </UsageQueryView>
    </UsageCard>
  );
}

export function BillingAccountUsageCard({
  billingAccountId,
  serviceNumbers,
  startDate,
}: UsageOverviewCard) {
  const query = useGroupAllowances(serviceNumbers);
  return (
    <UsageCard
      title={`${Translator.translate('usage_billing_account')} ${billingAccountId}`}
      date={toDate(startDate)}
    >
      <UsageQueryView query={query} {...rowsToCome}>
        {(records) => <UsageRows records={records} />}
      </UsageQueryView>
    </UsageCard>
  );
}
