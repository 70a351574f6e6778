import { Image, StyleSheet, type ImageProps, type StyleProp, type ViewStyle } from 'react-native';

import {
  isSvgSource,
  type PictureSource,
  type SvgSource,
} from '@/packages/foundation/images/pictureSource';
import { AnimationView } from '../AnimationView/AnimationView';
import { SvgPicture } from '../SvgPicture/SvgPicture';

export const IconTypes = {
  image: 'image',
  /** A bitmap whose style carries animated values. */
  animatedImage: 'animatedImage',
  svgImage: 'svgImage',
  simpleLine: 'simpleLine',
} as const;

export type IconType = (typeof IconTypes)[keyof typeof IconTypes];
export const IconTypesValues = Object.values(IconTypes);

export interface IconProps extends Omit<ImageProps, 'source' | 'style'> {
  /** A picture as the image registries hold them; without one an empty box is laid out. */
  name?: PictureSource;
  /** Counts for bitmaps only. */
  type?: IconType;
  size?: number;
  /** May hold animated values where `type` is "animatedImage". */
  style?: unknown;
}

const resolveSVGSource = (svg: string): SvgSource => ({ svg });

function KitIcon({ name, type = IconTypes.image, size = 25, style, ...rest }: IconProps) {
  if (isSvgSource(name)) {
    return (
      <SvgPicture
        xml={name.svg}
        width={size}
        height={size}
        style={style as StyleProp<ViewStyle>}
        {...rest}
      />
    );
  }
  if (type === IconTypes.simpleLine) return <Image {...rest} />;

  const bitmap = {
    source: name as ImageProps['source'],
    style: StyleSheet.flatten([{ width: size, height: size }, style as ImageProps['style']]),
    ...rest,
  };
  return type === IconTypes.animatedImage ? (
    <AnimationView {...bitmap} type="image" />
  ) : (
    <Image {...bitmap} />
  );
}

/** Draws a picture at a square size. */
export const Icon = Object.assign(KitIcon, { resolveSVGSource });
