/*
 * Draws the dashboard sheet over a gradient backdrop: an optional header, the main cards, the
 * label that tells when they were last updated, and the discover section. One `onRefresh` serves
 * both the timer and the label. The loading flags of the cards are reduced to one, which switches
 * the label to its loading look. The sheet's top margin follows the space type and the offset, so
 * the cards shift when either changes.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import {
  LastUpdatedLabel,
  type LastUpdatedLabelProps,
} from '@/packages/business/overview/LastUpdatedLabel';
import { useGlide } from '@/packages/foundation/hooks/useGlide';
import { useRefreshTimer } from '@/packages/foundation/hooks/useRefreshTimer';
import { getThemeImages } from '@/packages/foundation/images';
import { useTheme } from '@/packages/foundation/themes';
import { gradientOf } from '@/packages/foundation/themes/gradientOf';
import type { SpaceType } from '../everythingIsOk/EIOHeaderContainer';
import { MainCards, type MainCardsProps } from './MainCards';

/**
 * The whole set of props is handed on to `MainCards`, while the picked ones are meant for the
 * label.
 */
export interface DashboardProps
  extends
    MainCardsProps,
    Pick<
      LastUpdatedLabelProps,
      | 'images'
      | 'lastUpdatedLoadingConfig'
      | 'onRefresh'
      | 'refreshTitleStatusKeys'
      | 'setLastUpdateTime'
      | 'shimmerPlaceholderConfig'
    > {
  discover?: ReactNode;
  /** Milliseconds from one automatic refresh to the next. */
  refreshInterval?: number;
  /**
   * Anything the `Date` constructor takes. Undefined is passed on as it is, because `new
   * Date(undefined)` would be an invalid date.
   */
  lastUpdateTime?: Date | number | string;
  /** With 0 the cards move up over the room that the banner does not need. */
  spaceType?: SpaceType;
  /**
   * Subtracted from the top margin, so a larger value moves the sheet further up.
   */
  dashboardTopOffset?: number;
  /**
   * Drawn inside the sheet, above the main cards and over the gradients.
   */
  renderHeader?: () => ReactNode;
}

/**
 * How far the sheet moves up when `spaceType` is 0.
 */
const SPARE_BANNER = 55;

/** The sheet under the banner: the main cards, how old they are, and the discover section. */
export function Dashboard(props: DashboardProps) {
  const { onRefresh, lastUpdateTime, cardsLoading = {}, spaceType, dashboardTopOffset = 0 } = props;
  const { name, colors } = useTheme();
  // With `spaceType` 0 and an offset of 20 the target is -55 - 20 = -75; with any other type, or
  // none, it is -20.
  const cardsPosition = useGlide((spaceType === 0 ? -SPARE_BANNER : 0) - dashboardTopOffset, 400);
  // One card still loading is enough to put the label in its loading state.
  const isLoading = Object.values(cardsLoading).some(Boolean);
  // As a hook it must run on every render, so it is called even without `onRefresh`; the label, by
  // contrast, is left out then.
  useRefreshTimer(onRefresh, props.refreshInterval);

  // The backdrop comes first and fills the sheet absolutely, so later siblings are painted over
  // it. Its two gradients share the height equally. For the label's icons, the host's images win
  // over the theme's under the same key.
  return (
    <Animated.View
      style={[styles.sheet, { marginTop: cardsPosition }]}
      testID="dashboardAnimatedView"
    >
      <View
        style={[StyleSheet.absoluteFill, { backgroundColor: colors.background.primary[0] }]}
        testID="dashboardLinearGradientView"
      >
        <LinearGradient
          colors={gradientOf(colors.linearGradient.primary1)}
          style={styles.half}
          testID="dashboardLinearGradient1"
        />
        <LinearGradient
          colors={gradientOf(colors.linearGradient.primary2)}
          style={styles.half}
          testID="dashboardLinearGradient2"
        />
      </View>
      {props.renderHeader?.()}
      <MainCards {...props} />
      {onRefresh && (
        <LastUpdatedLabel
          onRefresh={onRefresh}
          images={{ ...getThemeImages(name), ...props.images }}
          iconSize={20}
          lastUpdateTime={lastUpdateTime === undefined ? undefined : new Date(lastUpdateTime)}
          setLastUpdateTime={props.setLastUpdateTime}
          isLoading={isLoading}
          containerStyle={styles.lastUpdated}
          refreshViewStyle={isLoading && styles.loadingLabel}
          lastUpdatedLoadingConfig={props.lastUpdatedLoadingConfig}
          shimmerPlaceholderConfig={props.shimmerPlaceholderConfig}
          refreshTitleStatusKeys={props.refreshTitleStatusKeys}
        />
      )}
      {props.discover}
    </Animated.View>
  );
}

/**
 * `overflow: 'hidden'` clips the backdrop to the rounded top corners; without it the gradients
 * would show square ones.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  lastUpdated: { alignSelf: 'center', marginTop: 6, marginBottom: 8 },
  loadingLabel: { width: 160, height: 20, flexDirection: 'column', alignItems: 'stretch' },
  half: { flex: 1 },
});
