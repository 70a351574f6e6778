/*
 * Shows the plans of a business as one windowed list. The services, of the whole account or of one
 * billing account, are grouped into sections by prepareDataForPlansSections and flattened by
 * getPlanRows into headings, state lines and cards. QueryView receives the query with these rows
 * in place of the services, so emptiness is judged by what would be drawn.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRGText } from '@/core/ui/KRGText/KRGText';
import { EmptyView, QueryView } from '@/core/ui/QueryView';
import { prepareDataForPlansSections } from '@/graphql/model/businessPlans';
import { PlanLoading } from '@/packages/business/plans/PlanLoading';
import { Heading } from '../shared/Heading';
import { useBusinessServices } from '../shared/useBusinessServices';
import { WindowedList } from '@/packages/business/shared/WindowedList';
import { OverviewPlanCard } from './PlanCard';
import { bodyRowCount } from './PlanCardBody';
import { getPlanRows, type PlanRow } from './planRows';

/**
 * The height of a card follows the rows in its body: a mobile plan gives 330 + 56 × 3 = 498, a
 * fixed one 386, and one without a body 330. Headings and state lines count as 44.
 */
const estimateHeight = (row: PlanRow) =>
  row.kind === 'plan' ? 330 + 56 * bodyRowCount(row.sectionKey) : 44;

function renderRow(row: PlanRow) {
  switch (row.kind) {
    case 'plan':
      return <OverviewPlanCard planCardData={row.planCardData} sectionKey={row.sectionKey} />;
    case 'section':
      return <Heading title={row.title} style={styles.section} />;
    case 'state':
      return <KRGText i18nKey={row.title} QMA12CardSectionTitle style={styles.state} />;
  }
}

/** The plans of a business, by kind of service. */
export function Plans({ billingAccountId }: { billingAccountId?: string }) {
  const services = useBusinessServices(billingAccountId);
  // Missing data stays undefined and does not become an empty list, so waiting is not mistaken for
  // having no plans. Depending on the data alone spares a rebuild when only the fetching state
  // changes.
  const rows = useMemo(
    () => services.data && getPlanRows(prepareDataForPlansSections(services.data)),
    [services.data],
  );
  return (
    <View style={styles.tab}>
      <QueryView
        query={{ ...services, data: rows }}
        loading={
          <View style={styles.section} testID="business_overview_plans_loading_card">
            <PlanLoading />
          </View>
        }
        isEmpty={({ length }) => length === 0}
        empty={<EmptyView title="business_no_plans" />}
      >
        {(items) => (
          <WindowedList
            items={items}
            keyOf={({ id }) => id}
            estimateHeight={estimateHeight}
            renderItem={renderRow}
          />
        )}
      </QueryView>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { marginHorizontal: 16 },
  section: { marginTop: 24 },
  state: { marginTop: 8 },
});
