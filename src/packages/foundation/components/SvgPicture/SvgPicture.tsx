import { memo } from 'react';
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

export interface SvgPictureProps {
  /** A whole SVG document; in the browser also the address of one. */
  xml: string;
  width: DimensionValue;
  height: DimensionValue;
  /** A size in here wins. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

/** Draws an SVG document, fitted whole into its box. */
export const SvgPicture = memo(({ xml, width, height, style, ...rest }: SvgPictureProps) => (
  <View
    {...(!!rest.accessibilityLabel && { accessible: true, role: 'img' })}
    {...rest}
    style={[{ width, height }, style]}
  >
    <SvgXml xml={xml} width="100%" height="100%" />
  </View>
));
SvgPicture.displayName = 'SvgPicture';
