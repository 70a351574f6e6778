/*
 * Draws a title and a windowed list with one card for each user. The shared options go to every
 * card first, the user's own fields are laid over them, and the two handlers come last, bound to
 * that user. Cards with usage data are estimated taller, at 230 against 167, before they are
 * drawn.
 */
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { TabTitle } from '../shared/TabTitle';
import { WindowedList } from '../shared/WindowedList';
import { SohoTestKeys } from '../testKeys';
import type { PlanUser } from './planRecords';
import { UserCard, type UserCardOptions } from './UserCard';

export interface PlanUserCardListProps extends UserCardOptions {
  /**
   * The id of each user is its key in the list, so it must be unique.
   */
  users?: PlanUser[];
  /**
   * Called with the whole user, though the card itself calls its handler without one.
   */
  onRemoveUserPress?: (user: PlanUser) => void;
  onViewProfilePress?: (user: PlanUser) => void;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  userCardContainerStyle?: StyleProp<ViewStyle>;
}

/** A card for each user of a plan. */
export const PlanUserCardList = ({ users = [], ...props }: PlanUserCardListProps) => (
  <View>
    <TabTitle
      title="soho_plans_plan_users_title"
      style={[{ marginVertical: 14 }, props.titleContainerStyle]}
      textStyle={props.titleTextStyle}
      textTestID={SohoTestKeys.PlanUsersTitle}
    />
    <WindowedList
      items={users}
      keyOf={({ id }) => id}
      estimateHeight={({ usageData }) => (usageData ? 230 : 167)}
      renderItem={(user) => (
        <UserCard
          {...props}
          {...user}
          containerStyle={props.userCardContainerStyle}
          onRemoveUserPress={() => props.onRemoveUserPress?.(user)}
          onViewProfilePress={() => props.onViewProfilePress?.(user)}
        />
      )}
    />
  </View>
);
