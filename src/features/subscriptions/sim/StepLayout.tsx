import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Metrics } from '@/core/theme';

/** On a low phone the picture gives way, so that the buttons stay in view. */
export const usePictureSize = (full: number) =>
  Math.min(full, Math.max(useWindowDimensions().height - 520, 100));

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
