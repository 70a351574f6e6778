/*
 * Draws the picture header of a home page, with either a loading skeleton or the real content in
 * front of the picture. The content row holds the refresh state, the profile and the icons, and it
 * slides down a little as the page is pulled. The pull itself is measured elsewhere: `translateY`
 * comes in as an animated value and is only read here.
 */
import { Animated, Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Colors, Images, Metrics } from '@/core/theme';
import type { ShimmerRow } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { HeaderIcons, type HeaderIcon } from '@/packages/homepage/Homepage/HeaderIcons';
import { testIDs } from '../testIDs';
import { REFRESH_TRIGGER } from './PullToRefreshContainer';
import { RefreshControl, type RefreshControlProps } from './RefreshControl';
import { AVATAR_SIZE, HeaderProfile, type HeaderProfileProps } from './HeaderProfile';

export interface HeaderProps extends HeaderProfileProps, RefreshControlProps {
  isLoading?: boolean;
  /**
   * When false, the refresh state is not mounted at all.
   */
  canRefresh: boolean;
  /**
   * An empty array still mounts the icon row; only a missing list leaves it out.
   */
  headerIcons?: HeaderIcon[];
  headerBackground?: ImageSourcePropType;
}

/** How much of the header's bottom a screen may cover with its content. */
export const HEADER_OVERLAP = 30;

/**
 * With its margins a bar takes 14 + 4 + 4 = 22, so two of them come to 44, within the avatar's 48.
 */
const bar = { height: 14, borderRadius: 4, marginVertical: 4 };
const loadingRows: ShimmerRow[] = [
  { right: ['row', { type: 'circle', count: 2, dimension: 20, style: { marginLeft: 16 } }] },
  {
    left: { type: 'circle', count: 1, dimension: AVATAR_SIZE, style: { marginRight: 12 } },
    main: [
      { type: 'line', count: 1, dimension: 160, style: bar },
      { type: 'line', count: 1, dimension: 96, style: bar },
    ],
  },
];

/**
 * While loading, the whole content row is unmounted, the refresh state included. The picture stays
 * mounted and only changes its source.
 */
export function Header(props: HeaderProps) {
  const { isLoading, headerIcons, headerBackground = Images.headerBackground } = props;
  const { top } = useInsets();
  // A full pull of 60 moves the row by 25, half of it by 12.5, and the clamp holds it at 25 beyond
  // that. `RefreshControl` gets the raw value through `props`, not this one.
  const translateY = props.translateY.interpolate({
    inputRange: [0, REFRESH_TRIGGER],
    outputRange: [0, 25],
    extrapolate: 'clamp',
  });

  return (
    <View style={[styles.frame, { paddingTop: top + Metrics.QMA12.separator }]}>
      <Image
        source={isLoading ? Images.headerBackgroundLoading : headerBackground}
        style={styles.picture}
      />
      {isLoading ? (
        <View testID={testIDs.shimmerContainer}>
          <Shimmer config={loadingRows} />
        </View>
      ) : (
        <Animated.View
          style={[styles.content, { transform: [{ translateY }] }]}
          testID={testIDs.contentContainer}
        >
          {props.canRefresh && <RefreshControl {...props} />}
          <HeaderProfile {...props} />
          {headerIcons && (
            <HeaderIcons headerIcons={headerIcons} badgeTestID={testIDs.HeaderMessagesCounter} />
          )}
        </Animated.View>
      )}
    </View>
  );
}

/**
 * The bottom padding is 30 + 20 = 50, so the content ends 20 above the strip that a screen may
 * cover. `HEADER_OVERLAP` has to stay in the sum for that gap to hold.
 */
const styles = StyleSheet.create({
  frame: {
    minHeight: 156,
    justifyContent: 'flex-end',
    paddingHorizontal: Metrics.QMA12.horizontalPadding,
    paddingBottom: HEADER_OVERLAP + 20,
    backgroundColor: Colors.QMA12.red2,
  },
  picture: { position: 'absolute', inset: 0, width: 'auto', height: 'auto' },
  content: { flexDirection: 'row', alignItems: 'flex-start' },
});
