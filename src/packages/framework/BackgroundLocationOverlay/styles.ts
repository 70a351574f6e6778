/*
 * Holds the styles of both location pages. Several are meant to be combined in an array, where the
 * later entry wins: `howTo` after `title` widens the side margins from 16 to 36.
 */
import { StyleSheet } from 'react-native';

import { Fonts } from '@/packages/foundation/themes';

/**
 * Spread into the texts that are centred. `as const` keeps 'center' a literal type, as a plain
 * string would not be accepted as `textAlign`.
 */
const centred = { textAlign: 'center', marginHorizontal: 16 } as const;

export const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 30,
    paddingHorizontal: 15,
  },
  picture: { alignSelf: 'center', marginTop: 12 },
  title: { ...centred, ...Fonts.type.bold, fontSize: 24, lineHeight: 30, marginTop: 27 },
  description: { ...centred, fontSize: 16, lineHeight: 24, marginTop: 7.5 },
  hints: { marginStart: 16, marginEnd: 19, marginTop: 31 },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 21, minHeight: 48, paddingVertical: 4 },
  hintText: { flex: 1, fontSize: 16 },
  line: { ...centred, fontSize: 16 },
  learnMore: { alignSelf: 'center', marginTop: 9 },
  afterLink: { marginTop: 32 },
  howTo: { marginHorizontal: 36 },
  afterHeading: { marginTop: 8.8 },
  choice: { ...Fonts.type.bold, marginTop: 4 },
  tutorial: { width: '100%', height: 336, marginTop: 33.2 },
  settings: { marginTop: 32, marginHorizontal: 16 },
  notNow: { marginTop: 16, marginBottom: 40, marginHorizontal: 16 },
  policy: { alignSelf: 'center', marginTop: 25, marginBottom: 48 },
});
