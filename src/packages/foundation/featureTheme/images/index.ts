import type { PictureSet } from '@/packages/foundation/images/pictureSet';
import { DarkImages } from './darkImages';
import { LightImages } from './lightImages';

export { Images } from './packImages';

/** The pack's set of that theme; any other name than "dark" gives the light one. */
export const getThemeImages = (
  name?: string | null,
): PictureSet<typeof LightImages, typeof DarkImages> =>
  name === 'dark' ? DarkImages : LightImages;
