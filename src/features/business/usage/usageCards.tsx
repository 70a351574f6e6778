/*
 * Builds the usage cards for a single line and for a billing account. Both kinds bring their usage
 * into the same shape, a query whose data is a list of usage records, and pass it to one shared
 * card. UsageQueryView handles loading and failure there, and UsageRows then turns the records
 * into one row for each kind of allowance. A single line is thus treated as a sum of one.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';

import { getMonthAndYear } from '@/core/language/dates';
import { Colors, useThemeColors, useThemeImages } from '@/core/theme';
import type { Query } from '@/core/ui/QueryView';
import { getUsageRecord } from '@/graphql/model/usage/usageRecord';
import { useGroupAllowances } from '@/graphql/usage/groupAllowances';
import { useListedUsageConsumption } from '@/graphql/usage/usageConsumption';
import { UsageCard } from '@/packages/business/usage/UsageCard';
import { UsageItem } from '@/packages/foundation/components/UsageItem/UsageItem';
import { Translator } from '@/packages/foundation/services/translator';
import type { UsageOverviewCard } from './usageLines';
import { UsageQueryView } from './UsageQueryView';
import {
  BusinessOverviewUsageDataRows,
  describeUnsized,
  findBucketRefOrValueByUsageType,
  rowTypes,
  summarizeConsumptionData,
  type UsageRecord,
} from './usageRows';

/**
 * The space held while loading or after a failure: 3 rows of 66 make 198. It follows the list of
 * row types, so a new type adds a row here by itself.
 */
const rowsToCome = { rows: BusinessOverviewUsageDataRows.length, rowHeight: 66 };

/** From here on the longest figures stand beside their label; below, all of them stand under it. */
const NARROW = 380;

/**
 * Covers the whole card, with its title and date, and not just the 198 of the rows. It is a plain
 * number, so it needs adjusting by hand when a row is added or grows.
 */
export const USAGE_CARD_HEIGHT = 320;

/** Without a date its line stays, so that the card keeps its height. */
const getUsageFormattedDate = (startDate?: string | null) =>
  startDate ? getMonthAndYear(startDate) : '\u00a0';

/**
 * Every row type gets its row, even if no record has such an allowance, so the number of rows
 * equals that of the shimmer.
 */
function UsageRows({ records }: { records: readonly (UsageRecord | undefined)[] }) {
  const images = useThemeImages();
  const { textColor } = useThemeColors();
  // Taken from the hook and not measured once, so a rotation or resize lays the rows out again.
  const isNarrow = useWindowDimensions().width < NARROW;
  return BusinessOverviewUsageDataRows.map((rowType) => {
    // Only a limited row has a meaningful percentage. The other kinds share the second branch
    // below, which passes 0 and hides the figure; an unlimited row is told apart by
    // isUnlimitedUsage.
    const row = summarizeConsumptionData(records, rowType);
    return (
      <UsageItem
        key={rowType}
        icon={images[rowTypes[rowType].icon]}
        usageItemLabel={rowTypes[rowType].label}
        isUnlimitedUsage={row.kind === 'unlimited'}
        unlimitedUsageText="soho_usage_usage_card_unlimited_consumption"
        usageIconViewStyle={styles.icon}
        usageItemLabelTextStyle={isNarrow && styles.wholeLine}
        usageValuesTextStyle={[styles.figures, { color: textColor }]}
        usagePercentageTextStyle={styles.figures}
        percentageIndicatorSecondaryColor={Colors.krRed}
        percentageIndicatorShouldAnimate={false}
        {...(row.kind === 'limited'
          ? {
              usageValuesText: 'soho_usage_usage_card_consumption',
              usageValuesPlaceholders: [row.remaining, row.total],
              usagePercentageValue: row.percentageLeft,
            }
          : {
              usageValuesText: describeUnsized(row, rowType),
              usagePercentageValue: 0,
              withUsagePercentage: false,
            })}
      />
    );
  });
}

interface KRPercentageUsageCardProps {
  title: string;
  startDate?: string | null;
  /** The usage of the lines that the card adds up. */
  query: Query<readonly (UsageRecord | undefined)[]>;
}

const KRPercentageUsageCard = ({ title, startDate, query }: KRPercentageUsageCardProps) => (
  <UsageCard title={title} date={getUsageFormattedDate(startDate)}>
    <UsageQueryView query={query} {...rowsToCome}>
      {(records) => <UsageRows records={records} />}
    </UsageQueryView>
  </UsageCard>
);

export function UserUsageCard({ serviceNumber, title }: { serviceNumber: string; title: string }) {
  const query = useListedUsageConsumption(serviceNumber);
  const record = getUsageRecord(query.data);
  // The card is dated by the start of the line's data allowance. Until that is known the date is
  // undefined and a blank line holds its place.
  const data = findBucketRefOrValueByUsageType(record, rowTypes.data.usageTypes);
  // The record is wrapped only once query.data is there. Wrapping it at once would give
  // [undefined], which UsageQueryView takes for loaded data, and rows without an allowance would
  // appear instead of the shimmer.
  return (
    <KRPercentageUsageCard
      title={title}
      startDate={data?.validFor?.startDateTime}
      query={{ ...query, data: query.data && [record] }}
    />
  );
}

/**
 * The date comes from the account's bill and not from an allowance, as the lines added up here may
 * have different periods.
 */
export const BillingAccountUsageCard = ({
  billingAccountId,
  serviceNumbers,
  startDate,
}: UsageOverviewCard) => (
  <KRPercentageUsageCard
    title={`${Translator.translate('usage_billing_account')} ${billingAccountId}`}
    startDate={startDate}
    query={useGroupAllowances(serviceNumbers)}
  />
);

const styles = StyleSheet.create({
  icon: { marginRight: 12 },
  wholeLine: { minWidth: '100%' },
  figures: { fontSize: 14 },
});
