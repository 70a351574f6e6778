/*
 * Puts the header and the page's content into one pullable container and owns the state they
 * share. The container writes the two animated values as the finger moves, and the header reads
 * them. Whether the pull has gone far enough comes back through `onTriggerChange` and is passed on
 * as `refreshTriggered`.
 */
import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { PullToRefreshContainer } from './PullToRefreshContainer';
import { Header, type HeaderProps } from './Header';

/**
 * The omitted props are supplied by `Homepage` itself, so a caller cannot set them.
 */
interface HomepageProps extends Omit<
  HeaderProps,
  'canRefresh' | 'opacityValue' | 'refreshTriggered' | 'translateY'
> {
  children?: ReactNode;
  /** Without it the page cannot be pulled. */
  onRefresh?: () => Promise<unknown>;
}

/**
 * Defined once outside the component, because the container builds a new pan responder whenever
 * `onRefresh` changes.
 */
const nothingToRefresh = () => Promise.resolve();

/** The picture header of a home, over content that can be pulled down to be refreshed. */
export function Homepage({ children, onRefresh, ...header }: HomepageProps) {
  // Kept in state so that every render hands on the same object; the container's listener and the
  // header's interpolation are tied to it.
  const [translateY] = useState(() => new Animated.Value(0));
  const [opacityValue] = useState(() => new Animated.Value(1));
  const [refreshTriggered, setRefreshTriggered] = useState(false);

  // Cancels the container's movement so that the header stays put while the content slides. A pull
  // of 60 gives -61 and rest gives -1, so the sum is -1 at either end.
  const backInPlace = translateY.interpolate({
    inputRange: [-1, 0],
    outputRange: [0, -1],
    extrapolateLeft: 'clamp',
  });

  return (
    <PullToRefreshContainer
      onRefresh={onRefresh ?? nothingToRefresh}
      translateY={translateY}
      opacityValue={opacityValue}
      scrollEnabled={!!onRefresh && !header.isRefreshing}
      onTriggerChange={setRefreshTriggered}
    >
      <Animated.View style={[styles.header, { transform: [{ translateY: backInPlace }] }]}>
        <Header
          {...header}
          canRefresh={!!onRefresh}
          translateY={translateY}
          opacityValue={opacityValue}
          refreshTriggered={refreshTriggered}
        />
      </Animated.View>
      {!!children && <View style={styles.body}>{children}</View>}
    </PullToRefreshContainer>
  );
}

/**
 * The body comes later and would be painted over the header where they overlap; `zIndex` puts the
 * header on top.
 */
const styles = StyleSheet.create({
  header: { zIndex: 1 },
  body: { paddingVertical: Metrics.QMA12.separator },
});
