/*
 * Shows the progress bar empty, partly filled and full, both lying and upright.
 */
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { PercentageIndicator } from './PercentageIndicator';

const values = [0, 35, 100];

export const Lying: Sample = () => (
  <View style={{ gap: 12 }}>
    {values.map((value) => (
      <PercentageIndicator key={value} value={value} animate />
    ))}
  </View>
);

/**
 * An upright bar is as high as its parent, so the row sets a height: 35 percent fills 35 of 100.
 * Delays of 0, 50 and 100 ms start the bars one after another.
 */
export const Upright: Sample = () => (
  <View style={{ flexDirection: 'row', gap: 12, height: 100 }}>
    {values.map((value, index) => (
      <PercentageIndicator
        key={value}
        type="vertical"
        value={value}
        borderRadius={6}
        animate
        delay={50 * index}
      />
    ))}
  </View>
);
