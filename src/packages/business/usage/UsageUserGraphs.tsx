/*
 * Shows one user's usage as a scrolling column of chart cards, each with a line below it that
 * tells what is left. The load state picks the content: placeholders, an error with a retry, or
 * the cards. The overview of an entry feeds both the chart card and, once flattened, its footer
 * line.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { KRScreen, type KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';
import { useTheme } from '@/packages/foundation/themes';
import { TabError, type LoadState } from '../shared/TabError';
import { flatHeader, sharedStyles, spaceBelow } from '../styles';
import { ChartUsageCard } from './ChartUsageCard';
import { UsageLine } from './PercentageUsageCard';
import { UsageLoading } from './UsageLoading';
import type {
  ChartUsageEntry,
  UsageCardOptions,
  UsageOverview,
  UsageUserInfo,
} from './usageRecords';

export interface UsageUserGraphsProps extends LoadState, UsageCardOptions {
  usage?: { user?: UsageUserInfo; userUsageInfo?: ChartUsageEntry[] };
  title?: string;
  onClose?: () => void;
  krScreenProps?: KRScreenProps;
  withTray?: boolean;
  /** Titles the cards by the type of usage, in place of the user's name. */
  isIndividual?: boolean;
}

/**
 * Flattens an overview into the shape that `UsageLine` takes: a remaining `{ value: 2.5,
 * valueType: 'GB' }` becomes `remainingAmount` 2.5 and `remainingUnits` 'GB'. A missing remaining
 * or total leaves its pair undefined.
 */
const toUsageItem = ({
  type,
  remaining,
  total,
  icon,
  isUnlimited,
  valuePercentage,
}: UsageOverview) => ({
  usageType: type,
  icon,
  isUnlimited,
  valuePercentage,
  remainingAmount: remaining?.value,
  remainingUnits: remaining?.valueType,
  totalAmount: total?.value,
  totalUnits: total?.valueType,
});

/** A screen with a chart for each type of one user's usage. */
export function UsageUserGraphs({ usage = {}, isLoading, error, ...props }: UsageUserGraphsProps) {
  const { underlined } = sharedStyles(useTheme());

  function content() {
    // Loading is checked first, so a retry shows placeholders even while the old error is still
    // set.
    if (isLoading) return <UsageLoading withPercentageView={false} withGraphViewFooter />;
    // Any object counts as an error here, even an empty one.
    if (error) return <TabError error={error} onPress={props.onTryAgainPress} />;
    // The title follows the spread of the entry, so it replaces the entry's own title even when
    // the user has no name.
    return usage.userUsageInfo?.map((entry, index) => (
      <ChartUsageCard
        key={index}
        {...entry}
        title={props.isIndividual ? entry.overview.type : usage.user?.name}
        getFormattedDate={props.getFormattedDate}
        renderFooter={() => (
          <>
            <View style={[underlined, styles.separator]} />
            <UsageLine item={toUsageItem(entry.overview)} images={props.images} />
          </>
        )}
      />
    ));
  }

  // The flat header comes after `krScreenProps`, so during an error it wins over a header style
  // from the host.
  return (
    <KRScreen
      title={props.title}
      onClose={props.onClose}
      {...props.krScreenProps}
      {...(error && { headerStyle: flatHeader })}
    >
      <ScrollView
        tabIndex={0}
        scrollEnabled={!isLoading}
        contentContainerStyle={[styles.body, { paddingBottom: spaceBelow(props.withTray) }]}
      >
        {content()}
      </ScrollView>
    </KRScreen>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: 24, paddingHorizontal: 16 },
  separator: { marginBottom: 16 },
});
