import { LinearGradient } from 'expo-linear-gradient';
import { View, type ViewProps } from 'react-native';

import { Metrics } from '@/packages/foundation/themes';

/** A ground of one colour is drawn plain: on a gradient no tool can measure a text's contrast. */
export function SheetGround({ colors, ...view }: ViewProps & { colors: readonly string[] }) {
  const [first] = colors;
  if (colors.every((color) => color === first)) {
    return <View {...view} style={[view.style, { backgroundColor: first }]} />;
  }
  const { start, end } = Metrics.backgroundGradientOrientation;
  return <LinearGradient {...view} colors={colors as [string, string]} start={start} end={end} />;
}
