/*
 * Builds the four lists of the usage tab: periods or charts when browsing by category, and months
 * or periods when browsing by user. Three of them go through one period card, which supplies the
 * date and allowances and lets its caller override the rest. The list of all users is windowed
 * because it can be long; the others map their few entries directly.
 */
import { StyleSheet } from 'react-native';

import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';
import { USAGE_DURATION_TYPES } from '../constants';
import { getThemeImages } from '../images';
import { LinkButton } from '../shared/LinkButton';
import { WindowedList } from '../shared/WindowedList';
import { ChartUsageCard } from './ChartUsageCard';
import { PercentageUsageCard, type PercentageUsageCardProps } from './PercentageUsageCard';
import { getFormattedDate as formatPeriod } from './usageHelpers';
import type {
  ChartUsageEntry,
  UsageCardOptions,
  UsagePeriod,
  UsageUser,
  UsageUserInfo,
} from './usageRecords';

/**
 * The period is passed by its name, such as 'Week', without its dates.
 */
export type ViewGraphs = (user: UsageUserInfo, period: string) => void;

/**
 * Further props are spread last, so a caller's title replaces the period's name, as the list of
 * all users does with the user's name. Without a period the card still appears, with a dash for
 * its date.
 */
const PeriodCard = ({
  period,
  getFormattedDate = formatPeriod,
  ...card
}: UsageCardOptions & PercentageUsageCardProps & { period?: UsagePeriod }) => (
  <PercentageUsageCard
    title={period?.period}
    date={period ? getFormattedDate(period) : '–'}
    usageData={period?.usageData}
    {...card}
  />
);

/** A card for each period. */
export const UnfilteredCategoriesUsage = ({
  usage = [],
  ...options
}: UsageCardOptions & { usage?: UsagePeriod[] }) =>
  usage.map((period, index) => <PeriodCard key={index} period={period} {...options} />);

/** A chart for each period of one category. */
export const FilteredCategoriesUsage = ({
  usage = [],
  getFormattedDate,
}: UsageCardOptions & { usage?: ChartUsageEntry[] }) =>
  usage.map((entry, index) => (
    <ChartUsageCard
      key={index}
      title={entry.overview.period}
      {...entry}
      getFormattedDate={getFormattedDate}
    />
  ));

/**
 * A user without a monthly period yields undefined, and then the card has no allowances. The
 * height estimate follows suit: 128 with none, 128 + 63 * 2 = 254 with two.
 */
const monthOf = ({ usagePeriods }: UsageUser) =>
  usagePeriods?.find(({ period }) => period === USAGE_DURATION_TYPES.MONTH);

/** The month of each user. */
export const UnfilteredUsersUsage = ({
  users = [],
  ...options
}: UsageCardOptions & { users?: UsageUser[] }) => (
  <WindowedList
    items={users}
    keyOf={({ id }, index) => id ?? String(index)}
    estimateHeight={(user) => 128 + 63 * (monthOf(user)?.usageData?.length ?? 0)}
    renderItem={(user) => <PeriodCard period={monthOf(user)} title={user.name} {...options} />}
  />
);

/** The periods of one user, each with the way to its graphs. */
export function FilteredUsersUsage({
  user = {},
  onViewGraphsPress,
  ...options
}: UsageCardOptions & { user?: UsageUser; onViewGraphsPress?: ViewGraphs }) {
  const images = getThemeImages(useTheme().name);
  // The identity fields are picked out so that the host's callback gets the user without the
  // periods. An empty user gives no cards.
  const { id, name, role, type, usagePeriods = [] } = user;
  // Each header closes over its own period, so its link opens the graphs of that card. The spoken
  // label falls back to a general one when the first translation is empty.
  return usagePeriods.map((period, index) => (
    <PeriodCard
      key={index}
      period={period}
      {...options}
      renderHeaderRightSection={() => (
        <LinkButton
          title="soho_usage_users_view_graphs_label"
          icon={images.ic_chevron_link}
          accessibilityLabel={
            Translator.translate('soho_usage_users_view_graphs_label') ||
            Translator.translate('spoken_details')
          }
          onPress={() => onViewGraphsPress?.({ id, name, role, type }, period.period)}
          style={styles.link}
        />
      )}
    />
  ));
}

/**
 * The negative margins make the link add 22 points less to the height of the title row.
 */
const styles = StyleSheet.create({ link: { justifyContent: 'flex-end', marginVertical: -11 } });
