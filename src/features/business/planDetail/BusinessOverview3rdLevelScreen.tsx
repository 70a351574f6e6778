/*
 * Shows one plan taken whole from the route parameters: its price in the sub-header, then its
 * card, then a card for each user. Price, plan card and user list all read the same
 * tmf637Products, so they agree with one another. The plan itself is not fetched here; usage alone
 * is queried, by the cards further down, and the header's refresh is handed
 * refreshUsageConsumptions and nothing that would renew the plan.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatCurrencyWithPrice } from '@/core/format/price';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useBottomBarHeight } from '@/core/navigation/useBottomBarHeight';
import { useThemeImages } from '@/core/theme';
import { EmptyView } from '@/core/ui/QueryView';
import { aggregateProductPrices, type PlanProduct } from '@/graphql/model/businessPlans';
import { refreshUsageConsumptions } from '@/graphql/usage/usageConsumption';
import { HeaderRefresh } from '@/packages/business/overview/HeaderRefresh';
import { ScrollingBody } from '@/packages/business/shared/ScrollingBody';
import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import { PlanCard3rdLevelWrapper, type PlanProps } from '../plans/PlanCard';
import { useCardStyles } from '../shared/cardStyles';
import { Heading } from '../shared/Heading';
import { LinkButton } from '@/packages/business/shared/LinkButton';
import { useWaysOut } from '../shared/useWaysOut';
import { WindowedList } from '@/packages/business/shared/WindowedList';
import { mapTmf637ProductToUserItem } from '../usersAndGroups/usersAndGroups';
import { getWSCRouteBySectionKey } from './addUserRoute';
import { UserOnThisPlan } from './UserOnThisPlan';

/**
 * One figure serves all rows, since the user cards share a layout and differ mainly in whether
 * their allowance lines show.
 */
const estimateHeight = () => 217;

function YourServiceTitleRow({ planCardData, sectionKey }: PlanProps) {
  const { icAddFriendSystem } = useThemeImages();
  const { spread } = useCardStyles();
  // This is undefined for a kind of plan without a page of its own, and the heading then stands
  // without a button.
  const route = getWSCRouteBySectionKey(sectionKey, planCardData.tmf637Products);
  return (
    <View style={spread} testID="business_overview_third_level_your_service_title_row">
      <Heading title="your_service" />
      {route && (
        <LinkButton
          title="add_user"
          icon={icAddFriendSystem}
          onPress={() => navigationAdapter.navigate('WebViewScreen', { route })}
          testID="third_level_business_overview_your_service_title_row_add_group_button"
        />
      )}
    </View>
  );
}

function UsersOnThisPlan({ products }: { products: PlanProduct[] }) {
  // Products that map to no id are dropped, because each card needs the id to ask for usage and to
  // open the profile. The memo keeps the same array until the products change.
  const users = useMemo(
    () => products.map(mapTmf637ProductToUserItem).filter(({ id }) => id),
    [products],
  );
  // A number can occur on several products, so the index is part of the key: two products of 601
  // in places 0 and 1 become 601-0 and 601-1.
  return (
    <WindowedList
      items={users}
      keyOf={({ id }, index) => `${id}-${index}`}
      estimateHeight={estimateHeight}
      renderItem={({ id, name }) => <UserOnThisPlan subscriberId={id} userName={name} />}
      testID="business_overview_third_level_page_users_on_this_plan"
    />
  );
}

/**
 * The bottom padding replaces the 16 of styles.page, so that the last card can scroll clear of the
 * bottom bar: a bar of 50 gives 66. It comes from a hook, so this must be rendered as a component
 * and not called as a function.
 */
const PlanDetail = (plan: PlanProps) => (
  <ScrollingBody
    contentContainerStyle={[styles.page, { paddingBottom: useBottomBarHeight() + 16 }]}
    testID="business_overview_third_level_page_content"
  >
    <YourServiceTitleRow {...plan} />
    <PlanCard3rdLevelWrapper {...plan} />
    <Heading title="users_on_this_plan" style={styles.users} />
    <UsersOnThisPlan products={plan.planCardData.tmf637Products} />
  </ScrollingBody>
);

/** One plan of a business: what it costs, what is left of it, and who is on it. */
export default function BusinessOverview3rdLevelScreen() {
  const { planCardData, sectionKey, fromDashboard } = useRouteParams('BusinessOverview3rdLevel');
  const { goBack, goToDashboard } = useWaysOut();
  // This holds the section key or something falsy, not a boolean, hence the Boolean() below.
  // Testing it also narrows both parameters, which lets PlanDetail take them as defined.
  const hasPlan = planCardData && sectionKey;
  // The sub-header price is worked out even without a plan, so aggregateProductPrices has to
  // accept undefined. The back button uses the goBack of useWaysOut only for a visit from the
  // dashboard and otherwise just steps back.
  return (
    <KRScreen
      title={sectionKey ? `plans.section_title.${sectionKey}` : 'soho_business_overview_title'}
      showBack
      onBack={fromDashboard ? goBack : () => navigationAdapter.goBack()}
      onClose={goToDashboard}
      closeButtonTestID="DScloseIcon"
      withSubHeader={Boolean(hasPlan)}
      subHeaderTitle={planCardData?.name}
      subHeaderSubTitle={formatCurrencyWithPrice(
        aggregateProductPrices(planCardData?.tmf637Products),
      )}
      subHeaderAfterSubTitle="soho_business_overview_current_bill"
      subHeaderAfterSubTitleStyle={styles.afterPrice}
      renderDescriptionInfo={() => <HeaderRefresh onRefresh={refreshUsageConsumptions} />}
    >
      {hasPlan ? (
        <PlanDetail planCardData={planCardData} sectionKey={sectionKey} />
      ) : (
        <EmptyView title="business_no_plans" />
      )}
    </KRScreen>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  afterPrice: { marginLeft: 7, fontSize: 14 },
  users: { marginTop: 24 },
});
