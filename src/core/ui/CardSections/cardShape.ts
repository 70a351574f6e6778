import { Colors } from '@/core/theme';

/** The corners and the soft shadow of a card on the grey page. */
export const cardShape = { borderRadius: 6.2, boxShadow: `0 2px 3px ${Colors.lineGrey}` };
