import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';

interface StepLayoutProps {
  picture: ReactNode;
  /** The texts. */
  children: ReactNode;
  buttons?: ReactNode;
}

/** A picture and its texts in the middle of the free room, with the buttons at the bottom. */
export const StepLayout = ({ picture, children, buttons }: StepLayoutProps) => (
  <>
    <View style={styles.middle} aria-live="polite">
      <View style={styles.picture}>{picture}</View>
      {children}
    </View>
    {buttons}
  </>
);

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', gap: Metrics.QMA12.verticalMargin },
  picture: { alignItems: 'center' },
});
