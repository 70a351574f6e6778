/*
 * Shows mobile usage in one of two ways and lets the user switch between them. The business
 * services are loaded once here and handed to the section that displayType selects: cards for the
 * single lines, or cards for the billing accounts. The header texts are looked up by the same
 * displayType, so header and section change together. The outer query covers just the list of
 * services; each card asks for its own usage and can load or fail alone.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { EmptyView, QueryView } from '@/core/ui/QueryView';
import { USAGE_DISPLAY_TYPES } from '@/packages/business/constants';
import type { DisplayType, UsageScreenConfig } from '@/packages/business/usage/usageFilters';
import { UsageLoading } from '@/packages/business/usage/UsageLoading';
import { FilterBar } from '@/packages/foundation/components/FilterBar/FilterBar';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { Translator } from '@/packages/foundation/services/translator';
import { useBills } from '../overview/useBills';
import { useCardStyles } from '../shared/cardStyles';
import { Heading } from '../shared/Heading';
import { LinkButton } from '@/packages/business/shared/LinkButton';
import { useBusinessServices, type Service } from '../shared/useBusinessServices';
import { WindowedList } from '@/packages/business/shared/WindowedList';
import { BillingAccountUsageCard, USAGE_CARD_HEIGHT, UserUsageCard } from './usageCards';
import { getUsageOverviewCards, getUsageUsers, type UsageUserItem } from './usageLines';

const { USERS, CATEGORIES } = USAGE_DISPLAY_TYPES;

/** The switch names the other way of showing usage. The texts are catalogue keys. */
const headers = {
  [USERS]: {
    title: 'soho_usage_users_title',
    subTitle: 'soho_usage_overtime_title',
    description: 'soho_usage_users_description',
    icon: 'icCalendarMonthRed',
  },
  [CATEGORIES]: {
    title: 'soho_usage_overtime_title',
    subTitle: 'soho_usage_users_title',
    description: 'soho_usage_categories_description',
    icon: 'icUsersSystemRed',
  },
};

interface UsageProps {
  billingAccountId?: string;
  /** Without the chips of the users, the first user is shown. */
  withFilterBar?: boolean;
  /** Texts and icons in the place of the header's own. */
  screenConfig?: UsageScreenConfig;
  onDisplayTypeChange?: (displayType: DisplayType) => void;
}

type SectionProps = UsageProps & { services: Service[] };

/**
 * Both lists hold usage cards of the same build, so one constant serves as the estimate and the
 * item is not looked at.
 */
const estimateHeight = () => USAGE_CARD_HEIGHT;

const loading = (
  <View style={{ paddingHorizontal: 16 }} testID="business_overview_usage_loading_card">
    <UsageLoading withHeaders withTabs />
  </View>
);

const KRFilteredUsersUsage = ({ user }: { user: UsageUserItem }) => (
  <UserUsageCard serviceNumber={user.id} title={Translator.translate('business_usage_month')} />
);

const KRUnfilteredUsersUsage = ({ users }: { users: UsageUserItem[] }) => (
  <WindowedList
    items={users}
    keyOf={({ id }) => id}
    estimateHeight={estimateHeight}
    renderItem={({ id, name }) => <UserUsageCard serviceNumber={id} title={name} />}
  />
);

/**
 * The filter bar is on unless the host passes false. While no chip is chosen the section shows the
 * cards of all users, otherwise one card under a general title.
 */
