/*
 * Shows the age of some data and lets a press refresh it. The moment of the last update is held in
 * state, seeded from lastUpdateTime or the mount time; useNow supplies a slowly ticking clock, and
 * getUpdateTextProps turns the two into text. A successful refresh moves the held moment to the
 * present, which also restarts the clock's interval. While refreshing, the updating text replaces
 * the age and further presses are ignored.
 */
import { useEffect, useState } from 'react';
import {
  AppState,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import type {
  ShimmerLoadingConfig,
  ShimmerOptions,
} from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { findPicture } from '@/packages/foundation/images';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { getUpdateTextProps, type RefreshTitleStatusKeys } from './updateText';

export interface LastUpdatedLabelProps {
  /** Answers true when the data is fresh. */
  onRefresh?: () => Promise<unknown>;
  lastUpdateTime?: Date;
  /** Called after a refresh that succeeded. */
  setLastUpdateTime?: () => void;
  refreshTitleStatusKeys?: RefreshTitleStatusKeys;
  /** The owner is loading: the label shimmers and takes no press. */
  isLoading?: boolean;
  lastUpdatedLoadingConfig?: ShimmerLoadingConfig;
  shimmerPlaceholderConfig?: ShimmerOptions;
  images?: object;
  iconName?: string;
  iconSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  refreshViewStyle?: StyleProp<ViewStyle>;
  lastUpdatedTextStyle?: StyleProp<TextStyle>;
}

/** The clock, read once a minute from `start` on, and when the app comes back from a sleep. */
function useNow(start: number) {
  const [now, setNow] = useState(Date.now);
  // Restarts when start changes, so after a manual refresh at 10:00:40 the reads come at about
  // 10:01:40 and 10:02:40.
  useEffect(() => {
    const read = () => setNow(Date.now());
    const timer = setInterval(read, 60_000);
    const subscription = AppState.addEventListener('change', read);
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, [start]);
  return now;
}

/** Says how old the data is, and refreshes it on a press. */
export function LastUpdatedLabel({
  onRefresh,
  lastUpdateTime,
  refreshTitleStatusKeys: keys,
  isLoading = false,
  images = {},
  iconName = 'ic_refresh',
  iconSize = 16,
  ...props
}: LastUpdatedLabelProps) {
  const color = useTheme().colors.textColorTwo;
  // Compared as milliseconds, because two Date objects for the same moment are not equal by ===.
  const given = lastUpdateTime?.getTime();
  const [update, setUpdate] = useState(() => ({ given, at: given ?? Date.now() }));
  // Set during render, so no frame shows the old age. After a refresh given is unchanged and the
  // newer time stands; a new lastUpdateTime takes over, and one that disappears leaves the held
  // time.
  if (given !== update.given) setUpdate({ given, at: given ?? update.at });
  // Can lag behind update.at until the next tick: just after a refresh it is still the earlier
  // reading.
  const now = useNow(update.at);
  const [isRefreshing, setRefreshing] = useState(false);

  async function refreshManually() {
    setRefreshing(true);
    try {
      // A falsy answer or a missing onRefresh counts as no update: the time stays, and finally
      // still ends the busy state.
      if (!(await onRefresh?.())) return;
      // given is kept, so the next render does not take this for a new lastUpdateTime.
      setUpdate((held) => ({ ...held, at: Date.now() }));
      props.setLastUpdateTime?.();
    } catch {
      // The label goes on counting from the last update that succeeded.
    } finally {
      setRefreshing(false);
    }
  }

  const text = isRefreshing
    ? { i18nKey: keys?.updating ?? 'lastupdatedlabel_updating' }
    : getUpdateTextProps(update.at, now, keys);
  return (
    <Touchable
      role={isLoading ? undefined : 'button'}
      aria-busy={isRefreshing}
      disabled={isLoading}
      slop={13}
      onPress={() => isRefreshing || void refreshManually()}
      style={props.containerStyle}
      testID={testIds.manualRefreshTO}
    >
      <View
        style={[styles.row, isRefreshing && styles.busy, props.refreshViewStyle]}
        testID={testIds.manualRefreshTOView}
      >
        {isLoading ? (
          <View testID={testIds.manualRefreshShimmerView}>
            <Shimmer
              config={props.lastUpdatedLoadingConfig}
              shimmerPlaceholderConfig={props.shimmerPlaceholderConfig}
            />
          </View>
        ) : (
          <>
            <KRText
              {...text}
              style={[styles.text, { color }, props.lastUpdatedTextStyle]}
              testKey={testIds.DBRefreshText}
            />
            <Icon
              name={findPicture(images, iconName)}
              size={iconSize}
              testID={testIds.DBRefreshIcon}
            />
          </>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  busy: { opacity: 0.6 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 18 },
});
