/*
 * Renders a sample inside a navigator of its own, catches what it throws and prints its latest
 * callback in a line below. The sample gets `report`, which turns a name into a callback; calling
 * that stores the described arguments in `lastCall`. `Fence` and `Suspense` stand inside the
 * screen, so a failed or waiting sample leaves that line in place.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Component, Suspense, useCallback, useState, type PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useTheme } from '@/core/theme';
import type { Sample, SampleProps } from '@/packages/foundation/sample';

const Stack = createStackNavigator();

/** Keeps the workshop usable after a sample has thrown; the error itself is in the console. */
class Fence extends Component<PropsWithChildren, { error?: unknown }> {
  override state: { error?: unknown } = {};

  static getDerivedStateFromError = (error: unknown) => ({ error });

  override render() {
    const { error } = this.state;
    return error ? <Text role="alert">{String(error)}</Text> : this.props.children;
  }
}

function describe(value: unknown) {
  // The `Object` test comes first because `in` throws on a primitive.
  if (value instanceof Object && 'nativeEvent' in value) return 'event';
  // `JSON.stringify` throws on a cycle or a BigInt.
  try {
    return JSON.stringify(value);
  } catch {
    return String(value);
  }
}

/** Shows one sample on a screen of a stack, and below it the last callback that it called. */
export function Stage({ sample: Shown }: { sample: Sample }) {
  const { colors } = useTheme();
  const [lastCall, setLastCall] = useState('');
  // `report('onChange')(5, 'a')` shows `onChange(5, "a")`.
  const report = useCallback<SampleProps['report']>(
    (name) =>
      (...values) =>
        setLastCall(`${name}(${values.map(describe).join(', ')})`),
    [],
  );
  // Built once, so a new `lastCall` renders the stage again but hands React the same element, and
  // the sample is left alone. It also holds on to the first `sample` it got; another one needs a
  // new `key`, as `Workshop` gives.
  const [content] = useState(() => (
    <Fence>
      <Suspense>
        <Shown report={report} />
      </Suspense>
    </Fence>
  ));
  const cardStyle = { flex: 1, backgroundColor: colors.screenBackgroundColor };

  return (
    <View style={styles.stage} testID="stage">
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false, cardStyle }}>
          <Stack.Screen name="Sample">
            {() =>
              Shown.fillsScreen ? (
                content
              ) : (
                <ScrollView contentContainerStyle={styles.page}>{content}</ScrollView>
              )
            }
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <Text
        numberOfLines={1}
        style={[styles.call, { color: colors.headerColor }]}
        testID="lastCall"
      >
        {lastCall}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1 },
  page: { flexGrow: 1, gap: 16, padding: 16 },
  call: { height: 18, paddingHorizontal: 8, fontFamily: 'monospace', fontSize: 12 },
});
