import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Colors } from '@/core/theme';

const colors = [Colors.krRed, Colors.QMA12.darkRed] as const;

/** The ground of the splash, and of the screen that is under it at the start. */
export const SplashBackground = ({
  testID,
  children,
}: {
  testID?: string;
  children?: ReactNode;
}) => (
  <LinearGradient colors={colors} style={styles.background} testID={testID}>
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  background: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
