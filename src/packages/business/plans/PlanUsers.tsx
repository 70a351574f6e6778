/*
 * Lets users be put on a plan or taken off it, with a confirmation before either change. UsersCard
 * reports the choice, the matching journey is opened with it, and that journey runs the caller's
 * request. The number of users chosen is also kept in state, because the cost summary shown in the
 * adding journey is rendered from here.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KRScreen, type KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';
import { useTheme } from '@/packages/foundation/themes';
import {
  ConfirmationModalJourney,
  type ConfirmationModalJourneyHandle,
} from '@/packages/framework/ConfirmationModalJourney/ConfirmationModalJourney';
import { FactDivider, FactRow } from '../shared/FactRow';
import { priceText, totalText, type Currency } from '../shared/price';
import { ScrollingBody } from '../shared/ScrollingBody';
import { TabTitle } from '../shared/TabTitle';
import { spaceBelow } from '../styles';
import type { PlanUser } from './planRecords';
import { openPlanUsersJourney, type WaysBack } from './planUsersJourney';
import { UsersCard, type UsersCardProps } from './UsersCard';

type PriceInfo = Currency & { price?: number | string };

/**
 * The card's props become optional because the screen fills in the texts. Its two handlers are
 * replaced, since the card reports a bare user or list while the callers' functions take an object
 * and answer with a promise.
 */
export interface PlanUsersProps
  extends WaysBack, Omit<Partial<UsersCardProps>, 'onRemovePress' | 'onAddUsersPress'> {
  /** Of the plan. */
  name?: string;
  /** For one user and a month. */
  priceInfo?: PriceInfo;
  /** Both are called after the user has confirmed, and fail by rejecting. */
  onRemovePress: (removal: { user: PlanUser }) => Promise<unknown>;
  onAddUsersPress: (addition: { users: PlanUser[] }) => Promise<unknown>;
  /**
   * Spread last over the header props, so it can replace the title and subtitle too.
   */
  krScreenProps?: KRScreenProps;
  withTray?: boolean;
}

/**
 * Shows the cost for the users about to be added, not for everyone on the plan. What is left of
 * the props after count and price is passed on as the currency.
 */
const CostSummary = ({ count, price, ...currency }: PriceInfo & { count: number }) => (
  <View style={styles.summary}>
    <FactRow label="soho_plans_add_users_quick_action_plan_total_cost" isLabelBold />
    <FactDivider />
    <FactRow label="soho_plans_add_users_quick_action_number_of_users" value={count} isValueBold />
    <FactRow
      label="soho_plans_add_users_quick_action_plan_per_user_per_month"
      value={priceText(price, currency)}
      isValueBold
    />
    <FactRow
      label="soho_plans_add_users_quick_action_plan_total"
      value={totalText(price, count, currency)}
      isValueBold
    />
    <FactDivider />
  </View>
);

/** The screen on which an administrator puts users on a plan and takes them off it. */
export function PlanUsers({
  priceInfo = {},
  onRemovePress,
  onAddUsersPress,
  krScreenProps,
  withTray,
  ...props
}: PlanUsersProps) {
  const { textColorNine } = useTheme().colors;
  // Adding and removing each have their own journey, as each is tied to one function to run and
  // one shape of payload.
  const removal = useRef<ConfirmationModalJourneyHandle<{ user: PlanUser }>>(null);
  const addition = useRef<ConfirmationModalJourneyHandle<{ users: PlanUser[] }>>(null);
  // Stays 0 until the first request to add, and afterwards holds the size of the latest selection.
  const [count, setCount] = useState(0);

  function askToAdd(users: PlanUser[]) {
    // Without this the summary would show the count of the selection before. Both this update and
    // the opening of the journey belong to the same press.
    setCount(users.length);
    // Exactly one user takes the singular journey, and two or more take the plural one. The
    // remaining props are passed whole because they hold the plan's name and the ways back.
    openPlanUsersJourney(
      addition.current,
      users.length === 1 ? 'ADD_USER' : 'ADD_USERS',
      { users },
      props,
    );
  }

  // The texts stand before the spread, so a caller can replace any of them, though passing
  // undefined explicitly would also blank the default. The two handlers stand after it, so a press
  // on the card can't skip the confirmation.
  return (
    <KRScreen
      title="soho_plans_add_user_title"
      withSubHeader
      subHeaderTitle={props.name}
      subHeaderDescription="soho_plans_add_user_subtitle"
      subHeaderDescriptionPlaceholders={[priceText(priceInfo.price, priceInfo)]}
      subHeaderDescriptionStyle={{ color: textColorNine }}
      subHeaderDescriptionContainerStyle={styles.description}
      {...krScreenProps}
    >
      <ScrollingBody contentContainerStyle={[styles.body, { paddingBottom: spaceBelow(withTray) }]}>
        <TabTitle title="soho_plans_add_user_card_title" style={styles.title} />
        <UsersCard
          selectAllButtonTitle="soho_plans_add_user_select_all_button_title"
          removeButtonTitle="soho_plans_add_user_remove_button_title"
          confirmButtonTitle="soho_plans_add_user_confirm_button_title"
          showMoreButtonTitle="soho_plans_plan_card_show_more"
          showLessButtonTitle="soho_plans_plan_card_show_less"
          assignedUsersTitle="soho_plans_add_user_plan_assigned_users_title"
          assignedUsersEmptyText="soho_plans_add_user_plan_empty_assigned_users"
          unAssignedUsersTitle="soho_plans_add_user_plan_unassigned_users_title"
          unAssignedUsersEmptyText="soho_plans_add_user_plan_empty_unassigned_users"
          {...props}
          onRemovePress={(user) => openPlanUsersJourney(removal.current, 'REMOVE', { user }, props)}
          onAddUsersPress={askToAdd}
        />
      </ScrollingBody>
      <ConfirmationModalJourney ref={removal} functionToBeExecuted={onRemovePress} />
      <ConfirmationModalJourney
        ref={addition}
        functionToBeExecuted={onAddUsersPress}
        confirmationChildren={<CostSummary {...priceInfo} count={count} />}
      />
    </KRScreen>
  );
}

/**
 * The description container drops its top margin, and the page's side padding is set on the
 * scrolled content, not on the scroll view.
 */
const styles = StyleSheet.create({
  description: { marginTop: 0 },
  body: { paddingHorizontal: 16 },
  title: { marginBottom: 14 },
  summary: { marginBottom: 16 },
});
