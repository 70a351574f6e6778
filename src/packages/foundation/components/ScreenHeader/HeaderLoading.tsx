import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { Shimmer } from '../Shimmer/Shimmer';
import { headerLoadingConfig } from './loadingConfig';

interface HeaderLoadingProps {
  containerProps?: ViewProps;
  style?: StyleProp<ViewStyle>;
}

/** Stands for a line of the header whose text is still loading. */
export const HeaderLoading = ({ containerProps, style }: HeaderLoadingProps) => (
  <View {...containerProps}>
    <Shimmer config={headerLoadingConfig(style)} />
  </View>
);
