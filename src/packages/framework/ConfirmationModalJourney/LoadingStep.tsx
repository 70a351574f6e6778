/*
 * Shows a looping spinner with an optional line of text while the journey's operation runs. It has
 * no button and no timer of its own; the journey replaces it when the operation ends.
 */
import { StyleSheet } from 'react-native';

import { StatusView } from '@/packages/foundation/components/StatusView/StatusView';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { stepHeight } from './stepHeight';

export interface LoadingStepConfig {
  /** Catalogue key. */
  subTitle?: string;
}

/**
 * Uses the same `stepHeight` as the result that follows, and centres its content within it.
 */
export function LoadingStep({ subTitle }: LoadingStepConfig) {
  const color = useTheme().colors.text.primary;
  return (
    <StatusView
      lottieProps={{ type: 'spinner', autoPlay: true, loop: true, lottieViewStyle: styles.spinner }}
      description={subTitle}
      textStyles={{ description: [styles.text, { color }] }}
      containerStyle={[stepHeight, styles.centred]}
    />
  );
}

const styles = StyleSheet.create({
  centred: { justifyContent: 'center' },
  spinner: { width: 150, height: 150 },
  text: { fontFamily: Fonts.type.KorimoLt, fontSize: 20, marginTop: 3 },
});
