/*
 * Draws a loading fraction as a thin strip under the lower edge of its parent, a coloured bar
 * widening over a pale track.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { useGlide } from '@/packages/foundation/hooks/useGlide';
import { Colors } from '@/packages/foundation/themes';
import { testIds } from '../testIds';

/** How far a page has loaded, from 0 to 1. It lies over what is below it. */
export function ProgressBar({ progress }: { progress: number }) {
  // Linear, so a glided value of 0.3 gives a bar of 30%.
  const width = useGlide(progress).interpolate({
    inputRange: [0, 1],
    outputRange: ['0%', '100%'],
  });
  return (
    <View style={styles.track} testID={testIds.WebViewProgressView}>
      <Animated.View style={[styles.bar, { width }]} />
    </View>
  );
}

/**
 * At a top of 100% the absolute track starts where its parent ends and takes no room there.
 */
const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    zIndex: 1,
    top: '100%',
    left: 0,
    right: 0,
    height: 3,
    backgroundColor: Colors.krRedRGBA(0.1),
  },
  bar: { height: '100%', backgroundColor: Colors.red },
});
