import { View, type ViewStyle, type ViewProps } from 'react-native';

interface KrViewProps extends ViewProps {
  row?: boolean;
  direction?: 'row' | 'column';
  justify?: ViewStyle['justifyContent'];
  alignItems?: ViewStyle['alignItems'];
  /** The width in twelfths of the room there is. */
  xs?: number;
}

/** The view that the package lays itself out with. */
export function KrView({ row, direction, justify, alignItems, xs, style, ...rest }: KrViewProps) {
  const layout: ViewStyle = {
    flexDirection: row ? 'row' : direction,
    justifyContent: justify,
    alignItems,
    ...(xs !== undefined && { width: `${(100 * xs) / 12}%`, alignSelf: 'center' }),
  };
  return <View {...rest} style={[layout, style]} />;
}
