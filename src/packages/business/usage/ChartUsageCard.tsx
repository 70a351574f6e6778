/*
 * Joins the overview of a period and its usage records into one card: the overview gives the date,
 * the subtitle and the style of the chart's container, while the records become the chart's data.
 */
import { StyleSheet } from 'react-native';

import { UsageChart } from '@/packages/foundation/components/UsageChart/UsageChart';
import { Colors } from '@/packages/foundation/themes';
import { getChartContainerStyle, getChartData } from './chartData';
import { UsageCard, type UsageCardProps } from './UsageCard';
import {
  getFormattedDate as formatPeriod,
  getUsagePlaceholderBasedOnUsageType,
} from './usageHelpers';
import type { ChartUsageEntry, UsageCardOptions } from './usageRecords';

/**
 * Whatever the component does not take out by name, renderFooter among it, passes on to UsageCard.
 */
type ChartUsageCardProps = ChartUsageEntry &
  Pick<UsageCardOptions, 'getFormattedDate'> &
  Pick<UsageCardProps, 'containerStyle' | 'renderFooter'>;

/** How much was used in a period, and when. */
export const ChartUsageCard = ({
  overview,
  usage,
  getFormattedDate = formatPeriod,
  containerStyle,
  ...card
}: ChartUsageCardProps) => (
  <UsageCard
    {...card}
    containerStyle={[styles.card, containerStyle]}
    date={getFormattedDate(overview)}
    subtitle={getUsagePlaceholderBasedOnUsageType(
      overview.type,
      overview.usage?.value,
      overview.usage?.valueType,
    )}
  >
    <UsageChart
      data={getChartData(usage)}
      colors={[Colors.krRed]}
      style={{ chartContainerStyle: getChartContainerStyle(overview.period) }}
    />
  </UsageCard>
);

/**
 * Stands before the caller's containerStyle in the array, so a marginBottom given there replaces
 * this one.
 */
const styles = StyleSheet.create({ card: { marginBottom: 25 } });
