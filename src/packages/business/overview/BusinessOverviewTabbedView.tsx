/*
 * Builds a screen of tabs under a shared header and scroll list, and keeps the active tab in step
 * with loading, errors and banners. The tab strip is computed once from the props; the active
 * index picks the tab whose state decides whether the list may scroll. Built-in tabs are rendered
 * through BusinessOverviewTab with merged banner props, custom ones by their own renderTabContent.
 * The list ref is filled by KRScreen and serves the tab changes, the licences tab and the owner's
 * handle alike.
 */
import { useCallback, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { FlatList } from 'react-native';

import { HeaderTabs, TabView } from '@/packages/foundation/components/HeaderTabs/HeaderTabs';
import { KRScreen, type KRScreenProps } from '@/packages/foundation/components/KRScreen/KRScreen';
import type { HeaderHandle } from '@/packages/foundation/components/ScreenHeader/ScreenHeader';
import { TABS_LABELS, type TabLabel } from '../constants';
import { presentError } from '../shared/TabError';
import { createScrollSignal, ScrollSignalContext } from '../shared/WindowedList';
import { builtInTabs } from './builtInTabs';
import { BusinessOverviewTab } from './BusinessOverviewTab';
import { HeaderRefresh } from './HeaderRefresh';
import { getDefaultBannerProps, type PageBannerProps } from './pageBanners';
import {
  getHeaderTabsProps,
  getTabState,
  isBuiltIn,
  propsOfTab,
  type HeaderTab,
  type TabFrameProps,
  type TabsProps,
} from './tabs';

interface TabbedViewHandle {
  scrollToOffset: (offset: number, animated: boolean) => void;
}

export type ScreenProps = Omit<KRScreenProps, 'ref' | 'children' | 'getScrollViewRef'>;

export interface BusinessOverviewTabbedViewProps extends TabsProps, ScreenProps {
  ref?: Ref<TabbedViewHandle>;
  krScreenProps?: ScreenProps & { getScrollViewRef?: (list: FlatList | null) => void };
  onActiveTabChange?: (index: number, tab: HeaderTab) => void;
  withTabsScroll?: boolean;
  /** Answers true when the data is fresh; with it the sub-header offers a refresh. */
  onRefresh?: () => Promise<unknown>;
  withPageBanner?: boolean;
  /** Laid over every banner. */
  pageBannerProps?: PageBannerProps;
  getTabPageBannerProps?: (key: string, tabProps: TabFrameProps) => PageBannerProps;
  /** Whom the banners address. */
  userName?: string;
  withTray?: boolean;
  images?: object;
  isCurrencyFirst?: boolean;
}

/** A screen with a strip of tabs, built in or the owner's. Which tabs it has is settled when it first shows. */
export function BusinessOverviewTabbedView({
  ref,
  krScreenProps,
  ...props
}: BusinessOverviewTabbedViewProps) {
  const {
    withPageBanner = true,
    pageBannerProps,
    images,
    withTray,
    isCurrencyFirst,
    onRefresh,
  } = props;
  // The initialiser runs on mount only, so later props add or remove no tab. Custom content is
  // still looked up by key on each render.
  const [tabs] = useState(() => getHeaderTabsProps(props));
  const [activeTab, setActiveTab] = useState(0);
  // Set by the usage tab and read by getTabState; undefined while no category is chosen.
  const [usageCategoryId, setActiveSubTabUsageState] = useState<number>();
  const [signal] = useState(createScrollSignal);
  const header = useRef<HeaderHandle>(null);
  const list = useRef<FlatList>(null);

  const scrollToOffset = useCallback(
    (offset: number, animated: boolean) => list.current?.scrollToOffset({ offset, animated }),
    [],
  );
  useImperativeHandle(ref, () => ({ scrollToOffset }), [scrollToOffset]);

  const { isLoading, isFailed } = getTabState(tabs[activeTab]?.key, props, usageCategoryId);
  const isScrollable = !isLoading && !isFailed;
  // Scrolling is switched off while the tab loads or has failed, so the list also returns to 0;
  // otherwise it could stay stuck at an offset with nothing in view.
  useEffect(() => {
    if (!isScrollable) scrollToOffset(0, false);
  }, [isScrollable, scrollToOffset]);

  // A press on the active tab or an index outside the strip changes nothing and calls no
  // onActiveTabChange.
  function chooseTab(index: number) {
    const tab = tabs[index];
    if (!tab || index === activeTab) return;
    setActiveTab(index);
    // The usage tab begins without a category each time that it shows.
    setActiveSubTabUsageState(undefined);
    scrollToOffset(0, false);
    props.onActiveTabChange?.(index, tab);
  }

  function renderBuiltIn(label: TabLabel) {
    const own = propsOfTab(label, props);
    // A tab's own flag can switch its banner on even when the screen's is off, but not the
    // reverse; loading or a presented error hides it in both cases.
    const hasBanner =
      (withPageBanner || own.withPageBanner) && !own.isLoading && !presentError(own.error);
    // Later spreads win: defaults, then the getter's props, then the placeholders, then
    // pageBannerProps. Without a userName the first placeholder is blank, and without
    // numberToReview the second is 0.
    const banner = {
      ...getDefaultBannerProps(own),
      ...props.getTabPageBannerProps?.(label, own),
      titlePlaceholders: [
        pageBannerProps?.userName ?? props.userName ?? '',
        own.numberToReview ?? 0,
      ],
      ...pageBannerProps,
    };
    const tabProps = {
      images,
      withTray,
      isCurrencyFirst,
      ...(label === TABS_LABELS.USAGE && { setActiveSubTabUsageState }),
      ...(label === TABS_LABELS.LICENCES && { scrollToOffset }),
      ...own,
    };
    return (
      <BusinessOverviewTab
        {...tabProps}
        TabComponent={builtInTabs[label]}
        withPageBanner={hasBanner}
        pageBannerProps={banner}
      />
    );
  }

  // Top-level props win over krScreenProps of the same name.
  const screen = { ...krScreenProps, ...props };
  return (
    <ScrollSignalContext value={signal}>
      <KRScreen
        withSubHeader
        withHeaderSpace
        renderDescriptionInfo={onRefresh && (() => <HeaderRefresh onRefresh={onRefresh} />)}
        configureHeaderTabs={{
          tabs,
          activeTab,
          setActiveTab: chooseTab,
          withTabsScroll: props.withTabsScroll,
          scrollEnabled: isScrollable,
          showsVerticalScrollIndicator: isScrollable,
        }}
        keyboardShouldPersistTaps="handled"
        {...screen}
        ref={header}
        getScrollViewRef={(shown) => {
          list.current = shown;
          krScreenProps?.getScrollViewRef?.(shown);
        }}
        handleOnScroll={(offset) => {
          // This handler stands after the spread of screen, so the owner's is called from here
          // instead of replacing the signal.
          signal.onScroll();
          screen.handleOnScroll?.(offset);
        }}
      >
        <HeaderTabs activeTab={activeTab}>
          {tabs.map(({ key, index }) => (
            <TabView key={index} index={index}>
              {isBuiltIn(key)
                ? renderBuiltIn(key)
                : props.customTabs?.find((tab) => tab.key === key)?.renderTabContent()}
            </TabView>
          ))}
        </HeaderTabs>
      </KRScreen>
    </ScrollSignalContext>
  );
}
