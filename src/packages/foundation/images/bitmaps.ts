import type { ImageSourcePropType } from 'react-native';

/** Gives the pictures of packaged files, which `require` leaves untyped, their type. */
export const bitmaps = <Key extends string>(sources: Record<Key, ImageSourcePropType>) => sources;
