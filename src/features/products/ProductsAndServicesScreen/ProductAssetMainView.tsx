/*
 * Lays out a loaded product as header, tabs and the content of the active tab. The subscription,
 * product and payment types together with a feature flag select one config, from which the header
 * texts, the tabs and the screens come. The active tab is an index into screens, so tabs and
 * screens must keep the same order.
 */
import { useMemo } from 'react';
import { useWindowDimensions, type TextStyle } from 'react-native';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useAskedTab } from '@/core/navigation/useAskedTab';
import { useThemeColors } from '@/core/theme';
import { KRHeaderTabs } from '@/packages/foundation/components/HeaderTabs/KRHeaderTabs';
import type { ProductTabProps } from '../data/productAssetInfo';
import { ProductAssetHeader } from './ProductAssetHeader';
import { ProductLoadingView } from './productStateViews';
import { loadProductAssetScreenConfig } from './screenConfig';
import { TabContentContainer } from './TabContentContainer';

const tabText: TextStyle = { lineHeight: 20 };

/** Where the tabs would get less than this, they scroll sideways. */
const NARROWEST_TAB = 88;

export function ProductAssetMainView({
  productAssetInfo,
  firstTab,
  isReloading,
}: ProductTabProps & { firstTab: number; isReloading: boolean }) {
  const [activeTab, setActiveTab] = useAskedTab(firstTab);
  const backgroundColor = useThemeColors().cardBackgroundColor;
  // Shared out among the tabs below: 320 with four tabs gives 80 each, under 88, so they scroll;
  // with three, about 107, they don't.
  const { width } = useWindowDimensions();
  const isQMA12 = useFeatureFlag(FeatureFlagEnum.BPU_230_QMA12);
  const { subscriptionType, productType, paymentType } =
    productAssetInfo.productConsumptionData ?? {};
  // Depends on the types, not on the data object, so a refetch that changes only figures keeps the
  // same config.
  const { headerConfig, tabs, screens } = useMemo(
    () => loadProductAssetScreenConfig({ subscriptionType, productType, paymentType }, isQMA12),
    [subscriptionType, productType, paymentType, isQMA12],
  );

  // Comes after the hooks: React needs them on each render, and the chosen tab survives a reload
  // because this component stays mounted.
  if (isReloading || !productAssetInfo.productConsumptionData) return <ProductLoadingView />;
  // Undefined for an index without a screen; then only the header and the tabs appear.
  const Content = screens[activeTab];
  return (
    <>
      <ProductAssetHeader productAssetInfo={productAssetInfo} config={headerConfig} />
      {tabs.length > 1 && (
        <KRHeaderTabs
          tabs={tabs}
          activeTab={activeTab}
          setActiveTab={setActiveTab}
          withTabsScroll={width / tabs.length < NARROWEST_TAB}
          containerStyle={{ backgroundColor }}
          activeTabTextStyle={tabText}
          inActiveTabTextStyle={tabText}
        />
      )}
      {Content && (
        <TabContentContainer key={activeTab}>
          <Content productAssetInfo={productAssetInfo} />
        </TabContentContainer>
      )}
    </>
  );
}
