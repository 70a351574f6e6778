import type { ImageSourcePropType } from 'react-native';

/** A whole SVG document as text; in the browser its address serves as well. */
export interface SvgSource {
  svg: string;
}

/** What an image registry holds and `Icon` draws. */
export type PictureSource = ImageSourcePropType | SvgSource;

export const isSvgSource = (source: unknown): source is SvgSource =>
  typeof source === 'object' && source !== null && !!(source as Partial<SvgSource>).svg;