function UsersUsage({ services, withFilterBar = true }: SectionProps) {
  // getUsageUsers builds a new array on each call, so the memo keeps the same one for the bar and
  // the list until the services change.
  const users = useMemo(() => getUsageUsers(services), [services]);
  const [selectedId, setSelectedId] = useState<string>();
  // With the bar, an undefined selectedId matches nobody, and so does an id that is gone after a
  // reload; both lead back to the full list. Without the bar, selectedId plays no part.
  const selected = withFilterBar ? users.find(({ id }) => id === selectedId) : users[0];
  // This return has to stay below the hooks, which must run in the same order on every render. It
  // also covers the case in which users[0] is undefined.
  if (users.length === 0) return <EmptyView title="business_usage_no_lines" />;

  return (
    <>
      {withFilterBar && (
        <FilterBar
          filterData={users}
          selectedCategories={selected ? [selected.id] : []}
          setSelectedCategories={setSelectedId}
          style={styles.chips}
        />
      )}
      <View style={styles.inset} testID="business_overview_usage_screen_users">
        {selected ? (
          <KRFilteredUsersUsage user={selected} />
        ) : (
          <KRUnfilteredUsersUsage users={users} />
        )}
      </View>
    </>
  );
}

function KRUnfilteredCategoriesUsage({ services, billingAccountId }: SectionProps) {
  const { accounts, ids, bills } = useBills(billingAccountId);
  // The cards are worked out here and not inside the callback below, because that callback does
  // not run on every render and a hook may not be called conditionally.
  const cards = useMemo(() => getUsageOverviewCards(services, ids, bills), [services, ids, bills]);
  // The list waits for the accounts query only. A card for which no bill is found merely lacks its
  // date, and a change of bills computes the cards again.
  return (
    <View style={styles.inset} testID="business_overview_usage_screen_categories">
      <QueryView query={accounts} loading={<UsageLoading />}>
        {() => (
          <WindowedList
            items={cards}
            keyOf={(card) => card.billingAccountId}
            estimateHeight={estimateHeight}
            renderItem={(card) => <BillingAccountUsageCard {...card} />}
          />
        )}
      </QueryView>
    </View>
  );
}

/** How the mobile lines use their allowances: each by itself, or added up by billing account. */
export function Usage(props: UsageProps) {
  const images = useThemeImages();
  const { spread } = useCardStyles();
  const query = useBusinessServices(props.billingAccountId);
  const { hasAccounts } = useBills(props.billingAccountId);
  // The host is not told of this starting value; onDisplayTypeChange reports later switches only.
  const [displayType, setDisplayType] = useState<DisplayType>(USERS);
  // The later spread wins field by field, so a config with just a title keeps the other three
  // defaults. A field that is present but undefined would still replace its default.
  const { title, subTitle, description, icon } = {
    ...headers[displayType],
    ...props.screenConfig?.[displayType],
  };
  // The two sections are different component types, so a switch unmounts one and mounts the other.
  // A chip chosen among the users is therefore forgotten: after switching away and back, all users
  // are shown again.
  const Section = displayType === USERS ? UsersUsage : KRUnfilteredCategoriesUsage;

  function switchDisplayType() {
    // Kept in a constant because displayType still holds the old value in this closure after
    // setDisplayType, and the host must hear the new one.
    const next = displayType === USERS ? CATEGORIES : USERS;
    setDisplayType(next);
    props.onDisplayTypeChange?.(next);
  }

  // The switch is rendered only with hasAccounts; without accounts the screen stays on the users,
  // since nothing else changes displayType.
  return (
    <QueryView query={query} loading={loading}>
      {(services) => (
        <>
          <View style={[styles.inset, styles.header]}>
            <View style={[spread, styles.titleRow]} testID="business_overview_usage_screen">
              <Heading title={title} />
              {hasAccounts && (
                <LinkButton
                  title={subTitle}
                  icon={toPicture(icon, images)}
                  onPress={switchDisplayType}
                  textStyle={styles.link}
                  testID="usage_display_type_button"
                />
              )}
            </View>
            <KRGText i18nKey={description} QMA12CardSectionTitle />
          </View>
          <Section {...props} services={services} />
        </>
      )}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  link: { color: Colors.iconRed },
  inset: { paddingHorizontal: 16 },
  header: { paddingVertical: 16 },
  titleRow: { minHeight: 44 },
  chips: { marginBottom: 12 },
});
