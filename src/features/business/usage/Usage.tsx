import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { EmptyView, QueryView } from '@/core/ui/QueryView';
import { UsageLoading } from '@/packages/business/usage/UsageLoading';
import { FilterBar } from '@/packages/foundation/components/FilterBar/FilterBar';
import { Translator } from '@/packages/foundation/services/translator';
import { useBills } from '../overview/useBills';
import { useCardStyles } from '../shared/cardStyles';
import { Heading } from '../shared/Heading';
import { LinkButton } from '@/packages/business/shared/LinkButton';
import { useBusinessServices, type Service } from '../shared/useBusinessServices';
import { WindowedList } from '@/packages/business/shared/WindowedList';
import { BillingAccountUsageCard, USAGE_CARD_HEIGHT, UserUsageCard } from './usageCards';
import { getUsageOverviewCards, getUsageUsers } from './usageLines';

const displays = {
  users: {
    title: 'soho_usage_users_title',
    description: 'soho_usage_users_description',
    icon: 'icUsersSystemRed',
    other: 'categories',
  },
  categories: {
    title: 'soho_usage_overtime_title',
    description: 'soho_usage_categories_description',
    icon: 'icCalendarMonthRed',
    other: 'users',
  },
} as const;

interface UsageProps {
  billingAccountId?: string;
}

const estimateHeight = () => USAGE_CARD_HEIGHT;

const loading = (
  <View testID="business_overview_usage_loading_card">
    <UsageLoading withHeaders withTabs />
  </View>
);

function UsersUsage({ services }: { services: Service[] }) {
  const users = useMemo(() => getUsageUsers(services), [services]);
  const [selectedId, setSelectedId] = useState<string>();
  const selected = users.find(({ id }) => id === selectedId);
  if (users.length === 0) return <EmptyView title="business_usage_no_lines" />;

  return (
    <>
      <FilterBar
        filterData={users}
        selectedCategories={selected ? [selected.id] : []}
        setSelectedCategories={setSelectedId}
        style={styles.chips}
      />
      <View style={styles.inset} testID="business_overview_usage_screen_users">
        {selected ? (
          <UserUsageCard
            serviceNumber={selected.id}
            title={Translator.translate('business_usage_month')}
          />
        ) : (
          <WindowedList
            items={users}
            keyOf={({ id }) => id}
            estimateHeight={estimateHeight}
            renderItem={({ id, name }) => <UserUsageCard serviceNumber={id} title={name} />}
          />
        )}
      </View>
    </>
  );
}

function CategoriesUsage({ services, billingAccountId }: UsageProps & { services: Service[] }) {
  const { accounts, ids, bills } = useBills(billingAccountId);
  const cards = useMemo(() => getUsageOverviewCards(services, ids, bills), [services, ids, bills]);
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
export function Usage({ billingAccountId }: UsageProps) {
  const images = useThemeImages();
  const { spread } = useCardStyles();
  const query = useBusinessServices(billingAccountId);
  const { hasAccounts } = useBills(billingAccountId);
  const [displayType, setDisplayType] = useState<keyof typeof displays>('users');
  const { title, description, other } = displays[displayType];

  return (
    <QueryView query={query} loading={loading}>
      {(services) => (
        <>
          <View style={[styles.inset, styles.header]}>
            <View style={spread} testID="business_overview_usage_screen">
              <Heading title={title} />
              {hasAccounts && (
                <LinkButton
                  title={displays[other].title}
                  icon={images[displays[other].icon]}
                  onPress={() => setDisplayType(other)}
                  testID="usage_display_type_button"
                />
              )}
            </View>
            <KRGText i18nKey={description} QMA12CardSectionTitle />
          </View>
          {displayType === 'users' ? (
            <UsersUsage services={services} />
          ) : (
            <CategoriesUsage services={services} billingAccountId={billingAccountId} />
          )}
        </>
      )}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  header: { paddingVertical: 16 },
  chips: { marginBottom: 12 },
});
