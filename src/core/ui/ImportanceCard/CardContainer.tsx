/*
 * Draws the themed box around the contents of a card. The fixed layout comes first, then the
 * theme's background, then the caller's `style`, so a caller can overrule either of the others, as
 * ImportanceCard does with its wider padding.
 */
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

import { useTheme } from '@/core/theme';

interface CardContainerProps extends Pick<ViewProps, 'children' | 'testID'> {
  style?: StyleProp<ViewStyle>;
}

export function CardContainer({
  style,
  testID = 'Dashboard_Card_Container',
  children,
}: CardContainerProps) {
  const backgroundColor = useTheme().colors.cardBackgroundColor;
  return (
    <View style={[styles.card, { backgroundColor }, style]} testID={testID}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    // Not `flex: 1`, which gives all cards of a list the same height in browsers.
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: 'space-between',
    borderRadius: 6,
    paddingHorizontal: 12,
    paddingTop: 15.5,
    paddingBottom: 12,
  },
});
