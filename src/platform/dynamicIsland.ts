import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

/** Phones with a notch keep less than this free at the top, phones with an island at least this. */
const LEAST_TOP_INSET = 59;

/** Whether the front camera sits in an island that the screen surrounds. */
export const hasDynamicIsland =
  Platform.OS === 'ios' && (initialWindowMetrics?.insets.top ?? 0) >= LEAST_TOP_INSET;
