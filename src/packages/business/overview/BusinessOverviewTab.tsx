import { lazy, Suspense, useState, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { KRBanner, type KRBannerProps } from '@/packages/foundation/components/KRBanner/KRBanner';
import type { TabLabel } from '../constants';

/** A host that shows only tabs of its own loads none of these. */
const builtInTabs: Partial<Record<TabLabel, ComponentType>> = {
  PLANS: lazy(async () => ({ default: (await import('../plans/Plans')).Plans })),
  USAGE: lazy(async () => ({ default: (await import('../usage/Usage')).Usage })),
  LICENCES: lazy(async () => ({ default: (await import('../licences/Licences')).Licences })),
  BUDGET: lazy(async () => ({ default: (await import('../budget/Budget')).Budget })),
  SETTINGS: lazy(async () => ({ default: (await import('../settings/SettingsTab')).SettingsTab })),
};

interface BusinessOverviewTabProps {
  label: TabLabel;
  tabProps: object;
  /** The banner shows only with them. */
  pageBannerProps?: KRBannerProps;
}

/** A built-in tab under its page banner. */
export function BusinessOverviewTab({
  label,
  tabProps,
  pageBannerProps,
}: BusinessOverviewTabProps) {
  const [isDismissed, setDismissed] = useState(false);
  const TabComponent = builtInTabs[label];
  const banner = isDismissed ? undefined : pageBannerProps;
  const props = { isPageBannerVisible: !!banner, ...tabProps } as object;
  return (
    <>
      {banner && (
        <KRBanner
          containerViewStyle={styles.banner}
          {...banner}
          setIsPageBannerVisible={(isVisible) => {
            setDismissed(!isVisible);
            banner.setIsPageBannerVisible?.(isVisible);
          }}
        />
      )}
      <Suspense>{TabComponent && <TabComponent {...props} />}</Suspense>
    </>
  );
}

const styles = StyleSheet.create({ banner: { marginTop: 16, marginHorizontal: 16 } });
