/*
 * Draws a plan as a card in two variants around one frame. PlanCard lays out name, user count,
 * body, price and button, while each variant fetches usage and passes a PlanCardBody in as
 * children. The overview variant asks about the plan's single service number and leads on to the
 * detail screen; the detail variant asks about the lines of all the plan's products together. The
 * selector selectIsCustomerOrBilling decides who counts as an administrator, and with that the
 * user count, the kind of price and the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatCurrencyWithPrice } from '@/core/format/price';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectIsCustomerOrBilling } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useThemeColors, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import type { PlanCardData, PlanSectionKey } from '@/graphql/model/businessPlans';
import { getUsageRecord } from '@/graphql/model/usage/usageRecord';
import { useGroupAllowances } from '@/graphql/usage/groupAllowances';
import { useListedUsageConsumption } from '@/graphql/usage/usageConsumption';
import { PlanInfo } from '@/packages/business/plans/PlanInfo';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { useCardStyles } from '../shared/cardStyles';
import { mapTmf637ProductsToSubscriberIds } from '../usage/usageLines';
import { hasUsageRows, PlanCardBody } from './PlanCardBody';
import { getPlanPrice } from './planPrice';

export interface PlanProps {
  planCardData: PlanCardData;
  sectionKey: PlanSectionKey;
}

interface PlanCardProps {
  planCardData: PlanCardData;
  /** What stands between the users and the price. */
  children: ReactNode;
  /**
   * Left out on the detail screen, which is where the button would lead.
   */
  onViewPlan?: () => void;
}

function PlanCardUserCounter({ subscriptionCount: count }: { subscriptionCount: number }) {
  const { icUsersOnPlan } = useThemeImages();
  const { divider } = useCardStyles();
  return (
    <>
      <View style={styles.users} testID="business_overview_plans_subscription_count">
        <Icon name={icUsersOnPlan} size={32} />
        <KRGText
          i18nKey="soho_plans_users_per_plan"
          translateOption={{ count }}
          QMA12CardSectionTitle
          style={styles.text}
        />
      </View>
      <View style={divider} />
    </>
  );
}

/**
 * The administrator's figure covers all products of the plan, so a caption below it says for how
 * many users; an employee's figure comes from the first product alone and needs none.
 */
function PlanCardPrice({
  planCardData,
  isAdmin,
}: {
  planCardData: PlanCardData;
  isAdmin: boolean;
}) {
  const { textColorTwo } = useThemeColors();
  const { spread } = useCardStyles();
  return (
    <View style={styles.price}>
      <View style={spread}>
        <KRGText i18nKey="soho_plans_plan_card_price_label" QMA12CardSectionTitle />
        <KRGText QMA12H3Bold testID="business_overview_plans_plan_price">
          {formatCurrencyWithPrice(getPlanPrice(planCardData, isAdmin))}
        </KRGText>
      </View>
      {isAdmin && (
        <KRGText
          i18nKey="price_for_users"
          translateOption={{ count: planCardData.subscriptionCount }}
          QMA12IconButton
          color={textColorTwo}
          textAlign="right"
          testID="business_overview_plans_per_subscription_price"
        />
      )}
    </View>
  );
}

/**
 * The button needs both a handler and an administrator. OverviewPlanCard passes its handler to
 * everyone, so the check here is what keeps the button from employees.
 */
function PlanCard({ planCardData, children, onViewPlan }: PlanCardProps) {
  const { name, status, subscriptionCount } = planCardData;
  const isAdmin = useAppSelector(selectIsCustomerOrBilling);
  const { card } = useCardStyles();
  return (
    <View style={[card, styles.card]} testID="business_overview_plan_card">
      <PlanInfo name={name} status={status} />
      {isAdmin && <PlanCardUserCounter subscriptionCount={subscriptionCount} />}
      {children}
      <PlanCardPrice planCardData={planCardData} isAdmin={isAdmin} />
      {isAdmin && onViewPlan && (
        <KRButton
          type="primary"
          title="soho_plans_plan_card_view_plan"
          onPress={onViewPlan}
          style={styles.button}
          testKey="business_overview_plans_cta"
        />
      )}
    </View>
  );
}

/** Tells an administrator what the plan includes, and an employee what is left of it. */
export function OverviewPlanCard({ planCardData, sectionKey }: PlanProps) {
  const isAdmin = useAppSelector(selectIsCustomerOrBilling);
  const { serviceId: serviceNumber } = planCardData;
  // Usage is wanted only for a section that has usage rows and a plan that has a service number.
  // Hooks must run on every render, so the query hook is called either way and its answer is set
  // aside when not wanted.
  const isAsked = hasUsageRows(sectionKey) && Boolean(serviceNumber);
  const usage = useListedUsageConsumption(isAsked ? serviceNumber : '');
  // Three cases matter here: an empty list when nothing is asked, so that the body does not wait
  // for an answer; undefined while an answer is outstanding; and a list of one record once it is
  // there.
  const records = isAsked ? usage.data && [getUsageRecord(usage.data)] : [];
  // Only employees are given this handler, and PlanCardBody offers it for mobile plans alone.
  const addData = () => navigationAdapter.navigate('ProductsAndServicesScreen', { serviceNumber });
  return (
    <PlanCard
      planCardData={planCardData}
      onViewPlan={() =>
        navigationAdapter.navigate('BusinessOverview3rdLevel', { planCardData, sectionKey })
      }
    >
      <PlanCardBody
        sectionKey={sectionKey}
        query={{ ...usage, data: records }}
        shows={isAdmin ? 'allowance' : 'consumption'}
        onAddData={isAdmin ? undefined : addData}
      />
    </PlanCard>
  );
}

/** What all users of the plan have left between them. */
export function PlanCard3rdLevelWrapper({ planCardData, sectionKey }: PlanProps) {
  // A section without usage rows passes no numbers, though its plan may have products: a
  // fixed-line plan shows a text row and needs no allowances.
  const usage = useGroupAllowances(
    hasUsageRows(sectionKey) ? mapTmf637ProductsToSubscriberIds(planCardData.tmf637Products) : [],
  );
  // Administrators see consumption here too, whereas the overview card shows them the size of the
  // allowance.
  return (
    <PlanCard planCardData={planCardData}>
      <PlanCardBody sectionKey={sectionKey} query={usage} shows="consumption" />
    </PlanCard>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 16, marginBottom: 4, padding: 16 },
  users: { flexDirection: 'row', alignItems: 'center', gap: 20, paddingVertical: 16 },
  text: { flex: 1 },
  price: { paddingTop: 16 },
  button: { marginTop: 16, marginBottom: 0 },
});
