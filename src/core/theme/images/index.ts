import type { PictureSet } from '@/packages/foundation/images/pictureSet';
import { useTheme } from '@/packages/foundation/themes';
import Images from './common';
import dark from './dark';
import light from './light';

export { findPicture } from '@/packages/foundation/images';
export { Images };

export type ThemeImages = PictureSet<typeof light, typeof dark>;

/** The registry of that theme; any other name than "dark" gives the light one. */
export const getThemeImages = (name?: string | null): ThemeImages =>
  name === 'dark' ? dark : light;

export const useThemeImages = () => getThemeImages(useTheme().name);
