import type { ViewStyle } from 'react-native';

import { Colors } from '@/packages/foundation/themes';

/** Free space left and right of every section. */
export const SIDE = 16;

export const CARD_RADIUS = 6;

/** Lifts a card off the ground of the home. */
export const cardShadow: ViewStyle = { boxShadow: `0 1px 4px ${Colors.lightShadow}` };

/** What a badge shows of a count. */
export const badgeText = (count: number) => (count > 99 ? '99+' : String(count));
