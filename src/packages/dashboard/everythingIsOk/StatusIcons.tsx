/*
 * Shows the banner's status icons in two stages. StatusIcons picks as many as fit and, once
 * runAnimation is set, mounts a RisingIcon for each; after a timer it replaces them with
 * RestingIcons, which can blink on an issue and follow the banner's height to their places in the
 * details list. The swap is not undone, even if runAnimation goes back to false.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { BlinkView } from '@/packages/foundation/components/BlinkView/BlinkView';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { useFade } from '@/packages/foundation/hooks/useFade';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Colors, Metrics } from '@/packages/foundation/themes';
import { MIN_HEADER_SIZE, Status } from './status';

export interface StatusIcon {
  icon?: PictureSource;
  status?: number;
}

interface StatusIconsProps {
  /** The first stands at the right. */
  icons: StatusIcon[];
  runAnimation?: boolean;
  blinkHeader?: boolean;
  height: Animated.Value;
  openHeight: number;
}

const SIZE = 24;
const GAP = 10;
const STAGGER = 150;

/** Where the icons of the details list lie, from the middle of this row. */
const LIST = { firstRow: 140, rowHeight: 65, iconSize: 32 };

/** How many icons fit into a window of that width. */
const iconCapacity = (width: number) =>
  Math.min(8, Math.floor((width - 2 * Metrics.mainContentPadding + GAP) / 44));

function RisingIcon({ icon, place }: StatusIcon & { place: number }) {
  // The rise ends at 0.4, where translateY is 45 - 112 * 0.4 = 0.2, almost the resting place;
  // RestingIcon fades on from the same 0.4, so the swap hardly shows.
  const opacity = useFade(0, 0.4, { delay: STAGGER * (place + 1) });
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [45, -67] });
  return (
    <Animated.View
      style={[styles.place, { opacity, transform: [{ translateY }] }]}
      testID="EIOHeaderIcon"
    >
      <Icon name={icon} size={SIZE} style={styles.white} />
    </Animated.View>
  );
}

type RestingIconProps = StatusIcon &
  Omit<StatusIconsProps, 'icons'> & { place: number; count: number };

function RestingIcon({
  icon,
  status,
  place,
  count,
  blinkHeader,
  height,
  openHeight,
}: RestingIconProps) {
  const opacity = useFade(0.4, 1);
  const rowWidth = useWindowDimensions().width - 2 * Metrics.mainContentPadding;
  // The row is packed to the right: three icons in a rowWidth of 340 have their middles at 260,
  // 294 and 328. The flight brings each middle to 16 from the left edge, and the icons 140, 205
  // and 270 down.
  const middle = rowWidth - (count - 1 - place) * (SIZE + GAP) - SIZE / 2;
  const fly = (from: number, to: number) =>
    height.interpolate({
      inputRange: [MIN_HEADER_SIZE, openHeight],
      outputRange: [from, to],
      extrapolate: 'clamp',
    });
  const transform = [
    { translateX: fly(0, LIST.iconSize / 2 - middle) },
    { translateY: fly(0, LIST.firstRow + LIST.rowHeight * place) },
  ];
  return (
    <Animated.View style={[styles.place, { opacity, transform }]} testID="EIOHeaderStatusIcon">
      <BlinkView disabled={status !== Status.ISSUE || blinkHeader} blinkRate={500}>
        <Icon
          name={icon}
          size={SIZE}
          style={[styles.white, status === Status.IN_PROGRESS && styles.dimmed]}
        />
      </BlinkView>
    </Animated.View>
  );
}

/** The icons of the areas under check: they rise one by one, then fly to the list as it opens. */
export function StatusIcons({ icons, runAnimation, ...banner }: StatusIconsProps) {
  // Cut before the reversal, so that a narrow window drops the last icons given; afterwards place
  // 0 is the leftmost.
  const shown = icons.slice(0, iconCapacity(useWindowDimensions().width)).reverse();
  const count = shown.length;
  const [isRun, setRun] = useState(false);

  useEffect(() => {
    if (!runAnimation || count === 0) return undefined;
    // Three icons give 650 ms: the last begins to rise at 450 and has 200 left. An empty list
    // starts no timer, so icons that come later still get their rise.
    const timer = setTimeout(() => setRun(true), STAGGER * count + 200);
    return () => clearTimeout(timer);
  }, [runAnimation, count]);

  return shown.map((icon, place) =>
    isRun ? (
      <RestingIcon key={place} {...icon} {...banner} place={place} count={count} />
    ) : (
      runAnimation && <RisingIcon key={place} {...icon} place={place} />
    ),
  );
}

const styles = StyleSheet.create({
  place: { marginLeft: GAP },
  white: { tintColor: Colors.white },
  dimmed: { opacity: 0.5 },
});
