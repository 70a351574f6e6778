/*
 * Lists the user's groups as cards with their number of users, or shows an empty state under the
 * same heading. ShortList decides how many are on view, and a press on a card leads to the
 * business overview of that group.
 */
import { StyleSheet, View } from 'react-native';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { EmptyView } from '@/core/ui/QueryView';
import { Translator } from '@/packages/foundation/services/translator';
import { Heading } from '../shared/Heading';
import { ItemCard } from './ItemCard';
import { ShortList } from './ShortList';
import type { UserGroup } from './usersAndGroups';

/**
 * Uses no hooks and nothing from the component, so it can stand outside and remains the same
 * function on every render.
 */
function renderGroup({ id, name, users }: UserGroup) {
  // The id of a group is handed over as the billing account id, so the two have to be the same
  // number.
  const open = () =>
    navigationAdapter.replace('BusinessOverview', {
      billingAccountId: id,
      billingAccountName: name,
    });
  // With the plans feature off, onPress is undefined, and ItemCard then disables the card and
  // leaves out its chevron.
  return (
    <ItemCard
      title={name}
      description={Translator.translate('soho_my_users_and_groups_your_groups_users_count_text', [
        users.length,
      ])}
      onPress={isFeatureAllowed(FeatureFlagEnum.KBU_BUSINESS_OVERVIEW_PLANS) ? open : undefined}
    />
  );
}

export const Groups = ({ groups }: { groups: UserGroup[] }) => (
  <View style={styles.tab} testID="groups_container">
    <Heading title="soho_my_users_and_groups_groups_title" />
    {groups.length > 0 ? (
      <View testID="groups_list_wrapper">
        <KRGText
          i18nKey="soho_my_users_and_groups_your_groups_text"
          QMA12CardSectionTitle
          style={styles.caption}
        />
        <ShortList
          items={groups}
          renderItem={renderGroup}
          showMoreTestID="groups_show_more_button"
        />
      </View>
    ) : (
      <EmptyView title="soho_my_users_and_groups_empty_groups_title" testID="groups_empty_state" />
    )}
  </View>
);

const styles = StyleSheet.create({
  tab: { marginHorizontal: 16, marginVertical: 12 },
  caption: { marginBottom: 16 },
});
