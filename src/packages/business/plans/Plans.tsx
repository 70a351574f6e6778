/*
 * Shows a customer's plans as a windowed list, each with its own sheet for extras. The plans are
 * first put into rows by status, and a row marked as first gets the card header. Loading comes
 * before an error, and an error before the list, so only one of the three is on show.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { TabError, type LoadState } from '../shared/TabError';
import { TabTitle } from '../shared/TabTitle';
import { WindowedList } from '../shared/WindowedList';
import { SohoTestKeys } from '../testKeys';
import { groupByStatus, isTerminated, type PlanEntry } from './planRecords';
import { PlansTitleLoading } from './PlansTitleLoading';
import { PlanWithExtrasModal, type PlanWithExtrasOptions } from './PlanWithExtrasModal';

/**
 * The subtitle is left out because it follows from each plan's status, and onViewPlanPress because
 * here it receives the plan.
 */
export interface PlansProps
  extends LoadState, Omit<PlanWithExtrasOptions, 'onViewPlanPress' | 'subTitle'> {
  plans?: PlanEntry[];
  /** Catalogue key. */
  title?: string;
  withTray?: boolean;
  onViewPlanPress?: (plan: PlanEntry) => void;
}

/** The customer's plans, grouped by their status. */
export function Plans({
  plans,
  isLoading,
  error,
  onTryAgainPress,
  title = 'soho_plans_section_title',
  withTray,
  onViewPlanPress,
  shouldShowAddUsageButton = false,
  ...options
}: PlansProps) {
  // Regrouped only when the array itself is a new one, so a plan changed in place would not move
  // to another group.
  const rows = useMemo(() => groupByStatus(plans ?? []), [plans]);

  // A plan without an id is keyed by its position. The remaining options are spread last and win
  // over the plan's fields, but shouldShowAddUsageButton was taken out of them beforehand, so a
  // terminated plan never gets that button.
  const list = (
    <WindowedList
      items={rows}
      keyOf={({ plan }, index) => plan.id ?? String(index)}
      estimateHeight={() => 700}
      renderItem={({ plan, isFirst }) => (
        <PlanWithExtrasModal
          {...plan}
          withPlanCardHeader={isFirst}
          subTitle={
            isTerminated(plan)
              ? 'soho_plans_inactive_service_subtitle_text'
              : 'soho_plans_active_service_subtitle_text'
          }
          planContainerStyle={styles.plan}
          onViewPlanPress={() => onViewPlanPress?.(plan)}
          shouldShowAddUsageButton={shouldShowAddUsageButton && !isTerminated(plan)}
          {...options}
        />
      )}
    />
  );
  // With a tray the column leaves 130 below it instead of 80. While loading, one card without a
  // plan stands for the whole list.
  return (
    <View style={[styles.column, { paddingBottom: withTray ? 130 : 80 }]}>
      {isLoading ? (
        <>
          <PlansTitleLoading />
          <PlanWithExtrasModal {...options} isLoading />
        </>
      ) : (
        <>
          <TabTitle title={title} testID={SohoTestKeys.PlanTitleContainer} />
          {error ? (
            <TabError
              error={error}
              onPress={onTryAgainPress}
              textButton="soho_plans_failure_try_again"
            />
          ) : (
            list
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { paddingHorizontal: 16 }, plan: { marginBottom: 16 } });
