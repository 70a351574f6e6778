import { DarkImages } from './darkImages';
import { LightImages } from './lightImages';
import type { PictureSet } from './pictureSet';

export { Images } from './kitImages';
export { findPicture } from './pictureSet';
export { TImages } from './typeImages';
export { DarkImages, LightImages };

type KitImages = PictureSet<typeof LightImages, typeof DarkImages>;

/** The kit's set of that theme; any other name than "dark" gives the light one. */
export const getThemeImages = (name?: string | null): KitImages =>
  name === 'dark' ? DarkImages : LightImages;
