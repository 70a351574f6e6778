import type { PictureSource } from './pictureSource';

/** A set for either theme: what only one of the two holds may be missing. */
export type PictureSet<Light, Dark> = {
  [Key in keyof Light & keyof Dark]: Light[Key] | Dark[Key];
} & Partial<Omit<Light, keyof Dark>> &
  Partial<Omit<Dark, keyof Light>>;

/** Finds a picture by a name that is known only at run time. */
export const findPicture = (pictures: object, name?: string | null): PictureSource | undefined =>
  name && Object.hasOwn(pictures, name)
    ? (pictures as Record<string, PictureSource>)[name]
    : undefined;
