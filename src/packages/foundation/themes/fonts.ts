/*
 * Gathers the platform's font faces with the text sizes and styles built from them.
 */
import type { TextStyle } from 'react-native';

import { boldFace, lightFace, regularFace } from './fontFaces';

/**
 * States the weight as well as the family, so that spreading it over `boldFace` undoes both.
 */
const normalFace: Pick<TextStyle, 'fontFamily' | 'fontWeight'> = {
  fontFamily: regularFace,
  fontWeight: 'normal',
};

/** Typefaces, sizes and ready styles of the kit's texts. */
export const Fonts = {
  type: { KRFont: regularFace, KorimoLt: lightFace, bold: boldFace, normal: normalFace },
  size: { h6: 19, input: 18, medium: 14, regularSmall: 15 },
  style: { h2: { ...boldFace, fontSize: 32, lineHeight: 40 } satisfies TextStyle },
};
