import type { StyleProp, ViewStyle } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { useTheme } from '@/core/theme';
import { defaultPercentToColor, type ColorGetter } from '@/core/theme/usageColors';
import { PercentageIndicator } from '@/packages/foundation/components/PercentageIndicator/PercentageIndicator';

interface UsageProgressBarProps {
  /** The percent that is left. */
  value: number;
  colorGetter?: ColorGetter;
  animate?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** How much of an allowance is left, in a colour that may warn of its end. */
export function UsageProgressBar({
  colorGetter = defaultPercentToColor,
  animate = true,
  ...bar
}: UsageProgressBarProps) {
  const theme = useTheme();
  const threshold = useAppSelector(({ developerSettings }) => developerSettings.minUsageLimits);
  return (
    <PercentageIndicator
      {...bar}
      animate={animate}
      color={colorGetter(bar.value, theme, threshold)}
    />
  );
}
