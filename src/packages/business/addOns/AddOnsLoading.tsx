/*
 * Builds the shimmer placeholders shown while add-ons or their users load. Plain config arrays
 * describe the rows, and the components join them into a view, one for the add-ons tab and one for
 * the user lists. Flags and counts from the caller decide on optional rows, so that the
 * placeholder resembles the content to come. The card config also serves the shop.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { ADDONS_MY_PROFILE_DISPLAY_TYPES } from '../constants';
import { LoadingCards } from '../shared/LoadingCards';
import { iconRow } from '../shared/shimmerShapes';
import type { AddOnsDisplayType } from './addOnRecords';

interface AddOnsLoadingProps extends ViewProps {
  displayType: AddOnsDisplayType;
  withUsers?: boolean;
  withDisplayChange?: boolean;
}

export const buyButtonLoadingConfig = [
  { main: bar('100%', 44, { borderRadius: 6.2, marginBottom: 28 }) },
];
export const subtitleLoadingConfig = [{ left: bar(80, 16, { marginTop: 15, marginBottom: 19 }) }];
const usersLine = { left: bar(83, 12.5, { marginTop: 20, marginLeft: 60 }) };

/**
 * Gives one row for a card without users and two for a card with them. The shop calls it without
 * an argument and gets the icon row alone.
 */
export const addOnsCardLoadingConfig = (withUsers?: boolean) =>
  withUsers ? [iconRow(42), usersLine] : [iconRow(42)];

/** How many cards stand under each subtitle. */
const groups = {
  [ADDONS_MY_PROFILE_DISPLAY_TYPES.MY_ADDONS]: [5, 1],
  [ADDONS_MY_PROFILE_DISPLAY_TYPES.REQUESTS]: [2],
};

/** Stands for the add-ons tab while it loads. */
export const AddOnsLoading = ({
  displayType,
  withUsers,
  withDisplayChange,
  ...container
}: AddOnsLoadingProps) => (
  <View {...container}>
    <Shimmer
      config={[
        ...buyButtonLoadingConfig,
        { left: bar(174, 24), right: withDisplayChange ? bar(83, 17) : null },
      ]}
    />
    {groups[displayType].map((count, index) => (
      <View key={index}>
        <Shimmer config={subtitleLoadingConfig} />
        <LoadingCards count={count} config={addOnsCardLoadingConfig(withUsers)} />
      </View>
    ))}
  </View>
);

const divider = { main: bar('100%', 1, { marginTop: 14, marginBottom: 13 }) };
/**
 * Each user gives a row and a divider, and flat joins the pairs into one list: a count of 2 makes
 * 4 entries.
 */
const userRows = (count: number) =>
  Array.from({ length: count }, () => [
    { left: circle(35, { marginRight: 15 }), main: bar('100%', 15) },
    divider,
  ]).flat();
const noUsersRow = {
  left: circle(35, { marginRight: 15 }),
  main: [bar('100%', 12), bar('100%', 12, { marginVertical: 8 }), bar(80, 12)],
};

const usersHeader = { left: bar(160, 16, { marginBottom: 24 }) };
const usersSubHeader = {
  left: bar(160, 16),
  right: bar(64, 12),
  containerStyle: { marginBottom: 29 },
};

/**
 * The header of the first list, two users, then the header of the second list, whose rows come
 * from unAssignedUsersLoadingConfig. The order matters, because AddOnsUsersLoading joins these
 * arrays as they stand.
 */
export const assignedUsersLoadingConfig = [usersHeader, ...userRows(2), usersSubHeader];
export const NoAssignedUsersLoadingConfig = [usersHeader, noUsersRow, divider, usersSubHeader];
export const unAssignedUsersLoadingConfig = userRows(5);
/**
 * Only a count of 0 draws the short centred bar; otherwise its row has a null main shape. The wide
 * bar is there in both cases.
 */
export const footerLoadingConfig = (usersCount: number) => [
  { main: usersCount === 0 ? bar(94, 16, { alignSelf: 'center', marginBottom: 25 }) : null },
  { main: bar('100%', 41, { borderRadius: 5, marginTop: 15 }) },
];

/** Stands for the two lists of an add-on's users while they load. */
export const AddOnsUsersLoading = ({ usersCount }: { usersCount: number }) => (
  <>
    <Shimmer config={[{ left: bar(174, 24), containerStyle: styles.usersTitle }]} />
    <LoadingCards
      config={[
        ...(usersCount === 0 ? NoAssignedUsersLoadingConfig : assignedUsersLoadingConfig),
        ...unAssignedUsersLoadingConfig,
        ...footerLoadingConfig(usersCount),
      ]}
    />
  </>
);

const styles = StyleSheet.create({ usersTitle: { marginVertical: 24 } });
