import { useWindowDimensions } from 'react-native';

import { Metrics } from '@/core/theme';

/** The sheet's header, its room below, and what stays in sight of the screen behind it. */
const AROUND = 190;

/** The usual height of a modal's content, or as much of it as a low window has room for. */
export const useSheetBodyHeight = (wanted = Metrics.modalDefaultHeight) =>
  Math.min(wanted, useWindowDimensions().height - AROUND);
