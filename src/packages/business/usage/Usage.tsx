/*
 * Shows usage either by category over time or by users, with a link in the title row that switches
 * between the two. The view and the chosen category are state of the whole tab, while the chosen
 * user belongs to the users' view and is lost when that view goes away. Nothing is fetched here:
 * choices go out through callbacks, and the host answers with new props. Both views look at
 * loading first, then at an error, and then draw their records.
 */
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterBar } from '@/packages/foundation/components/FilterBar/FilterBar';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import { USAGE_DISPLAY_TYPES } from '../constants';
import { getThemeImages } from '../images';
import { LinkButton } from '../shared/LinkButton';
import { presentError, TabError, type HostError } from '../shared/TabError';
import { TabTitle } from '../shared/TabTitle';
import { sharedStyles, spaceBelow } from '../styles';
import { SohoTestKeys } from '../testKeys';
import {
  categoryFilters,
  DATA_FILTER,
  getInfoBasedOnDisplayType,
  getLabelBasedOnTabId,
  getProperUsageInfo,
  type DisplayType,
  type UsageByCategories,
  type UsageCategory,
  type UsageScreenConfig,
} from './usageFilters';
import {
  FilteredCategoriesUsage,
  FilteredUsersUsage,
  UnfilteredCategoriesUsage,
  UnfilteredUsersUsage,
  type ViewGraphs,
} from './usageLists';
import { UsageLoading } from './UsageLoading';
import type { UsageCardOptions, UsageUser, UsageUserInfo } from './usageRecords';

export interface UsageProps extends UsageByCategories, UsageCardOptions {
  /**
   * Replaces the whole tab, title and switch included; the users' view has a loading flag of its
   * own that leaves them in place.
   */
  isLoading?: boolean;
  withTray?: boolean;
  /** Handed back by the callbacks of category and view. */
  user?: UsageUserInfo;
  usageUsers?: UsageUser[];
  isUsageUsersLoading?: boolean;
  usageUsersError?: HostError | null;
  screenConfig?: UsageScreenConfig;
  /** Without the see-all chip the tab begins with data. */
  withSeeAll?: boolean;
  withCategoryFilter?: boolean;
  /** Without the chips of the users, the first user is shown. */
  withFilterBar?: boolean;
  /**
   * Called for a pressed chip and for the category that the tab begins with. For see-all the id is
   * undefined.
   */
  onUsageCategoriesTabChange?: (category: UsageCategory, id?: number, user?: UsageUserInfo) => void;
  setActiveSubTabUsageState?: (id?: number) => void;
  onDisplayTypeChange?: (displayType: DisplayType, user?: UsageUserInfo) => void;
  /**
   * The users' view passes its section alone; the categories' view adds the category and its id.
   */
  onTryAgainPress?: (section: DisplayType, category?: UsageCategory, id?: number) => void;
  onViewGraphsPress?: ViewGraphs;
}

const { CATEGORIES, USERS } = USAGE_DISPLAY_TYPES;

/**
 * An id of 0 would count as no selection here, so chip ids have to start at 1.
 */
const Chips = ({
  id,
  ...bar
}: {
  filterData: { id: number; name: string }[];
  id?: number;
  withSeeAll?: boolean;
  setSelectedCategories: (id?: number) => void;
}) => (
  <FilterBar
    {...bar}
    selectedCategories={id ? [id] : []}
    style={styles.chips}
    itemTextStyle={sharedStyles(useTheme()).chipText}
  />
);

function ByCategories({
  id,
  images,
  getFormattedDate,
  onTryAgainPress,
  ...props
}: UsageProps & { id?: number }) {
  const { charts, isLoading, error } = getProperUsageInfo(id, props);
  if (isLoading) return <UsageLoading withPercentageView={!id} />;
  if (error) {
    return (
      <TabError
        error={error}
        textButton="soho_usage_categories_error_try_again"
        onPress={() => onTryAgainPress?.(CATEGORIES, getLabelBasedOnTabId(id), id)}
      />
    );
  }
  // Without an id the records are read straight from the unfiltered entry, not from the charts
  // found above.
  return id ? (
    <FilteredCategoriesUsage usage={charts} getFormattedDate={getFormattedDate} />
  ) : (
    <UnfilteredCategoriesUsage
      usage={props.usageCategories?.unfiltered}
      images={images}
      getFormattedDate={getFormattedDate}
    />
  );
}

