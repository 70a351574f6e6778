import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { setLoadingConfigObject } from '../Shimmer/loadingConfig';
import { Shimmer } from '../Shimmer/Shimmer';

interface HeaderLoadingProps {
  containerProps?: ViewProps;
  style?: StyleProp<ViewStyle>;
}

/** Stands for a line of the header whose text is still loading. */
export const HeaderLoading = ({ containerProps, style }: HeaderLoadingProps) => (
  <View {...containerProps}>
    <Shimmer config={[{ main: setLoadingConfigObject('square', 1, undefined, style) }]} />
  </View>
);
