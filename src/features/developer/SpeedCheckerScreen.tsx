import { View } from 'react-native';

import { ApplicationStyles } from '@/core/theme';

/** A reserved route, to which nothing leads. */
export default function SpeedCheckerScreen() {
  return <View style={ApplicationStyles.container} />;
}