function ByUsers({
  usageUsers,
  withFilterBar = true,
  images,
  getFormattedDate,
  ...props
}: UsageProps) {
  const [chosen, choose] = useState<number>();
  // The id is the position plus one, which keeps the first user's chip from being 0 and so from
  // reading as no choice.
  const chips = useMemo(
    () => usageUsers?.map(({ name = '' }, index) => ({ id: index + 1, name })) ?? [],
    [usageUsers],
  );
  // A choice past the end of a shorter list is ignored: with chip 5 chosen and 3 users left, id is
  // undefined and all users are shown. The choice is a position, not a person.
  const id = chosen && chosen <= chips.length ? chosen : undefined;
  const error = presentError(props.usageUsersError);
  const options = { images, getFormattedDate };
  const hasChips = withFilterBar && chips.length > 0;

  function content() {
    // Placeholder chips are drawn only while there are no real ones, since those stay above the
    // content during loading.
    if (props.isUsageUsersLoading) return <UsageLoading withTabs={withFilterBar && !hasChips} />;
    if (error)
      return (
        <TabError
          error={error}
          textButton="soho_usage_users_error_try_again"
          onPress={() => props.onTryAgainPress?.(USERS)}
        />
      );
    // With the bar and no choice all users are listed; chip 3 reads index 2. Without the bar index
    // 0 is read, which gives no user for an empty list.
    return withFilterBar && !id ? (
      <UnfilteredUsersUsage users={usageUsers} {...options} />
    ) : (
      <FilteredUsersUsage
        user={usageUsers?.[withFilterBar && id ? id - 1 : 0]}
        onViewGraphsPress={props.onViewGraphsPress}
        {...options}
      />
    );
  }
  return (
    <>
      {hasChips && <Chips filterData={chips} id={id} setSelectedCategories={choose} />}
      {content()}
    </>
  );
}

/** The usage of data, calls and messages, over time or by users. */
export function Usage(props: UsageProps) {
  const { withSeeAll = true, withCategoryFilter = true, user } = props;
  const theme = useTheme();
  const [displayType, setDisplayType] = useState<DisplayType>(CATEGORIES);
  const firstId = withSeeAll ? undefined : DATA_FILTER;
  const [chosenId, setChosenId] = useState<number>();
  // Derived instead of stored, so clearing chosenId brings back the first category, or see-all
  // where that chip exists.
  const id = chosenId ?? firstId;
  // Spread into the callbacks, so without a user they get one argument fewer instead of an
  // undefined one.
  const ofUser: [UsageUserInfo?] = user ? [user] : [];

  function report(category?: number) {
    props.setActiveSubTabUsageState?.(category);
    props.onUsageCategoriesTabChange?.(getLabelBasedOnTabId(category), category, ...ofUser);
  }

  // An effect event sees the latest props without being a dependency; otherwise new callbacks from
  // the host would cause further reports.
  const reportFirst = useEffectEvent(() => firstId && report(firstId));
  // Runs on mounting and on each return to the categories, so the host learns of a first category
  // that nobody pressed. With see-all there is no firstId and nothing is reported.
  useEffect(() => {
    if (displayType === CATEGORIES) reportFirst();
  }, [displayType]);

  // The next view is worked out once and used for both the state and the callback, because
  // displayType keeps its old value until the next render.
  function switchDisplayType() {
    const next = displayType === CATEGORIES ? USERS : CATEGORIES;
    setDisplayType(next);
    setChosenId(undefined);
    props.onDisplayTypeChange?.(next, ...ofUser);
  }

  const { title, subTitle, description, icon } = getInfoBasedOnDisplayType(
    displayType,
    props.screenConfig,
  );
  // These elements are created during loading too, but the views in them mount only once they are
  // returned below.
  const content = (
    <>
      <TabTitle title={title} testID={SohoTestKeys.UsageTitleContainer}>
        <LinkButton
          title={subTitle}
          icon={toPicture(icon, { ...getThemeImages(theme.name), ...props.images })}
          onPress={switchDisplayType}
        />
      </TabTitle>
      <KRText i18nKey={description} style={[sharedStyles(theme).text, styles.description]} />
      {displayType === CATEGORIES && withCategoryFilter && (
        <Chips
          filterData={categoryFilters}
          id={id}
          withSeeAll={withSeeAll}
          setSelectedCategories={(pressed) => {
            // Reported from the press and not from an effect on the id, so clearing the choice on
            // a switch of view reports no category.
            setChosenId(pressed);
            report(pressed);
          }}
        />
      )}
      {displayType === CATEGORIES ? <ByCategories {...props} id={id} /> : <ByUsers {...props} />}
    </>
  );
  return (
    <View style={[styles.column, { paddingBottom: spaceBelow(props.withTray) }]}>
      {props.isLoading ? <UsageLoading withHeaders withTabs /> : content}
    </View>
  );
}

/**
 * The chips' margin of -16 cancels the column's padding, so their bar reaches both edges of the
 * tab.
 */
const styles = StyleSheet.create({
  column: { paddingHorizontal: 16 },
  description: { marginBottom: 16 },
  chips: { marginHorizontal: -16, marginBottom: 14 },
});
