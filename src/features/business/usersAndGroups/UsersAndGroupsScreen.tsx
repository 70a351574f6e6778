/*
 * Shows the users and the groups of a business as two tabs of one scrolling screen. One query
 * feeds both tabs, and renderTab turns its state into an error, a placeholder or the active list.
 * The chosen group ids are kept here as a draft: the filter bar changes them and Users filters by
 * them. Scroll events of the screen go into a signal that the context offers to the lists inside.
 */
import { useEffect, useRef, useState } from 'react';
import { View, type FlatList } from 'react-native';

import { useKeyboard } from '@/core/hooks/useKeyboard';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useAskedTab } from '@/core/navigation/useAskedTab';
import { useShowTray } from '@/core/navigation/useShowTray';
import { useDraft } from '@/core/session/draft';
import { useThemeColors } from '@/core/theme';
import { FilterBar } from '@/packages/foundation/components/FilterBar/FilterBar';
import { KRScreen } from '@/packages/foundation/components/KRScreen/KRScreen';
import { Fonts } from '@/packages/foundation/themes';
import { useWaysOut } from '../shared/useWaysOut';
import { createScrollSignal, ScrollSignalContext } from '@/packages/business/shared/WindowedList';
import { ErrorWrapper } from './ErrorWrapper';
import { Groups } from './Groups';
import { GroupsLoading, UsersLoading } from './ListLoading';
import { Users } from './Users';
import { useUsersAndGroups } from './useUsersAndGroups';

/**
 * The values are 0 and 1, in the order of the entries in tabs.
 */
enum MyUsersAndGroupsTabsLabels {
  USERS,
  GROUPS,
}
const { USERS, GROUPS } = MyUsersAndGroupsTabsLabels;

const tabs = [
  { index: USERS, tab_key: 'soho_my_users_and_groups_users_tab_title' },
  { index: GROUPS, tab_key: 'soho_my_users_and_groups_groups_tab_title' },
];

/** The services of a business and the billing accounts that pay for them. */
export default function UsersAndGroupsScreen() {
  // The default reads link, so link must be destructured before tab. A tab given directly wins
  // over the one inside the link.
  const { link, tab = link?.tab } = useRouteParams('UsersAndGroupsScreen');
  const { QMA12 } = useThemeColors();
  const { keyboardHeight } = useKeyboard();
  const { goBack } = useWaysOut();
  const { data, isError, isFetching, refetch } = useUsersAndGroups();
  const body = useRef<FlatList>(null);
  // The function is passed uncalled, so React runs it once and the same signal serves until the
  // screen unmounts.
  const [scrollSignal] = useState(createScrollSignal);
  // A tab name other than Groups, or none, asks for the users.
  const [activeTab, setActiveTab] = useAskedTab(tab === 'Groups' ? GROUPS : USERS);
  const [groupIds, setGroupIds] = useDraft<string[]>('groups', []);
  useShowTray(false);

  // The tabs share one scroll view, so without this a tab would open at the offset where the other
  // was left. The jump is not animated.
  useEffect(() => {
    body.current?.scrollToOffset({ offset: 0, animated: false });
  }, [activeTab]);

  // Without an id the choice is cleared, which filterUsers takes as all groups. With a and b
  // chosen, toggling a leaves b, and toggling c gives a, b, c.
  function toggleGroup(id?: string) {
    if (!id) setGroupIds([]);
    else
      setGroupIds(groupIds.includes(id) ? groupIds.filter((one) => one !== id) : [...groupIds, id]);
  }

  // Called as a function and not rendered as a component: being created anew on each render, it
  // would count as a new component type and remount the list, losing the opened state of
  // ShortList.
  function renderTab() {
    const isUsers = activeTab === USERS;
    // A failure shows as an error only while no request runs. During a retry the next check gives
    // the placeholder instead, and a refetch without an error keeps the present list on screen.
    if (isError && !isFetching) {
      return (
        <ErrorWrapper
          title={
            isUsers
              ? 'soho_my_users_and_groups_users_title'
              : 'soho_my_users_and_groups_groups_title'
          }
          onTryAgainPress={refetch}
        />
      );
    }
    if (isError || !data) return isUsers ? <UsersLoading /> : <GroupsLoading />;
    if (!isUsers) return <Groups groups={data.groups} />;
    return (
      <Users
        users={data.users}
        selectedGroupIds={groupIds}
        filterBar={
          <FilterBar
            filterData={data.groups.map(({ id, name }) => ({ id, name: name.toUpperCase() }))}
            selectedCategories={groupIds}
            setSelectedCategories={toggleGroup}
            seeAllKey="soho_my_users_and_groups_see_all"
          />
        }
      />
    );
  }

  return (
    <ScrollSignalContext value={scrollSignal}>
      <KRScreen
        title="soho_my_users_and_groups_screen_title"
        onClose={goBack}
        withSubHeader
        withHeaderSpace
        subHeaderTitle="soho_my_users_and_groups_title"
        subHeaderSubTitle="soho_my_users_and_groups_subtitle"
        subHeaderSubTitleStyle={{ fontSize: 16, lineHeight: 20, ...Fonts.type.normal }}
        subHeaderMaxHeight={83}
        containerStyle={{ backgroundColor: QMA12.backgroundColor2 }}
        headerStyle={{ backgroundColor: QMA12.headerBackgroundColor }}
        configureHeaderTabs={{ tabs, activeTab, setActiveTab }}
        keyboardShouldPersistTaps="handled"
        getScrollViewRef={body}
        handleOnScroll={scrollSignal.onScroll}
        testID="usersAndGroups"
      >
        <View style={{ paddingTop: 8, paddingBottom: keyboardHeight + 20 }}>{renderTab()}</View>
      </KRScreen>
    </ScrollSignalContext>
  );
}
