/*
 * Frames the content of one discover card and decides whether a loader, an error card or the
 * pressable content is drawn. The handle it offers its parent forwards init and dispose to the
 * content's own ref, and scrolling to whichever element the content registered through
 * setParallaxRef. While the loader or the error is shown the content is not mounted, so those
 * calls reach nothing and must be repeated once it appears.
 */
import { useCallback, useImperativeHandle, useRef, type ReactElement, type Ref } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { getProperCardStyle } from '@/packages/foundation/components/Card/cardStyle';
import type {
  ShimmerLoadingConfig,
  ShimmerOptions,
} from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Colors, Metrics, useTheme, type Theme } from '@/packages/foundation/themes';
import {
  DashboardErrorCard,
  type DashboardErrorCardProps,
} from '@/packages/framework/DashboardErrorCard/DashboardErrorCard';
import { cardEdge } from '../cards/cardEdge';
import type { DiscoverCardHandle } from './discoverItem';

/** What the component of a card is given beside the fields of its item. */
export interface DiscoverChildProps {
  ref?: Ref<DiscoverCardHandle>;
  /** Takes the element that is to be told how far the list has scrolled. */
  setParallaxRef?: (parallax: Pick<DiscoverCardHandle, 'onScroll'> | null) => void;
}

export interface DiscoverCardProps {
  ref?: Ref<DiscoverCardHandle>;
  componentName?: string;
  type?: string;
  /** Frames an "addMore" card as an add button. */
  showAddIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  isLoading?: boolean;
  loadingConfig?: ShimmerLoadingConfig;
  shimmerPlaceholderConfig?: ShimmerOptions;
  discoverLoadingError?: DashboardErrorCardProps;
  /** Gets the card's other fields, `extraInfo` among them. */
  onPressCard?: (componentName: string | undefined, fields: object) => void;
  children: ReactElement<DiscoverChildProps>;
}

/**
 * Types whose frame comes from the shared card style; other types get the full-width frame built
 * in frameOf.
 */
const kitTypes = ['main', 'sec', 'addMore', 'gallery'];

/**
 * The width is the window less the padding on both sides: with a 400 wide window and a padding of
 * 16 it would be 400 - 32 = 368. A discover_fixed_component is square, so its height would be 368
 * too; for the others an undefined height lets the content decide.
 */
function frameOf(
  { type = '', showAddIcon }: Pick<DiscoverCardProps, 'type' | 'showAddIcon'>,
  theme: Theme,
  windowWidth: number,
): ViewStyle {
  if (kitTypes.includes(type))
    return getProperCardStyle(type, undefined, showAddIcon, true, theme, windowWidth);
  const width = windowWidth - 2 * Metrics.mainContentPadding;
  return {
    width,
    height: type === 'discover_fixed_component' ? width : undefined,
    marginBottom: 32,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: theme.colors.cardBackgroundColor,
    boxShadow: `0 2px 4px ${Colors.linegrey}`,
  };
}

/** The frame of a discover card: its size, its loader and its failure. */
export function DiscoverCard({
  ref,
  componentName,
  type,
  showAddIcon,
  style,
  isLoading,
  loadingConfig,
  shimmerPlaceholderConfig,
  discoverLoadingError,
  onPressCard,
  children,
  ...fields
}: DiscoverCardProps) {
  const theme = useTheme();
  // Later entries win in a style array, so the caller's style can override the frame, and the
  // frame the edge.
  const frame = [
    cardEdge(theme),
    frameOf({ type, showAddIcon }, theme, useWindowDimensions().width),
    style,
  ];
  const card = useRef<DiscoverCardHandle>(null);
  // Kept apart from the card ref because the element that follows the scrolling may be a different
  // one from the content's handle.
  const parallaxRef = useRef<DiscoverCardHandle>(null);
  // The identity must stay stable: if the content uses this as a ref, a new function on each
  // drawing would make React detach and attach the element again.
  const setParallaxRef = useCallback((element: DiscoverCardHandle | null) => {
    parallaxRef.current = element;
  }, []);

  // Without a dependency list the handle is rebuilt after each drawing, so it closes over the
  // current componentName. A card without that name ignores init and dispose but still passes
  // scrolling on.
  useImperativeHandle(ref, () => ({
    init: () => void (componentName && card.current?.init?.()),
    dispose: () => void (componentName && card.current?.dispose?.()),
    onScroll: (scrollY) => parallaxRef.current?.onScroll?.(scrollY),
  }));

  // Loading is tested before the error, so a card with both shows the loader.
  if (isLoading) {
    return (
      <View style={frame} testID="DiscoverCardContainerIsLoading">
        <View style={styles.standIn} testID="dashboardDiscoverCardLoadingView">
          <Shimmer config={loadingConfig} shimmerPlaceholderConfig={shimmerPlaceholderConfig} />
        </View>
      </View>
    );
  }
  if (discoverLoadingError) {
    return (
      <View style={[frame, styles.standIn]} testID="DiscoverCardContainerLoadingError">
        <View style={styles.filling} testID="dashboardDiscoverCardErrorView">
          <DashboardErrorCard {...discoverLoadingError} />
        </View>
      </View>
    );
  }
  // The child element is taken apart and drawn again from its type and props, so that the ref and
  // setParallaxRef can be added. They come after the spread and therefore replace any the child
  // already had.
  const Content = children.type;
  return (
    <Touchable
      accessible={false}
      onPress={() => onPressCard?.(componentName, fields)}
      testID="dashboardDiscoverCardKRT"
    >
      <View style={frame} testID="DiscoverCardContainer">
        <Content {...children.props} ref={card} setParallaxRef={setParallaxRef} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({ standIn: { height: 200 }, filling: { flex: 1 } });
