import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';

/** The large loader inside a sheet, which is only as high as its content. */
export function ModalLoader() {
  const height = useWindowDimensions().height * Metrics.lottieLoaderPercentage;
  return (
    <View style={[styles.box, { height }]} aria-busy>
      <LottieLoader />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flexShrink: 1 } });
