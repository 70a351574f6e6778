/*
 * Draws three dots in an assistant's bubble that rise and fall in a wave while an answer is
 * awaited. An effect runs the wave on three animated values kept in state, and stops it on
 * unmount; with reduced motion it is not started.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme';
import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { Translator } from '@/packages/foundation/services/translator';
import { bubbleStyles } from '../bubbles/styles';

/**
 * An endless loop that counted as an interaction would hold up work waiting for interactions to
 * end. The native driver does not exist on the web.
 */
const move = (offset: Animated.Value, toValue: number, delay = 0) =>
  Animated.timing(offset, {
    toValue,
    delay,
    duration: 300,
    useNativeDriver: Platform.OS !== 'web',
    isInteraction: false,
  });

export function PimoTypingIndicator() {
  const theme = useTheme();
  const { bubble, assistant } = bubbleStyles(theme);
  const isReduced = useReducedMotion();
  const [offsets] = useState(() => [0, 0, 0].map((start) => new Animated.Value(start)));

  // The dots start 0, 100 and 200 ms into a round and take 300 ms each way, so the last one is
  // back after 800 ms. The loop waits for it before the next round.
  useEffect(() => {
    if (isReduced) return;
    const wave = Animated.loop(
      Animated.parallel(
        offsets.map((offset, index) =>
          Animated.sequence([move(offset, 5, 100 * index), move(offset, 0)]),
        ),
      ),
    );
    wave.start();
    return () => wave.stop();
  }, [offsets, isReduced]);

  return (
    <View
      accessible
      role="img"
      aria-label={Translator.translate('spoken_chat_typing')}
      style={[bubble, assistant, styles.box]}
      testID="pimo-typing-indicator"
    >
      {offsets.map((translateY, index) => (
        <Animated.View
          key={index}
          style={[
            styles.dot,
            { backgroundColor: theme.colors.textColor, transform: [{ translateY }] },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 47, height: 30, flexDirection: 'row', justifyContent: 'center', gap: 4 },
  dot: { width: 3, height: 3, borderRadius: 1.5, marginTop: 1 },
});
