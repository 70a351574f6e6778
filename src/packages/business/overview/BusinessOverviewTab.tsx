import { useState, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';

import { KRBanner, type KRBannerProps } from '@/packages/foundation/components/KRBanner/KRBanner';
import { loadLater } from '@/packages/foundation/services/loadLater';
import type { TabLabel } from '../constants';

/** A host that shows only tabs of its own loads none of these. */
const builtInTabs: Record<TabLabel, ComponentType> = {
  PLANS: loadLater(async () => ({ default: (await import('../plans/Plans')).Plans })),
  USAGE: loadLater(async () => ({ default: (await import('../usage/Usage')).Usage })),
  LICENCES: loadLater(async () => ({ default: (await import('../licences/Licences')).Licences })),
  DEVICES: loadLater(async () => ({ default: (await import('../devices/Devices')).Devices })),
  ADDONS: loadLater(async () => ({ default: (await import('../addOns/AddOns')).AddOns })),
  BUDGET: loadLater(async () => ({ default: (await import('../budget/Budget')).Budget })),
  SETTINGS: loadLater(async () => ({
    default: (await import('../settings/SettingsTab')).SettingsTab,
  })),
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
      <TabComponent {...props} />
    </>
  );
}

const styles = StyleSheet.create({ banner: { marginTop: 16, marginHorizontal: 16 } });
