/*
 * Lets the user tick who holds an add-on and hands the result to the host in one piece.
 * useUsersSplit tracks the choice on top of the two lists from the props: the first list releases
 * holders, the second adds new ones, and the button passes on the resulting split. The body shows
 * a placeholder, an error or the lists, under a header with the add-on's name, price and id.
 */
import { StyleSheet, View } from 'react-native';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRScreen, type KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import type { PlanUser } from '../plans/planRecords';
import { priceText } from '../shared/price';
import { ScrollingBody } from '../shared/ScrollingBody';
import { SelectionList } from '../shared/SelectionList';
import { TabError, type LoadState } from '../shared/TabError';
import { TabTitle } from '../shared/TabTitle';
import { sharedStyles, spaceBelow } from '../styles';
import type { AddOn } from './addOnRecords';
import { AddOnsUsersLoading } from './AddOnsLoading';
import { useUsersSplit } from './useUsersSplit';

/**
 * Required makes id, name and price mandatory, as the heading reads all three without a fallback.
 */
export interface AddOnsUsersProps
  extends LoadState, Required<Pick<AddOn, 'id' | 'name' | 'price'>> {
  /** Those who hold the add-on now. */
  users: PlanUser[];
  unassignedUsers: PlanUser[];
  /** Gets every user, on one side or the other. The host does the saving. */
  onPrimaryButtonPress: (split: {
    newAssignedUsers: PlanUser[];
    newUnAssignedUsers: PlanUser[];
  }) => void;
  onBack: () => void;
  withTray?: boolean;
  isCurrencyFirst?: boolean;
  images?: object;
  krScreenProps?: KRScreenProps;
}

/**
 * Unlike AddOnsCard, which joins the unit to the price text, this hands the unit to KRText as a
 * key of its own.
 */
function AddOnHeading({ id, name, price, isCurrencyFirst }: AddOnsUsersProps) {
  const { row, text, boldText, note } = sharedStyles(useTheme());
  return (
    <View style={styles.heading}>
      <KRText i18nKey={name} style={[text, styles.name]} />
      <View style={row}>
        <KRText style={boldText}>
          {priceText(price.value, { currency: price.currency, isCurrencyFirst })}
        </KRText>
        <KRText i18nKey={price.unitOfMeasure} style={text} />
      </View>
      <KRText i18nKey="soho_user_edit_add_ons_product_id" placeHolders={[id]} style={note} />
    </View>
  );
}

/** The screen on which an administrator decides who holds an add-on. */
export function AddOnsUsers(props: AddOnsUsersProps) {
  const { users, unassignedUsers, isLoading, error } = props;
  const { card } = sharedStyles(useTheme());
  // The third argument tells the hook that the lists are neither loading nor failed.
  const { kept, added, release, add, isChanged, split } = useUsersSplit(
    users,
    unassignedUsers,
    !isLoading && !error,
  );

  // The setup both lists share; as const keeps names such as 'phoneNumber' as literal types
  // instead of plain strings.
  const listOf = (data: PlanUser[]) =>
    ({
      dataConfig: {
        data,
        dataTitleKey: 'name',
        dataSubTitleKey: 'phoneNumber',
        defaultNumberOfShownData: 5,
      },
      images: props.images,
      withSelect: true,
      withShowMore: true,
      selectAllButtonTitle: 'soho_user_edit_add_ons_select_all_button_title',
      showMoreButtonTitle: 'soho_user_edit_add_ons_show_more_title',
      showLessButtonTitle: 'soho_user_edit_add_ons_show_less_title',
    }) as const;

  // Both lists take their data from the props, so a ticked user does not jump to the other list;
  // only the selection changes. The first list forwards the unselected users to release, the
  // second the selected ones to add. The button stays disabled until isChanged is true.
  const lists = (
    <View style={[card, styles.card]}>
      <SelectionList
        {...listOf(users)}
        title="soho_user_edit_add_ons_assigned_users_title"
        emptyText="soho_user_edit_add_ons_empty_assigned_users"
        selected={kept}
        onSelectPress={(_, unselected) => release(unselected)}
      />
      <SelectionList
        {...listOf(unassignedUsers)}
        title="soho_user_edit_add_ons_unassigned_users_title"
        emptyText="soho_user_edit_add_ons_empty_unassigned_users"
        selected={added}
        onSelectPress={add}
      />
      <KRButton
        title="soho_plans_add_user_confirm_button_title"
        disabled={!isChanged}
        onPress={() => props.onPrimaryButtonPress(split)}
      />
    </View>
  );
  // Here an error wins over loading: with both set, the error view shows. While waiting,
  // users.length picks the placeholder, so 0 known users give the row for an empty list.
  const isWaiting = isLoading && !error;

  // krScreenProps is spread last and can replace the props above it, onBack included.
  return (
    <KRScreen
      title="soho_user_edit_add_ons_title"
      showClose={false}
      showBack
      onBack={props.onBack}
      withSubHeader
      renderSubHeaderTitle={() => <AddOnHeading {...props} />}
      {...props.krScreenProps}
    >
      <ScrollingBody
        scrollEnabled={!isWaiting}
        contentContainerStyle={[styles.body, { paddingBottom: spaceBelow(props.withTray) }]}
      >
        {isWaiting ? (
          <AddOnsUsersLoading usersCount={users.length} />
        ) : (
          <>
            <TabTitle title="soho_user_edit_add_ons_list_header" />
            {error ? (
              <TabError
                error={error}
                onPress={props.onTryAgainPress}
                textButton="soho_plans_failure_try_again"
              />
            ) : (
              lists
            )}
          </>
        )}
      </ScrollingBody>
    </KRScreen>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 4 },
  name: { ...Fonts.type.bold, fontSize: 28, lineHeight: 34 },
  body: { paddingHorizontal: 16 },
  card: { gap: 12, marginTop: 14, paddingTop: 4 },
});
