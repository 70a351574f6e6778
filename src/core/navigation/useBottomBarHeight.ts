import { Platform } from 'react-native';

import { Metrics } from '@/core/theme/metrics';
import { useInsets } from '@/packages/foundation/hooks/useInsets';

const USUAL_PADDING = Platform.OS === 'ios' ? 28 : 18;

/** The room below the labels of the bottom bar, which the system's own bar may cover. */
export const useBottomBarPadding = () => Math.max(USUAL_PADDING, useInsets().bottom);

/** How much of the window the bottom bar takes on this phone, from its lower edge. */
export const useBottomBarHeight = () =>
  Metrics.QMA12.bottomBarHeight - USUAL_PADDING + useBottomBarPadding();
