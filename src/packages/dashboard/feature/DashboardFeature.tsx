/*
 * Lays out a dashboard screen as one list of two rows, the status banner and the cards, and keeps
 * what they must know of each other. Scrolling sets isScrolled, which keeps the banner from
 * opening away from the top; the banner reports its movement into isEIOCollapsed, which keeps the
 * list from scrolling; its space type goes on to the cards. A failure replaces the second row or
 * the whole body. The props are split here among list, banner and cards, and the order of the
 * spreads decides whether the host or this component wins.
 */
import { useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import {
  Animated,
  FlatList,
  StatusBar,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { useRefreshTimer } from '@/packages/foundation/hooks/useRefreshTimer';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { DashboardContainer, type DashboardContainerProps } from '../cards/DashboardContainer';
import { handleIsLoading } from '../cards/loading';
import {
  EIOHeaderContainer,
  type EIOHeaderContainerProps,
  type SpaceType,
} from '../everythingIsOk/EIOHeaderContainer';
import { ConnectionError, LoadingError } from './failures';
import { flatListStyle } from './layout';
import { getStatusBar } from './statusBar';
import { withDiscoverSnap, type DiscoverSnapProps } from './withDiscoverSnap';

type AnimatedStyle = Animated.WithAnimatedValue<StyleProp<ViewStyle>>;

/**
 * renderDashboard maps the renamed keys; the rest goes to DashboardContainer last, so a host may
 * override what the feature works out, such as spaceType.
 */
export interface DashboardConfig extends DashboardContainerProps {
  dashboardData?: DashboardContainerProps['data'];
  handleOnPressCard?: DashboardContainerProps['onPressCard'];
  handleOnPressDiscoverItem?: DashboardContainerProps['onPressDiscoverListItem'];
  mainCardsShadow?: boolean;
  dashboardAnimationStyles?: AnimatedStyle;
  /** Takes the place of the cards and all below them. */
  dashboardView?: ReactElement;
}

export interface EIOConfig extends EIOHeaderContainerProps {
  EIOData?: EIOHeaderContainerProps['data'];
  userName?: string;
  everyThingIsOkAnimationStyles?: AnimatedStyle;
  /** Takes the place of the banner. */
  EIOView?: ReactElement;
}

export interface DashboardFeatureHandle {
  /** Tells the dashboard that a modal covers it or has gone; without a flag, the opposite. */
  toggleModal: (isVisible?: boolean) => void;
}

export interface DashboardFeatureProps extends Pick<
  DashboardContainerProps,
  'images' | 'lastUpdateTime' | 'onRefresh' | 'refreshInterval' | 'refreshTitleStatusKeys'
> {
  ref?: Ref<DashboardFeatureHandle>;
  dashboardConfig: DashboardConfig;
  EIOConfig: EIOConfig;
  withDiscoverSnapProps?: DiscoverSnapProps;
  /** The banner's icons wait for the host's own entrance. */
  isAnimationFinished?: boolean;
  withStatusBarBehaviour?: boolean;
  /** Takes no touches while the discover section loads. */
  withDisablingPointerEvents?: boolean;
  scrollViewProps?: ScrollViewProps & {
    /**
     * Taken out before the rest goes to the list, and called with the offset on each scroll event
     * of the main list.
     */
    setScrollOffset?: (offset: NativeScrollEvent['contentOffset']) => void;
  };
  containerStyle?: StyleProp<ViewStyle>;
  /** A connection error in place of everything, and a loading error in place of the cards. */
  isFullError?: boolean;
  isDashboardFailed?: boolean;
  onDashboardFailedTryAgainPress?: () => void;
}

/** The host's time of the last update, moved on by each refresh that succeeds. */
function useLastUpdate({ lastUpdateTime, onRefresh, refreshInterval }: DashboardFeatureProps) {
  // An unreadable date gives NaN, which is turned into undefined; NaN differs from itself, so the
  // comparison below would otherwise set state on every render without end.
  const given =
    lastUpdateTime === undefined ? undefined : new Date(lastUpdateTime).getTime() || undefined;
  const [update, setUpdate] = useState(() => ({ given, at: given ?? Date.now() }));
  // Only a changed prop counts. With 1000 given and a refresh at 5000, renders that still bring
  // 1000 keep 5000, and a new 6000 replaces it. If the prop is withdrawn, the last time stays.
  if (given !== update.given) setUpdate({ given, at: given ?? update.at });

  const setLastUpdateTime = () => {
    const at = Date.now();
    setUpdate((last) => ({ ...last, at }));
  };
  useRefreshTimer(
    onRefresh && (async () => (await onRefresh()) && setLastUpdateTime()),
    refreshInterval,
  );
  return { lastUpdateTime: update.at, setLastUpdateTime };
}

/**
 * The entries only give keys; the content comes from renderItem, a new function on each render.
 * That makes the rows follow the state, as FlatList does not redraw for unchanged props.
 */
const rows = ['banner', 'cards'];

/** The body of a dashboard screen: the status banner over the cards, in one list. */
export function DashboardFeature({ ref, ...props }: DashboardFeatureProps) {
  const {
    images,
    isDashboardFailed,
    withDiscoverSnapProps = {},
    isAnimationFinished = true,
  } = props;
  const { withStatusBarBehaviour = true, withDisablingPointerEvents = true } = props;
  const { setScrollOffset, ...scrollViewProps } = props.scrollViewProps ?? {};
  // The list takes a single onScroll, so the one for snapping is taken out here and called from
  // the handler below; the other events go straight to the list.
  const {
    setDiscoverSectionRef,
    setFlatListRef,
    onScroll: reportScroll,
    ...snapEvents
  } = withDiscoverSnapProps;
  const { EIOView, EIOData, userName, everyThingIsOkAnimationStyles, ...banner } = props.EIOConfig;
  const {
    dashboardView,
    dashboardData,
    dashboardAnimationStyles,
    handleOnPressCard,
    handleOnPressDiscoverItem,
    mainCardsShadow,
    ...cards
  } = props.dashboardConfig;

  const theme = useTheme();
  const { top } = useInsets();
  const lastUpdate = useLastUpdate(props);
  const [isModalVisible, setModalVisible] = useState(false);
  const [isScrolled, setScrolled] = useState(false);
  const [isEIOCollapsed, setEIOCollapsed] = useState(true);
  const [spaceType, setSpaceType] = useState<SpaceType>(1);
  const root = useRef<View>(null);
  const [rootTop, setRootTop] = useState(0);

  // A failure brings another list, which starts at its top.
  const failure = props.isFullError ? 'full' : isDashboardFailed && 'cards';
  const [shownFailure, setShownFailure] = useState(failure);
  // State is set during render, so that the new list is not shown with the old values; the
  // comparison ends the repetition. Without the reset, a banner that was open when its list went
  // away would leave isEIOCollapsed false and the next main list locked.
  if (failure !== shownFailure) {
    setShownFailure(failure);
    setScrolled(false);
    setEIOCollapsed(true);
  }

  useImperativeHandle(ref, () => ({
    // toggleModal(false) hides for certain, as ?? flips the flag only when none is given.
    toggleModal: (isVisible) => setModalVisible((was) => isVisible ?? !was),
  }));

  // React drops an update that brings the value isScrolled already has, so frequent events cost
  // little until the list leaves or reaches its top.
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset } = nativeEvent;
    reportScroll?.(nativeEvent);
    setScrollOffset?.(contentOffset);
    setScrolled(contentOffset.y > 0);
  }

  // The banner may open only at the top, but one that is open or moving must stay able to close,
  // whatever the offset. onExpantionChange follows the spread, so that the lock on the list is
  // kept up to date and the host is still told.
  const renderEIO = () =>
    EIOView ?? (
      <Animated.View style={everyThingIsOkAnimationStyles} testID="dashboardEIOViewAnimatedView">
        <EIOHeaderContainer
          data={EIOData}
          username={userName}
          icons={images}
          runAnimation={isAnimationFinished}
          onChangeSpaceType={setSpaceType}
          expandable={!isScrolled || !isEIOCollapsed}
          {...banner}
          onExpantionChange={(isCollapsed) => {
            setEIOCollapsed(isCollapsed);
            banner.onExpantionChange?.(isCollapsed);
          }}
        />
      </Animated.View>
    );

  const renderDashboard = () =>
    dashboardView ?? (
      <Animated.View style={dashboardAnimationStyles} testID="dashboardViewAnimatedView">
        <DashboardContainer
          {...lastUpdate}
          data={dashboardData}
          images={images}
          onPressCard={handleOnPressCard}
          onPressDiscoverListItem={handleOnPressDiscoverItem}
          onRefresh={props.onRefresh}
          refreshInterval={props.refreshInterval}
          refreshTitleStatusKeys={props.refreshTitleStatusKeys}
          hasShadow={mainCardsShadow}
          isBackground={isModalVisible}
          spaceType={spaceType}
          setDiscoverRef={setDiscoverSectionRef}
          {...cards}
        />
      </Animated.View>
    );

  const bar = getStatusBar({ type: banner.type, isOnTop: !isScrolled, isModalVisible }, theme);
  const statusBar = withStatusBarBehaviour && <StatusBar translucent {...bar} />;

  // Returns only after the hooks have been called, so their order holds when the error comes and
  // goes.
  if (props.isFullError) {
    return (
      <>
        {statusBar}
        <ConnectionError onRetry={props.onDashboardFailedTryAgainPress} />
      </>
    );
  }

  // The strip covers just the part of the inset that reaches into this view: an inset of 47 gives
  // 47 with the view at the window's top, 27 with it at 20, and 0 at 60.
  const covered = Math.max(0, top - rootTop);
  const backing = isModalVisible && isScrolled ? Colors.activeGrey : bar.backgroundColor;
  const isDeaf = withDisablingPointerEvents && handleIsLoading(cards.isLoading).isLoadingDiscover;
  // Spread after scrollViewProps in both lists, so the host cannot change these four, while it can
  // override scrollEnabled.
  const list = {
    data: rows,
    keyExtractor: String,
    bounces: false,
    style: flatListStyle(isEIOCollapsed),
  };

  // The key on the failed list makes React mount a separate list instead of reusing the other with
  // its offset. That list does not call the onScroll above, so isScrolled stays false and its
  // banner can still open.
  return (
    <View
      ref={root}
      onLayout={() => root.current?.measureInWindow((_left, y) => setRootTop(y))}
      style={[styles.screen, props.containerStyle]}
      testID="dashboardSafeAreaView"
    >
      {statusBar}
      <View
        style={[{ height: covered }, withStatusBarBehaviour && { backgroundColor: backing }]}
        testID="dashboardStatusBarView"
      />
      <View style={[styles.screen, isDeaf && styles.deaf]} testID="dashboardLoadingView">
        {isDashboardFailed ? (
          <FlatList
            key="failed"
            {...scrollViewProps}
            {...list}
            renderItem={({ index }) =>
              index === 0 ? (
                renderEIO()
              ) : (
                <LoadingError onRetry={props.onDashboardFailedTryAgainPress} />
              )
            }
            testID="dashboardFailedFlatList"
          />
        ) : (
          <FlatList
            ref={setFlatListRef}
            scrollEnabled={isEIOCollapsed}
            {...scrollViewProps}
            {...snapEvents}
            {...list}
            renderItem={({ index }) => (index === 0 ? renderEIO() : renderDashboard())}
            onScroll={onScroll}
            scrollEventThrottle={16}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.growing, scrollViewProps.contentContainerStyle]}
            ListFooterComponent={View}
            ListFooterComponentStyle={[
              styles.growing,
              { backgroundColor: theme.colors.linearGradient.primary2.at(-1) },
            ]}
            testID="DashboardMainScroll"
          />
        )}
      </View>
    </View>
  );
}

/** The dashboard whose list comes to rest at the discover section. */
export const SnappingDashboard = withDiscoverSnap(DashboardFeature);

/**
 * growing lets the content fill a tall list and gives the spare height to the footer, which
 * carries the last gradient colour down to the end.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  growing: { flexGrow: 1 },
  deaf: { pointerEvents: 'none' },
});
