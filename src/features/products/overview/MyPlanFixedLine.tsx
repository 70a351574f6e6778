import { View, type ViewStyle } from 'react-native';

import { KRGText } from '@/core/ui/KRGText/KRGText';

const centred: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' };

/** A fixed line has no overview of its own. */
export const MyPlanFixedLine = () => (
  <View style={centred}>
    <KRGText regular>MyPlan FixedLine</KRGText>
  </View>
);
