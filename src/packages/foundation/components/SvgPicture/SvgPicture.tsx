import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

export interface SvgPictureProps {
  /** A whole SVG document; in the browser also the address of one. */
  xml: string;
  width: number | string;
  height: number | string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

/** Draws an SVG document, fitted whole into its box. */
export const SvgPicture = memo((props: SvgPictureProps) => <SvgXml {...props} />);
SvgPicture.displayName = 'SvgPicture';
