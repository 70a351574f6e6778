/*
 * Shows one plan under a header with its user count, price and days to renewal, and below it the
 * plan card and a card for each user. The header and the upgrade button work from one stored clock
 * reading, which moves on only after a successful refresh. Removing a user goes through a
 * confirmation journey that runs the caller's request. A terminated plan stays readable but loses
 * the controls for adding users, removing them and adding usage.
 */
import { useRef, useState } from 'react';
import {
  StyleSheet,
  type ImageStyle,
  type ScrollView,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { KRScreen, type KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import {
  ConfirmationModalJourney,
  type ConfirmationModalJourneyHandle,
} from '@/packages/framework/ConfirmationModalJourney/ConfirmationModalJourney';
import { getThemeImages } from '../images';
import { HeaderRefresh } from '../overview/HeaderRefresh';
import { LinkButton } from '../shared/LinkButton';
import { priceText } from '../shared/price';
import { ScrollingBody } from '../shared/ScrollingBody';
import { TabError, type LoadState } from '../shared/TabError';
import { TabTitle } from '../shared/TabTitle';
import { spaceBelow } from '../styles';
import { SohoTestKeys } from '../testKeys';
import {
  canUpgrade,
  daysToRenewal,
  isTerminated,
  type PlanEntry,
  type PlanUser,
} from './planRecords';
import { PlansTitleLoading } from './PlansTitleLoading';
import { PlanUserCardList, type PlanUserCardListProps } from './PlanUserCardList';
import { openPlanUsersJourney, type WaysBack } from './planUsersJourney';
import { PlanWithExtrasModal, type PlanWithExtrasOptions } from './PlanWithExtrasModal';

/**
 * The list's users and its remove handler are left out because the screen supplies them itself,
 * from plan.users and askToRemove.
 */
export interface PlanScreenProps
  extends
    LoadState,
    WaysBack,
    PlanWithExtrasOptions,
    Omit<PlanUserCardListProps, 'users' | 'onRemoveUserPress'> {
  plan?: PlanEntry;
  /** Catalogue key of the title over the card. */
  title?: string;
  /**
   * Spread after the screen's own header props, so a value given here replaces the one worked out
   * from the plan.
   */
  krScreenProps?: KRScreenProps;
  withTray?: boolean;
  /** Both fail by rejecting. */
  onRefreshPress?: () => Promise<unknown>;
  /**
   * Handed to the confirmation journey to run; a press on a user card only opens that journey.
   */
  onRemovePress: (removal: { user: PlanUser }) => Promise<unknown>;
  /**
   * Counts as true when left out, but can't bring the button back on a terminated plan.
   */
  withAddUser?: boolean;
  onAddUserPress?: (plan: PlanEntry) => void;
  /** A key of `images`. */
  addUserIcon?: string;
  addUserContainerStyle?: StyleProp<ViewStyle>;
  addUserTextStyle?: StyleProp<TextStyle>;
  addUserIconStyle?: StyleProp<ImageStyle>;
}

/**
 * An absent user list shows a dash, while an empty one shows 0. When the days to renewal are
 * undefined, both description fields are left off. Otherwise 2 days takes the plural key, and 1 or
 * 0 takes the singular one.
 */
function headerLines(plan: PlanEntry, now: number, isCurrencyFirst?: boolean): KRScreenProps {
  const days = daysToRenewal(plan, now);
  return {
    subHeaderTitle: 'soho_plans_sub_header_title',
    subHeaderTitlePlaceholders: [plan.users?.length ?? '–'],
    subHeaderSubTitle: priceText(plan.price, { currency: plan.currency, isCurrencyFirst }),
    subHeaderAfterSubTitle: 'soho_plans_sub_header_description_title',
    ...(days !== undefined && {
      subHeaderDescription:
        days > 1 ? 'soho_plans_plan_header_reset_in_days' : 'soho_plans_plan_header_reset_in_day',
      subHeaderDescriptionPlaceholders: [days],
    }),
  };
}

/** The screen of one plan, with its users. */
export function PlanScreen({
  plan = {},
  error,
  title = 'soho_plan_single_plan_title',
  withAddUser = true,
  withRemoveUser = true,
  shouldShowAddUsageButton = false,
  ...props
}: PlanScreenProps) {
  const theme = useTheme();
  const body = useRef<ScrollView>(null);
  const journey = useRef<ConfirmationModalJourneyHandle<{ user: PlanUser }>>(null);
  // Date.now is passed uncalled, so React calls it once for the first render. Later renders keep
  // that reading, and the header and canUpgrade can't disagree about the day.
  const [now, setNow] = useState(Date.now);
  const [isRefreshing, setRefreshing] = useState(false);
  const isOpen = !isTerminated(plan);
  // The scroll view isn't mounted while an error is shown, hence the optional call.
  const scrollToTop = () => body.current?.scrollTo({ y: 0, animated: false });

  // Answers true on success and lets a rejection through to HeaderRefresh. Only the header turns
  // to its loading look meanwhile; the body follows props.isLoading.
  async function refresh() {
    scrollToTop();
    setRefreshing(true);
    try {
      await props.onRefreshPress?.();
      // Reached only when the refresh has succeeded, so after a failure the day count still
      // belongs to the data on show.
      setNow(Date.now());
      return true;
    } finally {
      // In finally, because a rejected refresh would otherwise leave the header loading for good.
      setRefreshing(false);
    }
  }

  // The ref is read at the moment of the press, when the journey at the foot of the screen is
  // mounted and has filled it.
  const askToRemove = (user: PlanUser) =>
    openPlanUsersJourney(
      journey.current,
      'REMOVE',
      { user },
      {
        name: plan.name,
        // The user is already on the plan's screen, so returning to the plan means going back to
        // its top. The caller is told afterwards, if it asked to be.
        onReturnToPlanPress: () => {
          scrollToTop();
          props.onReturnToPlanPress?.();
        },
        onReturnToBusinessOverviewPress: props.onReturnToBusinessOverviewPress,
      },
    );

  // This is false when the button isn't wanted, which React draws as nothing. The icon named by
  // the caller is looked up in images first, and the theme's icon stands in when that gives none.
  const addUser = isOpen && withAddUser && (
    <LinkButton
      title="soho_plans_plan_add_user_label"
      icon={toPicture(props.addUserIcon, props.images) ?? getThemeImages(theme.name).ic_users_new}
      onPress={() => props.onAddUserPress?.(plan)}
      style={props.addUserContainerStyle}
      textStyle={props.addUserTextStyle}
      iconStyle={props.addUserIconStyle}
      testID={SohoTestKeys.PlanAddUsersBtn}
    />
  );

  // The order of the spreads decides who wins. The card takes the plan's fields, then this
  // screen's defaults, then the caller's props; the flags that depend on isOpen come last, so a
  // caller can't switch them on for a terminated plan. An error takes precedence over loading, and
  // the journey sits outside that choice so that it stays mounted in either case.
  return (
    <KRScreen
      title="soho_plans_title"
      withSubHeader
      {...headerLines(plan, now, props.isCurrencyFirst)}
      subHeaderSubTitleViewStyle={styles.priceLine}
      subHeaderDescriptionStyle={{ color: theme.colors.textColorNine }}
      isHeaderLoading={isRefreshing || props.isLoading}
      headerShimmerStyle={headerShimmerStyle}
      renderDescriptionInfo={props.onRefreshPress && (() => <HeaderRefresh onRefresh={refresh} />)}
      {...props.krScreenProps}
    >
      {error ? (
        <TabError
          error={error}
          onPress={props.onTryAgainPress}
          textButton="soho_plans_plan_error_try_again"
        />
      ) : (
        <ScrollingBody
          ref={body}
          scrollEnabled={!props.isLoading}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.body, { paddingBottom: spaceBelow(props.withTray) }]}
        >
          {props.isLoading ? (
            <PlansTitleLoading withRightView />
          ) : (
            <TabTitle title={title} style={styles.title}>
              {addUser}
            </TabTitle>
          )}
          <PlanWithExtrasModal
            {...plan}
            withPercentageView={false}
            withViewPlanButton={false}
            withInformationIcon
            withUpgradePlanButton={canUpgrade(plan, now)}
            {...props}
            shouldShowAddUsageButton={isOpen && shouldShowAddUsageButton}
          />
          {!props.isLoading && !!plan.users?.length && (
            <PlanUserCardList
              {...props}
              users={plan.users}
              onRemoveUserPress={askToRemove}
              withRemoveUser={isOpen && withRemoveUser}
            />
          )}
        </ScrollingBody>
      )}
      <ConfirmationModalJourney ref={journey} functionToBeExecuted={props.onRemovePress} />
    </KRScreen>
  );
}

/**
 * Kept outside the component so that the header gets the same object at each render.
 */
const headerShimmerStyle = {
  secondLineContainerStyle: { width: 190, height: 30 },
  secondLineStyle: { width: 190, height: 25 },
};

const styles = StyleSheet.create({
  priceLine: { flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  body: { paddingHorizontal: 16 },
  title: { marginBottom: 14 },
});
