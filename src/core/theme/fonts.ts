/*
 * Defines typefaces, then sizes, then text styles composed from both, and exports the three as one
 * object. Changing a size reaches the styles that refer to it, but line heights are written out
 * separately and need adjusting by hand.
 */
import type { TextStyle } from 'react-native';

import { boldFace, lightFace, regularFace } from '@/packages/foundation/themes/fontFaces';

/**
 * `underline` and `lineThrough` are style fragments to spread, not font names. `as const` keeps
 * their values literal, as `TextStyle` demands.
 */
const type = {
  base: 'Avenir-Book',
  emphasis: 'HelveticaNeue-Italic',
  KRFont: regularFace,
  KorimoLt: lightFace,
  bold: boldFace,
  underline: { textDecorationLine: 'underline' },
  lineThrough: { textDecorationLine: 'line-through' },
} as const;

const size = {
  h1: 39,
  h2: 32,
  h3: 22,
  h4: 20,
  h5: 20,
  h6: 19,
  input: 18,
  regular: 16,
  medium: 14,
  middleSmall: 13,
  small: 12,
  tiny: 8.5,
  biggerText: 18,
  smallerText: 14,
  button: 18,
  bannerPrimary: 44,
  bannerSecondary: 29,
  billingBigger: 24,
  billingBiggest: 40,
  QMA12: { size3: 24 },
};

/**
 * `satisfies` checks each entry as a text style while keeping the exact keys for callers. Entries
 * without a `fontFamily`, such as `h5` and `h6`, leave the face to the platform or the surrounding
 * text.
 */
const style = {
  h1: { fontFamily: type.KorimoLt, fontSize: size.h1, lineHeight: 44 },
  h2: { fontFamily: type.KorimoLt, fontSize: size.h2, lineHeight: 40 },
  h3: { fontFamily: type.KRFont, fontSize: size.h3, lineHeight: 31 },
  h4: { fontFamily: type.KRFont, fontSize: size.h4, lineHeight: 28 },
  h5: { fontSize: size.h5, lineHeight: 22 },
  h6: { fontSize: size.h6 },
  normal: { fontFamily: type.KRFont, fontSize: size.regular },
  smallerText: { fontFamily: type.base, fontSize: size.smallerText, lineHeight: 18 },
  middleSmallText: { fontFamily: type.base, fontSize: size.middleSmall, lineHeight: 19 },
  smallText: { fontFamily: type.base, fontSize: size.small, lineHeight: 16 },
  button: { fontFamily: type.base, fontSize: size.button },
  thin: { fontFamily: type.KorimoLt },
  QMA12H3: { fontSize: size.QMA12.size3, lineHeight: 32 },
} satisfies Record<string, TextStyle>;

/** Typefaces, sizes and ready text styles of the app. */
export const Fonts = { type, size, style };
