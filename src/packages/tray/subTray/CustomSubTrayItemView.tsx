import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Metrics } from '@/packages/foundation/themes';

interface CustomSubTrayItemViewProps {
  onPress: () => void;
  children: ReactNode;
  testID?: string;
}

/** The pressable frame of a card that the host draws itself. Screen readers meet what is in it. */
export const CustomSubTrayItemView = ({
  onPress,
  children,
  testID = 'customSubTrayItemViewTWF',
}: CustomSubTrayItemViewProps) => (
  <Touchable accessible={false} onPress={onPress} testID={testID}>
    <View style={styles.frame} testID="customSubTrayItemView">
      {children}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  frame: {
    width: Metrics.galleryCardWidth,
    height: 182,
    marginTop: 10,
    marginRight: Metrics.galleryCardMargin,
    borderRadius: 6,
    overflow: 'hidden',
  },
});
