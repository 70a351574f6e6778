import type { PictureSet } from '@/packages/foundation/images/pictureSet';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import Images from './common';
import { dark } from './dark';
import { light } from './light';

export { findPicture } from '@/packages/foundation/images';
export { Images };

export type ThemeImages = PictureSet<typeof light, typeof dark>;

/** The name of one picture in the registry, which also holds groups of them. */
export type PictureName = {
  [Name in keyof ThemeImages]-?: ThemeImages[Name] extends PictureSource ? Name : never;
}[keyof ThemeImages];

/** The registry of that theme; any other name than "dark" gives the light one. */
export const getThemeImages = (name?: string | null): ThemeImages =>
  name === 'dark' ? dark : light;

export const useThemeImages = () => getThemeImages(useTheme().name);
