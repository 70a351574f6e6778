import { StyleSheet } from 'react-native';

import { Metrics } from '@/core/theme';

export const SPACE = Metrics.QMA12.horizontalMargin;

/** The measures that all steps share. */
export const layout = StyleSheet.create({
  fill: { flex: 1 },
  page: { padding: SPACE, paddingBottom: 2 * SPACE, gap: Metrics.section },
  block: { gap: 12 },
  card: { padding: SPACE, gap: 12, borderRadius: Metrics.cardRadius },
  /** A card of text fields, which bring room for their labels along. */
  fields: { gap: 0, paddingTop: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  target: { minHeight: 44 },
  button: { marginTop: 0 },
});
