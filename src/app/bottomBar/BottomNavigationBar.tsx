/*
 * Collects what the store, the flags and two queries know of the current account, has
 * getNavigationBarElements turn it into a list of items, and draws one BarItem for each. The
 * parent owns the selected tab: it comes in as a prop, and presses are reported through
 * setSelectedTab. The queries may answer late, so the billing and services items can be disabled
 * at first and become usable on a later render.
 */
import { StyleSheet, View } from 'react-native';

import { useSettled } from '@/core/hooks/useSettled';
import type { NavigationItems } from '@/core/navigation/navigationItems';
import { selectAccountServices, selectHasProducts } from '@/core/session/accountServices';
import { selectCurrentAccount } from '@/core/session/currentAccountSelectors';
import { selectCustomerIds } from '@/core/session/identityAssetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useTheme, useThemeImages } from '@/core/theme';
import { useGetCustomers } from '@/graphql/accounts/customers';
import { useGetBillingAccount } from '@/graphql/billing/billingAccount';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { BarItem } from './BarItem';
import { getNavigationBarElements } from './getNavigationBarElements';
import { useBusinessOverviewEnabled } from './useBusinessOverviewEnabled';

interface BottomNavigationBarProps {
  isLoggedIn?: boolean;
  isBusiness?: boolean;
  selectedTab?: NavigationItems;
  setSelectedTab: (item: NavigationItems) => void;
}

/** The app's main navigation, laid over the bottom of the screens that ask for it. */
export function BottomNavigationBar({
  isLoggedIn = false,
  isBusiness = false,
  selectedTab,
  setSelectedTab,
}: BottomNavigationBarProps) {
  useCatalogueVersion();
  const { colors } = useTheme();
  const images = useThemeImages();
  const services = useAppSelector(selectAccountServices);
  const hasProducts = useAppSelector(selectHasProducts);
  // Until an answer comes data is undefined, and the billing item is labelled as a plain bill.
  const { data, isLoading, failureCount } = useGetBillingAccount(services.billingAccountId);
  const isBusinessOverviewEnabled = useBusinessOverviewEnabled();
  const { id = '', customerSegment } = useAppSelector(selectCurrentAccount) ?? {};
  const customerIds = useAppSelector(selectCustomerIds);
  const customers = useGetCustomers(customerIds);
  // The segment is awaited while it is unknown, the current account is one of the customers asked
  // about, and no request has failed. One failure ends the wait, even if the query tries again, so
  // a broken service does not keep the items disabled.
  const isSegmentAwaited =
    !customerSegment && customerIds.includes(id) && customers.failureCount === 0;

  const elements = getNavigationBarElements({
    images,
    isLoggedIn,
    isBusiness,
    isBusinessOverviewEnabled,
    setSelectedTab,
    serviceNumber: services.productNumber,
    hasProducts,
    hasMoreProducts: services.count > 1,
    hasKRTVProduct: services.hasTelevision,
    billingAccount: data?.billingAccount,
    isBillingAwaited: !useSettled(!isLoading || failureCount > 0, id),
    isSegmentAwaited: !useSettled(!isSegmentAwaited, id),
  });

  return (
    <View
      role="tablist"
      testID="bottom_bar"
      style={[
        styles.bar,
        { backgroundColor: colors.backgroundColor, borderTopColor: colors.borderColor },
      ]}
    >
      {elements.map(({ key, onPress, ...element }) => (
        <BarItem
          {...element}
          key={key}
          isSelected={key === selectedTab}
          testID={`bottom_bar_element_${key}`}
          onPress={() => {
            // Navigation comes first and the key is reported last, so the pressed item ends up
            // selected whatever its handler has reported on the way, for instance during a detour
            // to the login.
            onPress();
            setSelectedTab(key);
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    borderTopWidth: 1,
  },
});
