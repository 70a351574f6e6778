/*
 * Lists the users on a plan under a title, each with a picture and an optional remove button. Rows
 * are windowed and have one estimated height, so a long list needs no measuring up front. A press
 * on remove is passed up with the user it belongs to, and the list itself changes only when new
 * users come in as props.
 */
import { View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import { EmptyListNote, USER_ROW_HEIGHT, UserListItem } from '../shared/UserListItem';
import { WindowedList } from '../shared/WindowedList';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';
import type { PlanUser } from './planRecords';

/** The texts are catalogue keys. */
export interface PlanUsersListProps {
  title: string;
  /**
   * Shown only for an empty list; absent users count as empty too.
   */
  emptyText?: string;
  users?: PlanUser[];
  /**
   * Holds the pictures in which each user's icon is looked up.
   */
  images?: object;
  /**
   * Counts as true when left out, so a read-only list has to pass false.
   */
  withRemoveUser?: boolean;
  removeButtonTitle?: string;
  onRemovePress?: (user: PlanUser) => void;
}

/** The users who are on a plan. */
export function PlanUsersList({
  title,
  users = [],
  withRemoveUser = true,
  ...props
}: PlanUsersListProps) {
  const { boldText } = sharedStyles(useTheme());
  return (
    <View>
      <KRText i18nKey={title} style={boldText} testID={SohoTestKeys.PlanNumberOfUsersInPlanTitle} />
      {users.length === 0 && <EmptyListNote text={props.emptyText} />}
      <WindowedList
        items={users}
        keyOf={({ id }) => id}
        estimateHeight={() => USER_ROW_HEIGHT}
        renderItem={(user) => (
          <UserListItem
            title={user.name}
            subTitle={user.phoneNumber}
            icon={toPicture(user.icon, props.images)}
            withRemove={withRemoveUser}
            removeButtonTitle={props.removeButtonTitle}
            onRemovePress={() => props.onRemovePress?.(user)}
            removeTestKey={SohoTestKeys.PlanRemoveUserBtn}
          />
        )}
      />
    </View>
  );
}
