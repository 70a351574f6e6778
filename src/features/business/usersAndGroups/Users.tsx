/*
 * Shows the users tab: a heading with a search bar, the filter bar handed in by the parent, and
 * the list of matching users. The typed text lives in a draft, and a deferred copy of it goes with
 * the chosen group ids through filterUsers to give the list. ShortList then cuts that result until
 * a search is made or the user asks for more.
 */
import { useDeferredValue, useMemo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useDraft } from '@/core/session/draft';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { EmptyView } from '@/core/ui/QueryView';
import { SearchBar } from '@/core/ui/SearchBar/SearchBar';
import { useCardStyles } from '../shared/cardStyles';
import { Heading } from '../shared/Heading';
import { ItemCard } from './ItemCard';
import { ShortList } from './ShortList';
import { filterUsers, type UserItem } from './usersAndGroups';

interface UsersProps {
  users: UserItem[];
  selectedGroupIds: readonly string[];
  filterBar: ReactNode;
}

/**
 * A service without a name carries its number as name, so equal values mean there is no name: the
 * formatted number becomes the title and the description is dropped. The profile screen gets the
 * raw id, not the formatted one.
 */
const renderUser = ({ id, name }: UserItem) => (
  <ItemCard
    title={name === id ? krPhoneNumberFormatter(id) : name}
    description={name === id ? undefined : krPhoneNumberFormatter(id)}
    onPress={() =>
      navigationAdapter.navigate('BusinessEUProfileManagementScreen', {
        subscriberId: id,
        subscriberName: name,
      })
    }
  />
);

export function Users({ users, selectedGroupIds, filterBar }: UsersProps) {
  const { divider } = useCardStyles();
  // Undefined means that nothing has been searched for. It filters like an empty text, but leaves
  // the list cut, whereas a defined text, even an empty one, shows the list whole.
  const [typed, setTyped] = useDraft<string>('search');
  // The search bar keeps the immediate text and the list follows the deferred one, so filtering a
  // long list does not hold up typing.
  const search = useDeferredValue(typed);
  const shown = useMemo(
    () => filterUsers(users, selectedGroupIds, search ?? ''),
    [users, selectedGroupIds, search],
  );
  // Tests the unfiltered users: a search without a match must keep the search bar and filter on
  // screen so that it can be changed. The return has to stay below the hooks, which must run on
  // every render.
  if (users.length === 0) {
    return (
      <EmptyView
        title="soho_my_users_and_groups_empty_users_title_text"
        testID="users_empty_state"
      />
    );
  }

  return (
    <>
      <View style={styles.block}>
        <Heading title="soho_my_users_and_groups_users_title" />
        <KRGText i18nKey="soho_my_users_and_groups_users_subtitle" QMA12CardSectionTitle />
        <SearchBar
          data={[]}
          startText={typed}
          onFilterData={setTyped}
          placeholder="soho_my_users_and_groups_search_placeholder"
          style={styles.search}
        />
      </View>
      {filterBar}
      <View style={styles.block}>
        <View style={divider} />
        {shown.length > 0 ? (
          <View testID="user_list_wrapper">
            <KRGText
              i18nKey="soho_my_users_and_groups_users_standard"
              QMA12CardSectionTitle
              style={styles.caption}
            />
            <ShortList
              items={shown}
              renderItem={renderUser}
              isWhole={search !== undefined}
              showMoreTestID="soho_my_users_and_groups_show_more_btn"
            />
          </View>
        ) : (
          <KRGText
            i18nKey="soho_profile_management_no_results_found"
            QMA12CardSectionTitle
            style={styles.caption}
            testID="noResultText"
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { marginHorizontal: 16, marginVertical: 12 },
  search: { marginTop: 16 },
  caption: { marginVertical: 16 },
});
