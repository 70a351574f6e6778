/*
 * Stacks two lists in one card: the users on a plan, and below them the users who can be added,
 * with ticking and a confirm button. All props are spread into both lists, and what is set after
 * the spread gives each its own title and empty text. That order matters, because a later prop
 * replaces an earlier one of the same name. The component holds no selection itself; the list's
 * primary button leads to `onAddUsersPress`.
 */
import { View } from 'react-native';

import { useTheme } from '@/packages/foundation/themes';
import { SelectionList, type SelectionListProps } from '../shared/SelectionList';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';
import type { PlanUser } from './planRecords';
import { PlanUsersList, type PlanUsersListProps } from './PlanUsersList';

/** The texts are catalogue keys. */
export interface UsersCardProps
  extends
    Omit<PlanUsersListProps, 'title' | 'emptyText'>,
    Pick<
      SelectionListProps<PlanUser>,
      | 'onSelectPress'
      | 'renderButtonsSection'
      | 'selectAllButtonTitle'
      | 'showMoreButtonTitle'
      | 'showLessButtonTitle'
    > {
  /**
   * The selection list shows five of these at first, so of seven users two wait behind the
   * show-more button.
   */
  unassignedUsers?: PlanUser[];
  onAddUsersPress?: (users: PlanUser[]) => void;
  assignedUsersTitle: string;
  unAssignedUsersTitle: string;
  assignedUsersEmptyText?: string;
  unAssignedUsersEmptyText?: string;
  confirmButtonTitle?: string;
}

/**
 * Built once outside the component, so the selection list gets the same object on each render.
 */
const testKeys = {
  selectionTitleTestKey: SohoTestKeys.PlanUserNameTitle,
  selectTestKey: SohoTestKeys.PlanCBUnassignedUser,
  titleTestKey: SohoTestKeys.PlanNumberOfUnAssignedUsersInPlanTitle,
  primaryButtonTestKey: SohoTestKeys.PlanConfirmAddUsersBtn,
};

/** Those who are on a plan, over those who can be put on it. */
export const UsersCard = (props: UsersCardProps) => (
  <View style={[sharedStyles(useTheme()).card, { gap: 12 }]}>
    <PlanUsersList
      {...props}
      title={props.assignedUsersTitle}
      emptyText={props.assignedUsersEmptyText}
    />
    <SelectionList
      {...props}
      title={props.unAssignedUsersTitle}
      emptyText={props.unAssignedUsersEmptyText}
      dataConfig={{
        data: props.unassignedUsers,
        dataTitleKey: 'name',
        dataSubTitleKey: 'phoneNumber',
        defaultNumberOfShownData: 5,
      }}
      testKeys={testKeys}
      withSelect
      withShowMore
      primaryButtonTitle={props.confirmButtonTitle}
      onPrimaryButtonPress={props.onAddUsersPress}
    />
  </View>
);
