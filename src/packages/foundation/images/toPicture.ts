import { findPicture } from './pictureSet';
import type { PictureSource } from './pictureSource';

/** A picture itself, its key in a registry, or its address. */
export type PictureOrKey = PictureSource | string;

export function toPicture(picture: PictureOrKey | undefined, registry: object = {}) {
  if (typeof picture !== 'string') return picture;
  return findPicture(registry, picture) ?? (picture.includes('/') ? { uri: picture } : undefined);
}
