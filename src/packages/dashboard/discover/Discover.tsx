/*
 * Draws the discover section as a FlatList in which a record becomes a group list, a
 * connected-apps list or a framed card, chosen by its type. For a card it finds the component by
 * componentId, creates its element and wraps it in DiscoverCard. The card's handle is stored under
 * its row index in a map shared with DiscoverSection, which uses it to start, stop and scroll the
 * cards. A full error takes the place of the FlatList but stays inside the same titled section.
 */
import { createElement, useState, type Ref } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import {
  ErrorScreen,
  type ErrorScreenProps,
} from '@/packages/foundation/components/ErrorScreen/ErrorScreen';
import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Metrics } from '@/packages/foundation/themes';
import { discoverCardLoadingConfig } from '@/packages/framework/dashboardLoading/dashboardLoadingConfig';
import { findComponent, type ComponentList, type DiscoverySection } from '../cards/dashboardData';
import { ConnectedApps } from './ConnectedApps';
import { DiscoverCard, type DiscoverCardProps } from './DiscoverCard';
import { DiscoverGroupList } from './DiscoverGroupList';
import {
  isApps,
  isGroup,
  type DiscoverCardHandle,
  type DiscoverItem,
  type GroupLink,
} from './discoverItem';
import { DiscoverSection } from './DiscoverSection';

export interface DiscoverSettings extends Pick<
  DiscoverCardProps,
  'discoverLoadingError' | 'onPressCard' | 'shimmerPlaceholderConfig'
> {
  componentList?: ComponentList;
  /**
   * Handed to the group list and the connected-apps list; cards do not receive it.
   */
  images?: object;
  onPressDiscoverListItem?: (link: GroupLink) => void;
  isCurrentScreen?: boolean;
  /** A modal covers the screen. */
  isBackground?: boolean;
  /** An error in place of the whole list. */
  discoverFullErrorProps?: ErrorScreenProps;
  setDiscoverRef?: Ref<View>;
  /**
   * Passed to the cards for their loading state; the shared dashboard configuration steps in when
   * this is null or undefined.
   */
  discoverCardLoadingConfig?: ShimmerLoadingConfig;
  discoverCardsStyle?: StyleProp<ViewStyle>;
  discoverHeaderStyle?: StyleProp<TextStyle>;
  groupHeaderStyle?: StyleProp<TextStyle>;
}

interface DiscoverProps extends DiscoverSettings {
  section: DiscoverySection;
  isLoading: boolean;
  onRefreshConnectedApps: (refresh: () => void) => void;
}

/**
 * The settings are spread last, so a style named there replaces the default one here instead of
 * merging with it.
 */
const FullError = ({ settings }: { settings: ErrorScreenProps }) => (
  <ErrorScreen backgroundStyle={styles.error} iconStyle={styles.errorIcon} {...settings} />
);

/** Draws the records of the discover section, each as a card or as a list. */
export function Discover({
  section,
  isLoading,
  images,
  discoverFullErrorProps,
  ...props
}: DiscoverProps) {
  // Held in state so that one Map lives as long as the component and DiscoverSection's callbacks
  // can depend on its identity. React calls a card's ref with null on unmount, so an entry may be
  // null, and rows drawn as group or apps lists leave no entry at all. Readers must allow for
  // both.
  const [cardsRefs] = useState(() => new Map<number, DiscoverCardHandle | null>());

  // The type guards run first, and whatever they reject is treated as a card, including a record
  // without a type.
  function renderEachDiscover({ item, index }: { item: DiscoverItem; index: number }) {
    if (isGroup(item)) {
      return (
        <DiscoverGroupList
          header={item.name}
          items={item.subItems}
          moreText={item.moreText}
          lessText={item.lessText}
          images={images}
          onPressDiscoverListItem={props.onPressDiscoverListItem}
          headerStyle={props.groupHeaderStyle}
          viewAccessibilityLabel={item.viewAccessibilityLabel ?? 'DashboardContainerView'}
          listTitleAccessibilityLabel={item.titleAccessibilityLabel ?? 'DashboardContainerTitle'}
          itemsAccessibilityLabel={item.listAccessibilityLabel ?? 'DashboardContainerSection'}
          moreTextTestId={item.moreTextTestId}
          lessTextTestId={item.lessTextTestId}
        />
      );
    }
    if (isApps(item)) {
      return (
        <ConnectedApps
          title={item.name}
          items={item.subItems}
          moreText={item.moreText}
          lessText={item.lessText}
          images={images}
          onRefreshConnectedApps={props.onRefreshConnectedApps}
          viewAccessibilityLabel="DBotherAppsView"
          listTitleAccessibilityLabel="DBotherAppsTitle"
          itemsAccessibilityLabel="DBotherAppsSection"
        />
      );
    }
    // The remaining fields go two ways: to the component as its props, and to DiscoverCard, whose
    // press handler reports those it does not use itself. Being spread last on the card, a field
    // of the record wins over a prop of the same name set above it. For example, extraInfo reaches
    // both the component and the press handler, while type reaches just the frame.
    const { type, ...fields } = item;
    return (
      <DiscoverCard
        ref={(card) => void cardsRefs.set(index, card)}
        type={type}
        componentName={item.componentId}
        onPressCard={props.onPressCard}
        isLoading={isLoading}
        loadingConfig={props.discoverCardLoadingConfig ?? discoverCardLoadingConfig}
        shimmerPlaceholderConfig={props.shimmerPlaceholderConfig}
        discoverLoadingError={props.discoverLoadingError}
        style={props.discoverCardsStyle}
        {...fields}
      >
        {createElement(findComponent(props.componentList, item.componentId), fields)}
      </DiscoverCard>
    );
  }

  // DiscoverSection adds scroll and visibility props to whichever element it gets here; FullError
  // reads only its settings, so they have no effect on it. Row keys join name and index, so two
  // records named "a" in rows 0 and 1 still get the distinct keys "a-0" and "a-1".
  return (
    <DiscoverSection
      title={section.title}
      cardsRefs={cardsRefs}
      setDiscoverRef={props.setDiscoverRef}
      isCurrentScreen={props.isCurrentScreen}
      isBackground={props.isBackground}
      headerTitleStyle={props.discoverHeaderStyle}
      dashboardDiscover={
        discoverFullErrorProps ? (
          <FullError settings={discoverFullErrorProps} />
        ) : (
          <FlatList
            data={section.discoveryItems}
            renderItem={(row) => <View style={styles.centred}>{renderEachDiscover(row)}</View>}
            keyExtractor={({ name }, index) => `${name}-${index}`}
            scrollEventThrottle={16}
            testID="dashboardContainerAnimatedFlatlist"
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  error: {
    height: 'auto',
    minHeight: 150,
    paddingBottom: 16,
    marginHorizontal: Metrics.mainContentPadding,
  },
  errorIcon: { marginTop: 10 },
});
